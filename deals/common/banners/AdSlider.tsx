/*
 * Shows a looping carousel of banners, with a skeleton while they load and nothing when there are
 * none. The carousel reports the banner it has snapped to, and that index, kept in state, both
 * marks the current dot and tells the gallery where to begin. A tap hands the complete set of
 * banners to the gallery, not just one.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { Carousel } from '../../kit/Carousel';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import type { LabelProps } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { goTo } from '../../shell/navigation/types';
import { bannerKey, type SliderBanner } from './sliderBanner';

const messages = messagesOf('app.components.AdSlider', { heading: 'Hot in town' });

/**
 * Both sizes are worked out once, when the module loads. On a screen 400 wide a banner is 320 wide
 * and 128 high. The skeleton uses the same sizes, so little moves when the banners arrive.
 */
const WIDTH = Metrics.screenWidth * 0.8;
const HEIGHT = WIDTH / 2.5;

type Props = Pick<WidgetProps, 'navigation'> & {
  data: SliderBanner[];
  fetching: boolean;
  showPagination?: boolean;
};

/** Banners that turn by themselves; a tap shows them on the whole screen. */
export function AdSlider({ data, fetching, navigation, showPagination = false }: Props) {
  const styles = useStyles();
  // Hooks have to stay above the two early returns below, since React needs the same hooks on
  // every render.
  const [active, setActive] = useState(0);
  // Loading is checked before emptiness: a list that is still empty shows the skeleton instead of
  // vanishing, and banners already there give way to it too.
  if (fetching)
    return (
      <View style={styles.loading}>
        <SkeletonLoader numberOfItems={1} loaderStyle={styles.placeholder} />
      </View>
    );
  if (!data.length) return null;

  // Banners that aren't clickable still appear in the gallery, but with a null route in place of
  // one to the entity's details.
  const open = () =>
    goTo(navigation, 'gallery', {
      data: data.map(({ entityId, entityName, image, isClickable }) => ({
        key: entityId,
        image,
        route: isClickable ? { routeName: 'entityDetail', params: { entityName, entityId, source: 'SLIDER' } } : null,
      })),
      initialIndex: active,
      source: 'SLIDER',
      launcher: 'Slider',
      // A function, so that whoever draws the title can pass label props; they are spread last and
      // win over the message's own fields.
      title: (props: LabelProps) => <FormattedMessage {...messages.heading} {...props} />,
    });
  return (
    <Appear>
      <Carousel
        data={data}
        keyExtractor={bannerKey}
        itemWidth={WIDTH}
        loop
        autoplay
        inactive={{ scale: 0.84, opacity: 0.7 }}
        onSnap={setActive}
        renderItem={({ image, entityName }) => (
          <Touchable accessibilityLabel={entityName} onPress={open} style={styles.slide}>
            <Image uri={image} title="defaultCover" resizeMode="cover" style={styles.picture} />
          </Touchable>
        )}
      />
      {showPagination && (
        <View aria-hidden style={styles.dots}>
          {data.map((banner, index) => (
            <View key={bannerKey(banner)} style={[styles.dot, index !== active && styles.otherDot]} />
          ))}
        </View>
      )}
    </Appear>
  );
}

/**
 * The picture's radius is 1 less than the slide's because the slide has a border of 1, which lets
 * the corners follow its inner edge. Other dots shrink by a transform, from 8 to 4.8, which leaves
 * the layout alone, so the row doesn't shift as the active dot changes.
 */
const useStyles = themed((colors) => ({
  loading: { alignItems: 'center', paddingVertical: Metrics.space2x },
  placeholder: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary2Color,
  },
  slide: {
    height: HEIGHT,
    marginVertical: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  picture: { flex: 1, borderRadius: Metrics.radius4x - 1 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: Metrics.space1x },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.accentColor },
  otherDot: { opacity: 0.4, transform: [{ scale: 0.6 }] },
}));
