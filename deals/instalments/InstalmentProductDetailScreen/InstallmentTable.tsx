import type { ReactNode } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { type InstalmentCardRecord, useInstalmentCards } from '../../common/cards/instalmentCards';
import { PriceLabel } from '../../common/products/PriceLabel';
import {
  ANY_CARD,
  type InstalmentPlanRecord,
  type InstalmentPlanSetRecord,
  type InstalmentProductRecord,
} from '../../common/products/record';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { HorizontalScroller } from '../../kit/HorizontalScroller';
import { Image } from '../../kit/Image';
import { Label } from '../../kit/Label';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { useProductPlans } from '../productPlans';

const messages = messagesOf('app.components.InstallmentTable', {
  heading: 'Plans',
  months: '{months, number} Months',
  markup: '{markup}% Markup',
  payment: 'PKR {monthlyPayment, number}',
  otherCards: 'Other cards',
  failed: 'The plans could not be loaded.',
});

/** What is applied for: so many months, with a card of the product's plans. */
type ChosenPlan = { tenure: number; cardId: number };

type Props = { product: InstalmentProductRecord; onSelect: (plan: ChosenPlan) => void };

/** The ways to pay for a product month by month, for each card that has its own. */
export function InstallmentTable({ product, onSelect }: Props) {
  const { data, fetching, error, reload } = useProductPlans(product);
  const cards = useInstalmentCards();
  return (
    <WidgetSectionDefault heading={messages.heading} headerRight={<PriceLabel price={product.price} />}>
      {fetching && <LoadingCard />}
      {error ? <LoadFailure message={messages.failed} onRetry={reload} /> : null}
      {data.map((set, index) => (
        <PlanSet
          key={set.cardId}
          set={set}
          heading={
            data.length > 1 && (
              <CardHeading
                isAny={set.cardId === ANY_CARD}
                card={cards.data.find(({ id }) => id === set.cardId)}
                isFirst={index === 0}
              />
            )
          }
          onSelect={(tenure) => onSelect({ tenure, cardId: set.cardId })}
        />
      ))}
    </WidgetSectionDefault>
  );
}

type HeadingProps = { isAny: boolean; card?: InstalmentCardRecord; isFirst: boolean };

/**
 * Names the card that the plans below belong to. If its name isn't known, a line sets them apart from the plans before.
 */
function CardHeading({ isAny, card, isFirst }: HeadingProps) {
  const styles = useStyles();
  if (!card && !isAny) return isFirst ? null : <View style={styles.line} />;
  return (
    <View style={styles.card}>
      {card && <Image uri={card.image} title="logoThumb" resizeMode="cover" style={styles.cardPicture} />}
      <Label text={card?.name ?? messages.otherCards} numberOfLines={1} style={styles.cardName} />
    </View>
  );
}

type SetProps = { set: InstalmentPlanSetRecord; heading: ReactNode; onSelect: (months: number) => void };

function PlanSet({ set, heading, onSelect }: SetProps) {
  const styles = useStyles();
  return (
    <>
      {heading}
      <HorizontalScroller scrollerContentStyle={styles.plans}>
        {set.plans.map((plan) => (
          <PlanTile key={plan.id} plan={plan} onPress={() => onSelect(plan.months)} />
        ))}
      </HorizontalScroller>
    </>
  );
}

function PlanTile({ plan, onPress }: { plan: InstalmentPlanRecord; onPress: () => void }) {
  const styles = useStyles();
  const { months, interest, monthlyPayment } = plan;
  const isFree = interest === 0;
  return (
    <Touchable onPress={onPress} style={[styles.plan, isFree && styles.freePlan]}>
      <FormattedMessage {...messages.months} values={{ months }} numberOfLines={1} style={styles.months} />
      <View style={[styles.markup, isFree && styles.freeMarkup]}>
        <FormattedMessage {...messages.markup} values={{ markup: interest }} numberOfLines={1} style={styles.percent} />
      </View>
      <FormattedMessage {...messages.payment} values={{ monthlyPayment }} numberOfLines={1} style={styles.payment} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginHorizontal: Metrics.space2x,
    marginTop: Metrics.space2x,
  },
  line: { marginHorizontal: Metrics.space2x, borderTopWidth: 1, borderTopColor: colors.primary2Color },
  cardPicture: {
    width: 32,
    height: 24,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius2x,
  },
  cardName: { flexShrink: 1, fontSize: textSize.body, lineHeight: 20, fontWeight: '600', color: colors.textBlack },
  plans: { gap: Metrics.space1x, paddingVertical: Metrics.space2x },
  plan: {
    minWidth: 116,
    alignItems: 'center',
    gap: Metrics.space1x,
    padding: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  freePlan: { zIndex: 1, borderColor: colors.tertiaryColor, ...elevation(2) },
  months: { fontSize: textSize.text, lineHeight: 22, fontWeight: '700', color: colors.textBlack },
  markup: {
    paddingVertical: 2,
    paddingHorizontal: Metrics.space1x,
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.accentColor,
  },
  freeMarkup: { backgroundColor: colors.tertiaryColor },
  percent: { fontSize: textSize.caption, lineHeight: 16, fontWeight: '600', color: colors.white },
  payment: { fontSize: textSize.body, lineHeight: 20, color: colors.textBlack },
}));
