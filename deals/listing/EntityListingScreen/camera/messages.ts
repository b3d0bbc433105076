import { messagesOf } from '../../../../platform/messages';

export const messages = messagesOf('app.components.ZelmoEyes', {
  clusterModalHeading: 'Places',
  north: 'N',
  south: 'S',
  east: 'E',
  west: 'W',
  hardwareError: 'Swipe over screen to see places around you',
  cluster: '{count} places',
  farther: 'Places farther away',
  nearer: 'Places nearer by',
});
