import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { DealRecord } from '../../common/deals/record';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, type Message, valuesOf } from '../../kit/FormattedMessage';
import { headerGradientProps } from '../../kit/gradients';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

type Props = {
  deal?: DealRecord;
  /** The message in which the deal's title is shown. */
  label: Message;
  children: ReactNode;
};

/** The deal as a slip to hand over, with something to do on it. */
export function Coupon({ deal, label, children }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.slip}>
      {deal && (
        <LinearGradient {...headerGradientProps()} style={styles.head}>
          <Image uri={deal.targetEntityLogo} title="logoThumb" style={styles.logo} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.place}>
              {deal.targetEntityName}
            </Text>
            <FormattedMessage {...label} values={valuesOf(deal)} style={styles.title} />
          </View>
        </LinearGradient>
      )}
      <View style={styles.body}>{children}</View>
    </View>
  );
}

const useStyles = themed((colors) => ({
  slip: {
    margin: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x, padding: Metrics.space2x },
  logo: { width: 56, height: 56, borderRadius: Metrics.radius3x, backgroundColor: colors.white },
  texts: { flex: 1, gap: 2 },
  place: { fontSize: textSize.body, lineHeight: 18, color: colors.headerForeground, opacity: 0.85 },
  title: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '600', color: colors.headerForeground },
  body: { gap: Metrics.space2x, padding: Metrics.space3x },
}));
