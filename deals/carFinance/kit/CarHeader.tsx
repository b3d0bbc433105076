/*
 * Shows a car's name, price and pictures above the content of a screen. Name and price come from
 * the financial state for a used car and from the catalogue for a new one, while the pictures come
 * from the rich content in both cases. Each picture passes through `CarHeadImage`, which remembers
 * what has loaded, to `Arriving`, which animates it. The caller owns the picture index: a swipe
 * only reports the new one through `onSwipe`.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image, preloadImages } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Pager } from '../../kit/Pager';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { type CarId, type CarPicture, useCar, useCarRichContent } from '../catalogue';
import { useUserFinancialState } from '../financialState';
import { Floor } from './Floor';

const messages = messagesOf('carFinance.components.CarHeader', {
  price: 'PKR {value, number}',
  picture: 'The car in {color}',
});

type Props = CarId & {
  /** The place of a picture among the car's. */
  imageIndex?: number;
  /** Lets the customer go from picture to picture. */
  onSwipe?: (index: number) => void;
  /** Leaves more room for what follows. */
  isSmall?: boolean;
  /** Without name and price. */
  compact?: boolean;
};

/** The car that everything is about: a used one by what was said of it, a new one as the catalogue shows it. */
export function CarHeader({
  carId = -1,
  carVariantId,
  imageIndex = 0,
  onSwipe,
  isSmall = false,
  compact = false,
}: Props) {
  const styles = useStyles();
  // These two count only for a used car; a new one takes both from `car`.
  const { carName, carPrice } = useUserFinancialState();
  // Called for a used car too, with the id -1, because hooks must run in the same order in each
  // render. For the same reason the early returns stand below all the hooks.
  const { fetching, car } = useCar({ carId, carVariantId });
  const { data: media } = useCarRichContent({ carId, carVariantId });
  const pictures = media?.HEAD ?? [];
  const first = pictures[0]?.pathUrl;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another first picture means another car
  useEffect(() => {
    // Fetches all the pictures ahead, so that a swipe needn't wait. The effect hangs on the first
    // address and not on `pictures`, since `?? []` makes a new array in each render while there is
    // no media, and the effect would run each time.
    if (first) preloadImages(pictures.map(({ pathUrl }) => ({ uri: pathUrl, priority: 'high' })));
  }, [first]);

  // -1 is also the default of `carId`, so leaving the id out means a used car.
  const isUsed = carId === -1;
  // A car that is already known stays on screen while it is fetched again; the placeholder is only
  // for having nothing to show.
  if (fetching && !car) return <CarHeaderLoader compact={compact} height={isSmall ? HEIGHT * 0.6 : HEIGHT} />;
  // A new car that isn't found leaves no header at all. A used one goes on, as its name and price
  // don't depend on `car`.
  if (!car && !isUsed) return null;
  const { completeName, price } = isUsed ? { completeName: carName, price: carPrice } : (car ?? {});
  return (
    <View style={styles.header}>
      {!compact && (
        <View style={styles.tags}>
          {completeName ? <Text style={styles.name}>{completeName}</Text> : null}
          {price ? <FormattedMessage {...messages.price} values={{ value: price }} style={styles.price} /> : null}
        </View>
      )}
      {pictures.length > 0 && (
        <View style={[styles.stage, isSmall && styles.small]}>
          <Floor />
          {onSwipe ? (
            <Pager
              page={imageIndex}
              count={pictures.length}
              onPage={onSwipe}
              renderPage={(index) => <CarHeadImage picture={pictures[index]} />}
            />
          ) : (
            <CarHeadImage picture={pictures[imageIndex] ?? pictures[0]} />
          )}
        </View>
      )}
    </View>
  );
}

/** A picture of the car, which fades in once it has loaded. */
function CarHeadImage({ picture }: { picture?: CarPicture }) {
  // Holds the address that has loaded and not just a yes or no. When the picture changes from one
  // to another, the comparison is false at once, without a reset.
  const [loaded, setLoaded] = useState<string>();
  if (!picture) return null;
  const { pathUrl } = picture;
  // The key mounts a new `Arriving` for each address, so its animation starts from 0 and doesn't
  // carry on from the previous picture.
  return <Arriving key={pathUrl} uri={pathUrl} hasLoaded={loaded === pathUrl} onLoad={() => setLoaded(pathUrl)} />;
}

function Arriving({ uri, hasLoaded, onLoad }: { uri: string; hasLoaded: boolean; onLoad: () => void }) {
  const styles = useStyles();
  // Stays at 0 until `onLoad` has reported, so the picture is mounted and loading while still
  // invisible.
  const progress = useAnimated(hasLoaded ? 1 : 0, 500, { from: 0 });
  // Fully opaque after a tenth of the progress, while the scale needs all of it. At 0.1 the
  // picture is solid but still at 1.036, and it then settles to 1.
  const opacity = progress.interpolate({ inputRange: [0, 0.1, 1], outputRange: [0, 1, 1] });
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [1.04, 1] });
  return (
    <Animated.View style={[styles.picture, { opacity, transform: [{ scale }] }]}>
      <Image uri={uri} onLoad={onLoad} style={styles.picture} />
    </Animated.View>
  );
}

/**
 * Takes the height from the caller so that the block is as tall as the stage that will replace it,
 * and the content below hardly moves. The two upper blocks stand for name and price and are left
 * out when compact.
 */
function CarHeaderLoader({ compact, height }: { compact: boolean; height: number }) {
  const styles = useStyles();
  // `height` here is that of the single block and hides the one of the component.
  const block = (width: number, height: number) => (
    <SkeletonLoader numberOfItems={1} loaderStyle={[styles.block, { width, height }]} />
  );
  return (
    <View style={styles.loader}>
      {!compact && block(240, 40)}
      {!compact && block(140, 40)}
      {block(Metrics.screenWidth, height)}
    </View>
  );
}

/**
 * Two thirds of the screen's width, counted up to 600: a width of 390 gives 260, and 600 or more
 * gives 400. It is worked out once, when the module loads. The small stage takes 0.6 of it, so 156
 * of 260.
 */
const HEIGHT = Math.round((Math.min(Metrics.screenWidth, 600) * 2) / 3);

const useStyles = themed((colors) => ({
  header: { marginBottom: Metrics.space2x },
  tags: { alignItems: 'flex-start', gap: Metrics.space1x, marginHorizontal: Metrics.space2x },
  name: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '600', color: colors.textBlack },
  price: {
    paddingVertical: 5,
    paddingHorizontal: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.accentColor,
    borderRadius: 16,
    fontSize: textSize.body,
    fontWeight: '600',
    color: colors.accentColor,
  },
  stage: { height: HEIGHT },
  small: { height: HEIGHT * 0.6 },
  picture: { width: '100%', height: '100%' },
  loader: { gap: Metrics.space1x },
  block: { borderRadius: Metrics.radius3x, backgroundColor: colors.primary1Color },
}));
