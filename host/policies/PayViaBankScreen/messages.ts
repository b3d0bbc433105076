import { messagesOf } from '../../../platform/messages';

export const messages = messagesOf('app.screens.PayViaBankScreen', {
  header: 'Pay Via Bank',
  subTitle: `1. Sign in to your Bank’s Internet Banking, Mobile Banking or visit any ATM machine 
2.Select Bill Payment/Payments and then select ‘Kuickpay/1Bill’ from given categories. 
3.Enter the voucher number & proceed.`,
  policy: 'Policy No.',
  status: 'Status',
  product: 'Product',
  kuickPayReference: 'KuickPay Voucher Number',
  // The translations know this text by this spelling.
  Refrence: '1Bill Voucher Number',
  toastMessage: 'Voucher # {number} copied to clipboard',
});
