import { Appear } from '../../kit/Appear';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import type { SearchResult } from '../../kit/TypeAheadSearch';
import type { City } from '../../shell/cities';

const ROWS_AT_ONCE = 10;

type Props = SearchResult<City> & { onPress: (city: City) => void };

/** A city that was found by its name. */
export function FoundCity({ item, index, style, onPress }: Props) {
  return (
    <Appear from="right" duration={500} delay={(index % ROWS_AT_ONCE) * 150}>
      <Touchable onPress={() => onPress(item)} style={style.listItem}>
        <Text style={style.listItemText}>{[item.city, item.country].filter(Boolean).join(', ')}</Text>
      </Touchable>
    </Appear>
  );
}
