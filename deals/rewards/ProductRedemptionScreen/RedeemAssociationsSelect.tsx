/*
 * Lets the customer pick one reward card by searching for its name. The choice itself belongs to
 * the parent, which passes the id in and receives changes through `setCardId`; the search text and
 * the hits come from `SearchableInput`. What is rendered follows the list: a loader, a failure
 * with retry, nothing for a customer without cards, the chosen card, or else the search field.
 * Clearing the chosen card brings the search field back.
 */
import { useRef } from 'react';
import { type TextInput as NativeInput, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { type RewardCardRecord, useRewardAssociationList } from '../../common/cards/rewardAssociationList';
import { ChosenItem, ListItem } from '../../common/filters/ListItem';
import { matching, SearchableInput } from '../../common/filters/SearchableInput';
import { elevation } from '../../kit/elevation';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { themed } from '../../kit/theme';

const messages = messagesOf('app.components.RedeemAssociationsSelect', {
  'Sources.placeholder': 'Search Cards',
  failed: 'Your cards could not be loaded.',
  clear: 'Clear the text',
});

/**
 * The id type is taken from the card record, so both stay in step.
 */
type Props = {
  cardId?: RewardCardRecord['id'];
  /** Called without an id when the customer gives the choice up. */
  setCardId: (id?: RewardCardRecord['id']) => void;
};

/**
 * Built once for the module, so `SearchableInput` gets the same function at each render.
 */
const filter = matching<RewardCardRecord>(({ name }) => [name]);

/** The card that pays with its points. */
export function RedeemAssociationsSelect({ cardId, setCardId }: Props) {
  // All hooks stand above the early returns, because React needs them in the same order at every
  // render.
  const styles = useStyles();
  const field = useRef<NativeInput>(null);
  const clearLabel = useFormattedMessage(messages.clear);
  const { data, fetching, error, reload } = useRewardAssociationList();
  if (fetching) return <Loader />;
  if (error) return <LoadFailure message={messages.failed} onRetry={reload} />;
  if (!data.length) return null;
  // An id that the loaded list doesn't contain counts as no choice, and the search field is shown
  // although the parent still holds that id.
  const chosen = data.find(({ id }) => id === cardId);
  if (chosen)
    return <ChosenItem image={chosen.image} heading={chosen.name} onClear={() => setCardId()} style={styles.chosen} />;
  return (
    <SearchableInput data={data} filterFunction={filter}>
      {({ inputProps, data: found, clear, showList, value }) => {
        // Ends a search by giving up the focus and emptying the text. Both the clear button and
        // the choice of a card use it.
        const end = () => {
          field.current?.blur();
          clear();
        };
        // The hits are sorted by name on a copy, since `sort` reorders an array in place and
        // `found` comes from `SearchableInput`.
        return (
          <View>
            <View style={styles.search}>
              <View style={styles.field}>
                <TextInputDefault
                  {...inputProps}
                  placeholder={messages['Sources.placeholder']}
                  innerRef={(input) => {
                    // Keeps the native input within reach of `end`, which needs it for `blur`.
                    field.current = input;
                  }}
                />
              </View>
              {value ? <IconButton icon="x" elevated={false} accessibilityLabel={clearLabel} onPress={end} /> : null}
            </View>
            {showList && (
              <View style={styles.list}>
                {[...found]
                  .sort((one, other) => one.name.localeCompare(other.name))
                  .map(({ id, name, image }) => (
                    <ListItem
                      key={id}
                      image={image}
                      heading={name}
                      onPress={() => {
                        // The search ends before the choice is reported, because with a chosen
                        // card `ChosenItem` takes the place of the field.
                        end();
                        setCardId(id);
                      }}
                    />
                  ))}
              </View>
            )}
          </View>
        );
      }}
    </SearchableInput>
  );
}

const useStyles = themed((colors) => ({
  chosen: { marginHorizontal: 0 },
  search: { flexDirection: 'row', gap: Metrics.space1x },
  field: { flex: 1 },
  list: { marginTop: Metrics.space1x, borderRadius: Metrics.radius4x, backgroundColor: colors.white, ...elevation() },
}));
