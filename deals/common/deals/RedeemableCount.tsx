/*
 * Turns the counts of a deal into one pressable line, or into nothing. A label from the host is
 * looked at first; without it the state worked out by `redeemable` picks the text, the colours and
 * which of the two callbacks runs. All the cases that show something end in the same banner.
 */
import { messagesOf } from '../../../platform/messages';
import { Icon } from '../../kit/Icon';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { getInitialProps } from '../../shell/initialProps';
import type { DealRecord } from './record';
import { redeemable } from './redeemable';

/**
 * `redemptionButtonLabel` is nothing but a placeholder, which lets the words of the host take the
 * same path as the translated texts.
 */
const messages = messagesOf('app.components.RedeemableCount', {
  count: 'Avail Now',
  availedAll: 'You have availed it!',
  availNow: 'Avail Now!',
  redemptionButtonLabel: '{redemptionButtonLabel}',
});

type Props = {
  deal: Pick<DealRecord, 'redeemableCount' | 'redeemedCount'>;
  /** Opens the deal. */
  onPress: () => void;
  /** Opens the deal to use it now. */
  onRedeemPress: () => void;
};

/**
 * A line under a deal that tells whether the customer may still use it. A host may put its own button there instead.
 */
export function RedeemableCount({ deal, onPress, onRedeemPress }: Props) {
  // The fallback to an empty object keeps the destructuring from throwing when the host has set no
  // button.
  const { buttonLabel } = getInitialProps('redemptionButton') ?? {};
  const state = redeemable(deal);
  // Comes before the tests of the state, so the button of the host also shows for a deal without a
  // state.
  if (buttonLabel) {
    const values = { redemptionButtonLabel: buttonLabel };
    return <Banner label={{ ...messages.redemptionButtonLabel, values }} isAction onPress={onRedeemPress} />;
  }
  if (!state) return null;
  // Opens the deal with `onPress` and has no arrow, unlike the cases marked as an action.
  if (state.kind === 'always') return <Banner label={messages.availNow} onPress={onPress} />;
  if (state.kind === 'used') return <Banner label={messages.availedAll} isGrey onPress={onPress} />;
  // The kinds `always` and `used` have returned by now, which narrows the type to the one that
  // carries `left`.
  const values = { count: state.left, total: deal.redeemableCount };
  return <Banner label={{ ...messages.count, values }} isAction onPress={onRedeemPress} />;
}

type BannerProps = { label: LabelText; onPress: () => void; isAction?: boolean; isGrey?: boolean };

function Banner({ label, onPress, isAction = false, isGrey = false }: BannerProps) {
  const styles = useStyles();
  // Is `false` unless the banner is grey, and style arrays skip that. The grey styles stand last,
  // so they win over the accent colours.
  const ink = isGrey && styles.greyInk;
  return (
    <Touchable onPress={onPress} style={[styles.banner, isGrey && styles.grey]}>
      <Label text={label} numberOfLines={1} style={[styles.label, ink]} />
      {isAction && <Icon name="arrow-right" size={16} style={styles.label} />}
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.space1x,
    minHeight: 44,
    paddingHorizontal: Metrics.space2x,
    backgroundColor: colors.accentColor,
  },
  grey: { backgroundColor: colors.primary1Color },
  label: { flexShrink: 1, fontSize: textSize.text, fontWeight: '600', color: colors.accentColorReverse },
  greyInk: { color: colors.textGrey },
}));
