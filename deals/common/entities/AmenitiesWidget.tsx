/*
 * Draws a single row of tiles: the first facilities with picture and name, then a tile with the
 * number of those left out. A loader takes the place of the row while the data is being fetched.
 * The caller supplies both the list and the total, and decides with `onPress` whether the row
 * reacts to a press.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

const messages = messagesOf('app.components.AmenitiesWidget', { more: 'More' });

type Props = {
  /**
   * May be longer than `limit`, as the rest is cut off here. The ids serve as React keys and so
   * must differ from each other.
   */
  data: { amenityId: number | string; amenityName?: string; image?: string }[];
  fetching?: boolean;
  /** So many are shown at most. */
  limit?: number;
  /** How many there are in all. */
  totalCount?: number;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
};

/** The first facilities of a place, with how many more there are. */
export function AmenitiesWidget({ data, fetching = false, limit = 4, totalCount = 0, onPress }: Props) {
  // Stays above the early return, because React needs the same hooks in each render.
  const styles = useStyles();
  // Counted from the total, not from `data`: 9 in all with a limit of 4 gives "+5". Without a
  // total it is 0 - 4 = -4, and the last tile stays away.
  const more = totalCount - limit;
  // Goes before the data: rows that are already there are hidden as well while this is set.
  if (fetching)
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    );
  const tiles = (
    <>
      {data.slice(0, limit).map(({ amenityId, amenityName, image }) => (
        <View key={amenityId} style={styles.tile}>
          {image ? <Image uri={image} style={styles.picture} /> : null}
          <Text numberOfLines={2} style={styles.name}>
            {amenityName}
          </Text>
        </View>
      ))}
      {more > 0 && (
        <View style={styles.tile}>
          <Text maxFontSizeMultiplier={1.3} style={styles.count}>
            +{more}
          </Text>
          <FormattedMessage {...messages.more} numberOfLines={1} style={styles.name} />
        </View>
      )}
    </>
  );
  // Both wrappers share one style, so the row looks the same whether or not it can be pressed.
  if (!onPress) return <View style={styles.row}>{tiles}</View>;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {tiles}
    </Touchable>
  );
}

/**
 * Tiles divide the width evenly by `flex: 1`: four facilities and the count get a fifth each, two
 * facilities alone get half each.
 */
const useStyles = themed((colors) => ({
  loader: { height: 40, justifyContent: 'center' },
  row: { flexDirection: 'row', paddingHorizontal: Metrics.space1x, paddingVertical: Metrics.space1x },
  tile: { flex: 1, alignItems: 'center', gap: Metrics.space1x, paddingHorizontal: 2 },
  picture: { width: 24, height: 24 },
  name: { fontSize: textSize.caption, lineHeight: 16, textAlign: 'center', color: colors.textBlack },
  count: { fontSize: textSize.title, lineHeight: 24, color: colors.textBlack },
}));
