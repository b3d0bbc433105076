import { defineMessages } from 'react-intl';

const scope = 'app.screens.PolicyDetailScreen';

export const messages = defineMessages({
  header: { id: `${scope}.header`, defaultMessage: 'Policy Detail' },
  position: { id: `${scope}.position`, defaultMessage: '{position, number} of {count, number}' },
  previous: { id: `${scope}.previous`, defaultMessage: 'Previous policy' },
  next: { id: `${scope}.next`, defaultMessage: 'Next policy' },

  policyNo: { id: `${scope}.policyNo`, defaultMessage: 'Policy No.' },
  status: { id: `${scope}.status`, defaultMessage: 'Status: ' },
  product: { id: `${scope}.product`, defaultMessage: 'Product: ' },
  indexation: { id: `${scope}.indexation`, defaultMessage: 'Indexation: ' },
  mode: { id: `${scope}.mode`, defaultMessage: 'Mode: ' },
  grossPremium: { id: `${scope}.grossPremium`, defaultMessage: 'Gross Premium: ' },
  unavailable: {
    id: `${scope}.unavailable`,
    defaultMessage: 'The details of this policy are not available at the moment.',
  },
  agentDetail: { id: `${scope}.agentDetail`, defaultMessage: 'Agent Details' },
  serviceRequest: { id: `${scope}.serviceRequest`, defaultMessage: 'Service Requests' },
  premiumDetail: { id: `${scope}.premiumDetail`, defaultMessage: 'Premium Details' },

  benefits: { id: `${scope}.benefits`, defaultMessage: 'Benefits' },
  nominees: { id: `${scope}.nominees`, defaultMessage: 'Nominee(s)' },
  sumAssured: { id: `${scope}.sumAssured`, defaultMessage: 'Sum Assured' },
  term: { id: `${scope}.term`, defaultMessage: 'Term' },
  premium: { id: `${scope}.premium`, defaultMessage: 'Premium' },
  number: { id: `${scope}.number`, defaultMessage: 'No' },
  name: { id: `${scope}.name`, defaultMessage: 'Name' },
  relationship: { id: `${scope}.relationship`, defaultMessage: 'Relation' },
  notAvailable: { id: `${scope}.notAvailable`, defaultMessage: 'N/A' },

  ok: { id: `${scope}.ok`, defaultMessage: 'OK' },
  heading: { id: `${scope}.heading`, defaultMessage: 'Agent Details' },
  noAgent: { id: `${scope}.noAgent`, defaultMessage: 'Sorry! No agent found for this policy' },

  premiumModalHeading: { id: `${scope}.premiumModalHeading`, defaultMessage: 'Premium Details' },
  payPremiumActionLabel: { id: `${scope}.payPremiumActionLabel`, defaultMessage: 'Pay Premium' },
  noPremium: { id: `${scope}.noPremium`, defaultMessage: 'Sorry! no Premium data found !' },
  noOfInstalmentDue: { id: `${scope}.noOfInstalmentDue`, defaultMessage: 'No. of Installments Due' },
  premiumDueDate: { id: `${scope}.premiumDueDate`, defaultMessage: 'Premium Due Date' },
  lessCreditBalance: { id: `${scope}.lessCreditBalance`, defaultMessage: 'Less Credit Balance' },
  amountPayable: { id: `${scope}.amountPayable`, defaultMessage: 'Amount Payable' },
});
