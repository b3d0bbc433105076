/*
 * Draws one past redemption as a card: pictures, place, title and time above, and the prices
 * below. RedemptionListItem reads the record, turns the written date into a moment and has
 * pricesOf work out the amounts, then leaves the drawing to When and Price. Parts whose data is
 * missing are left out, so a record without a readable date or without prices still gives a card.
 * The styles come from the theme and are shared by all three components.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useFormattedDate } from '../../kit/dates';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { pricesOf, rupeesText, rupeesValues } from '../rupees';
import type { RedemptionHistoryRecord } from '../userRedemptions';

/**
 * The name 'amount' given to rupeesText has to match the one Price gives to rupeesValues, or the
 * text would not find its number.
 */
const messages = messagesOf('app.components.RedemptionListItem', {
  actualPrice: 'Actual Price',
  discountedPrice: 'Discounted Price',
  savingLabel: 'Savings',
  value: rupeesText('amount'),
});

/** The date is shown as the service wrote it, whatever time zone the device is in. */
const FORMAT = {
  year: 'numeric',
  month: 'short',
  day: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  hour12: true,
  formatMatcher: 'basic',
  timeZone: 'UTC',
} as const;

/**
 * Reads the written time as UTC, which FORMAT then shows in UTC, so the clock reads as written:
 * '2030-01-02 09:05:00' becomes '2030-01-02T09:05:00Z' and shows five past nine everywhere. A Z
 * already at the end is removed first, so that it is not doubled. A missing date leaves just 'Z',
 * which parses to NaN.
 */
const momentOf = (written = '') => Date.parse(`${written.trim().replace(' ', 'T').replace(/Z$/, '')}Z`);

/**
 * A component of its own, so that the formatting hook runs only for a valid moment without being
 * called conditionally in the card.
 */
function When({ moment }: { moment: number }) {
  const styles = useStyles();
  return (
    <View style={styles.when}>
      <Icon name="clock" style={styles.whenText} />
      <Text style={styles.whenText}>{useFormattedDate(moment, FORMAT)}</Text>
    </View>
  );
}

function Price({ label, amount, isMain = false }: { label: Message; amount: number; isMain?: boolean }) {
  const styles = useStyles();
  // Is false for the lesser prices, and React Native skips false in a style array. The main price
  // gets the reversed ink to stand out on its accent background.
  const ink = isMain && styles.mainInk;
  return (
    <View style={[styles.price, isMain && styles.main]}>
      <FormattedMessage {...label} style={[styles.priceLabel, ink]} />
      <FormattedMessage {...messages.value} values={rupeesValues('amount', amount)} style={[styles.amount, ink]} />
    </View>
  );
}

/** One use of a deal, with what it saved. */
export function RedemptionListItem({ data }: { data: RedemptionHistoryRecord }) {
  const styles = useStyles();
  const { title, image, targetEntityName, targetEntityLogo, redemptionDate, actualPrice, discountedPrice } = data;
  const moment = momentOf(redemptionDate);
  // The amounts shown come from here, while the record's own fields decide which of them appear.
  const prices = pricesOf(actualPrice, discountedPrice);
  // Savings need both prices, and a single known price is shown alone. If both are missing or
  // zero, the whole row goes. Boolean and the ternaries matter here: a bare 0 from a && chain
  // would be rendered as text outside a Text, which React Native refuses.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {image && <Image uri={image} style={styles.logo} />}
        <Image uri={targetEntityLogo} title={targetEntityName || 'logoThumb'} style={styles.logo} />
        <View style={styles.texts}>
          {targetEntityName && (
            <Text numberOfLines={1} style={styles.place}>
              {targetEntityName}
            </Text>
          )}
          <Text style={styles.title}>{title}</Text>
          {!Number.isNaN(moment) && <When moment={moment} />}
        </View>
      </View>
      {Boolean(actualPrice || discountedPrice) && (
        <View style={styles.prices}>
          {actualPrice && discountedPrice ? (
            <Price isMain label={messages.savingLabel} amount={prices.discount} />
          ) : null}
          {discountedPrice ? <Price label={messages.discountedPrice} amount={prices.bill} /> : null}
          {actualPrice ? <Price label={messages.actualPrice} amount={prices.amount} /> : null}
        </View>
      )}
    </View>
  );
}

/**
 * Prices grow to fill their row and wrap when they do not fit. The texts column has flex 1, so it
 * takes the width the pictures leave.
 */
const useStyles = themed((colors) => ({
  card: {
    gap: Metrics.space2x,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space2x,
    padding: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primaryColorDark,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  row: { flexDirection: 'row', gap: Metrics.space2x },
  logo: { width: 64, height: 64, borderRadius: Metrics.radius3x },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  place: { fontSize: textSize.body, lineHeight: 18, color: colors.textGrey },
  title: { maxWidth: '100%', fontSize: textSize.text, lineHeight: 22, fontWeight: '600', color: colors.textBlack },
  when: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  whenText: { fontSize: textSize.caption, lineHeight: 18, color: colors.textGrey },
  prices: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space1x },
  price: {
    flexGrow: 1,
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.background1Color,
  },
  main: { backgroundColor: colors.accentColor },
  priceLabel: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
  amount: { fontSize: textSize.body, lineHeight: 20, fontWeight: '600', color: colors.textBlack },
  mainInk: { color: colors.accentColorReverse },
}));
