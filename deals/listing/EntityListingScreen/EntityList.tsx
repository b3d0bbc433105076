import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { useLatest } from '../../../platform/useLatest';
import type { EntityListingResult } from '../../common/entities/entityListing';
import { messages } from '../../common/entities/messages';
import type { EntityRecord } from '../../common/entities/record';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { RecyclingList } from '../../kit/RecyclingList';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { themed } from '../../kit/theme';
import { getTemplate } from '../../shell/configs';
import { EntityCard, type OnCardPress } from './EntityCard';

/** What a row takes at least, by the card that stands in it. */
const rowHeight = () => {
  if (getTemplate('entityCard') === 'compact') return 174;
  return getTemplate('entityListing') === 'dovrin' ? 250 : 242;
};

type Props = { result: EntityListingResult; onPress: OnCardPress };

/** Cards one below the other, with more of them as the end comes near. */
export function EntityList({ result, onPress }: Props) {
  const { data, fetching, reload, fetchMore } = result;
  const press = useLatest(onPress);
  const renderItem = useCallback(
    (_: number, entity: EntityRecord) => (
      <EntityCard entity={entity} onPress={(route, params) => press.current(route, params)} />
    ),
    [],
  );
  if (fetching && !data.length) return <Placeholders />;
  return (
    <RecyclingList
      data={data}
      keyExtractor={({ entityId }) => String(entityId)}
      renderItem={renderItem}
      itemHeight={rowHeight()}
      scrollEventThrottle={36}
      removeClippedSubviews={false}
      onEndReached={fetchMore}
      refreshing={false}
      onRefresh={reload}
      ListFooterComponent={<End result={result} />}
    />
  );
}

function End({ result: { fetching, error, retry } }: Pick<Props, 'result'>) {
  const styles = useStyles();
  if (error) return <LoadFailure message={messages.error} onRetry={retry} />;
  return <View style={styles.end}>{fetching && <Loader />}</View>;
}

/** Stands where the cards will be. */
export const Placeholders = memo(function Placeholders() {
  const styles = useStyles();
  const height = rowHeight() - Metrics.space4x;
  return <SkeletonLoader direction="column" numberOfItems={4} loaderStyle={[styles.placeholder, { height }]} />;
});

const useStyles = themed((colors) => ({
  // Room for the buttons that float over the end of the list, which would cover the last card.
  end: { height: 120 + Metrics.bottomSpacing, paddingTop: Metrics.space4x },
  placeholder: {
    margin: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary2Color,
  },
}));
