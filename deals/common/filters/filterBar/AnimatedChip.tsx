/*
 * Draws one rounded chip whose background and ink run between an off and an on pair of colours as
 * `selected` changes. A single animated value drives both, so text and background stay in step.
 * The caller owns the selected state: a press only calls back, and the colours follow once the
 * prop changes. With `onCancel`, a second touchable lies over the right end of the chip.
 */
import { View } from 'react-native';
import { useAnimated } from '../../../../platform/animate';
import { elevation } from '../../../kit/elevation';
import { useFormattedMessage } from '../../../kit/FormattedMessage';
import { Icon } from '../../../kit/Icon';
import { Image } from '../../../kit/Image';
import { Label } from '../../../kit/Label';
import { useLabelText } from '../../../kit/labelText';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed, usePalette } from '../../../kit/theme';
import type { ChipContent } from './chipContent';
import { messages } from './messages';

type Props = ChipContent & {
  onPress: () => void;
  selected?: boolean;
  /** A glyph after the text. */
  after?: string;
  /**
   * Without it the chip has no "x" and keeps its ordinary padding on the right.
   */
  onCancel?: () => void;
};

/** A choice that is on or off, and shows how it turns. */
export function AnimatedChip({ label, image, icon, after, selected = false, onPress, onCancel }: Props) {
  const styles = useStyles();
  const { white, accentColor, textBlack } = usePalette();
  // The label's own text goes into the message, so that a screen reader can tell the remove
  // buttons of a row apart. It is worked out even without `onCancel`, because hooks have to run in
  // the same order on each render.
  const remove = useFormattedMessage({ ...messages.remove, values: { name: useLabelText(label) } });
  const state = useAnimated(selected ? 1 : 0, 400, { useNativeDriver: false }); // colours have no native driver
  // The first colour belongs to 0 (off) and the second to 1 (on): `between(white, accentColor)` is
  // white while the chip is not selected.
  const between = (...outputRange: [string, string]) => state.interpolate({ inputRange: [0, 1], outputRange });
  // Runs against the background, dark on white and white on the accent, and is shared by the label
  // and the glyph after it.
  const ink = { color: between(textBlack, white) };
  return (
    <View style={styles.place}>
      <Touchable
        animated
        aria-pressed={selected}
        onPress={onPress}
        hitSlop={{ top: 6, bottom: 6 }}
        style={[styles.chip, onCancel && styles.besideCancel, { backgroundColor: between(white, accentColor) }]}
      >
        {(image || icon) && (
          <View style={styles.box}>
            {image && <Image uri={image} title="logoThumb" resizeMode="cover" style={styles.image} />}
            {icon && <Icon name={icon.icon} font={icon.font} size={12} color={accentColor} />}
          </View>
        )}
        <Label
          text={label}
          animated
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[styles.label, ink as never]}
        />
        {after && <Icon animated name={after} size={14} style={ink} />}
      </Touchable>
      {onCancel && (
        <Touchable onPress={onCancel} accessibilityLabel={remove} hitSlop={14} style={styles.cancel}>
          <Icon name="x" size={10} color={textBlack} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The "x" is placed absolutely and takes no room in the row, so `besideCancel` pads the right by
 * 36 to keep the text from running under it.
 */
const useStyles = themed((colors) => ({
  place: { justifyContent: 'center', marginRight: Metrics.space1x, marginVertical: Metrics.space2x },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    minHeight: 32,
    maxWidth: Metrics.screenWidth - 96,
    paddingHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x,
    borderRadius: Metrics.radius4x,
    ...elevation(1),
  },
  besideCancel: { paddingRight: 36 },
  box: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.accentColorReverse,
  },
  image: { width: 12, height: 12 },
  label: { flexShrink: 1, fontSize: textSize.body, fontWeight: '600' },
  cancel: {
    position: 'absolute',
    right: Metrics.space2x,
    width: 17,
    height: 17,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.white,
  },
}));
