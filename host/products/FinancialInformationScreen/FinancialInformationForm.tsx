import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Form } from '../../kit/Form';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { FormInput } from '../../kit/FormInput';
import { metrics } from '../../kit/metrics';
import type { TaxInputs } from '../taxSaving';

const messages = messagesOf('app.screens.FinancialInformationScreen', {
  monthlyIncomeLabel: 'Monthly Income',
  annualBonusLabel: 'Annual Bonus (if any)',
  annualIncomeLabel: 'Annual Income',
  taxAllowancesLabel: 'Existing Annual Tax Allowances (if any)',
  insurancePremiumLabel: 'Annual Insurance Premium',
  backButtonLabel: 'Back',
  resultButtonLabel: 'Result',
});

type Values = Required<Omit<TaxInputs, 'salaried'>>;
type Field = { key: keyof Values; label: Message; isRequired?: boolean };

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
  const { control, formState, handleSubmit, setFocus } = useForm<Partial<Values>>({
    mode: 'all',
    defaultValues: Object.fromEntries(fields.map(({ key }) => [key, ''])),
  });
  const { isValid, isDirty } = formState;
  const submit = handleSubmit((values) => onSubmit(isSalaried ? { ...values, salaried: true } : values));
  return (
    <>
      <Form>
        {fields.map(({ key, label, isRequired }, index) => {
          const next = fields[index + 1];
          return (
            <FormInput
              key={key}
              control={control}
              name={key}
              rules={{ validate: (value) => !isRequired || Boolean(value?.trim()) }}
              label={<FormattedMessage {...label} isFragment />}
              keyboardType="numeric"
              autoFocus={index === 0}
              returnKeyType="done"
              submitBehavior="submit"
              onSubmitEditing={() => (next ? setFocus(next.key) : submit())}
            />
          );
        })}
      </Form>
      <View style={styles.buttons}>
        <Button
          flex
          type="tertiary"
          label={<FormattedMessage {...messages.backButtonLabel} isFragment />}
          onPress={onBackPress}
        />
        <Button
          flex
          label={<FormattedMessage {...messages.resultButtonLabel} isFragment />}
          disabled={!isValid || !isDirty}
          onPress={submit}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', marginHorizontal: metrics.space1x } });
