import { messagesOf } from '../../../platform/messages';

export const messages = {
  ...messagesOf('app.screens.ShipmentTrackerScreen', {
    header: 'Shipment Tracker',
    refusal: '{text}',
    failed: 'Something went wrong!',
  }),
  ...messagesOf('app.screens.UserPoliciesScreen', {
    title: 'Select Policy No.',
    policyNumber: 'Policy No.',
    consignment: 'Consignment Number',
    letterType: 'Letter Type',
    dispatchDate: 'Dispatch Date',
    deliveryStatus: 'Delivery Status',
    na: 'N/A',
    toastMessage: 'Consignment No: {number} copied to clipboard',
  }),
};
