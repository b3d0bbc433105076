/** A policy that can be paid for, with what the customer adds to it. */
export type PaymentItem = {
  policyNumber: string;
  dueDate?: string;
  title?: string;
  /** The premium due, before credit. */
  totalPremium: number;
  creditBalance: number;
  premium?: number;
  escPremium?: number;
  /** The smallest FAP amount that the policy accepts; 0 or NaN: it takes none. */
  minimumFAP: number;
  /** 0: no duplicate documents to order. */
  duplicateDocsCharges: number;
  isSelected: boolean;
  fapAmount: number;
  duplicateDocsAmount: number;
};

export type PaymentGroup<Item = PaymentItem> = {
  /** With bold and line-break tags. */
  description: string;
  data: Item[];
  /** "1" to "6". */
  scenario: string;
  title?: string;
};

/** With the premium net of credit in `totalPremium`. */
export type PayableItem = PaymentItem & { totalPayable: number };

export type PayableGroup = PaymentGroup<PayableItem> & {
  isSelected: boolean;
  selectedPaymentsSum: number;
  selectedFapAmountSum: number;
  selectedDuplicateDocsAmountSum: number;
};

export type PaymentType = 'easypay' | 'etisalat' | 'jazzcash';

/** A payment as the insurer stored it: everything the gateway's page needs. */
export type PaymentOrder = {
  key: string;
  status: string;
  paymentType: PaymentType;
  epayId: string | number;
  orderId: string | number;
  paymentGatewayData?: Record<string, unknown>;
};

/** What the gateway's return told, reported to the insurer. */
export type PaymentReport = Pick<PaymentOrder, 'paymentType' | 'epayId' | 'orderId'> & {
  paymentReponse: Record<string, unknown>;
};

export type PaymentEntry = {
  fetching?: boolean;
  data?: PaymentGroup[];
  error?: boolean;
  /** The request under way, or the last one, only refreshes what stands there: its failure isn't shown. */
  isRefresh?: boolean;
  submitting?: boolean;
  submitSuccess?: false | PaymentOrder;
  submitError?: boolean;
  /** The total of the last order, until the customer chooses something else. */
  sentSum?: number;
  /** After the last refusal another total was due than the one that had been sent. */
  isDueChanged?: boolean;
  /** The last order was given up for a payment in another tab. */
  isOvertaken?: boolean;
  /** The answer to the report, or what it failed with. */
  paymentResponse?: unknown;
  paymentError?: boolean;
};

export type PayableEntry = Omit<PaymentEntry, 'data'> & {
  data?: PayableGroup[];
  /** The amount to pay. */
  grandSum?: number;
  fapGross?: number;
  duplicationGross?: number;
};
