/*
 * Lists countries as raised cards with their number of cities, and reports the pressed one to the
 * caller. Its own scrolling is off, so it takes its full height and leaves scrolling to the screen
 * around it.
 */
import { FlatList, View } from 'react-native';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { Country } from '../../shell/cities/lists';
import { messages } from './messages';

/**
 * The press hands over the whole entry, of which the caller may use just the name.
 */
type Props = { data: Country[]; onPress: (country: Country) => void };

/**
 * The country's name serves as the key, so each country may occur only once in `data`; React would
 * mix up rows with equal keys.
 */
export function CountriesList({ data, onPress }: Props) {
  const styles = useStyles();
  return (
    <FlatList
      data={data}
      keyExtractor={({ country }) => country}
      scrollEnabled={false}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <Touchable onPress={() => onPress(item)} style={[styles.row, elevation(1)]}>
          <View style={styles.texts}>
            <Text style={styles.country}>{item.country}</Text>
            <FormattedMessage {...messages.cities} values={{ count: item.count }} style={styles.cities} />
          </View>
          <Icon name="chevron-right" style={styles.icon} />
        </Touchable>
      )}
    />
  );
}

/**
 * `texts` takes all spare width, which pushes the chevron to the far edge however short the name
 * is.
 */
const useStyles = themed((colors) => ({
  list: { gap: Metrics.space2x, padding: Metrics.space2x },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  texts: { flex: 1 },
  country: { fontSize: textSize.heading },
  cities: { marginTop: 2, fontSize: textSize.body, color: colors.textGrey },
  icon: { fontSize: 22, color: colors.textGrey },
}));
