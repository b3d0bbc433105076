/*
 * Lays out one amenity as a row, with its name and optional value on the left and an optional
 * picture on the right.
 */
import { View } from 'react-native';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { Amenity } from './record';

/** A facility with what there is of it. */
export function AmenityItem({ amenity: { key, value, image } }: { amenity: Amenity }) {
  const styles = useStyles();
  // Value and image are tested for truthiness, so an empty text leaves out its element together
  // with the margin.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.name}>{key}</Text>
        {value ? <Text style={styles.value}>{value}</Text> : null}
      </View>
      {image ? <Image uri={image} style={styles.picture} /> : null}
    </View>
  );
}

/**
 * The texts take flex 1 and fill whatever width the picture of 36 leaves, or the whole row when
 * there is none.
 */
const useStyles = themed((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', padding: Metrics.space2x },
  texts: { flex: 1 },
  name: { fontSize: textSize.text, fontWeight: '600', color: colors.textBlack },
  value: { marginTop: 2, fontSize: textSize.body, color: colors.textGrey },
  picture: { width: 36, height: 36, marginHorizontal: Metrics.space2x },
}));
