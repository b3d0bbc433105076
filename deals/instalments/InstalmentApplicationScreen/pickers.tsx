import type { ReactNode } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { type InstalmentCardRecord, useInstalmentCards } from '../../common/cards/instalmentCards';
import type { InstalmentProductRecord } from '../../common/products/record';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Label, type LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { LoadState } from '../../kit/LoadState';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { useProductPlans } from '../productPlans';
import { plansFor } from '../productPlans/plans';
import { AnimatedSelectionList } from './AnimatedSelectionList';

const messages = messagesOf('instalment.screens.ApplicationScreen', {
  associationHeading: 'Select Your Card',
  planHeading: 'Select Your Plan',
  months: '{months, number} Months',
  payment: 'PKR {monthlyPayment, number}',
  cardsFailed: 'The cards could not be loaded.',
  noCards: 'No cards are offered at present.',
  plansFailed: 'The plans could not be loaded.',
  noPlans: 'There are no plans for this card. Please choose another one.',
});

function Picker({ heading, children }: { heading: LabelText; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.picker}>
      <Label text={heading} accessibilityRole="header" style={styles.heading} />
      {children}
    </View>
  );
}

type CardProps = { cardId: number; onChange: (card: InstalmentCardRecord) => void };

/** The partner card to pay with. */
export function InstalmentCardSelect({ cardId, onChange }: CardProps) {
  const styles = useStyles();
  const { data, ...entry } = useInstalmentCards();
  if (entry.fetching && !data.length) return <Loader />;
  return (
    <Picker heading={messages.associationHeading}>
      {!data.length && <LoadState entry={entry} failed={messages.cardsFailed} empty={messages.noCards} />}
      <AnimatedSelectionList
        data={data}
        keyOf={({ id }) => id}
        selectedIndex={data.findIndex(({ id }) => id === cardId)}
        onPress={onChange}
        renderItem={({ name, image }, isSelected) => (
          <View style={[styles.item, isSelected && styles.selectedCard]}>
            <Image uri={image} title="defaultCover" style={styles.card} />
            <Text numberOfLines={2} style={styles.cardName}>
              {name}
            </Text>
          </View>
        )}
      />
    </Picker>
  );
}

type PlanProps = {
  product: InstalmentProductRecord;
  cardId: number;
  /** Months of the chosen plan. */
  tenure: number;
  onChange: (months: number) => void;
};

/** One of the plans that the chosen card is offered. */
export function InstalmentPlanSelect({ product, cardId, tenure, onChange }: PlanProps) {
  const styles = useStyles();
  const { data, ...entry } = useProductPlans(product);
  const plans = plansFor(data, cardId)?.plans;
  if (!plans?.length)
    return <LoadState entry={entry} loading={<Loader />} failed={messages.plansFailed} empty={messages.noPlans} />;
  return (
    <Picker heading={messages.planHeading}>
      <AnimatedSelectionList
        key={cardId} // another card's plans begin at their first
        data={plans}
        keyOf={({ id }) => id}
        selectedIndex={plans.findIndex(({ months }) => months === tenure)}
        onPress={({ months }) => onChange(months)}
        renderItem={({ months, monthlyPayment }, isSelected) => (
          <View style={[styles.item, isSelected && styles.selectedPlan]}>
            <FormattedMessage
              {...messages.months}
              values={{ months }}
              style={[styles.months, isSelected && styles.selectedInk]}
            />
            <FormattedMessage
              {...messages.payment}
              values={{ monthlyPayment }}
              style={[styles.payment, isSelected && styles.selectedInk]}
            />
          </View>
        )}
      />
    </Picker>
  );
}

const useStyles = themed((colors) => ({
  picker: { marginTop: Metrics.space2x },
  heading: {
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space1x,
    fontSize: textSize.text,
    fontWeight: '500',
    color: colors.textBlack,
  },
  item: {
    minWidth: 116,
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.white,
  },
  selectedCard: { borderColor: colors.accentColor },
  card: { width: 80, height: 35 },
  cardName: {
    maxWidth: 100,
    marginTop: Metrics.space1x,
    fontSize: textSize.caption,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.textBlack,
  },
  selectedPlan: { borderColor: colors.accentColor, backgroundColor: colors.accentColor },
  selectedInk: { color: colors.accentColorReverse },
  months: { fontSize: textSize.text, lineHeight: 22, fontWeight: '700', color: colors.textBlack },
  payment: { fontSize: textSize.body, lineHeight: 18, color: colors.textGrey },
}));
