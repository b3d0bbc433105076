/*
 * Shows what a ride from the pickup to the drop-off costs, and hands the customer over to the
 * partner with the chosen product. The loader checks the configuration first, so the inner widget
 * and its hook run only where rides are offered. Once active, the widget asks useUberEstimates for
 * products, and the band shows a loader, the products, an error or a notice. A press on a product
 * goes to book, which reports it and opens one of its links.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { canOpenUrl, openUrl } from '../../../../platform/links';
import { messagesOf } from '../../../../platform/messages';
import { useLatest } from '../../../../platform/useLatest';
import { Image } from '../../../kit/Image';
import { Label, type LabelText } from '../../../kit/Label';
import { Loader } from '../../../kit/Loader';
import { Metrics } from '../../../kit/metrics';
import { Text, textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { isDisabledFeature } from '../../../shell/configs';
import { WidgetIds } from '../../../shell/features';
import type { UberPoint } from './links';
import { type RideProduct, useUberEstimates } from './useUberEstimates';

const messages = messagesOf('app.components.UberWidget', {
  peakFactor: 'Peak Factor {value}',
  noPeakFactor: 'No Peak Factor',
  notAvailable: 'Sorry UBER does not operate in this area currently',
  failed: 'The prices could not be loaded.',
  tryAgain: 'Try Again',
});

/**
 * The band has this height in each of its states, so what surrounds it does not move when the
 * prices arrive.
 */
export const RIDES_HEIGHT = 110;

type Props = {
  pickup: UberPoint;
  dropOff: UberPoint;
  /** The prices are asked for as soon as this is true. Prices that were found stay. */
  active: boolean;
  /** Told of the product that the customer goes on with to the partner's app. */
  onBooking: (product: RideProduct) => void;
};

/** What a ride to a place costs, where the configuration offers rides. */
export const UberWidgetLoader = (props: Props) =>
  isDisabledFeature(WidgetIds.UBER_ICON) ? null : <UberWidget {...props} />;

/**
 * Tries the app's own link first, then the universal one. onBooking is called at most once, before
 * the link opens, so it also hears of a product whose link then fails to open. If neither link can
 * be opened, nothing happens.
 */
async function book(product: RideProduct, onBooking: Props['onBooking']) {
  for (const link of [product.deepLink, product.universalLink]) {
    // A check that fails counts as a no, so the loop goes on to the next link instead of ending
    // with an error.
    if (!(await canOpenUrl(link).catch(() => false))) continue;
    onBooking(product);
    // Returning here keeps the second link from being opened as well. The caller does not wait for
    // the promise, so a failure is swallowed rather than left unhandled.
    return openUrl(link).catch(() => {});
  }
}

function UberWidget({ pickup, dropOff, active, onBooking }: Props) {
  const styles = useStyles();
  const { loading, products = [], notOperational, error, fetch } = useUberEstimates();
  const ask = () => void fetch(pickup, dropOff);
  // Keeps the newest points and load state within reach of the effect, which can then depend on
  // active alone. New points by themselves start no request.
  const latest = useLatest({ ask, isLoaded: products.length > 0 });
  // Runs on mount and whenever active changes. If active goes off and on again, products already
  // found are kept, while an empty result is asked for again.
  useEffect(() => {
    if (active && !latest.current.isLoaded) latest.current.ask();
  }, [active]);

  // The order decides what is seen: a running request hides earlier products, and products win
  // over an error. An error without a message gets the general text, and one marked isRefused
  // offers no second try.
  return (
    <View style={styles.band}>
      <Image title="uberIcon" style={styles.logo} />
      {loading ? (
        <View style={styles.note}>
          <Loader />
        </View>
      ) : products.length ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.products}>
          {products.map((product) => (
            <Product key={product.product_id} product={product} onPress={() => void book(product, onBooking)} />
          ))}
        </ScrollView>
      ) : error ? (
        <Note text={error.message || messages.failed}>
          {!error.isRefused && (
            <Touchable onPress={ask} hitSlop={12}>
              <Label text={messages.tryAgain} style={styles.retry} />
            </Touchable>
          )}
        </Note>
      ) : (
        notOperational && <Note text={messages.notAvailable} />
      )}
    </View>
  );
}

/**
 * The polite live region lets Android's screen reader announce a changed text without interrupting
 * what it is reading.
 */
function Note({ text, children }: { text: LabelText; children?: ReactNode }) {
  const styles = useStyles();
  return (
    <View accessibilityLiveRegion="polite" style={styles.note}>
      <Label text={text} numberOfLines={3} maxFontSizeMultiplier={1.3} style={styles.words} />
      {children}
    </View>
  );
}

function Product({ product, onPress }: { product: RideProduct; onPress: () => void }) {
  const styles = useStyles();
  const { localized_display_name, currency_code, low_estimate, high_estimate, surge_multiplier = 1 } = product;
  // Only undefined is dropped, so an estimate of 0 stays. 250 and 400 give "250 - 400", 250 alone
  // gives "250", and with neither the price line is blank.
  const range = [low_estimate, high_estimate].filter((one) => one !== undefined).join(' - ');
  // A multiplier of 1.5 reads "Peak Factor 1.5". One that is missing or at most 1 gives false, and
  // the label below falls back to noPeakFactor.
  const peak = surge_multiplier > 1 && { ...messages.peakFactor, values: { value: surge_multiplier } };
  // Shared by the three texts: one line each and a limit on enlarged fonts, since the band's
  // height is fixed.
  const line = { numberOfLines: 1, maxFontSizeMultiplier: 1.2 };
  return (
    <Touchable onPress={onPress} style={styles.product}>
      <Text {...line} style={styles.name}>
        {localized_display_name}
      </Text>
      <Text {...line} style={styles.price}>
        {range && `${currency_code ?? ''} ${range}`.trim()}
      </Text>
      <Label text={peak || messages.noPeakFactor} {...line} style={styles.peak} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: RIDES_HEIGHT,
    paddingLeft: Metrics.space2x,
    backgroundColor: colors.translucentBlack,
  },
  logo: { width: 80, height: 80 },
  note: { flex: 1, alignItems: 'center', gap: Metrics.space1x, paddingHorizontal: Metrics.space2x },
  words: { textAlign: 'center', fontSize: textSize.body, lineHeight: 19, color: colors.white },
  retry: { fontSize: textSize.body, fontWeight: '600', color: colors.white, textDecorationLine: 'underline' },
  products: { alignItems: 'center', gap: Metrics.space1x, paddingHorizontal: Metrics.space1x },
  product: {
    minWidth: 130,
    paddingVertical: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.textGrey,
    borderRadius: Metrics.radius3x,
  },
  name: { fontSize: textSize.body, fontWeight: '600', color: colors.white },
  price: { marginVertical: 2, fontSize: textSize.body, color: colors.white },
  peak: { fontSize: textSize.caption, color: colors.grey },
}));
