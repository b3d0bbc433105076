/*
 * Shows cities as picture tiles, either in a row that scrolls sideways or as wide tiles one below
 * the other. The number of cities against `limit` decides which, and a loader stands in their
 * place while they are fetched.
 */
import { ScrollView, View } from 'react-native';
import { CityTile } from '../../common/cities/CityTile';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import type { City } from '../../shell/cities';
import { cityKey } from '../../shell/cities/lists';
import type { ChooseCity } from './messages';

type Props = {
  data: City[];
  fetching: boolean;
  setCity: ChooseCity;
  /** From this number on the cities stand in a row to scroll, fewer one below the other. */
  limit: number;
};

/** Pictures of the cities that most customers choose. */
export function PopularList({ data, fetching, setCity, limit }: Props) {
  const styles = useStyles();
  // Comes before any look at `data`, so cities already present are hidden too during a reload.
  if (fetching)
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    );
  // With a limit of 6, six cities make a row and five a column. The locations screen cuts its data
  // to the same limit, so there a row means that the limit is reached.
  const isRow = data.length >= limit;
  const tiles = data.map((city) => (
    <CityTile key={cityKey(city)} city={city} onPress={setCity} style={isRow ? styles.small : styles.wide} />
  ));
  if (!isRow) return <View style={styles.column}>{tiles}</View>;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {tiles}
    </ScrollView>
  );
}

const useStyles = themed(() => ({
  loader: { height: 126, justifyContent: 'center' },
  row: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  column: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  small: { width: 160, minHeight: 120 },
  wide: { minHeight: 180 },
}));
