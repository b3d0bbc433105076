import { View } from 'react-native';
import type { EntityListingResult } from '../../../common/entities/entityListing';
import { messages } from '../../../common/entities/messages';
import { Loader } from '../../../kit/Loader';
import { LoadFailure } from '../../../kit/LoadFailure';
import { Metrics } from '../../../kit/metrics';
import { Pager } from '../../../kit/Pager';
import { themed } from '../../../kit/theme';
import { COMPACT_CARD_HEIGHT, CompactEntityCard, type OnCardPress } from '../EntityCard';

export const CARDS_HEIGHT = COMPACT_CARD_HEIGHT + 2 * Metrics.space2x;

type Props = {
  listing: EntityListingResult;
  index: number;
  /** Told which card has come to the front. */
  onScroll: (index: number) => void;
  navigate: OnCardPress;
};

/** A card for each place, side by side; after the last one stands what became of the next page. */
export function EntityMapCardPager({ listing, index, onScroll, navigate }: Props) {
  const { data, fetching, error, retry } = listing;
  const styles = useStyles();
  const end = (
    <View style={styles.end}>{error ? <LoadFailure message={messages.error} onRetry={retry} /> : <Loader />}</View>
  );
  if (!data.length) return end;
  return (
    <Pager
      page={index}
      count={data.length + (fetching || error ? 1 : 0)}
      onPage={onScroll}
      renderPage={(at) => {
        const entity = data[at];
        return entity ? <CompactEntityCard key={entity.entityId} entity={entity} onPress={navigate} /> : end;
      }}
    />
  );
}

const useStyles = themed((colors) => ({
  end: {
    height: COMPACT_CARD_HEIGHT,
    justifyContent: 'center',
    margin: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
}));
