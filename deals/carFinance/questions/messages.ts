/*
 * Holds the texts for the questions about income, car loans, other loans and credit cards, and for
 * the failures around them. Each group passes through messagesOf with a scope of its own, and code
 * such as useRefusal in outcome.ts picks single messages from a group to format them. The credit
 * card texts are registered under two scopes, so a caller can be handed either group and read the
 * same keys.
 */
import { messagesOf } from '../../../platform/messages';

const scope = 'carFinance.screens.FinancingEligibilityScreen';

/**
 * The error is a template in ICU syntax: whoever shows it must supply a numeric minValue, which is
 * formatted as a number, so 50000 reads 50,000 in English.
 */
export const income = messagesOf(`${scope}.IncomeSelection`, {
  title: 'Your Monthly Income',
  heading: 'Your monthly income',
  employmentTypeLabel: 'Employment type',
  placeholder: 'Enter Your Monthly Income',
  nextLabel: 'Next',
  salariedLabel: 'Salaried',
  nonSalariedLabel: 'Other Income',
  error: 'Your minimum monthly income needs to be at least PKR {minValue, number}.',
});

/**
 * Two amounts are asked for here, the remaining balance and the monthly instalments;
 * loanDescription speaks of the balance.
 */
export const autoLoans = messagesOf(`${scope}.ExistingAutoLoan`, {
  title: 'Your Car Loans',
  heading: 'Do you have any existing car loans?',
  loanHeading: 'Your remaining loan amount',
  loanPlaceholder: 'Enter Your Remaining Loan Amount',
  instalmentHeading: 'Your existing monthly loan installments',
  instalmentPlaceholder: 'Enter Your Existing Monthly Loan Installments',
  nextLabel: 'Next',
  loanDescription:
    'If you have more than one existing car loan, please enter the sum of outstanding balance for all loans.',
  yes: 'Yes',
  no: 'No',
});

/**
 * Unlike the car loans, these ask for one amount only, the monthly instalments, so loanDescription
 * tells the customer to add up instalments and not balances.
 */
export const loans = messagesOf(`${scope}.ExistingLoans`, {
  title: 'Your Loans',
  heading: 'Do you have any existing other loans?',
  label: 'Do you have any existing other loans?',
  loanHeading: 'Your existing monthly loan installments',
  placeholder: 'Enter Your Existing Monthly Loan Installments',
  nextLabel: 'Next',
  loanDescription:
    'If you have more than one existing loan, please enter the sum of monthly installments for all loans.',
  yes: 'Yes',
  no: 'No',
});

/**
 * Both groups below share this object, so an edit changes the questions and the budget calculator
 * alike. The keys yes and no serve twice: they answer the heading's question, and useRefusal puts
 * them on the buttons of the refusal alert.
 */
const creditCardTexts = {
  title: 'Your Credit Cards',
  heading: 'Do you have any credit cards?',
  loanHeading: 'Your total credit card limit',
  placeholder: 'Enter Your Credit Cards Limit',
  nextLabel: 'Next',
  loanDescription:
    'If you have more than one credit card, please enter the sum of the total limit for all credit cards. ',
  yes: 'Yes',
  no: 'No',
  ineligibleAlertHeading: 'Sorry',
  ineligibleAlertMessage:
    'We cannot offer you a loan because of your current financial commitments. Do you want to recalculate your budget?',
};
export const creditCards = messagesOf(`${scope}.CreditCards`, creditCardTexts);
/** The budget calculator has texts of its own under the same names. */
export const budgetCreditCards = messagesOf('carFinance.screens.BudgetCalculatorScreen.CreditCards', creditCardTexts);

export const failures = messagesOf(scope, {
  productsFailed: 'The ways of financing could not be loaded.',
  noProducts: 'No financing is offered at present.',
  plansFailed: 'The plans could not be loaded.',
  noPlans: 'No plans are offered at present.',
  checkFailed: 'We could not check whether you can get a loan.',
  questionFailed: 'The next question could not be loaded.',
});
