/*
 * Shows a section with either the chosen item or a sorted list to choose from. The parent owns the
 * choice through selectedItemKey; the state kept here is whether the search field is open. Without
 * a chosen item, data goes through SearchableInput, which narrows it by the typed text, and is
 * then sorted before renderItem draws the rows. Opening the field is left to a header button,
 * which shows only while there is neither a field nor a chosen item.
 */
import { type ReactElement, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import type { LabelText } from '../../kit/Label';
import { useLabelText } from '../../kit/labelText';
import { Metrics } from '../../kit/metrics';
import { TextInput } from '../../kit/TextInput';
import { themed } from '../../kit/theme';
import { FilterSection } from './FilterSection';
import { SearchableInput } from './SearchableInput';

const messages = messagesOf('app.components.Filters', { closeSearch: 'Close the search' });

type Key<T> = keyof T & string;

type Props<T> = {
  data: readonly T[];
  filterFunction: (items: readonly T[], text: string) => readonly T[];
  /** The field that tells items apart. */
  itemKey: Key<T>;
  /** What the chosen item has in that field. */
  selectedItemKey?: string | number | null;
  sortingKey: Key<T>;
  heading?: LabelText;
  /** Names the search field. */
  placeholder: LabelText;
  /** One row, which chooses its item when it is pressed. */
  renderItem: (item: T, index: number) => ReactElement;
  /** Takes the place of the list, with a way to give up the choice. */
  renderSelectedItem: (item: T) => ReactElement;
  scrollTo?: (position: number) => void;
  /** The search field is always there. */
  isRequired?: boolean;
  /** The search field is there at first. */
  showInput?: boolean;
  style?: { input?: StyleProp<TextStyle>; listItemContainer?: StyleProp<ViewStyle> };
};

/**
 * Compares with < and >, so numbers go by size and strings by code unit: "Zebra" comes before
 * "ant". Equal values give 0 and keep their incoming order. The list is copied before it is
 * sorted, because an empty search can return data itself, and sorting in place would reorder the
 * caller's array.
 */
const byCode =
  <T,>(key: Key<T>) =>
  (a: T, b: T) =>
    a[key] < b[key] ? -1 : Number(a[key] > b[key]);

/** One item out of a list that can be searched. */
export function SelectableList<T>({
  data,
  filterFunction,
  itemKey,
  selectedItemKey,
  sortingKey,
  heading,
  placeholder,
  renderItem,
  renderSelectedItem,
  scrollTo,
  isRequired = false,
  showInput = false,
  style,
}: Props<T>) {
  const styles = useStyles();
  // showInput sets the first value only; a later change of the prop neither opens nor closes the
  // field.
  const [isSearching, setIsSearching] = useState(showInput);
  const position = useRef(0);
  const search = useLabelText(placeholder);
  const close = useFormattedMessage(messages.closeSearch);
  // Tested against undefined and null rather than for truth, so that an id of 0 counts as a
  // choice.
  const isSet = selectedItemKey !== undefined && selectedItemKey !== null;
  // Compared as strings, so a stored "12" finds the record with id 12. A key that no item has,
  // such as a stored -1, gives undefined, and the list shows as if nothing were chosen.
  const selected = isSet ? data.find((item) => String(item[itemKey]) === String(selectedItemKey)) : undefined;
  // With isRequired the field can't be closed: the header button and the close button both stay
  // away, and the field doesn't take the focus by itself.
  const hasField = isSearching || isRequired;
  return (
    <FilterSection
      heading={heading}
      onLayout={({ nativeEvent }) => {
        // Kept for the search field, which scrolls the section into view when it gets the focus.
        position.current = nativeEvent.layout.y;
      }}
      right={
        !selected &&
        !hasField && (
          <IconButton
            icon="search"
            elevated={false}
            bordered={false}
            accessibilityLabel={search}
            onPress={() => setIsSearching(true)}
          />
        )
      }
    >
      {selected ? (
        renderSelectedItem(selected)
      ) : (
        <SearchableInput data={data} filterFunction={filterFunction} onFocus={() => scrollTo?.(position.current)}>
          {({ inputProps, data: found, clear }) => (
            <>
              {hasField && (
                <View style={styles.search}>
                  <View style={styles.field}>
                    <TextInput
                      {...inputProps}
                      autoFocus={!isRequired}
                      placeholder={placeholder}
                      inputStyle={style?.input}
                    />
                  </View>
                  {!isRequired && (
                    <IconButton
                      icon="x"
                      elevated={false}
                      accessibilityLabel={close}
                      onPress={() => {
                        // SearchableInput stays mounted when the field is hidden, so without this
                        // the list would remain narrowed by a text that can no longer be seen.
                        clear();
                        setIsSearching(false);
                      }}
                    />
                  )}
                </View>
              )}
              {[...found].sort(byCode(sortingKey)).map((item, index) => (
                <View key={String(item[itemKey])} style={style?.listItemContainer}>
                  {renderItem(item, index)}
                </View>
              ))}
            </>
          )}
        </SearchableInput>
      )}
    </FilterSection>
  );
}

const useStyles = themed(() => ({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space1x,
  },
  field: { flex: 1 },
}));
