import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { AmountText } from '../AmountText';
import { InputModal } from './InputModal';

export const messages = messagesOf('app.screens.PaymentGroupTotalScreen.PaymentItemFooterButton', {
  addLabel: 'Add FAP',
  amountLabel: 'FAP: {amount, number}',
  modalHeading: 'Enter FAP amount',
  modalSubHeading: 'Minimum FAP amount is {minimumAmount, number}',
  addDocLabel: 'Add Duplicate Documents',
  amountDocLabel: 'Docs: {amount, number}',
});

type AdditionProps = {
  amount: number;
  addLabel: Message;
  amountLabel: Message;
  isActive: boolean;
  onPress: () => void;
};

function AdditionButton({ amount, addLabel, amountLabel, isActive, onPress }: AdditionProps) {
  const isAdded = amount !== 0;
  const ink = isAdded && styles.added;
  return (
    <Touchable disabled={!isActive} onPress={onPress} style={styles.button}>
      <Icon name={isAdded ? 'check' : 'plus-circle'} style={[styles.icon, ink]} />
      {isAdded ? (
        <AmountText message={amountLabel} value={amount} style={[styles.label, ink]} />
      ) : (
        <FormattedMessage {...addLabel} style={styles.label} />
      )}
    </Touchable>
  );
}

type Props = {
  amount: number;
  /** Whether the policy is selected. */
  isActive: boolean;
  onSubmit: (amount: number) => void;
};

/** Adds an amount of the customer's choice to a policy's fund. */
export function PaymentItemFooterButton({ minimumAmount, onSubmit, ...props }: Props & { minimumAmount: number }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <AdditionButton
        {...props}
        addLabel={messages.addLabel}
        amountLabel={messages.amountLabel}
        onPress={() => setIsOpen(true)}
      />
      <InputModal
        visible={isOpen}
        onRequestClose={() => setIsOpen(false)}
        heading={messages.modalHeading}
        subHeading={
          minimumAmount !== 0 && <AmountText message={messages.modalSubHeading} value={minimumAmount} isFragment />
        }
        minimumAmount={minimumAmount}
        amount={props.amount}
        onSubmit={(amount) => {
          onSubmit(amount);
          setIsOpen(false);
        }}
      />
    </>
  );
}

/** Orders a policy's documents once more at a fixed charge, or cancels the order. */
export function DuplicateDocsFooterButton({ charges, onSubmit, ...props }: Props & { charges: number }) {
  return (
    <AdditionButton
      {...props}
      addLabel={messages.addDocLabel}
      amountLabel={messages.amountDocLabel}
      onPress={() => onSubmit(props.amount ? 0 : charges)}
    />
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: metrics.space1x, minHeight: 44 },
  icon: { fontSize: 16, color: colors.textGrey },
  label: { flexShrink: 1, fontSize: 13, color: colors.textGrey },
  added: { color: colors.accentColor },
});
