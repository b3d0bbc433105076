/*
 * Shows a product's pictures in a looping carousel, with a row of dots over its lower edge when
 * there is more than one. The carousel reports the picture it settles on, and that one index both
 * colours the active dot and decides where the full-screen gallery opens. The slider loads nothing
 * itself: the same addresses feed the carousel, the dots and the gallery route.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { Carousel } from '../../kit/Carousel';
import { Image } from '../../kit/Image';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { goTo, type Navigation } from '../../shell/navigation/types';

const messages = messagesOf('app.components.GallerySlider', {
  label: 'Show picture {number, number} of {count, number}',
});

type Props = {
  navigation: Pick<Navigation, 'navigate'>;
  /**
   * Each address is also the React key of its picture and its dot, which works only while no
   * address occurs twice.
   */
  images: string[];
  /** Stands above the pictures once they fill the screen. */
  title: LabelText;
};

/** Pictures as wide as the screen, one after the other. A press shows them on the whole screen. */
export function GallerySlider({ navigation, images, title }: Props) {
  const styles = useStyles();
  // Counts from 0, whereas the spoken label counts from 1: index 0 of 4 is read as picture 1 of 4.
  const [active, setActive] = useState(0);
  const { formatMessage } = useIntl();
  // Stands below the hooks, because React needs them to run in the same order on every render,
  // also when the list is empty.
  if (!images.length) return null;
  // Opens at the settled picture, not at the one whose press handler ran, as all slides share this
  // function.
  const open = () =>
    goTo(navigation, 'gallery', {
      data: images.map((image, key) => ({ key, image })),
      initialIndex: active,
      source: 'SLIDER',
      launcher: 'Slider',
      title,
    });
  return (
    <Appear>
      <Carousel
        data={images}
        keyExtractor={(image) => image}
        loop
        inactive={{ scale: 0.84, opacity: 0.7 }}
        onSnap={setActive}
        renderItem={(image, index) => (
          <Touchable
            accessibilityLabel={formatMessage(messages.label, { number: index + 1, count: images.length })}
            onPress={open}
            style={styles.slide}
          >
            <Image uri={image} title="logoThumb" style={styles.picture} />
          </Touchable>
        )}
      />
      {images.length > 1 && (
        <View pointerEvents="none" aria-hidden style={styles.dots}>
          {images.map((image, index) => (
            <View key={image} style={[styles.dot, index === active && styles.activeDot]} />
          ))}
        </View>
      )}
    </Appear>
  );
}

/**
 * A slide's height is the screen's width, and the picture fills it through `flex`. The dots are
 * taken out of the layout, so they add no height below the pictures.
 */
const useStyles = themed((colors) => ({
  slide: { height: Metrics.screenWidth, backgroundColor: colors.white },
  picture: { flex: 1 },
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Metrics.space1x,
    paddingVertical: Metrics.space2x,
  },
  // The white border makes a dot visible on any picture.
  dot: {
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 5,
    backgroundColor: colors.textGrey,
  },
  activeDot: { backgroundColor: colors.accentColor },
}));
