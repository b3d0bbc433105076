import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  header: { id: 'app.screens.ShipmentTrackerScreen.header', defaultMessage: 'Shipment Tracker' },
  title: { id: 'app.screens.UserPoliciesScreen.title', defaultMessage: 'Select Policy No.' },
  policyNumber: { id: 'app.screens.UserPoliciesScreen.policyNumber', defaultMessage: 'Policy No.' },
  consignment: { id: 'app.screens.UserPoliciesScreen.consignment', defaultMessage: 'Consignment Number' },
  letterType: { id: 'app.screens.UserPoliciesScreen.letterType', defaultMessage: 'Letter Type' },
  dispatchDate: { id: 'app.screens.UserPoliciesScreen.dispatchDate', defaultMessage: 'Dispatch Date' },
  deliveryStatus: { id: 'app.screens.UserPoliciesScreen.deliveryStatus', defaultMessage: 'Delivery Status' },
  na: { id: 'app.screens.UserPoliciesScreen.na', defaultMessage: 'N/A' },
  toastMessage: {
    id: 'app.screens.UserPoliciesScreen.toastMessage',
    defaultMessage: 'Consignment No: {number} copied to clipboard',
  },
});
