import { LinearGradient } from 'expo-linear-gradient';
import equal from 'fast-deep-equal';
import { memo, type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { CodeCamera } from '../../../../platform/CodeCamera';
import { clipped } from '../../../../platform/screen/outOfReach';
import { useLatest } from '../../../../platform/useLatest';
import type { EntityRecord } from '../../../common/entities/record';
import { FormattedMessage } from '../../../kit/FormattedMessage';
import { Loader } from '../../../kit/Loader';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { themed, usePalette } from '../../../kit/theme';
import { ClusterModal } from './ClusterModal';
import { headingOfNearest, itemWidth, layOut, type Point, type Spot, swiped } from './geometry';
import { messages } from './messages';
import { Radar } from './Radar';
import { SpotButton } from './SpotButton';
import { useHeading } from './useHeading';
import { ZelmoEyesTutorial } from './ZelmoEyesTutorial';

// Wider than the screen by one place, since places come in from beyond its edges.
const screenWidth = Metrics.screenWidth + itemWidth;
const contentHeight = Metrics.screenHeight - (Metrics.headerHeight - 40) - 160;
/** How far a finger has to move to turn the picture. A shorter way is a press on what is below the finger. */
const SLOP = 8;

type Props = {
  data: EntityRecord[];
  deviceLocation: Point;
  navigate: (place: EntityRecord) => void;
  /** How much of the picture's foot is covered, such as by the bar of filters. */
  foot: number;
  moreButton?: ReactNode;
};

/** What is around, over the picture of the camera. */
export function ZelmoEyes({ data, deviceLocation, navigate, foot, moreButton }: Props) {
  const styles = useStyles();
  const { accentColorDark, primary3Color } = usePalette();
  const [isOpen, setIsOpen] = useState(false);
  const [cluster, setCluster] = useState<EntityRecord[]>([]);
  const { value, current, hasCompass, face } = useHeading(isOpen);

  const swipe = useMemo(() => {
    let before = 0; // the way up to SLOP, which `dx` no longer holds once the turn has begun
    const turn = (dx: number) => face(swiped(current.current, before + dx, screenWidth));
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx }) => {
        before = dx;
        return Math.abs(dx) > SLOP;
      },
      onPanResponderRelease: (_, { dx }) => turn(dx),
      onPanResponderTerminate: (_, { dx }) => turn(dx),
    });
  }, [face, current]);

  // Without a compass the customer turns by hand. They begin with the nearest place, for the north may be empty.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page of places
  useEffect(() => {
    const heading = hasCompass === false ? headingOfNearest(data, deviceLocation) : undefined;
    if (heading !== undefined) face(heading);
  }, [hasCompass, data[0]?.entityId]);

  const open = ({ places }: Spot) => {
    const [place] = places;
    if (places.length > 1) {
      setCluster(places);
      setIsOpen(true);
    } else if (place) navigate(place);
  };
  const latest = useLatest(open);
  const press = useCallback((spot: Spot) => latest.current(spot), []);
  return (
    <View style={[styles.scene, clipped]}>
      {/* This ground shows where there is no camera. */}
      <LinearGradient colors={[accentColorDark, primary3Color]} style={StyleSheet.absoluteFill} />
      <CodeCamera isPlain style={StyleSheet.absoluteFill} />
      {hasCompass === undefined ? (
        <View style={styles.loader}>
          <Loader />
        </View>
      ) : (
        <>
          <View {...(!hasCompass && swipe.panHandlers)} style={styles.touch}>
            <Scene data={data} deviceLocation={deviceLocation} heading={value} foot={foot} onPress={press} />
          </View>
          {!hasCompass && (
            <View pointerEvents="none" style={styles.note}>
              <FormattedMessage {...messages.hardwareError} style={styles.noteText} />
            </View>
          )}
          {moreButton}
          <ZelmoEyesTutorial hasCompass={hasCompass} />
        </>
      )}
      <ClusterModal visible={isOpen} onRequestClose={() => setIsOpen(false)} cluster={cluster} navigate={navigate} />
    </View>
  );
}

type SceneProps = Pick<Props, 'data' | 'deviceLocation' | 'foot'> & {
  heading: Parameters<typeof SpotButton>[0]['heading'];
  onPress: (spot: Spot) => void;
};

/** The places are laid out for where the device was when they loaded. Otherwise each step would move them all. */
const Scene = memo(
  function Scene({ data, deviceLocation: device, heading, foot, onPress }: SceneProps) {
    const styles = useStyles();
    const { spots, scale } = layOut(data, device, { width: screenWidth, height: contentHeight });
    return (
      <>
        {/* The radar lies beneath the places and can be seen between them. */}
        <Radar spots={spots} device={device} scale={scale} heading={heading} />
        <View style={[styles.places, { bottom: foot + Metrics.space2x }]}>
          {spots.map((spot) => (
            <SpotButton key={spot.places[0]?.entityId} spot={spot} heading={heading} onPress={() => onPress(spot)} />
          ))}
        </View>
      </>
    );
  },
  (before, after) => before.foot === after.foot && equal(before.data, after.data),
);

const useStyles = themed((colors) => ({
  scene: { flex: 1 },
  loader: { flex: 1, justifyContent: 'center' },
  touch: { flex: 1, userSelect: 'none', touchAction: 'none' } as object,
  places: {
    position: 'absolute',
    left: -itemWidth / 2,
    width: screenWidth,
    height: contentHeight,
    pointerEvents: 'box-none',
  },
  note: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
    backgroundColor: colors.overlayBlack,
  },
  noteText: { textAlign: 'center', fontSize: textSize.body, lineHeight: 20, color: colors.white },
}));
