import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { Communications } from '../../shell/communications';
import { getConfigs } from '../../shell/configs';
import { enableRedemption } from '../../shell/initialProps';

const messages = messagesOf('deals.components.CustomerSupportLink', { title: 'Contact our customer support' });

/** Calls those who help with redemptions. */
export function CustomerSupportLink({ dark = false }: { dark?: boolean }) {
  const styles = useStyles();
  const phone = getConfigs<string>('customerSupportPhone');
  if (!phone || !enableRedemption()) return null;
  const ink = dark && styles.darkInk;
  return (
    <Touchable onPress={() => void Communications.call(phone)} style={[styles.row, dark && styles.dark]}>
      <Icon name="phone" style={[styles.glyph, ink]} />
      <FormattedMessage {...messages.title} style={[styles.title, ink]} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: Metrics.space1x,
    minHeight: 44,
    margin: Metrics.space2x,
    paddingHorizontal: Metrics.space4x,
    borderRadius: 22,
    backgroundColor: colors.translucentWhite,
  },
  dark: { backgroundColor: colors.translucentBlack },
  glyph: { fontSize: 16, color: colors.textBlack },
  title: { flexShrink: 1, fontSize: textSize.body, fontWeight: '500', color: colors.textBlack },
  darkInk: { color: colors.white },
}));
