import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../kit/Card';
import { colors } from '../kit/colors';
import { Image } from '../kit/Image';
import { metrics } from '../kit/metrics';
import { Text, type Words } from '../kit/Text';

/** The first letters of the first two words. */
function initialsOf(name = ''): string {
  const [first, second] = name.match(/[\p{L}\p{M}\p{N}_]+/gu) ?? [];
  return `${first?.[0] ?? ''}${second?.[0] ?? ''}`.toUpperCase();
}

type Row = { key: string; title: Words; value?: Words; isStrong?: boolean };
type Props = { name?: string; image?: string; rows: Row[]; children?: ReactNode };

/** Who the customer is: a picture or initials, the name, and the details that there are. */
export function CustomerCard({ name, image, rows, children }: Props) {
  return (
    <Card>
      <View style={styles.main}>
        <View style={styles.avatar}>
          {image ? (
            <Image uri={image} resizeMode="cover" style={styles.picture} />
          ) : (
            <Text style={styles.initials} aria-hidden>
              {initialsOf(name)}
            </Text>
          )}
        </View>
        <View style={styles.details}>
          <Text style={styles.name}>{name}</Text>
          {rows
            .filter((row) => row.value)
            .map(({ key, title, value, isStrong }) => (
              <Text key={key} style={styles.row}>
                <Text>{title}</Text>
                <Text style={isStrong ? styles.strong : styles.value}>{value}</Text>
              </Text>
            ))}
        </View>
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  main: { flexDirection: 'row', gap: metrics.space2x },
  avatar: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: metrics.radius3x,
    backgroundColor: colors.accentColor,
    overflow: 'hidden',
  },
  picture: { width: 72, height: 72 },
  initials: { fontSize: 28, fontWeight: '500', color: colors.white },
  details: { flex: 1, gap: 4, justifyContent: 'center' },
  name: { marginBottom: 2, fontSize: metrics.fontHeading, fontWeight: '600', color: colors.textBlack },
  row: { fontSize: 13, color: colors.textGrey },
  value: { color: colors.textBlack },
  strong: { fontWeight: '600', color: colors.accentColor },
});
