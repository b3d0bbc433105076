/*
 * Draws a small logo and a name on one line for the maker of a product, or nothing at all when
 * there is no name.
 */
import { View } from 'react-native';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { ManufacturerRecord } from './record';

/** Who makes a product. */
export function ManufacturerChip({ data }: { data?: ManufacturerRecord }) {
  const styles = useStyles();
  // A logo alone is not enough to show the chip, and an empty name counts as none.
  if (!data?.name) return null;
  return (
    <View style={styles.chip}>
      {data.logo ? <Image uri={data.logo} style={styles.logo} /> : null}
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
    </View>
  );
}

/**
 * The name may shrink, so a long one is cut off instead of pushing past the card.
 */
const useStyles = themed((colors) => ({
  chip: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x },
  logo: { width: 22, height: 22, borderRadius: Metrics.radius2x },
  name: { flexShrink: 1, fontSize: textSize.caption, lineHeight: 22, color: colors.textGrey },
}));
