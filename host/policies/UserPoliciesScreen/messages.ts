/*
 * Holds the wording of the policies screen under one scope name; the {tier} in clientStatus is a
 * placeholder that needs a value when the message is formatted.
 */
import { messagesOf } from '../../../platform/messages';

export const messages = messagesOf('app.screens.UserPoliciesScreen', {
  header: 'Your Policies',
  clientId: 'Client Id: ',
  clientStatus: ' VANTOR Tier {tier} ',
  email: 'Email: ',
  mobile: 'Mobile: ',
  taxStatus: 'Tax Status: ',
  payPremium: 'Pay Premium',
  serviceRequest: 'Service Requests',
  policy: 'Policy No.',
  status: 'Status',
  product: 'Product',
  selectConventionalPolicyLabel: 'Click here to view your Varnel Life Policy(s)',
  selectIslamicPolicyLabel: 'Click here to view your Sorvani Takaful Policy(s)',
});
