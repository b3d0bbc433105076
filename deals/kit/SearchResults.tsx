/*
 * Turns the state of a search into one of four views: a failure with a retry, a loader, a notice
 * that nothing was found, or the rows. The checks run in that order, and each returns early, so
 * the rows are reached with at least one item. Rows that are already there stay while a new search
 * is running.
 */
import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Appear } from './Appear';
import { Icon, type IconName } from './Icon';
import { Image } from './Image';
import type { LabelText } from './Label';
import { Loader } from './Loader';
import { LoadFailure } from './LoadFailure';
import { Metrics } from './metrics';
import { NoResult } from './NoResult';
import { SearchRow } from './SearchRow';
import { themed } from './theme';

const messages = messagesOf('app.components.SearchResults', {
  failed: 'The search did not get through. Check your connection and try again.',
});

/**
 * The id serves as the React key of its row, so it must be unique within one list.
 */
export type FoundItem = { id: number | string; name: string; logo?: string };

type Props = {
  list: { data: readonly FoundItem[]; fetching: boolean; error: unknown; reload: () => void };
  onPress: (item: FoundItem) => void;
  /** Says that nothing was found. */
  empty: LabelText;
  /** The link to all results, where there are more than those shown. */
  more?: { label: LabelText; onPress: () => void } | false;
  /** Stands before each line instead of its picture. */
  icon?: IconName;
};

/** What a search has found, line by line. */
export function SearchResults({ list: { data, fetching, error, reload }, onPress, empty, more, icon }: Props) {
  // Stands above the early returns because a hook has to run on every render.
  const styles = useStyles();
  // A failure takes the place of older rows too. Once a retry is fetching, the message gives way
  // to the loader or to those rows, even if the old error is still set.
  if (error && !fetching) return <LoadFailure message={messages.failed} onRetry={reload} />;
  if (!data.length)
    return fetching ? (
      <View style={styles.loading}>
        <Loader />
      </View>
    ) : (
      <NoResult message={empty} />
    );
  return (
    <View>
      {data.map((item) => (
        <Appear key={item.id} duration={200}>
          <SearchRow
            label={item.name}
            mark={
              icon ? (
                <Icon name={icon} style={styles.glyph} />
              ) : (
                <Image uri={item.logo} title="logoThumb" resizeMode="cover" style={styles.logo} />
              )
            }
            onPress={() => onPress(item)}
          />
        </Appear>
      ))}
      {more && (
        <Appear duration={200}>
          <SearchRow {...more} mark={<Icon name="search" style={styles.glyph} />} />
        </Appear>
      )}
    </View>
  );
}

/**
 * The logo is as wide as the column that SearchRow keeps for its mark, 40.
 */
const useStyles = themed((colors) => ({
  loading: { height: 72, justifyContent: 'center' },
  glyph: { fontSize: 20, color: colors.accentColor },
  logo: { width: 40, height: 40, borderRadius: Metrics.radius3x },
}));
