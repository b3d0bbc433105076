/*
 * Replaces single texts of the app with takaful wording, such as "Contribution" for "Premium",
 * keyed by message id. The imports bring in types alone and vanish at compile time, so this module
 * loads none of the screens it names. From those types a union of the known ids is built, and the
 * table is checked against it: a misspelt id, or one renamed in its screen, stops the type check
 * instead of silently leaving the usual text in place. Placeholders such as {amount, number} must
 * keep the names under which the screens supply their values.
 */
import type { labels } from '../../home/Drawer/menuItems';
import type { messages as home } from '../../home/HomeTabs/HomeScreen';
import type { messages as footer } from '../../kit/Footer';
import type { messages as disclaimer } from '../../policies/PaymentGrandTotalScreen/PaymentDisclaimerScreen';
import type { messages as grandTotal } from '../../policies/PaymentGrandTotalScreen/PaymentGrandTotalScreen';
import type { messages as additions } from '../../policies/PaymentGroupTotalScreen/AdditionButtons';
import type { messages as methods } from '../../policies/PaymentMethodSelection';
import type { messages as group } from '../../policies/PaymentSubTotalScreen/PaymentGroupSelect';
import type { messages as subTotal } from '../../policies/PaymentSubTotalScreen/PaymentSubTotalScreen';
import type { messages as policy } from '../../policies/PolicyDetailScreen/messages';
import type { messages as policies } from '../../policies/UserPoliciesScreen/messages';
import type { messages as finances } from '../../products/FinancialInformationScreen/FinancialInformationForm';
import type { messages as statement } from '../../products/StatementScreen/messages';

/**
 * Draws the ids out of a message table: { a: { id: 'x.a' }, b: { id: 'x.b' } } gives 'x.a' |
 * 'x.b'. Given a union of tables, the condition is applied to each member separately and the
 * results are joined. A table of another shape yields never and so adds no ids. The ids must be
 * literal types: a single one typed as plain string would widen the whole union to string, and the
 * check below would accept any key.
 */
type IdOf<Messages> = Messages extends Record<string, { id: infer Id extends string }> ? Id : never;
/**
 * To override a text of a further screen, add the type of its messages here first; until then its
 * ids are refused below. Listing a table obliges nobody to override its texts, since the check is
 * Partial.
 */
type Id = IdOf<
  | typeof labels
  | typeof home
  | typeof footer
  | typeof disclaimer
  | typeof grandTotal
  | typeof additions
  | typeof methods
  | typeof group
  | typeof subTotal
  | typeof policy
  | typeof policies
  | typeof finances
  | typeof statement
>;

/**
 * Line breaks and indentation inside the backticks are part of the text, so reformatting the
 * source changes it. A worked case of the formula: with A = 100,000, B = 1,000,000 and a
 * contribution of 250,000, C is the least of 250,000, 200,000 and 1,500,000, and the credit is 0.1
 * x 200,000 = 20,000.
 */
const taxCredit = `1. The claimant is resident in Pakistan.

2. The claimant pays an individual life insurance contribution to a life insurance company registered with the SECP.

3. The claimant has income chargeable to tax under the head "salary" or "income from business".

4. The tax credit is (A/B)xC, where
    A is the tax liability for the year;
    B is the taxable income under the head "salary" or "income from business";
    C is the least of the total contribution paid, 20% of the taxable income, and one and a half million rupees.`;

/** The texts that differ while the app serves the takaful family. */
export const takafulMessages = {
  en: {
    'app.screens.HomeScreen.Drawer.payPremium': 'Pay Contribution',
    'app.screens.PolicyDetailScreen.grossPremium': 'Gross  Contribution',
    'app.screens.PolicyDetailScreen.premiumDetail': 'Contributions',
    'app.screens.PolicyDetailScreen.premium': 'Contribution',
    'app.screens.PolicyDetailScreen.premiumModalHeading': 'Contribution Details',
    'app.screens.PolicyDetailScreen.sumAssured': 'Sum Covered',
    'app.screens.PolicyDetailScreen.noPremium': 'No Contribution',
    'app.screens.PolicyDetailScreen.payPremiumActionLabel': 'Pay Contribution',
    'app.screens.FinancialInformationScreen.insurancePremiumLabel': 'Annual Insurance Contribution',
    'app.screens.StatementScreen.importantDetail': taxCredit,
    'app.screens.StatementScreen.insurancePremium': 'Annual Insurance Contribution',
    'app.screens.StatementScreen.taxCreditPercentage': 'Tax Credit as % of Contribution',
    'app.screens.UserPoliciesScreen.payPremium': 'Pay Contribution',
    'app.components.Screen.copyrights': '© {year} Varnel Sorvani Takaful',
    'app.screens.PolicyDetailScreen.premiumDueDate': 'Contribution Due Date',
    'app.screens.PaymentGrandTotalScreen.header': 'Pay Contribution',
    'app.screens.PaymentSubTotalScreen.header': 'Pay Contribution',
    'app.screens.PaymentDisclaimerScreen.header': 'Pay Contribution',
    'app.components.PaymentMethodSelection.description':
      'Pay your policy contribution by selecting payment method from the options below:',
    'app.screens.HomeScreen.header': 'Varnel Sorvani Takaful',
    'app.screens.HomeScreen.Drawer.products': 'Takaful Products',
    'app.screens.PaymentGroupTotalScreen.PaymentItemFooterButton.addLabel': 'Add FAC',
    'app.screens.PaymentGroupTotalScreen.PaymentItemFooterButton.amountLabel': 'FAC: {amount, number}',
    'app.screens.PaymentGroupTotalScreen.PaymentItemFooterButton.modalHeading': 'Enter FAC amount',
    'app.screens.PaymentGroupTotalScreen.PaymentItemFooterButton.modalSubHeading':
      'Minimum FAC amount is {minimumAmount, number}',
    'app.screens.PaymentSubTotalScreen.PaymentGroupSelect.fapLabel': 'FAC Amount : ',
  } satisfies Partial<Record<Id, string>>,
};
