/*
 * Lists names and values in a card, with a footer line below. An item's sub-values stand in
 * smaller type inside the same animated row, so they appear together with it. The rows come in one
 * after another: their delays are 500, 650, 800 and so on, and as each takes 300, a row starts
 * when the one before it is halfway.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import type { Message } from '../../kit/FormattedMessage';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

/**
 * The label has to be a Message and not just any LabelText, because its id is the React key; ids
 * must therefore differ among the items, and among the sub-values of one item.
 */
type Line = { label: Message; value: LabelText };
export type SummaryBoxItem = Line & { subValues?: Line[] };

type Props = { items: SummaryBoxItem[]; footer?: LabelText; containerStyle?: StyleProp<ViewStyle> };

/** Figures with their names. */
export function SummaryBox({ items, footer, containerStyle }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.box, containerStyle]}>
      {items.map(({ label, value, subValues = [] }, index) => (
        <Appear
          key={label.id}
          from="below"
          duration={300}
          delay={500 + 150 * index}
          style={[styles.row, index > 0 && styles.nextRow]}
        >
          <View style={styles.line}>
            <Label text={label} numberOfLines={2} style={styles.label} />
            <Label text={value} style={styles.value} />
          </View>
          {subValues.map((part) => (
            <View key={part.label.id} style={styles.line}>
              <Label text={part.label} style={styles.subLabel} />
              <Label text={part.value} style={styles.subValue} />
            </View>
          ))}
        </Appear>
      ))}
      <Label text={footer} style={styles.footer} />
    </View>
  );
}

/**
 * Names may shrink and wrap, while values keep their width up to 60% of the line, so a long value
 * still leaves room for its name. The border belongs to nextRow, which the first row doesn't get,
 * so lines stand only between rows.
 */
const useStyles = themed((colors) => ({
  box: {
    paddingHorizontal: Metrics.space4x,
    paddingVertical: Metrics.space1x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  row: { gap: Metrics.space1x, paddingVertical: 14 },
  nextRow: { borderTopWidth: 1, borderTopColor: colors.primary1Color },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: Metrics.space2x },
  label: { flexShrink: 1, fontSize: textSize.body, lineHeight: 20, color: colors.textGrey },
  value: {
    flexShrink: 0,
    maxWidth: '60%',
    fontSize: textSize.text,
    fontWeight: '700',
    textAlign: 'right',
    color: colors.textBlack,
  },
  subLabel: { flexShrink: 1, fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
  subValue: {
    flexShrink: 0,
    maxWidth: '60%',
    fontSize: textSize.caption,
    lineHeight: 16,
    textAlign: 'right',
    color: colors.textBlack,
  },
  footer: {
    paddingVertical: Metrics.space2x,
    fontSize: textSize.caption,
    lineHeight: 16,
    fontWeight: '700',
    color: colors.textGrey,
  },
}));
