/*
 * Draws a card that invites the customer to report wrong data and opens the `helpUsImprove` screen
 * when pressed. The caller says what the data is about, and this goes to the screen as its params.
 * Nothing is drawn where the feature is disabled.
 */
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { goTo } from '../../shell/navigation/types';

const messages = messagesOf('app.components.HelpUsImproveLink', {
  header: 'Found anything wrong in the data? Help us to improve it ...',
  label: 'Help Now',
});

/** What the data to correct is about. */
export type HelpUsImproveParams = {
  /**
   * All fields are optional: the caller passes what it knows of the place, the branch and the
   * deal.
   */
  entityId?: number | string;
  entityName?: string;
  branchId?: number | string;
  branchName?: string;
  dealId?: number | string;
  dealTitle?: string;
};

/**
 * `about` is each prop except `navigation`, passed on unchanged. A field added to
 * HelpUsImproveParams therefore reaches the screen without a change here, and so would any other
 * prop.
 */
export function HelpUsImproveLink({ navigation, ...about }: Pick<WidgetProps, 'navigation'> & HelpUsImproveParams) {
  const styles = useStyles();
  // The link has no switch of its own here: disabling the contact widget hides it too. The check
  // follows useStyles so that the order of hooks stays fixed.
  if (isDisabledFeature(WidgetIds.CONTACT_US_WIDGET)) return null;
  return (
    <Touchable onPress={() => goTo(navigation, 'helpUsImprove', about)} style={styles.card}>
      <FormattedMessage {...messages.header} style={styles.header} />
      <FormattedMessage {...messages.label} style={styles.label} />
    </Touchable>
  );
}

/**
 * `label` is drawn like a button, but the whole card takes the press.
 */
const useStyles = themed((colors) => ({
  card: {
    alignItems: 'center',
    gap: Metrics.space2x,
    marginTop: Metrics.space2x,
    padding: Metrics.space3x,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.primaryColorDark,
    backgroundColor: colors.primaryColor,
  },
  header: { maxWidth: 280, fontSize: textSize.body, lineHeight: 20, textAlign: 'center', color: colors.textBlack },
  label: {
    paddingVertical: Metrics.space2x,
    paddingHorizontal: Metrics.space4x,
    borderWidth: 1,
    borderColor: colors.accentColor,
    borderRadius: 22,
    fontSize: textSize.body,
    lineHeight: 18,
    fontWeight: '600',
    color: colors.textBlack,
  },
}));
