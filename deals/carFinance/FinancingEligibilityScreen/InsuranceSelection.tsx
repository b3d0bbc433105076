/*
 * Lets the customer pick an insurance plan for the loan type chosen earlier and stores it in the
 * shared financial state. The loan type selects both the plans to load and the wording, through
 * message keys such as `islamicTitle`. A tap changes only the local `chosenId`; the plan reaches
 * the shared state when the customer goes on, just before IncomeSelection opens. While there are
 * no plans, LoadState takes the list's place.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { RadioButton } from '../../kit/CheckBox';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Loader } from '../../kit/Loader';
import { LoadState } from '../../kit/LoadState';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { useUserFinancialState } from '../financialState';
import { goToStep } from '../goToStep';
import { Step } from '../kit/Step';
import { roundUp } from '../loan/calculations';
import { insurance } from '../loan/domains';
import { failures } from '../questions/messages';

const messages = messagesOf('carFinance.screens.FinancingEligibilityScreen.InsuranceSelection', {
  islamicTitle: 'Select Takaful Plan',
  islamicHeading: 'Your loan plan comes with Takaful. Select a plan that suits you best:',
  islamicListHeading: 'Pick a Takaful plan',
  conventionalTitle: 'Select Insurance Plan',
  conventionalHeading: 'Your loan plan comes with an insurance. Select a plan that suits you best:',
  conventionalListHeading: 'Pick an insurance plan',
  nextLabel: 'Next',
  note: 'Starting from PKR {value, number} annually',
});

/**
 * The note below a plan. A text of the configuration may tell the monthly amount or the rate instead of the yearly
 * amount.
 */
const noteOf = (yearly: number, rate: number) => ({
  ...messages.note,
  values: { value: roundUp(yearly), monthlyValue: roundUp(yearly / 12), rate },
});

export function InsuranceSelection({ navigation }: ScreenProps) {
  const styles = useStyles();
  // Without a stored loan type the conventional plans and texts are used.
  const { loanType = 'conventional', carPrice, insuranceId, setState } = useUserFinancialState();
  const { data, ...entry } = insurance.useEntry({ loanType });
  const [chosenId, setChosenId] = useState(insuranceId);
  // Looked up in the current list, so a stored id that isn't among these plans, or plans still on
  // their way, give undefined and no button to go on.
  const chosen = data.find(({ id }) => id === chosenId);
  const goOn = () => {
    if (!chosen) return;
    // Id, rate and name are written together, so that the stored rate belongs to the stored plan.
    setState({ insuranceId: chosen.id, insuranceRate: chosen.insuranceRate, insuranceName: chosen.name });
    goToStep(navigation, 'IncomeSelection');
  };
  // The note needs both a price and a rate. A car of 3,000,000 at a rate of 2.5 gives 3,000,000 *
  // 2.5 * 0.01 = 75,000 a year and 6,250 a month, before `roundUp`.
  return (
    <Step
      testID="insuranceSelection"
      navigation={navigation}
      title={messages[`${loanType}Title`]}
      description={messages[`${loanType}Heading`]}
      next={chosen && { label: messages.nextLabel, onPress: goOn }}
    >
      {data.length > 0 && (
        <View role="radiogroup" style={styles.list}>
          <FormattedMessage {...messages[`${loanType}ListHeading`]} style={styles.heading} />
          {data.map(({ id, name, insuranceRate }, index) => (
            <Appear key={id} from="right" duration={500} delay={250 * index}>
              <RadioButton
                active={id === chosenId}
                label={name}
                note={carPrice && insuranceRate ? noteOf(carPrice * insuranceRate * 0.01, insuranceRate) : undefined}
                onPress={() => setChosenId(id)}
              />
            </Appear>
          ))}
        </View>
      )}
      {!data.length && (
        <LoadState entry={entry} loading={<Loader />} failed={failures.plansFailed} empty={failures.noPlans} />
      )}
    </Step>
  );
}

const useStyles = themed((colors) => ({
  list: {
    gap: Metrics.space2x,
    padding: Metrics.space3x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  heading: { fontSize: textSize.heading, fontWeight: '600' },
}));
