/*
 * Draws two cards and a footer line, each of which decides for itself whether it shows and renders
 * null otherwise. The conditions come from the start properties, the sign-in state and the feature
 * switches, while the caller decides through onPress where a card leads. They share one set of
 * styles but no state.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { ActionCard } from '../../kit/ActionCard';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed, usePalette } from '../../kit/theme';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { enableRedemption } from '../../shell/initialProps';
import { useIsAuthenticated } from '../../shell/notificationAuth';

const redemptions = messagesOf('app.components.RedemptionListLink', {
  heading: 'Redeemed Deals',
  description: 'Check out the deals that you have redeemed',
});
const preferences = messagesOf('app.components.PreferencesLink', {
  heading: 'Your Preferences',
  description: 'Change settings of deals section',
});
const footer = messagesOf('app.components.PoweredByFooter', { label: 'Powered By Brisko Zelmo' });

type Props = { onPress: () => void };

/** Leads to the deals that the customer has used. */
export function RedemptionListLink({ onPress }: Props) {
  // The hooks stand before the early return because React needs the same hooks in the same order
  // on each render, whether the card shows or not.
  const styles = useStyles();
  const { accentColorReverse } = usePalette();
  if (!enableRedemption()) return null;
  return (
    <ActionCard
      type="secondary"
      fullWidth={false}
      heading={redemptions.heading}
      description={redemptions.description}
      onPress={onPress}
      style={styles.card}
      backdrop={<Icon font="simpleLine" name="check" size={32} color={accentColorReverse} style={styles.glyph} />}
    />
  );
}

/** Leads to the customer's settings. It shows once the customer is signed in to the service that keeps them. */
export function PreferencesLink({ onPress }: Props) {
  const styles = useStyles();
  const { textBlack } = usePalette();
  // This condition is read through a hook too, so no return may be placed above it.
  if (!useIsAuthenticated().isAuthenticated) return null;
  return (
    <ActionCard
      type="primary"
      fullWidth={false}
      heading={preferences.heading}
      description={preferences.description}
      onPress={onPress}
      style={styles.card}
      backdrop={<Icon name="settings" size={32} color={textBlack} style={styles.glyph} />}
    />
  );
}

export function PoweredByFooter() {
  const styles = useStyles();
  // Returning null here removes the padding of the footer along with its text.
  if (isDisabledFeature(WidgetIds.POWERED_BY_FOOTER)) return null;
  return (
    <View style={styles.footer}>
      <FormattedMessage {...footer.label} style={styles.brand} />
    </View>
  );
}

/**
 * The factory is given the colours of the theme, which the brand line needs; the other styles use
 * fixed spacings.
 */
const useStyles = themed((colors) => ({
  card: { marginVertical: Metrics.space1x },
  glyph: { margin: Metrics.space3x, opacity: 0.8 },
  footer: { alignItems: 'center', padding: Metrics.space4x },
  brand: { fontSize: textSize.body, fontWeight: '500', textAlign: 'center', color: colors.brisko },
}));
