import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  header: { id: 'app.screens.UserPoliciesScreen.header', defaultMessage: 'Your Policies' },
  clientId: { id: 'app.screens.UserPoliciesScreen.clientId', defaultMessage: 'Client Id: ' },
  clientStatus: { id: 'app.screens.UserPoliciesScreen.clientStatus', defaultMessage: ' VANTOR Tier {tier} ' },
  email: { id: 'app.screens.UserPoliciesScreen.email', defaultMessage: 'Email: ' },
  mobile: { id: 'app.screens.UserPoliciesScreen.mobile', defaultMessage: 'Mobile: ' },
  taxStatus: { id: 'app.screens.UserPoliciesScreen.taxStatus', defaultMessage: 'Tax Status: ' },
  payPremium: { id: 'app.screens.UserPoliciesScreen.payPremium', defaultMessage: 'Pay Premium' },
  serviceRequest: { id: 'app.screens.UserPoliciesScreen.serviceRequest', defaultMessage: 'Service Requests' },
  policy: { id: 'app.screens.UserPoliciesScreen.policy', defaultMessage: 'Policy No.' },
  status: { id: 'app.screens.UserPoliciesScreen.status', defaultMessage: 'Status' },
  product: { id: 'app.screens.UserPoliciesScreen.product', defaultMessage: 'Product' },
  selectConventionalPolicyLabel: {
    id: 'app.screens.UserPoliciesScreen.selectConventionalPolicyLabel',
    defaultMessage: 'Click here to view your Varnel Life Policy(s)',
  },
  selectIslamicPolicyLabel: {
    id: 'app.screens.UserPoliciesScreen.selectIslamicPolicyLabel',
    defaultMessage: 'Click here to view your Sorvani Takaful Policy(s)',
  },
});
