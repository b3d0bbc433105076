/*
 * Shows a car's gallery in a slider on a dark media screen, opening at the picture the caller
 * names by index. MediaOf turns the route's params into the pictures and hands them to the render
 * function, which wraps each one in the shape the slider takes.
 */
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { ImageSlider } from '../../common/photos/ImageSlider';
import type { ScreenProps } from '../../shell/navigation/types';
import type { CarId } from '../catalogue';
import { MediaOf } from '../kit/MediaOf';
import { MediaScreen } from '../kit/MediaScreen';

const messages = messagesOf('carFinance.screens.CarGalleryScreen', { header: 'Car Gallery' });

/** The pictures of a car, each over the whole screen. */
export const CarGalleryScreen = ({ navigation, route }: ScreenProps<CarId & { initialIndex: number }>) => (
  <MediaScreen testID="carGalleryScreen" navigation={navigation} title={messages.header} dark>
    <MediaOf params={route.params} kind="GALLERY">
      {(pictures) => (
        <ImageSlider data={pictures.map((image) => ({ image }))} initialIndex={number(route.params?.initialIndex)} />
      )}
    </MediaOf>
  </MediaScreen>
);
