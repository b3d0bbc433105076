import { Animated, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { hasPosition } from '../../../platform/PinMap/types';
import { clipped, outOfReach } from '../../../platform/screen/outOfReach';
import type { BranchRecord } from '../../common/branches/record';
import { rideTo } from '../../common/branches/rides/links';
import { RIDES_HEIGHT, UberWidgetLoader } from '../../common/branches/rides/UberWidget';
import type { RideProduct } from '../../common/branches/rides/useUberEstimates';
import type { EntityRecord } from '../../common/entities/record';
import { BranchStatusTag } from '../../common/tags/BranchStatusTag';
import { Tag } from '../../common/tags/Tag';
import { UberIcon } from '../../common/tags/UberIcon';
import { elevation } from '../../kit/elevation';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

const MIN_HEIGHT = 110;
const OPEN_MS = 300;

type Props = {
  branch: BranchRecord;
  active: boolean;
  entity: EntityRecord;
  deviceLocation: { latitude?: number; longitude?: number };
  onPress: () => void;
  onBooking: (product: RideProduct) => void;
};

/** A branch to ride to. While it is the chosen one, it shows what the ride costs. */
export function RideBranchItem({ branch, active, entity, deviceLocation, onPress, onBooking }: Props) {
  const styles = useStyles();
  const target = active ? 1 : 0;
  const layout = { from: 0, useNativeDriver: false };
  const expansion = useAnimated(target, OPEN_MS, layout);
  const ride = useAnimated(target, 600, { ...layout, delay: active ? OPEN_MS : 0 });
  const { name, address, distance } = branch;
  const canGo = hasPosition(branch);
  return (
    <Animated.View
      style={[
        styles.row,
        active && styles.active,
        {
          height: expansion.interpolate({ inputRange: [0, 1], outputRange: [MIN_HEIGHT, MIN_HEIGHT + RIDES_HEIGHT] }),
          marginVertical: expansion.interpolate({ inputRange: [0, 1], outputRange: [0, 12] }),
        },
      ]}
    >
      <View style={styles.top}>
        {active || !canGo ? (
          <View style={styles.holder}>
            <Icon name="map-pin" size={20} style={styles.glyph} />
          </View>
        ) : (
          <UberIcon entity={entity} onPress={onPress} />
        )}
        <Touchable disabled={!canGo} aria-expanded={active} onPress={onPress} style={styles.texts}>
          <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.name}>
            {name || address}
          </Text>
          <View style={styles.tags}>
            <BranchStatusTag branch={branch} />
            {distance ? <Tag label={distance} /> : null}
          </View>
          <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.address}>
            {name ? address : null}
          </Text>
        </Touchable>
      </View>
      <Animated.View
        style={[
          !active && outOfReach,
          {
            opacity: ride.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
            transform: [{ scaleY: ride.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 1, 1] }) }],
          },
        ]}
      >
        <UberWidgetLoader active={active} {...rideTo(branch, entity.name, deviceLocation)} onBooking={onBooking} />
      </Animated.View>
    </Animated.View>
  );
}

const useStyles = themed((colors) => ({
  row: { marginHorizontal: Metrics.space2x, borderRadius: Metrics.radius4x, ...clipped },
  active: { backgroundColor: colors.white, ...elevation(2) },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    height: MIN_HEIGHT,
    paddingHorizontal: Metrics.space2x,
  },
  holder: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.primary1Color,
  },
  glyph: { color: colors.accentColor },
  texts: { flex: 1, justifyContent: 'center', gap: Metrics.space1x, height: '100%' },
  name: { fontSize: textSize.text, lineHeight: 22, fontWeight: '700', color: colors.textBlack },
  tags: { flexDirection: 'row', gap: Metrics.space1x },
  address: { fontSize: textSize.body, lineHeight: 19, color: colors.textGrey },
}));
