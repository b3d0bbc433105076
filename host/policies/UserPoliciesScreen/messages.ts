import { defineMessages } from 'react-intl';

export const scope = 'app.screens.UserPoliciesScreen';

export const messages = defineMessages({
  header: { id: `${scope}.header`, defaultMessage: 'Your Policies' },
  clientId: { id: `${scope}.clientId`, defaultMessage: 'Client Id: ' },
  clientStatus: { id: `${scope}.clientStatus`, defaultMessage: ' VANTOR Tier {tier} ' },
  email: { id: `${scope}.email`, defaultMessage: 'Email: ' },
  mobile: { id: `${scope}.mobile`, defaultMessage: 'Mobile: ' },
  taxStatus: { id: `${scope}.taxStatus`, defaultMessage: 'Tax Status: ' },
  payPremium: { id: `${scope}.payPremium`, defaultMessage: 'Pay Premium' },
  serviceRequest: { id: `${scope}.serviceRequest`, defaultMessage: 'Service Requests' },
  policy: { id: `${scope}.policy`, defaultMessage: 'Policy No.' },
  status: { id: `${scope}.status`, defaultMessage: 'Status' },
  product: { id: `${scope}.product`, defaultMessage: 'Product' },
  selectConventionalPolicyLabel: {
    id: `${scope}.selectConventionalPolicyLabel`,
    defaultMessage: 'Click here to view your Varnel Life Policy(s)',
  },
  selectIslamicPolicyLabel: {
    id: `${scope}.selectIslamicPolicyLabel`,
    defaultMessage: 'Click here to view your Sorvani Takaful Policy(s)',
  },
});
