import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { City } from '../../shell/cities';

type Props = { city: City; onPress: (city: City) => void; style?: StyleProp<ViewStyle> };

/** A city to choose by its picture. */
export function CityTile({ city, onPress, style }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityLabel={[city.city, city.country].filter(Boolean).join(', ')}
      onPress={() => onPress(city)}
      style={[styles.tile, style]}
    >
      <Image uri={city.image} title="defaultCover" resizeMode="cover" style={styles.cover} />
      <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.7)']} style={StyleSheet.absoluteFill} />
      <Text numberOfLines={2} style={styles.city}>
        {city.city}
      </Text>
      <Text numberOfLines={1} style={styles.country}>
        {city.country}
      </Text>
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  tile: {
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    padding: Metrics.space2x,
    overflow: 'hidden',
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.black,
  },
  cover: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  city: { textAlign: 'right', fontSize: textSize.heading, color: colors.white },
  country: { textAlign: 'right', fontSize: textSize.body, color: colors.white },
}));
