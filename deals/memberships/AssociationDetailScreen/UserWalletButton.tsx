import { useIntl } from 'react-intl';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import type { AssociationRecord } from '../../common/cards/associations';
import { useUserWallet } from '../../common/cards/userWallet';
import { Button } from '../../kit/Button';
import { Icon } from '../../kit/Icon';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { useToastContext } from '../../kit/Toast';
import { useIsAuthenticated } from '../../shell/notificationAuth';

const messages = messagesOf('app.components.UserWalletButton', {
  add: 'Add to Wallet',
  remove: 'Remove',
  failed: 'Your wallet could not be changed. Please try again.',
});

// The label of this button is the longest of the row. The button takes the width that it needs, so that it is never
// cut.
const wide = { flexShrink: 0, flexBasis: 'auto', paddingHorizontal: Metrics.space2x } as const;

/** Puts a card into the customer's wallet, or takes it out. The button shows once the wallet is known. */
export function UserWalletButton({ association }: { association: AssociationRecord }) {
  const intl = useIntl();
  const toast = useToastContext();
  const { isAuthenticated } = useIsAuthenticated();
  const { data, submitting, error, isSelected, toggleSelect } = useUserWallet({ isAuthenticated, association });
  const send = useOwnOutcome(
    { submitting, error, success: null },
    { onFailure: () => toast.show?.({ message: intl.formatMessage(messages.failed), type: 'error', delay: 3000 }) },
  );
  if (!isAuthenticated || !data) return null;
  const label = isSelected ? messages.remove : messages.add;
  return (
    <Button
      flex
      active={!isSelected}
      elevated={!isSelected}
      disabled={submitting}
      accessibilityLabel={intl.formatMessage(label)}
      label={submitting ? <Loader /> : label}
      icon={
        submitting
          ? undefined
          : isSelected
            ? 'x'
            : ({ style }) => <Icon font="simpleLine" name="wallet" style={style} />
      }
      buttonStyle={wide}
      onPress={() => send(() => toggleSelect(association))}
    />
  );
}
