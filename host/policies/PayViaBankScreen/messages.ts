import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  header: { id: 'app.screens.PayViaBankScreen.header', defaultMessage: 'Pay Via Bank' },
  subTitle: {
    id: 'app.screens.PayViaBankScreen.subTitle',
    defaultMessage: `1. Sign in to your Bank’s Internet Banking, Mobile Banking or visit any ATM machine 
2.Select Bill Payment/Payments and then select ‘Kuickpay/1Bill’ from given categories. 
3.Enter the voucher number & proceed.`,
  },
  policy: { id: 'app.screens.PayViaBankScreen.policy', defaultMessage: 'Policy No.' },
  status: { id: 'app.screens.PayViaBankScreen.status', defaultMessage: 'Status' },
  product: { id: 'app.screens.PayViaBankScreen.product', defaultMessage: 'Product' },
  kuickPay: { id: 'app.screens.PayViaBankScreen.kuickPayReference', defaultMessage: 'KuickPay Voucher Number' },
  oneBill: { id: 'app.screens.PayViaBankScreen.Refrence', defaultMessage: '1Bill Voucher Number' },
  toastMessage: {
    id: 'app.screens.PayViaBankScreen.toastMessage',
    defaultMessage: 'Voucher # {number} copied to clipboard',
  },
});
