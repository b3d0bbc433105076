/*
 * Collects the figures for the tax calculation, sends them and moves on to the statement when the
 * calculation succeeds. The route parameter picks the variant of the form, the form hands up its
 * inputs, and useTaxSaving holds the state of the request that the overlay and the subtitle
 * reflect.
 */
import { messagesOf } from '../../../platform/messages';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { Subtitle } from '../../kit/Subtitle';
import { useBackStep } from '../../kit/useBackStep';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { usePageOutcome } from '../../shell/navigation/usePageOutcome';
import { useTaxSaving } from '../taxSaving';
import { FinancialInformationForm } from './FinancialInformationForm';

const messages = messagesOf('app.screens.FinancialInformationScreen', {
  header: 'Tax Saving Calculator',
  screenTitle: 'Salaried Individuals',
  nonSalariedScreenTitle: 'Non-Salaried Individuals',
  screenSubTitle: 'Please Provide the following information',
  error: '{error}',
});

type Props = ScreenProps<{ salaried: boolean; nonSalaried: boolean }>;

/** The tax calculator's second step: income and premium. */
export default function FinancialInformationScreen({ navigation, route }: Props) {
  // Missing parameters and { nonSalaried: true } both give false, and with it the non-salaried
  // form.
  const isSalaried = route.params?.salaried === true;
  const calculator = useTaxSaving();
  const { submitting, error, submit } = calculator;
  const send = usePageOutcome(calculator, { onSuccess: () => goTo(navigation, 'taxCalculatorStatement') });
  // Only a text counts as a failure to show; it then takes the place of the prompt under the
  // title.
  const hasFailed = typeof error === 'string';
  // The form's key remounts it when the variant changes, as its defaults are read only at mount.
  // useBackStep is a hook although it stands among the props, so it has to be reached on every
  // render.
  return (
    <Screen
      testID="financialInformationScreen"
      navigation={navigation}
      headerTitle={messages.header}
      screenTitle={isSalaried ? messages.screenTitle : messages.nonSalariedScreenTitle}
      overlay={submitting && <LoadingOverlay />}
    >
      <Subtitle
        message={hasFailed ? messages.error : messages.screenSubTitle}
        values={{ error: String(error) }}
        isError={hasFailed}
      />
      <FinancialInformationForm
        key={String(isSalaried)}
        isSalaried={isSalaried}
        onSubmit={(inputs) => send(() => submit(inputs))}
        onBackPress={useBackStep(navigation)}
      />
    </Screen>
  );
}
