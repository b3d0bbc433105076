import { Appear } from '../../kit/Appear';
import type { LabelText } from '../../kit/Label';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { type SearchResult, TypeAheadSearch } from '../../kit/TypeAheadSearch';
import type { City } from '../../shell/cities';
import { cityKey } from '../../shell/cities/lists';
import { LOCATIONS } from '../../shell/typeAhead';

const ROWS_AT_ONCE = 10;

type Props = {
  cities: City[];
  placeholder: LabelText;
  showCancel?: boolean;
  onPress: (city: City) => void;
  /** Told when the field is used, and when it no longer is. */
  onSearch: (isSearching: boolean) => void;
};

/** Finds a city by its name or its country's. */
export const CitySearch = ({ cities, onPress, onSearch, ...field }: Props) => (
  <TypeAheadSearch
    {...field}
    type={LOCATIONS}
    data={cities}
    wrapper={false}
    keyExtractor={cityKey}
    listItem={(result) => <FoundCity {...result} onPress={onPress} />}
    onFocus={() => onSearch(true)}
    onBlur={() => onSearch(false)}
  />
);

function FoundCity({ item, index, style, onPress }: SearchResult<City> & Pick<Props, 'onPress'>) {
  return (
    <Appear from="right" duration={500} delay={(index % ROWS_AT_ONCE) * 150}>
      <Touchable onPress={() => onPress(item)} style={style.listItem}>
        <Text style={style.listItemText}>{[item.city, item.country].filter(Boolean).join(', ')}</Text>
      </Touchable>
    </Appear>
  );
}
