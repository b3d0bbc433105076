import { useState } from 'react';
import type { DealRecord } from '../../common/deals/record';
import { Button } from '../../kit/Button';
import { textSize } from '../../kit/Text';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { Instructions } from './CodeEntryView';
import { Coupon } from './Coupon';
import { CustomerSupportLinkLoader } from './CustomerSupportLinkLoader';
import { beginsBill, hasCommas, isBill } from './flow';
import { messages } from './messages';

type Props = { deal?: DealRecord; value?: string; onValueInput: (amount: string) => void };

const hintFor = (typed: string) => {
  if (hasCommas(typed)) return messages.noCommas;
  return beginsBill(typed) ? undefined : messages.digitsAlone;
};

/** Asks for the amount of the bill that the deal reduces. */
export function BillAmountInput({ deal, value = '', onValueInput }: Props) {
  const [typed, setTyped] = useState(value);
  const submit = () => {
    if (isBill(typed)) onValueInput(typed);
  };
  return (
    <>
      {deal?.title ? <Instructions deal={deal} /> : null}
      <Coupon deal={deal} label={messages.couponLabel}>
        <TextInputDefault
          autoFocus
          label={messages.amount}
          placeholder={messages.amount}
          keyboardType="numeric"
          returnKeyType="done"
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={submit}
          error={hintFor(typed)}
          inputStyle={styles.amount}
        />
        {isBill(typed) && <Button secondary icon="check" label={messages.verifyLabel} onPress={submit} />}
      </Coupon>
      <CustomerSupportLinkLoader />
    </>
  );
}

const styles = { amount: { fontSize: textSize.heading, fontWeight: '600' } } as const;
