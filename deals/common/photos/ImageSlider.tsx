/*
 * Shows pictures in a full-size carousel with a counter, and with arrow buttons where there is a
 * mouse. The carousel reports the slide in view through `onSnap`; that index decides which
 * pictures are mounted, what the counter says and where the arrows lead. A `Slide` reports zooming
 * back up, and while it lasts the carousel neither plays nor scrolls and the arrows are gone.
 */
import { type RefObject, useRef, useState } from 'react';
import { View } from 'react-native';
import { clamp } from '../../../platform/clamp';
import { messagesOf } from '../../../platform/messages';
import { isHidden } from '../../../platform/screen/notShown';
import { hasMouse } from '../../../platform/screen/pointer';
import { Carousel, type CarouselHandle } from '../../kit/Carousel';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { ZoomablePhoto } from './ZoomablePhoto';

const messages = messagesOf('app.components.ImageSlider', {
  photo: 'Photo {number, number} of {count, number}',
  previous: 'Previous picture',
  next: 'Next picture',
});

type SlideRoute = { routeName: string; params?: object };
/**
 * Without a `route`, or without `navigate` on the slider, a slide gets no press handler, and a
 * double tap zooms it instead.
 */
export type SlideItem = {
  key?: string | number;
  image: string;
  /** Where a tap on the slide leads. */
  route?: SlideRoute | null;
};

type Props = {
  data: SlideItem[];
  initialIndex?: number;
  autoplay?: boolean;
  navigate?: (route: SlideRoute) => void;
};

/** So many slides on each side of the one in view have their picture ready. */
const READY = 1;

/** Pictures over the whole screen, side by side. */
export function ImageSlider({ data, initialIndex = 0, autoplay = true, navigate }: Props) {
  const styles = useStyles();
  // Keeps the start within the list: an `initialIndex` of 5 with three pictures starts at 2, the
  // last one.
  const first = clamp(initialIndex, 0, data.length - 1);
  // With slide 3 in view, slides 2 to 4 hold a picture. The others are empty views of the same
  // size, so the positions in the carousel don't shift. A slide that falls out of this span is
  // unmounted and loses its zoom.
  const [active, setActive] = useState(first);
  // One flag serves all slides. Were scrolling left on, a finger moving the enlarged picture could
  // also turn the page.
  const [isZoomed, setIsZoomed] = useState(false);
  // The screen's size serves until the first layout gives the real one. A layout that `isHidden`
  // recognises is passed over, so the slides keep their last size.
  const [size, setSize] = useState({ width: Metrics.screenWidth, height: Metrics.screenHeight });
  const carousel = useRef<CarouselHandle>(null);
  // The index is part of the id because one picture may occur twice: "0 a.jpg" and "2 a.jpg" stay
  // distinct keys.
  const slides = data.map((slide, index) => ({ ...slide, id: `${index} ${slide.image}` }));
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        isHidden(layout) || setSize({ width: layout.width, height: layout.height })
      }
      style={styles.slider}
    >
      <Carousel
        ref={carousel}
        data={slides}
        keyExtractor={({ id }) => id}
        itemWidth={size.width}
        initialIndex={first}
        autoplay={autoplay && !isZoomed}
        scrollEnabled={!isZoomed}
        onSnap={setActive}
        renderItem={({ image, route }, index) => (
          <View style={size}>
            {Math.abs(index - active) <= READY && (
              <Slide
                {...{ image, index, ...size }}
                count={data.length}
                onPress={route && navigate ? () => navigate(route) : undefined}
                onZoom={setIsZoomed}
              />
            )}
          </View>
        )}
      />
      {hasMouse() && !isZoomed && (
        <>
          <Turn way="previous" index={active - 1} count={data.length} carousel={carousel} />
          <Turn way="next" index={active + 1} count={data.length} carousel={carousel} />
        </>
      )}
      <View pointerEvents="none" style={styles.footer}>
        <Text accessibilityLiveRegion="polite" style={styles.counter}>
          {`${active + 1} / ${data.length}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * `index` is the slide to go to, not the one in view.
 */
type TurnProps = { way: 'previous' | 'next'; index: number; count: number; carousel: RefObject<CarouselHandle | null> };

/** Leads to the picture beside the one in view, if there is one. */
function Turn({ way, index, count, carousel }: TurnProps) {
  const styles = useStyles();
  // This hook must run before the early return below, since React needs the same hooks at each
  // render.
  const label = useFormattedMessage(messages[way]);
  // On the first slide "previous" gets -1, and on the last of three "next" gets 3; both draw
  // nothing.
  if (index < 0 || index >= count) return null;
  return (
    <View pointerEvents="box-none" style={[styles.turn, styles[way]]}>
      <IconButton
        icon={way === 'next' ? 'chevron-right' : 'chevron-left'}
        accessibilityLabel={label}
        onPress={() => carousel.current?.show(index)}
      />
    </View>
  );
}

type SlideProps = {
  image: string;
  index: number;
  count: number;
  width: number;
  height: number;
  onPress?: () => void;
  onZoom: (isZoomed: boolean) => void;
};

/**
 * `index` and `count` serve the label alone and go no further. Positions count from 0 but are read
 * out from 1, so index 0 of three becomes "Photo 1 of 3".
 */
function Slide({ index, count, ...props }: SlideProps) {
  const label = useFormattedMessage({ ...messages.photo, values: { number: index + 1, count } });
  return <ZoomablePhoto {...props} label={label} />;
}

/**
 * `turn` spans the full height to centre its button; its `box-none` lets touches beside the button
 * through to the picture.
 */
const useStyles = themed((colors) => ({
  slider: { width: '100%', height: '100%', overflow: 'hidden', backgroundColor: colors.black, userSelect: 'none' },
  turn: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  previous: { left: Metrics.space2x },
  next: { right: Metrics.space2x },
  footer: { position: 'absolute', right: 0, bottom: 100, left: 0, alignItems: 'center' },
  counter: {
    overflow: 'hidden',
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.translucentBlack,
    fontSize: textSize.heading,
    fontWeight: '600',
    color: colors.white,
  },
}));
