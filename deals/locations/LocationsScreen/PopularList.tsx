import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '../../kit/Image';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { City } from '../../shell/cities';
import { cityKey } from '../../shell/cities/lists';
import type { ChooseCity } from './messages';

type Props = {
  data: City[];
  fetching: boolean;
  setCity: ChooseCity;
  /** So many cities stand in a row to scroll, fewer one below the other. */
  limit: number;
};

/** Pictures of the cities that most customers choose. */
export function PopularList({ data, fetching, setCity, limit }: Props) {
  const styles = useStyles();
  if (fetching)
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    );
  const isRow = data.length >= limit;
  const tiles = data.map((city) => (
    <Touchable
      key={cityKey(city)}
      accessibilityLabel={[city.city, city.country].filter(Boolean).join(', ')}
      onPress={() => setCity(city)}
      style={[styles.tile, isRow ? styles.small : styles.wide]}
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
  ));
  if (!isRow) return <View style={styles.column}>{tiles}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {tiles}
    </ScrollView>
  );
}

const useStyles = themed((colors) => ({
  loader: { height: 126, justifyContent: 'center' },
  row: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  column: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  tile: {
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    padding: Metrics.space2x,
    overflow: 'hidden',
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.black,
  },
  small: { width: 160, minHeight: 120 },
  wide: { minHeight: 180 },
  cover: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  city: { textAlign: 'right', fontSize: 18, color: colors.white },
  country: { textAlign: 'right', fontSize: 14, color: colors.white },
}));
