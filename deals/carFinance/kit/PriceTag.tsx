/*
 * Shows an amount in rupees on one line, after an optional caption.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Label, type LabelText } from '../../kit/Label';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

/**
 * The number format groups the digits by locale: 1500000 reads "1,500,000 PKR" in English.
 */
const messages = messagesOf('app.screens.PriceTag', { value: '{price, number} PKR' });

type Props = {
  value?: number;
  /** A caption before the amount. */
  prefix?: LabelText;
  /** In white. */
  reverse?: boolean;
};

/** An amount; nothing where there is none. */
export function PriceTag({ value, prefix, reverse = false }: Props) {
  const styles = useStyles();
  // 0 and NaN count as no amount, just like undefined. The hook above has to run first, so that
  // the order of hooks stays the same when an amount comes or goes.
  if (!value) return null;
  return (
    <View style={styles.row}>
      <Label text={prefix} style={[styles.prefix, reverse && styles.reverse]} />
      <FormattedMessage
        {...messages.value}
        values={{ price: value }}
        numberOfLines={1}
        style={[styles.value, reverse && styles.reverse]}
      />
    </View>
  );
}

const useStyles = themed((colors) => ({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  prefix: { fontSize: textSize.caption, color: colors.textGrey },
  value: { flexShrink: 1, fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
  reverse: { color: colors.white },
}));
