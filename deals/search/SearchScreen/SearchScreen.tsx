import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { text } from '../../../platform/read';
import { messages as listingMessages } from '../../common/entities/messages';
import type { EntityRecord } from '../../common/entities/record';
import { SORT_DISCOUNT, SORT_DISTANCE, SORT_RATING, SORT_TRENDING, type SortKey } from '../../common/filters/query';
import { Appear } from '../../kit/Appear';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon, type IconName } from '../../kit/Icon';
import { IconButton } from '../../kit/IconButton';
import { Image } from '../../kit/Image';
import { Label, type LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { getConfigs } from '../../shell/configs';
import { showReviews } from '../../shell/features';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useEntitySearch } from '../entitySearch';

const messages = messagesOf('app.containers.SearchScreen', {
  header: 'Search in town',
  searchPlaceholder: 'Search for places here',
  seeMore: 'See more results',
  nearBy: 'Nearby places',
  topRated: 'Top Rated Places',
  topDiscounts: 'Max Discounts',
  clear: 'Clear the text',
  failed: 'The search did not get through. Check your connection and try again.',
  retry: 'Try Again',
});

const { noDataForSearch } = listingMessages;

export type SearchScreenParams = { query: string; source: string };

type SearchLink = { id: 'nearBy' | 'topRated' | 'topDiscounts'; icon: IconName; sortType: SortKey };

const searchLinks: SearchLink[] = [
  { id: 'nearBy', icon: 'navigation', sortType: SORT_DISTANCE },
  { id: 'topRated', icon: 'star', sortType: SORT_RATING },
  { id: 'topDiscounts', icon: 'tag', sortType: SORT_DISCOUNT },
];

/** Finds places by their names, and leads to lists of them. */
export function SearchScreen({ navigation, route }: ScreenProps<SearchScreenParams>) {
  const styles = useStyles();
  const [query, setQuery] = useState(() => text(route.params?.query) ?? '');
  // A list that was found from here comes back with its own text.
  const [visit, setVisit] = useState(route.params);
  if (route.params !== visit) {
    setVisit(route.params);
    setQuery(text(route.params?.query) ?? '');
  }

  const field = useRef<TextInput>(null);
  useEffect(() => {
    // On a phone the keyboard stays away while the screen is still coming in.
    const timer = setTimeout(() => field.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, []);
  const clearLabel = useFormattedMessage(messages.clear);
  const clear = () => {
    field.current?.blur();
    setQuery('');
  };

  const openListing = (sortType: SortKey = SORT_TRENDING) =>
    goTo(navigation, 'entityListing', { query, categoryId: '_all', sortType, source: 'SEARCH' });
  const openEntity = ({ entityId, name }: EntityRecord) => {
    clear();
    goTo(navigation, 'entityDetail', { entityId, entityName: name, source: 'SEARCH', launcher: 'SearchBar' });
  };

  return (
    <Screen testID="searchScreen" navigation={navigation} headerThreshold={0} title={messages.header}>
      <View style={styles.search}>
        <View style={styles.field}>
          <TextInputDefault
            innerRef={(input) => {
              field.current = input;
            }}
            value={query}
            onChangeText={setQuery}
            placeholder={messages.searchPlaceholder}
            autoFocus
            autoCorrect={false}
            clearButtonMode="never"
            returnKeyType="search"
            onSubmitEditing={() => openListing()}
          />
        </View>
        {query ? (
          <IconButton icon="x" elevated={false} bordered={false} accessibilityLabel={clearLabel} onPress={clear} />
        ) : null}
      </View>
      {query ? <Results query={query} onPress={openEntity} onMore={() => openListing()} /> : null}
      <View style={styles.links}>
        {searchLinks
          .filter(({ id }) => id !== 'topRated' || showReviews())
          .map(({ id, icon, sortType }) => (
            <Row
              key={id}
              label={messages[id]}
              mark={<Icon name={icon} style={styles.glyph} />}
              onPress={() => openListing(sortType)}
            />
          ))}
      </View>
    </Screen>
  );
}

type ResultsProps = { query: string; onPress: (entity: EntityRecord) => void; onMore: () => void };

function Results({ query, onPress, onMore }: ResultsProps) {
  const styles = useStyles();
  const [limit] = useState(() => getConfigs('SEARCH_LIMIT'));
  const { data, fetching, error, reload } = useEntitySearch({ query, limit });
  if (fetching)
    return (
      <View style={styles.loading}>
        <Loader />
      </View>
    );
  if (error) return <NoResult message={messages.failed} actionLabel={messages.retry} actionPress={reload} />;
  if (!data.length) return <NoResult message={{ ...noDataForSearch, values: { query } }} />;
  return (
    <View>
      {data.map((entity) => (
        <Appear key={entity.entityId} duration={200}>
          <Row
            label={entity.name}
            mark={<Image uri={entity.logo} title="logoThumb" resizeMode="cover" style={styles.logo} />}
            onPress={() => onPress(entity)}
          />
        </Appear>
      ))}
      {data.length >= limit && (
        <Appear duration={200}>
          <Row
            label={{ ...messages.seeMore, values: { query } }}
            mark={<Icon name="search" style={styles.glyph} />}
            onPress={onMore}
          />
        </Appear>
      )}
    </View>
  );
}

function Row({ label, mark, onPress }: { label: LabelText; mark: ReactNode; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.mark}>{mark}</View>
      <Label text={label} numberOfLines={1} style={styles.label} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  search: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Metrics.space1x,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space1x,
  },
  field: { flex: 1 },
  loading: { height: 72, justifyContent: 'center' },
  links: { marginTop: Metrics.space1x },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    paddingHorizontal: Metrics.space2x,
  },
  mark: { width: 40, alignItems: 'center' },
  glyph: { fontSize: 20, color: colors.accentColor },
  logo: { width: 40, height: 40, borderRadius: Metrics.radius3x },
  label: { flex: 1, fontSize: 16, fontWeight: '500', color: colors.textBlack },
}));
