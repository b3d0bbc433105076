import type { PayableEntry, PayableGroup, PayableItem, PaymentEntry, PaymentGroup, PaymentItem } from './types';

/** Sums of amounts with paisas come out as 42903.90000000001. */
const toPaisa = (amount: number) => Math.round(amount * 100) / 100;

const sum = <T>(list: T[], amount: (element: T) => number) =>
  toPaisa(list.reduce((total, element) => total + amount(element), 0));

function deriveItem(item: PaymentItem): PayableItem {
  const { totalPremium, creditBalance, fapAmount, duplicateDocsAmount } = item;
  return {
    ...item,
    totalPremium: toPaisa(totalPremium - creditBalance),
    totalPayable: toPaisa(totalPremium + fapAmount + duplicateDocsAmount - creditBalance),
  };
}

function deriveGroup(group: PaymentGroup): PayableGroup {
  const data = group.data.map(deriveItem);
  const selected = data.filter((item) => item.isSelected);
  return {
    ...group,
    data,
    isSelected: selected.length > 0,
    selectedPaymentsSum: sum(selected, (item) => item.totalPayable),
    selectedFapAmountSum: sum(selected, (item) => item.fapAmount),
    selectedDuplicateDocsAmountSum: sum(selected, (item) => item.duplicateDocsAmount),
  };
}

/** The one place where the amounts on screen, which are also those sent, are worked out. */
export function derivePayment({ data, ...entry }: PaymentEntry): PayableEntry {
  if (!data) return entry;
  const groups = data.map(deriveGroup);
  return {
    ...entry,
    data: groups,
    grandSum: sum(groups, (group) => group.selectedPaymentsSum),
    fapGross: sum(groups, (group) => group.selectedFapAmountSum),
    duplicationGross: sum(groups, (group) => group.selectedDuplicateDocsAmountSum),
  };
}

/** Whether there is something to pay; an amount that can't be read makes the total NaN. */
export const isPayable = (grandSum?: number): boolean => Number(grandSum) > 0;

/** Whether a policy takes a FAP amount; 0 is none. */
export const isFapAccepted = ({ minimumFAP }: PaymentItem, amount: number): boolean =>
  amount === 0 || (minimumFAP > 0 && amount >= minimumFAP);
