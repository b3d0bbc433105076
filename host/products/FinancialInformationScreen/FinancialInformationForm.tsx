/*
 * Shows the income and premium inputs for a salaried or a non-salaried person and hands the
 * entered texts to its owner. One list of fields drives the default values, the inputs, their
 * checks and the way the focus moves, so a new input mostly means a new entry in a list.
 */
import { useForm } from 'react-hook-form';
import { messagesOf } from '../../../platform/messages';
import { FooterButtons } from '../../kit/FooterButtons';
import { Form } from '../../kit/Form';
import type { Message } from '../../kit/FormattedMessage';
import { FormInput } from '../../kit/FormInput';
import type { TaxInputs } from '../taxSaving';

export const messages = messagesOf('app.screens.FinancialInformationScreen', {
  monthlyIncomeLabel: 'Monthly Income',
  annualBonusLabel: 'Annual Bonus (if any)',
  annualIncomeLabel: 'Annual Income',
  taxAllowancesLabel: 'Existing Annual Tax Allowances (if any)',
  insurancePremiumLabel: 'Annual Insurance Premium',
  backButtonLabel: 'Back',
  resultButtonLabel: 'Result',
});

/**
 * The salaried flag is left out because nobody types it; submit adds it.
 */
type Values = Required<Omit<TaxInputs, 'salaried'>>;
type Field = { key: keyof Values; label: Message; isRequired?: boolean };

/**
 * Both lists end with these, which makes the premium the last input in either form.
 */
const shared: Field[] = [
  { key: 'taxAllowances', label: messages.taxAllowancesLabel },
  { key: 'insurancePremium', label: messages.insurancePremiumLabel, isRequired: true },
];
const salariedFields: Field[] = [
  { key: 'monthlyIncome', label: messages.monthlyIncomeLabel, isRequired: true },
  { key: 'annualBonus', label: messages.annualBonusLabel },
  ...shared,
];
const nonSalariedFields: Field[] = [
  { key: 'annualIncome', label: messages.annualIncomeLabel, isRequired: true },
  ...shared,
];

type Props = { isSalaried: boolean; onSubmit: (inputs: TaxInputs) => void; onBackPress: () => void };

export function FinancialInformationForm({ isSalaried, onSubmit, onBackPress }: Props) {
  const fields = isSalaried ? salariedFields : nonSalariedFields;
  // Only the chosen list's keys get a default, so a non-salaried form starts as annualIncome,
  // taxAllowances and insurancePremium, each ''. Defaults are taken at mount; a change of
  // isSalaried therefore needs a new form, which the screen forces with a key.
  const { control, formState, handleSubmit, setFocus } = useForm<Partial<Values>>({
    mode: 'all',
    defaultValues: Object.fromEntries(fields.map(({ key }) => [key, ''])),
  });
  const { isValid, isDirty } = formState;
  // handleSubmit checks the rules before it calls onSubmit. That matters because the keyboard's
  // key on the last input gets here without passing the button's nextEnabled. For a non-salaried
  // person the flag stays absent, not false.
  const submit = handleSubmit((values) => onSubmit(isSalaried ? { ...values, salaried: true } : values));
  return (
    <>
      <Form>
        {fields.map(({ key, label, isRequired }, index) => {
          // Undefined after the last input, where the keyboard's key submits instead of moving on.
          // Salaried: monthlyIncome, annualBonus, taxAllowances, insurancePremium, then submit.
          const next = fields[index + 1];
          return (
            <FormInput
              key={key}
              control={control}
              name={key}
              rules={{ validate: (value) => !isRequired || Boolean(value?.trim()) }}
              label={label}
              keyboardType="numeric"
              autoFocus={index === 0}
              returnKeyType="done"
              submitBehavior="submit"
              onSubmitEditing={() => (next ? setFocus(next.key) : submit())}
            />
          );
        })}
      </Form>
      <FooterButtons
        backLabel={messages.backButtonLabel}
        onBackPress={onBackPress}
        onNextLabel={messages.resultButtonLabel}
        nextEnabled={isValid && isDirty}
        onNextPress={submit}
      />
    </>
  );
}
