import { messagesOf } from '../../../platform/messages';

export const messages = messagesOf('app.screens.StatementScreen', {
  header: 'Tax Saving Calculator',
  cardHeading: 'Statement',
  annualIncome: 'Annual Income',
  monthlyIncome: 'Monthly Income',
  insurancePremium: 'Annual Insurance Premium',
  taxCreditPercentage: 'Tax Credit as % of Premium',
  cardFooterTitle: 'Total Tax Credit',
  backButtonLabel: 'Back',
  sendAdvisorButtonLabel: 'Send an Advisor',
  footerButtonLabel: 'Important Details',
  footerTextLabel: 'View disclaimer ? ',
  footerTextButtonLabel: 'Click Here ',
  detailHeading: 'Notice',
  importantDetail: `1. The claimant is resident in Pakistan.

2. The claimant pays an individual life insurance premium to a life insurance company registered with the SECP.

3. The claimant has income chargeable to tax under the head "salary" or "income from business".

4. The tax credit is (A/B)xC, where
    A is the tax liability for the year;
    B is the taxable income under the head "salary" or "income from business";
    C is the least of the total premium paid, 20% of the taxable income, and one and a half million rupees.`,
  disclaimerHeading: 'Disclaimer',
  disclaimer: `This statement is no qualified tax advice. It only helps you to understand the tax credit.

Varnel Life takes no responsibility if it is taken for tax advice. Please ask a qualified lawyer how the law applies to you.`,
  gotIt: 'OK',
});
