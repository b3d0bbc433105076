/*
 * Pages through the loaded places and hands the current ten to `ZelmoEyes`, together with the
 * buttons that change the page. A step past what is loaded asks for more. Meanwhile a veil with
 * the loader covers the picture, or one with the failure if the page has no places.
 */
import { StyleSheet, View } from 'react-native';
import { messages } from '../../../common/entities/messages';
import { useListPlace } from '../../../common/map/useListPlace';
import { Loader } from '../../../kit/Loader';
import { LoadFailure } from '../../../kit/LoadFailure';
import { themed } from '../../../kit/theme';
import type { ListingViewProps } from '../views';
import { MoreButtons } from './MoreButtons';
import { ZelmoEyes } from './ZelmoEyes';

const PAGE = 10;

/** The places in the direction in which they are, ten at a time, the nearest first. */
export function EntityCameraView({ listing, result, foot }: ListingViewProps) {
  const styles = useStyles();
  const { device, navigate } = listing;
  const { data, fetching, error, hasMore, fetchMore, retry } = result;
  const [page, setPage] = useListPlace(data[0]?.entityId);
  const { latitude, longitude } = device.data;
  // Stands below the hooks, which have to run in each render. The test is for `undefined`, since 0
  // is a valid coordinate.
  if (latitude === undefined || longitude === undefined) return null;

  // Whether the page has places yet. The first page counts even when empty.
  const isThere = !page || data.length > page * PAGE;
  const move = (step: 1 | -1) => {
    const next = page + step;
    setPage(next);
    // With 20 places, the step from page 1 to page 2 finds 20 <= 20 and fetches. After an error it
    // retries instead.
    if (data.length <= next * PAGE) (error ? retry : fetchMore)();
  };
  return (
    <View style={styles.fill}>
      <ZelmoEyes
        data={data.slice(page * PAGE, (page + 1) * PAGE)}
        deviceLocation={{ latitude, longitude }}
        navigate={({ entityId, name }) => navigate('entityDetail', { entityId, entityName: name })}
        foot={foot}
        moreButton={
          !fetching && (
            <MoreButtons
              showUp={isThere && (hasMore || data.length > (page + 1) * PAGE)}
              showDown={page > 0}
              onPress={move}
            />
          )
        }
      />
      {fetching && (
        <View style={styles.veil}>
          <Loader />
        </View>
      )}
      {error && !isThere ? (
        <View style={styles.veil}>
          <LoadFailure message={messages.error} onRetry={retry} />
        </View>
      ) : null}
    </View>
  );
}

const useStyles = themed((colors) => ({
  fill: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colors.overlayWhite },
}));
