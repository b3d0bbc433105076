/*
 * Draws the rows that search sections use: one to press for choosing, and one that shows the
 * choice with a button to remove it. Both share the row's measures and, as a rule, the same
 * content of picture, heading and optional second line. Neither holds state; presses go straight
 * to the caller.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon, type IconName } from '../../kit/Icon';
import { IconButton } from '../../kit/IconButton';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

/**
 * Spoken by screen readers, for which the bare "x" says nothing.
 */
const messages = messagesOf('app.components.Filters', { remove: 'Remove {name}' });

type Props = {
  /** Address of the picture; `title` names the one that stands in for it. */
  image?: string;
  title?: string;
  heading: string;
  subHeading?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * Returns a fragment, so the picture and the texts become direct children of the caller's row and
 * take its gap and alignment. An empty `subHeading` adds no line, and the heading then stands
 * centred beside the picture.
 */
function Content({ image, title = 'logoThumb', heading, subHeading }: Props) {
  const styles = useStyles();
  return (
    <>
      <Image uri={image} title={title} style={styles.image} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.heading}>
          {heading}
        </Text>
        {subHeading ? (
          <Text numberOfLines={1} style={styles.subHeading}>
            {subHeading}
          </Text>
        ) : null}
      </View>
    </>
  );
}

/** Something to choose, with its picture. */
export function ListItem({ onPress, style, ...content }: Props & { onPress: () => void }) {
  // `style` is taken out of the props for the row itself and comes last in the list there, so the
  // caller's values win over the shared ones.
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={[styles.row, styles.item, style]}>
      <Content {...content} />
    </Touchable>
  );
}

/** What was chosen, with the way to give it up. */
export function ChosenItem({ onClear, icon, style, ...content }: Props & { onClear: () => void; icon?: IconName }) {
  const styles = useStyles();
  // The heading fills the gap in the label: "Gold Card" gives "Remove Gold Card", which tells
  // several such buttons apart.
  const remove = useFormattedMessage({ ...messages.remove, values: { name: content.heading } });
  // With `icon` only the glyph and the heading are drawn; `image`, `title` and `subHeading` have
  // no effect then.
  return (
    <View style={[styles.row, styles.chosen, style]}>
      {icon ? (
        <>
          <Icon name={icon} style={styles.icon} />
          <Text numberOfLines={2} style={[styles.heading, styles.texts]}>
            {content.heading}
          </Text>
        </>
      ) : (
        <Content {...content} />
      )}
      <IconButton icon="x" elevated={false} bordered={false} accessibilityLabel={remove} onPress={onClear} />
    </View>
  );
}

/**
 * `texts` takes the room that is left in the row, which lets long headings wrap and keeps the
 * remove button at the far end. `chosen` adds its own left padding because its border would
 * otherwise touch the picture.
 */
const useStyles = themed((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    marginHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x,
  },
  item: { borderBottomWidth: 1, borderBottomColor: colors.primary1Color },
  chosen: {
    paddingLeft: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.accentColor,
    borderRadius: Metrics.radius4x,
  },
  image: { width: 56, height: 40, borderRadius: Metrics.radius2x },
  texts: { flex: 1 },
  heading: { fontSize: textSize.text, lineHeight: 21, color: colors.textBlack },
  subHeading: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
  icon: { fontSize: 18, color: colors.accentColor },
}));
