/*
 * Takes the bill amount from the customer and hands it to the parent once it passes as a bill. The
 * text lives in this component while it is typed, so the parent hears nothing of unfinished input.
 * The keyboard's done key and the button share one submit function.
 */
import { useState } from 'react';
import type { DealRecord } from '../../detail/deal/record';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { themed } from '../../kit/theme';
import { Coupon } from '../Coupon';
import { CustomerSupportLinkLoader } from '../CustomerSupportLinkLoader';
import { namesOf } from './CodeEntryView';
import { isBill } from './flow';
import { messages } from './messages';

type Props = { deal?: DealRecord; value?: string; onValueInput: (amount: string) => void };

/** Asks what the deal is taken off. */
export function BillAmountInput({ deal, value = '', onValueInput }: Props) {
  const styles = useStyles();
  // `value` only fills the field at first: a later change of the prop doesn't replace what was
  // typed.
  const [typed, setTyped] = useState(value);
  const submit = () => {
    // The button is shown just for a valid bill, but the done key can be pressed at any time, so
    // the check is needed here too. An invalid amount is ignored without a message.
    if (isBill(typed)) onValueInput(typed);
  };
  return (
    <>
      {deal?.title ? (
        <FormattedMessage {...messages.instructions} values={namesOf(deal)} style={styles.instructions} />
      ) : null}
      <Coupon deal={deal}>
        <TextInputDefault
          autoFocus
          label={messages.amount}
          placeholder={messages.amount}
          keyboardType="numeric"
          returnKeyType="done"
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={submit}
          inputStyle={styles.amount}
        />
        {isBill(typed) && <Button secondary icon="check" label={messages.verifyLabel} onPress={submit} />}
      </Coupon>
      <CustomerSupportLinkLoader />
    </>
  );
}

const useStyles = themed((colors) => ({
  instructions: {
    marginHorizontal: Metrics.space3x,
    marginBottom: Metrics.space2x,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.textBlack,
  },
  amount: { fontSize: 20, fontWeight: '600' },
}));
