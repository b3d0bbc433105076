import { useMemo } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { useLatest } from '../../../platform/useLatest';
import { Card } from '../../kit/Card';
import { metrics } from '../../kit/metrics';
import { call } from '../../shell/deviceActions';
import type { OfficeBranch } from '../branches';

type Props = { data: OfficeBranch; show: boolean; onSwipe: () => void };

/** The selected branch over the lower edge of the map; a swipe downwards puts it away. */
export function BranchCard({ data, show, onSwipe }: Props) {
  const { branchName, branchAddress, branchContact, branchCall, branchFax } = data;
  const position = useAnimated(show ? 1 : 0, 300, { from: 1 });
  const swipe = useLatest(onSwipe);
  const pan = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dy > 8 && dy > Math.abs(dx),
        onPanResponderRelease: (_, { dy }) => {
          if (dy > 0) swipe.current();
        },
      }),
    [],
  );
  const items = [
    { key: 'map', image: { title: 'location' }, label: branchAddress },
    branchContact && { key: 'ph', image: { title: 'phone' }, label: branchContact, onPress: () => call(branchCall) },
    branchFax && { key: 'fx', image: { title: 'fax' }, label: branchFax },
  ].filter((item) => typeof item === 'object');
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [HIDDEN, 0], extrapolate: 'clamp' });
  return (
    <Animated.View
      {...pan.panHandlers}
      aria-hidden={!show}
      testID="branchCard"
      style={[styles.card, { transform: [{ translateY }] }]}
    >
      <Card heading={branchName} items={items} />
    </Animated.View>
  );
}

const HIDDEN = 260;

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 0,
    bottom: metrics.bottomSpacing,
    left: 0,
    zIndex: 1,
    userSelect: 'none', // a mouse would select the text instead of moving the card
  },
});
