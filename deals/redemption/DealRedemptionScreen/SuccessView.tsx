/*
 * Shows the outcome of a redemption that succeeded: an animated check mark, a receipt and a button
 * to go on. The receipt's prices pass through `pricesOf`, and each line is drawn by `Row` from a
 * label, a message with placeholders and the values that fill them. What the receipt lacks is left
 * out, down to the whole card when there is neither a code nor an amount.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Animation } from '../../kit/Animation';
import { Button } from '../../kit/Button';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, type Message, type MessageValues } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { useReadableOffline } from '../../kit/NoNetworkThumb';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { RedemptionReceipt } from '../dealRedemption';
import { pricesOf, rupeesText, rupeesValues } from '../rupees';

/**
 * The name given to `rupeesText` must match the one given to `rupeesValues` where the row is
 * drawn, as `amount` does in both; otherwise the placeholder finds no value. The same holds for
 * `{code}`.
 */
const messages = messagesOf('app.screens.DealRedemptionScreen.SuccessView', {
  success: 'Deal redeemed successfully, have a good time!',
  complete: 'Enjoy More Deals',
  amountKey: 'Total Amount',
  amountValue: rupeesText('amount'),
  discountKey: 'Discount Amount',
  discountValue: rupeesText('discount'),
  billKey: 'Bill Amount',
  billValue: rupeesText('bill'),
  redemptionCodeKey: 'Code',
  redemptionCode: '{code}',
});

type RowProps = { label: Message; value: Message; values: MessageValues; isMain?: boolean };

/**
 * `main` stands last in both style lists, so it overrides the size, weight and colour of label and
 * value alike, while their line height stays. The value is selectable, which lets the customer
 * copy the code.
 */
function Row({ label, value, values, isMain = false }: RowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <FormattedMessage {...label} style={[styles.label, isMain && styles.main]} />
      <FormattedMessage {...value} values={values} selectable style={[styles.value, isMain && styles.main]} />
    </View>
  );
}

/**
 * `onBackPress` decides what leaving means; the view itself never navigates. `LateOutcome`, for
 * one, passes a handler that ignores presses made too soon after its sheet appeared.
 */
type Props = { redemptionDetail: RedemptionReceipt; onBackPress: () => void };

/** What to show at the till, and what the deal saved. */
export function SuccessView({ redemptionDetail, onBackPress }: Props) {
  const styles = useStyles();
  useReadableOffline();
  // `discountedPrice` may be undefined, and then the discount and bill rows are left out. A price
  // of 0 is a real value and keeps them, because the check compares with undefined instead of
  // testing for truth.
  const { discountedPrice, redemptionCode: code } = redemptionDetail;
  const { amount, discount, bill } = pricesOf(redemptionDetail.amount, discountedPrice);
  // Amounts below one whole rupee count as none: 0.9 is cut to 0 and hides all price rows, while
  // 1.2 is cut to 1 and shows them. NaN fails the comparison too, so it is never drawn.
  const hasAmount = Math.trunc(amount) > 0;
  return (
    <>
      <View pointerEvents="none" style={styles.ribbon}>
        <Animation source="ribbon" autoplay loop speed={2} style={StyleSheet.absoluteFill} />
        <View style={styles.disc}>
          <Icon name="check" style={styles.tick} />
        </View>
      </View>
      <View accessibilityRole="alert">
        <FormattedMessage {...messages.success} accessibilityRole="header" style={styles.success} />
      </View>
      {(hasAmount || code) && (
        <View style={styles.receipt}>
          {code ? <Row label={messages.redemptionCodeKey} value={messages.redemptionCode} values={{ code }} /> : null}
          {hasAmount && (
            <Row label={messages.amountKey} value={messages.amountValue} values={rupeesValues('amount', amount)} />
          )}
          {hasAmount && discountedPrice !== undefined && (
            <>
              <Row
                label={messages.discountKey}
                value={messages.discountValue}
                values={rupeesValues('discount', discount)}
              />
              <Row isMain label={messages.billKey} value={messages.billValue} values={rupeesValues('bill', bill)} />
            </>
          )}
        </View>
      )}
      <Button
        secondary
        icon="arrow-left"
        label={messages.complete}
        onPress={onBackPress}
        buttonStyle={styles.complete}
      />
    </>
  );
}

/**
 * The disc is round because its radius, 42, is half of its side of 84; change them together. The
 * animation fills the ribbon behind it, and the disc is drawn on top as the later child. A row
 * wraps, so a long value moves below its label instead of being squeezed.
 */
const useStyles = themed((colors) => ({
  ribbon: { alignItems: 'center', justifyContent: 'center', height: 180 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 84,
    height: 84,
    borderRadius: 42,
    backgroundColor: colors.successBackground,
  },
  tick: { fontSize: 48, color: colors.successForeground },
  success: {
    marginHorizontal: Metrics.space4x,
    fontSize: textSize.heading,
    lineHeight: 28,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.textBlack,
  },
  receipt: {
    margin: Metrics.space2x,
    padding: Metrics.space3x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Metrics.space2x,
    paddingVertical: Metrics.space1x,
  },
  label: { fontSize: textSize.text, lineHeight: 24, color: colors.textGrey },
  value: { fontSize: textSize.text, lineHeight: 24, fontWeight: '600', color: colors.textBlack },
  main: { fontSize: textSize.heading, fontWeight: '700', color: colors.accentColor },
  complete: { margin: Metrics.space2x },
}));
