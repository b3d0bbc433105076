import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { TextInput as NativeInput } from 'react-native';
import { Appear } from '../../kit/Appear';
import type { Message } from '../../kit/FormattedMessage';
import { useLabelText } from '../../kit/labelText';
import type { Navigation } from '../../shell/navigation/types';
import { type UserFinancialState, useUserFinancialState } from '../financialState';
import { OptionList } from '../inputs/OptionList';
import { PriceInput } from '../inputs/PriceInput';
import { Step } from '../kit/Step';

type AmountField = 'existingAutoLoanAmount' | 'existingAutoLoanInstallment' | 'existingLoanAmount' | 'creditCardLimit';

type Props = {
  testID: string;
  navigation: Navigation;
  messages: Record<'title' | 'nextLabel' | 'loanDescription' | 'yes' | 'no', Message>;
  question: Message;
  description?: Message;
  /** What a "yes" has to tell, and where the journey keeps it. */
  amounts: { name: AmountField; label: Message; placeholder: Message }[];
  /** Called with the amounts just written into the journey, which itself shows them only with the next drawing. */
  onAnswer: (answered: Partial<UserFinancialState>) => void;
  /** Called when the answer changes, since what followed from the earlier one doesn't hold any more. */
  onChange?: () => void;
  isBusy?: boolean;
  children?: ReactNode;
};

/** Asks for commitments: "no" leads on at once, "yes" asks for their amounts. */
export function YesOrNo({ messages, question, description, amounts, onAnswer, onChange, children, ...props }: Props) {
  const { navigation } = props;
  const { setState, ...journey } = useUserFinancialState();
  const [first] = amounts;
  const [answer, setAnswer] = useState<boolean | undefined>(first && journey[first.name] ? true : undefined);
  const [values, setValues] = useState<Partial<Record<AmountField, number>>>(() =>
    Object.fromEntries(amounts.map(({ name }) => [name, journey[name]])),
  );
  // Who comes back finds a "no" open again, to choose anew.
  useEffect(() => navigation.addListener('focus', () => setAnswer((given) => given || undefined)), [navigation]);

  const inputs = useRef<NativeInput[]>([]);
  const toNext = {
    returnKeyType: 'next',
    returnKeyLabel: useLabelText(messages.nextLabel),
    submitBehavior: 'submit',
  } as const;

  const finish = (given: typeof values) => {
    setState(given);
    onAnswer(given);
  };
  const select = (isYes: boolean) => {
    if (isYes !== answer) onChange?.();
    setAnswer(isYes);
    if (isYes) return;
    const none = Object.fromEntries(amounts.map(({ name }) => [name, 0]));
    setValues(none);
    finish(none);
  };
  const isComplete = answer === true && amounts.every(({ name }) => Number(values[name]) > 0);
  return (
    <Step
      {...props}
      title={messages.title}
      description={description}
      keyboardInset={250}
      next={isComplete && !props.isBusy && { label: messages.nextLabel, onPress: () => finish(values) }}
    >
      <OptionList
        label={question}
        options={[
          { label: messages.yes, value: true },
          { label: messages.no, value: false },
        ]}
        value={answer}
        onSelect={({ value }) => select(value)}
      />
      {answer === true &&
        amounts.map(({ name, label, placeholder }, index) => (
          <Appear key={name} from="below" duration={500}>
            <PriceInput
              label={label}
              placeholder={placeholder}
              value={values[name]}
              setValue={(value) => {
                onChange?.();
                setValues((others) => ({ ...others, [name]: value }));
              }}
              autoFocus={index === 0}
              note={messages.loanDescription}
              innerRef={(input) => {
                inputs.current[index] = input;
              }}
              {...(index < amounts.length - 1 && toNext)}
              onSubmitEditing={() => inputs.current[index + 1]?.focus()}
            />
          </Appear>
        ))}
      {children}
    </Step>
  );
}
