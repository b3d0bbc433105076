import type { ImageTitle } from '../../images';

export type ServiceRequestType = { id: string; code: number; title: string; image: ImageTitle };

/** What can be asked for, in the order in which it stands. */
export const serviceRequestTypes: readonly ServiceRequestType[] = [
  { id: 'pd', code: 101, title: 'Payment Details', image: 'paymentDetails' },
  { id: 'lpd', code: 102, title: 'Last Payment Receipt', image: 'lastPaymentDetails' },
  { id: 'rcl', code: 103, title: 'Renewal Confirmation Letters', image: 'renewalConfirmationLetters' },
  { id: 'tc', code: 104, title: 'Tax Certificate', image: 'taxCertificate' },
];
