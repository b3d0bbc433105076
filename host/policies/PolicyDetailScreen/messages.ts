import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  header: { id: 'app.screens.PolicyDetailScreen.header', defaultMessage: 'Policy Detail' },
  position: { id: 'app.screens.PolicyDetailScreen.position', defaultMessage: '{position, number} of {count, number}' },
  previous: { id: 'app.screens.PolicyDetailScreen.previous', defaultMessage: 'Previous policy' },
  next: { id: 'app.screens.PolicyDetailScreen.next', defaultMessage: 'Next policy' },

  policyNo: { id: 'app.screens.PolicyDetailScreen.policyNo', defaultMessage: 'Policy No.' },
  status: { id: 'app.screens.PolicyDetailScreen.status', defaultMessage: 'Status: ' },
  product: { id: 'app.screens.PolicyDetailScreen.product', defaultMessage: 'Product: ' },
  indexation: { id: 'app.screens.PolicyDetailScreen.indexation', defaultMessage: 'Indexation: ' },
  mode: { id: 'app.screens.PolicyDetailScreen.mode', defaultMessage: 'Mode: ' },
  grossPremium: { id: 'app.screens.PolicyDetailScreen.grossPremium', defaultMessage: 'Gross Premium: ' },
  unavailable: {
    id: 'app.screens.PolicyDetailScreen.unavailable',
    defaultMessage: 'The details of this policy are not available at the moment.',
  },
  agentDetail: { id: 'app.screens.PolicyDetailScreen.agentDetail', defaultMessage: 'Agent Details' },
  serviceRequest: { id: 'app.screens.PolicyDetailScreen.serviceRequest', defaultMessage: 'Service Requests' },
  premiumDetail: { id: 'app.screens.PolicyDetailScreen.premiumDetail', defaultMessage: 'Premium Details' },

  benefits: { id: 'app.screens.PolicyDetailScreen.benefits', defaultMessage: 'Benefits' },
  nominees: { id: 'app.screens.PolicyDetailScreen.nominees', defaultMessage: 'Nominee(s)' },
  sumAssured: { id: 'app.screens.PolicyDetailScreen.sumAssured', defaultMessage: 'Sum Assured' },
  term: { id: 'app.screens.PolicyDetailScreen.term', defaultMessage: 'Term' },
  premium: { id: 'app.screens.PolicyDetailScreen.premium', defaultMessage: 'Premium' },
  number: { id: 'app.screens.PolicyDetailScreen.number', defaultMessage: 'No' },
  name: { id: 'app.screens.PolicyDetailScreen.name', defaultMessage: 'Name' },
  relationship: { id: 'app.screens.PolicyDetailScreen.relationship', defaultMessage: 'Relation' },
  notAvailable: { id: 'app.screens.PolicyDetailScreen.notAvailable', defaultMessage: 'N/A' },

  ok: { id: 'app.screens.PolicyDetailScreen.ok', defaultMessage: 'OK' },
  heading: { id: 'app.screens.PolicyDetailScreen.heading', defaultMessage: 'Agent Details' },
  noAgent: { id: 'app.screens.PolicyDetailScreen.noAgent', defaultMessage: 'Sorry! No agent found for this policy' },

  premiumModalHeading: { id: 'app.screens.PolicyDetailScreen.premiumModalHeading', defaultMessage: 'Premium Details' },
  payPremiumActionLabel: { id: 'app.screens.PolicyDetailScreen.payPremiumActionLabel', defaultMessage: 'Pay Premium' },
  noPremium: { id: 'app.screens.PolicyDetailScreen.noPremium', defaultMessage: 'Sorry! no Premium data found !' },
  noOfInstalmentDue: {
    id: 'app.screens.PolicyDetailScreen.noOfInstalmentDue',
    defaultMessage: 'No. of Installments Due',
  },
  premiumDueDate: { id: 'app.screens.PolicyDetailScreen.premiumDueDate', defaultMessage: 'Premium Due Date' },
  lessCreditBalance: { id: 'app.screens.PolicyDetailScreen.lessCreditBalance', defaultMessage: 'Less Credit Balance' },
  amountPayable: { id: 'app.screens.PolicyDetailScreen.amountPayable', defaultMessage: 'Amount Payable' },
});
