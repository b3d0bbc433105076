import { defineMessages } from 'react-intl';

const scope = 'app.screens.UserPoliciesScreen';

export const messages = defineMessages({
  header: { id: 'app.screens.ShipmentTrackerScreen.header', defaultMessage: 'Shipment Tracker' },
  title: { id: `${scope}.title`, defaultMessage: 'Select Policy No.' },
  policyNumber: { id: `${scope}.policyNumber`, defaultMessage: 'Policy No.' },
  consignment: { id: `${scope}.consignment`, defaultMessage: 'Consignment Number' },
  letterType: { id: `${scope}.letterType`, defaultMessage: 'Letter Type' },
  dispatchDate: { id: `${scope}.dispatchDate`, defaultMessage: 'Dispatch Date' },
  deliveryStatus: { id: `${scope}.deliveryStatus`, defaultMessage: 'Delivery Status' },
  na: { id: `${scope}.na`, defaultMessage: 'N/A' },
  toastMessage: { id: `${scope}.toastMessage`, defaultMessage: 'Consignment No: {number} copied to clipboard' },
});
