/*
 * Lets the customer narrow a list to one card or membership. While none is chosen there is a
 * search field whose results open on focus; once `value.ai` matches a loaded association, that
 * item takes the field's place until it is cleared. The choice itself lives with the parent and
 * comes back through `value`, whereas the open state and the typed text stay in here.
 */
import equal from 'fast-deep-equal';
import { memo, useRef, useState } from 'react';
import { type TextInput as NativeInput, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { TextInput } from '../../kit/TextInput';
import { themed } from '../../kit/theme';
import { type AssociationRecord, useAssociations } from '../cards/associations';
import { FilterSection } from './FilterSection';
import { ChosenItem, ListItem } from './ListItem';
import type { Filters } from './query';
import { matching, SearchableInput } from './SearchableInput';

const messages = messagesOf('app.components.Filters.Associations', {
  heading: 'Cards & Offers',
  placeholder: 'Select Discount Source',
  noResult: 'No Result for {query}',
  close: 'Close the list',
});

type Props = {
  value: Pick<Filters, 'ai'>;
  setFilter: (changes: Filters) => void;
  scrollTo?: (position: number) => void;
};

/**
 * Typed text is matched against the name and the keywords. Built once outside the component, so
 * the function stays the same from one drawing to the next.
 */
const filter = matching<AssociationRecord>(({ typeName, keywords }) => [typeName, keywords]);

/** One card or membership, whose offers the places have to give. */
export const CardsAndOffersSection = memo(function CardsAndOffersSection(props: Props) {
  const { value, setFilter, scrollTo } = props;
  const styles = useStyles();
  const { fetching, data } = useAssociations();
  const [isOpen, setIsOpen] = useState(false);
  // The input itself, kept so that `end` can take the focus away from it.
  const field = useRef<NativeInput>(null);
  // The section's vertical offset as last laid out. It is only read on focus, so a ref does and a
  // new layout causes no extra drawing.
  const position = useRef(0);
  const close = useFormattedMessage(messages.close);

  if (fetching) return <Loader />;
  // A single card or none leaves nothing to choose between.
  if (data.length < 2) return null;
  // `card` may hold the name of an earlier card, such as from a link. The list would go on being narrowed by that name.
  const choose = (ai = -1, associationTypeId = -1) => setFilter({ ai, associationTypeId, card: '' });
  // The id in the filters may be text, hence `Number`: "12" finds association 12. A missing id
  // becomes NaN, which equals nothing, so the search field is shown.
  const chosen = data.find(({ associationId }) => associationId === Number(value.ai));
  return (
    <FilterSection
      heading={messages.heading}
      onLayout={({ nativeEvent }) => {
        position.current = nativeEvent.layout.y;
      }}
    >
      {chosen ? (
        <ChosenItem image={chosen.image} heading={chosen.typeName ?? ''} onClear={() => choose()} />
      ) : (
        <SearchableInput
          data={data}
          filterFunction={filter}
          onFocus={() => {
            // The offset goes to the sheet, which scrolls after a delay, and the results open
            // below the field at once.
            scrollTo?.(position.current);
            setIsOpen(true);
          }}
        >
          {({ inputProps, data: found, clear, value: query }) => {
            // Ends the search for the close button and for a choice alike: the keyboard goes, the
            // text is emptied and the results are hidden. Leaving out `clear` would keep the old
            // text as the query.
            const end = () => {
              field.current?.blur();
              clear();
              setIsOpen(false);
            };
            return (
              <>
                <View style={styles.search}>
                  <View style={styles.field}>
                    <TextInput
                      {...inputProps}
                      placeholder={messages.placeholder}
                      innerRef={(input) => {
                        field.current = input;
                      }}
                    />
                  </View>
                  {(isOpen || query) && (
                    <IconButton icon="x" elevated={false} accessibilityLabel={close} onPress={end} />
                  )}
                </View>
                {isOpen &&
                  found.map(({ associationId, typeId, typeName, image }) => (
                    <ListItem
                      key={`${associationId}|${typeId}`}
                      image={image}
                      heading={typeName ?? ''}
                      onPress={() => {
                        // The search ends before the choice is reported, since a choice replaces
                        // this field with the chosen item. `isOpen` outlives that swap, so if it
                        // stayed true the results would be open again as soon as the item is
                        // cleared.
                        end();
                        choose(associationId, typeId);
                      }}
                    />
                  ))}
                {isOpen && !found.length && (
                  <FormattedMessage {...messages.noResult} values={{ query }} style={styles.none} />
                )}
              </>
            );
          }}
        </SearchableInput>
      )}
    </FilterSection>
  );
}, equal);

const useStyles = themed((colors) => ({
  search: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x, marginHorizontal: Metrics.space2x },
  field: { flex: 1 },
  none: { margin: Metrics.space2x, fontSize: textSize.body, color: colors.textGrey },
}));
