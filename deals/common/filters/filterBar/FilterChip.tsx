/*
 * Shows one applied filter as a white chip with two touch areas side by side: the body with
 * picture and name, and an "x" when `onCancel` is given. It keeps no state and leaves both presses
 * to the caller.
 */
import { View } from 'react-native';
import { useFormattedMessage } from '../../../kit/FormattedMessage';
import { Icon } from '../../../kit/Icon';
import { Image } from '../../../kit/Image';
import { Label } from '../../../kit/Label';
import { useLabelText } from '../../../kit/labelText';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import type { ChipContent } from './chipContent';
import { messages } from './messages';

type Props = ChipContent & { onPress: () => void; onCancel?: () => void };

/** An applied filter, with a way to take it off. */
export function FilterChip({ label, image, icon, isUnknown, onPress, onCancel }: Props) {
  const styles = useStyles();
  // The label can be a message or a component as well as a string, so its text is worked out
  // first: a chip "Open Now" gets the button "Remove Open Now".
  const remove = useFormattedMessage({ ...messages.remove, values: { name: useLabelText(label) } });
  // A body press normally calls `onPress`. For an unknown filter, such as a brand that reads
  // "N/A", it cancels instead, provided there is an `onCancel`.
  return (
    <View style={styles.chip}>
      <Touchable onPress={(isUnknown && onCancel) || onPress} style={styles.body}>
        {image && <Image uri={image} title="logoThumb" resizeMode="cover" style={styles.image} />}
        {icon && <Icon name={icon.icon} font={icon.font} style={styles.icon} />}
        <Label text={label} numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.label} />
      </Touchable>
      {onCancel && (
        <Touchable onPress={onCancel} accessibilityLabel={remove} style={styles.cancel}>
          <Icon name="x" style={styles.icon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * Body and label may shrink while the "x" keeps its 44 by 44, so a long name is cut and the button
 * stays whole.
 */
const useStyles = themed((colors) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: Metrics.screenWidth - 96,
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.white,
  },
  body: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    minHeight: 44,
    paddingLeft: Metrics.space2x,
  },
  image: { width: 18, height: 18, borderRadius: Metrics.radius2x },
  icon: { fontSize: 16, color: colors.black },
  label: { flexShrink: 1, fontSize: textSize.body, fontWeight: '500', color: colors.textBlack },
  cancel: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
