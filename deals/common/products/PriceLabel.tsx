/*
 * Draws a price as a rounded pill, in the accent colour or, on request, in grey. The number is
 * formatted by the message itself, so its grouping follows the language in use.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

const messages = messagesOf('app.components.PriceLabel', { priceLabel: 'PKR: {priceLabel, number}' });

/** An amount of rupees. */
export function PriceLabel({ price, themeColor = true }: { price?: number; themeColor?: boolean }) {
  const styles = useStyles();
  // A price of 0 is treated like a missing one and shows no pill.
  if (!price) return null;
  return (
    <View style={[styles.pill, !themeColor && styles.grey]}>
      <FormattedMessage
        {...messages.priceLabel}
        values={{ priceLabel: price }}
        numberOfLines={1}
        maxFontSizeMultiplier={1.3}
        style={styles.label}
      />
    </View>
  );
}

/**
 * The pill is 3 + 19 + 3 = 25 high at normal text size, so a radius of 13 rounds its ends fully.
 * `ProductIntro` relies on this height too.
 */
const useStyles = themed((colors) => ({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 3,
    paddingHorizontal: Metrics.space2x,
    borderRadius: 13,
    backgroundColor: colors.accentColor,
  },
  grey: { backgroundColor: colors.textGrey },
  label: { fontSize: textSize.body, lineHeight: 19, fontWeight: '700', color: colors.accentColorReverse },
}));
