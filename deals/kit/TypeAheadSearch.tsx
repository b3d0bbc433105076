/*
 * Shows a text field and, below it, the matches for what is typed, drawn row by row by the caller.
 * Two thin sources feed the same field: cities handed in are filtered on the device, anything else
 * goes through `useTypeAhead`. Both deliver an entry with `data`, `fetching`, `error` and the
 * `query` it answers, plus a function that starts a search. The field owns the typed text and
 * shows an entry only while its `query` equals that text without outer spaces, so a source has to
 * report its query trimmed.
 */
import { type ReactElement, useMemo, useRef, useState } from 'react';
import {
  FlatList,
  type TextInput as NativeInput,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { messagesOf } from '../../platform/messages';
import type { City } from '../shell/cities';
import { findCities } from '../shell/cities/lists';
import type { CurrentLocation } from '../shell/location';
import { type TypeAheadEntry, type TypeAheadKind, useTypeAhead } from '../shell/typeAhead';
import { elevation } from './elevation';
import { useFormattedMessage } from './FormattedMessage';
import { IconButton } from './IconButton';
import type { LabelText } from './Label';
import { Loader } from './Loader';
import { LoadFailure } from './LoadFailure';
import { Metrics } from './metrics';
import { NoResult } from './NoResult';
import { textSize } from './Text';
import { TextInput } from './TextInput';
import { themed } from './theme';

const messages = messagesOf('app.components.TypeAheadSearch', {
  failed: 'The search did not get through.',
  clear: 'Clear the search',
});

type RowStyles = { listItem: ViewStyle; listItemIcon: TextStyle; listItemText: TextStyle; listItemImage?: ViewStyle };

export type SearchResult<T> = {
  item: T;
  index: number;
  style: RowStyles;
  /** Empties the field and takes the keyboard away. */
  resetOnPress: () => void;
};

type FieldProps<T> = {
  placeholder: LabelText;
  label?: LabelText;
  listItem: (result: SearchResult<T>) => ReactElement | null;
  keyExtractor: (item: T) => string;
  /** Takes the place of the list when nothing was found. */
  noData?: ReactElement;
  /** Gives field and list a raised box of their own. */
  wrapper?: boolean;
  showCancel?: boolean;
  /**
   * Replaces the side margins of the default style instead of adding to them.
   */
  mainStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputRef?: (input: NativeInput | null) => void;
  onFocus?: () => void;
  onBlur?: () => void;
};

type Props<T> = FieldProps<T> & {
  type: TypeAheadKind;
  /** Cities to search on the device; without them the server is asked. */
  data?: City[] | null;
  /**
   * Goes to the server search only; a search through `data` drops it, as it does the name and the
   * location below.
   */
  entityId?: string | number | null;
  entityName?: string | null;
  currentLocation?: CurrentLocation | null;
};

/** A search field with its results below. */
export function TypeAheadSearch<T>({ type, data, entityId, entityName, currentLocation, ...field }: Props<T>) {
  // An empty list still counts as data: it finds nothing and the server is not asked. The cast
  // holds as long as callers who pass `data` write `listItem` and `keyExtractor` for cities. Going
  // from null to a list swaps the component, and the typed text is lost with it.
  if (data) return <CitySearch {...(field as unknown as FieldProps<City>)} cities={data} />;
  return <ServerSearch {...field} source={{ type, entityId, entityName, currentLocation }} />;
}

function CitySearch({ cities, ...field }: FieldProps<City> & { cities: City[] }) {
  const [query, setQuery] = useState('');
  // Filters again when the list or the text changes, so a caller that builds a new array on each
  // render makes it run each time.
  const data = useMemo(() => findCities(cities, query), [cities, query]);
  // The filter runs during the render, so there is no waiting or failure to report. A pasted
  // "Paris " stays in the state with its space; without the trim the field would not show its
  // results.
  return (
    <SearchField {...field} results={{ fetching: false, error: false, data, query: query.trim() }} search={setQuery} />
  );
}

function ServerSearch<T>({ source, ...field }: FieldProps<T> & { source: Parameters<typeof useTypeAhead>[0] }) {
  // `getData` is split off to serve as the search, and what remains is the entry. The compiler
  // can't check T against the kind of search, hence the cast.
  const { getData, ...results } = useTypeAhead(source);
  return <SearchField {...field} results={results as TypeAheadEntry<T>} search={getData} />;
}

type SearchFieldProps<T> = FieldProps<T> & { results: TypeAheadEntry<T>; search: (query: string) => void };

function SearchField<T>({
  results,
  search,
  placeholder,
  label,
  listItem,
  keyExtractor,
  noData = <NoResult />,
  wrapper = true,
  showCancel = true,
  mainStyle,
  inputStyle,
  inputRef,
  onFocus,
  onBlur,
}: SearchFieldProps<T>) {
  const styles = useStyles();
  // Keeps the spaces, so the field shows just what was typed and even a lone space can be cleared.
  // The trimmed form decides what is searched and shown.
  const [typed, setTyped] = useState('');
  const query = typed.trim();
  const clearLabel = useFormattedMessage(messages.clear);
  const input = useRef<NativeInput>(null);
  // Rows get this as `resetOnPress`. It has to start the empty search itself, or the source would
  // stay on the old text.
  const reset = () => {
    setTyped('');
    search('');
    input.current?.blur();
  };
  const rowStyles = { listItem: styles.listItem, listItemIcon: styles.listItemIcon, listItemText: styles.listItemText };
  // A retry calls the search directly, because the change handler starts none while the trimmed
  // text stays the same.
  const failure = <LoadFailure message={messages.failed} onRetry={() => search(query)} />;

  // The list does not scroll by itself, so long results need a parent that does. An empty list
  // stays blank while fetching, with the loader below it; the failure or `noData` comes after
  // that, and neither shows while there are rows.
  return (
    <View style={wrapper && [styles.wrapper, elevation(2)]}>
      <View style={mainStyle ?? styles.main}>
        <TextInput
          value={typed}
          onChangeText={(text) => {
            setTyped(text);
            // From "Paris" to "Paris " the trimmed text is the same, so no search starts and the
            // results stay up.
            if (text.trim() !== query) search(text);
          }}
          label={label}
          placeholder={placeholder}
          autoCorrect={false}
          inputStyle={inputStyle}
          innerRef={(field) => {
            // The own ref serves the blur in `reset`; the caller's function gets the same value,
            // null included.
            input.current = field;
            inputRef?.(field);
          }}
          onFocus={onFocus}
          onBlur={onBlur}
          containerStyle={styles.field}
        />
        {showCancel && typed ? (
          <View style={styles.cancel}>
            <IconButton icon="x" elevated={false} bordered={false} accessibilityLabel={clearLabel} onPress={reset} />
          </View>
        ) : null}
      </View>
      {/* The results of an older text never show beside a newer one. */}
      {query && query === results.query ? (
        <FlatList
          data={results.data}
          keyExtractor={keyExtractor}
          renderItem={({ item, index }) => listItem({ item, index, style: rowStyles, resetOnPress: reset })}
          scrollEnabled={false}
          contentContainerStyle={styles.results}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={results.fetching ? null : results.error ? failure : noData}
          ListFooterComponent={results.fetching ? <Loader /> : null}
        />
      ) : null}
    </View>
  );
}

const useStyles = themed((colors) => ({
  wrapper: { zIndex: 1, paddingBottom: Metrics.space2x, backgroundColor: colors.white },
  main: { marginHorizontal: Metrics.space2x },
  field: { flex: 1 },
  results: { paddingBottom: Metrics.space2x }, // room for the shadow of the last result
  cancel: { position: 'absolute', right: 2, bottom: 2 },
  listItem: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginTop: Metrics.space1x,
    marginHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.background1Color,
    ...elevation(1),
  },
  listItemIcon: { marginRight: Metrics.space1x, fontSize: 18, color: colors.textBlack },
  listItemText: { flexShrink: 1, fontSize: textSize.text, fontWeight: '600', color: colors.textBlack },
}));
