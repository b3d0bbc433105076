import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { ImageSlider } from '../../common/photos/ImageSlider';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { usePalette } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import type { CarId } from '../catalogue';
import { ExitButtons } from '../kit/ExitButtons';
import { MediaOf } from '../kit/MediaOf';

const messages = messagesOf('carFinance.screens.CarGalleryScreen', { header: 'Car Gallery' });

/** The pictures of a car, each over the whole screen. */
export function CarGalleryScreen({ navigation, route }: ScreenProps<CarId & { initialIndex: number }>) {
  const { white, black } = usePalette();
  return (
    <Screen
      testID="carGalleryScreen"
      navigation={navigation}
      title={messages.header}
      colors={{ foreground: white, background: black }}
      useScroll={false}
      disableAnimatableView
      disableKeyboardAvoidingView
      contentContainerStyle={styles.body}
      overlay={<ExitButtons dark />}
    >
      <MediaOf params={route.params} kind="GALLERY">
        {(pictures) => (
          <ImageSlider data={pictures.map((image) => ({ image }))} initialIndex={number(route.params?.initialIndex)} />
        )}
      </MediaOf>
    </Screen>
  );
}

const styles = StyleSheet.create({ body: { paddingTop: Metrics.headerHeight, paddingBottom: 0 } });
