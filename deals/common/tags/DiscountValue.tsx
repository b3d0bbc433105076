import { type StyleProp, View, type ViewStyle } from 'react-native';
import { elevation } from '../../kit/elevation';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { templateLoader } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import type { EntityRecord } from '../entities/record';

type Props = {
  entity?: Pick<EntityRecord, 'maxDiscount' | 'discountFlag' | 'associatedDealCount' | 'nonAssociatedDealCount'>;
  /** The percentage of something else than an entity. */
  value?: number;
  fontSize?: number;
  /** Shows the tag even when no discount is known, then as a mere sign of offers. */
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
};

function contentOf({ entity = {}, value, showIcon }: Props) {
  const { maxDiscount, associatedDealCount, nonAssociatedDealCount, discountFlag } = entity;
  if (!(maxDiscount || associatedDealCount || nonAssociatedDealCount || showIcon)) return;
  return { percent: maxDiscount || value, flag: discountFlag };
}

type PartProps = { fontSize?: number; percent?: number };

function Percent({ percent, fontSize = 15 }: PartProps) {
  const { ink } = useStyles();
  if (!percent) return <Icon name="tag" size={16} style={ink} />;
  return (
    <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[ink, { fontSize, fontWeight: '600' }]}>
      {percent}
      <Text style={[ink, { fontSize: fontSize / 1.5 }]}>%</Text>
    </Text>
  );
}

function SquaredDiscountValue({ fontSize, ...props }: Props) {
  const styles = useStyles();
  const content = contentOf(props);
  if (!content) return null;
  return (
    <View style={[styles.box, styles.squared]}>
      {content.percent && content.flag ? (
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.ink, styles.flag]}>
          {content.flag}
        </Text>
      ) : null}
      <Percent percent={content.percent} fontSize={fontSize} />
    </View>
  );
}

function RoundDiscountValue({ fontSize, style, ...props }: Props) {
  const styles = useStyles();
  const content = contentOf(props);
  if (!content) return null;
  return (
    <View style={[styles.box, styles.round, style]}>
      {content.percent && content.flag ? (
        <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.ink, styles.roundFlag]}>
          {content.flag}
        </Text>
      ) : null}
      <Percent percent={content.percent} fontSize={fontSize} />
    </View>
  );
}

/** The highest discount of a place, or a sign that it has offers at all. */
export const DiscountValue = templateLoader<Props>(
  'discountValue',
  { squared: SquaredDiscountValue },
  RoundDiscountValue,
  null,
);

const useStyles = themed((colors) => ({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.discountValueBackground,
    ...elevation(1),
  },
  squared: {
    minWidth: 42,
    minHeight: 42,
    paddingHorizontal: Metrics.space1x,
    paddingVertical: 3,
    borderRadius: 6,
  },
  round: { width: 48, height: 48, borderRadius: 22 },
  ink: { color: colors.discountValueForeground },
  flag: { textAlign: 'center', fontSize: textSize.caption, lineHeight: 14, fontWeight: '500' },
  roundFlag: { maxWidth: 42, fontSize: textSize.caption, lineHeight: 13 },
}));
