/*
 * Shows the cities it is given in a bottom sheet, which the caller opens and closes through
 * `country`. The sheet's own scrolling is off because the FlatList scrolls by itself, and inside
 * another vertical scroll view it would lose its windowing.
 */
import { FlatList } from 'react-native';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import type { City } from '../../shell/cities';
import { cityKey } from '../../shell/cities/lists';
import { CityListItem } from './CityListItem';
import type { ChooseCity } from './messages';

type Props = {
  /** Without a country the sheet is closed. */
  country?: string;
  /**
   * Already filtered and sorted by the caller; nothing is checked against `country` here.
   */
  cities: City[];
  onRequestClose: () => void;
  /**
   * A tap only reports the city, so the caller has to close the sheet.
   */
  setCity: ChooseCity;
};

/** The cities of one country. */
export function CitiesModal({ country, cities, onRequestClose, setCity }: Props) {
  const styles = useStyles();
  return (
    <BottomSheetModal
      visible={Boolean(country)}
      onRequestClose={onRequestClose}
      heading={country ?? ''}
      useScroll={false}
    >
      <FlatList
        data={cities}
        keyExtractor={cityKey}
        renderItem={({ item }) => <CityListItem data={item} onPress={setCity} />}
        contentContainerStyle={styles.list}
      />
    </BottomSheetModal>
  );
}

const useStyles = themed(() => ({
  list: { paddingHorizontal: Metrics.space2x },
}));
