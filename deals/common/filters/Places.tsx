/*
 * Lets the customer type an address, press a suggested place and hand its area to setFilter.
 * Places shows the chosen area or, without one, AreaSearch, which owns the typed text and gets its
 * suggestions from usePlacesSearch. A press first goes through getDetail, and onFind reports true
 * until that settles. Once the parent passes the area back as value, AreaSearch is unmounted, so
 * its text is gone when the area is given up later.
 */
import equal from 'fast-deep-equal';
import { memo, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Image } from '../../kit/Image';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { TextInput } from '../../kit/TextInput';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { Prediction } from '../../shell/googleMaps';
import { useCurrentLocation } from '../../shell/location';
import { FilterSection } from './FilterSection';
import { ChosenItem } from './ListItem';
import type { Area } from './query';
import { usePlacesSearch } from './usePlacesSearch';

const messages = messagesOf('app.components.Filters.Places', {
  heading: 'Search In Area',
  placeholder: 'Search Area Here',
  noPlaces: 'No Places found',
  failed: 'The search did not get through.',
  clear: 'Clear the search',
});

export type PlacesProps = {
  /**
   * Null and undefined both mean that no area is chosen, and bring up the search.
   */
  value?: Area | null;
  /** Given nothing when the area is given up. */
  setFilter: (area?: Area) => void;
  scrollTo: (position: number) => void;
  /** Told whether the chosen area is still being fetched. */
  onFind: (isFinding: boolean) => void;
};

/** Part of a town, or a street, to list what is near it. */
export const Places = memo(function Places({ value, setFilter, scrollTo, onFind }: PlacesProps) {
  const styles = useStyles();
  // A ref rather than state, because only the focus handler reads it and a new layout needs no
  // render.
  const position = useRef(0);
  return (
    <FilterSection
      heading={messages.heading}
      right={<Image title="poweredByGoogle" style={styles.google} />}
      onLayout={({ nativeEvent }) => {
        // React Native measures y from the parent view, so scrollTo has to take positions in that
        // same view.
        position.current = nativeEvent.layout.y;
      }}
    >
      {value ? (
        <ChosenItem icon="map-pin" heading={value.description} onClear={() => setFilter()} />
      ) : (
        <AreaSearch setFilter={setFilter} onFind={onFind} onFocus={() => scrollTo(position.current)} />
      )}
    </FilterSection>
  );
}, equal);

type SearchProps = Pick<PlacesProps, 'setFilter' | 'onFind'> & { onFocus: () => void };

function AreaSearch({ setFilter, onFind, onFocus }: SearchProps) {
  const styles = useStyles();
  const { loading, error, places, search, searchNow, getDetail, clear } = usePlacesSearch(useCurrentLocation());
  const [query, setQuery] = useState('');
  // True only while the pressed place is looked up. It is kept apart from loading so that the
  // field shows the wait itself, without the clear button or a second loader below.
  const [isChoosing, setIsChoosing] = useState(false);
  const clearLabel = useFormattedMessage(messages.clear);
  useEffect(() => {
    // Runs on mount too, which reports false. A changed onFind makes the cleanup report false to
    // the old callback and the effect repeat the current state to the new one, so a stable
    // callback spares those calls.
    onFind(isChoosing);
    return () => onFind(false); // if the sheet closed before the answer, "Apply Filter" would stay disabled
  }, [isChoosing, onFind]);

  // The text is stored before the search hears of it, so the field follows the typing whatever the
  // search does. An emptied field calls clear, and no search is asked for an empty text.
  const type = (text: string) => {
    setQuery(text);
    if (text) search(text);
    else clear();
  };
  const choose = async (place: Prediction) => {
    // Raised before the wait, so that onFind can tell the parent while the area isn't known yet.
    setIsChoosing(true);
    const area = await getDetail(place);
    setIsChoosing(false);
    // Without an area the filter keeps its value and the search stays open for another press.
    if (area) setFilter(area);
  };
  return (
    <View style={styles.search}>
      <View>
        <TextInput
          value={query}
          onChangeText={type}
          placeholder={messages.placeholder}
          autoCorrect={false}
          loading={isChoosing}
          onFocus={onFocus}
        />
        {query && !isChoosing ? (
          <View style={styles.clear}>
            <IconButton
              icon="x"
              elevated={false}
              bordered={false}
              accessibilityLabel={clearLabel}
              onPress={() => {
                // Goes through type rather than setQuery, because its empty branch also clears the
                // search behind the field.
                type('');
                setFilter();
              }}
            />
          </View>
        ) : null}
      </View>
      {places?.length === 0 && <FormattedMessage {...messages.noPlaces} style={styles.none} />}
      {places?.map((place) => (
        <Touchable key={place.place_id ?? place.id} onPress={() => void choose(place)} style={styles.place}>
          <Text style={styles.name}>{place.description}</Text>
        </Touchable>
      ))}
      {loading && !isChoosing && <Loader />}
      {error && <LoadFailure message={messages.failed} onRetry={() => void searchNow(query)} />}
    </View>
  );
}

const useStyles = themed((colors) => ({
  google: { width: 120, height: 16 },
  search: { marginHorizontal: Metrics.space2x },
  clear: { position: 'absolute', right: 2, bottom: 2 },
  none: { marginVertical: Metrics.space2x, fontSize: textSize.body, color: colors.textGrey },
  place: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: Metrics.space1x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
  },
  name: { fontSize: textSize.text, lineHeight: 21, color: colors.textBlack },
}));
