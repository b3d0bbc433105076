/*
 * Shows the pictures of kind 360 for the car named in the route's params. MediaOf hands the
 * pictures to its child function, and Image360Viewer keeps the list it is first mounted with.
 */
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import type { CarId } from '../catalogue';
import { MediaOf } from '../kit/MediaOf';
import { MediaScreen } from '../kit/MediaScreen';
import { Image360Viewer } from './Image360Viewer';

const messages = messagesOf('carFinance.screens.Exterior360Screen', { header: 'Exterior' });

/** A car to turn around. */
export const Exterior360Screen = ({ navigation, route }: ScreenProps<CarId>) => (
  <MediaScreen testID="exterior360Screen" navigation={navigation} title={messages.header}>
    <MediaOf params={route.params} kind="360">
      {(pictures) => <Image360Viewer imageURLs={pictures} />}
    </MediaOf>
  </MediaScreen>
);
