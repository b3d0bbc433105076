import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { type LocationError, UNKNOWN_CITY } from '../../shell/location';

const messages = messagesOf('app.components.LocationErrorWidget', {
  unknown: 'We are unable to identify your city, please select your home town from list',
  notAllowed: 'We need to access device location to detect your current city automatically',
  notOperational: 'Sorry we are currently not operating in {city}, {country}.',
  locationHandler: "We are unable to fetch your device's location",
});

/** What to say of a failure. Only the server can tell that a city isn't served. */
export function messageOf(error: LocationError) {
  if (error === 'DENIED') return messages.notAllowed;
  if (typeof error !== 'object') return error === UNKNOWN_CITY ? messages.unknown : messages.locationHandler;
  const { city, country } = error;
  const isNotServed = error.error === UNKNOWN_CITY && city && country;
  return isNotServed ? { ...messages.notOperational, values: { city, country } } : messages.unknown;
}

/** A strip at the foot of the screen that tells why there is no city. */
export function LocationErrorWidget({ error }: { error: LocationError }) {
  const styles = useStyles();
  return (
    <Appear from="below" style={styles.strip}>
      <FormattedMessage {...messageOf(error)} accessibilityRole="alert" style={styles.text} />
    </Appear>
  );
}

const useStyles = themed((colors) => ({
  strip: {
    paddingTop: Metrics.space2x,
    paddingHorizontal: Metrics.space3x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
    backgroundColor: colors.errorBackground,
  },
  text: { textAlign: 'center', fontSize: textSize.body, lineHeight: 20, color: colors.errorForeground },
}));
