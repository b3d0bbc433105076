import { defineMessages } from 'react-intl';

const scope = 'app.screens.PayViaBankScreen';

export const messages = defineMessages({
  header: { id: `${scope}.header`, defaultMessage: 'Pay Via Bank' },
  subTitle: {
    id: `${scope}.subTitle`,
    defaultMessage: `1. Sign in to your Bank’s Internet Banking, Mobile Banking or visit any ATM machine 
2.Select Bill Payment/Payments and then select ‘Kuickpay/1Bill’ from given categories. 
3.Enter the voucher number & proceed.`,
  },
  policy: { id: `${scope}.policy`, defaultMessage: 'Policy No.' },
  status: { id: `${scope}.status`, defaultMessage: 'Status' },
  product: { id: `${scope}.product`, defaultMessage: 'Product' },
  kuickPay: { id: `${scope}.kuickPayReference`, defaultMessage: 'KuickPay Voucher Number' },
  oneBill: { id: `${scope}.Refrence`, defaultMessage: '1Bill Voucher Number' },
  toastMessage: { id: `${scope}.toastMessage`, defaultMessage: 'Voucher # {number} copied to clipboard' },
});
