import { useState } from 'react';
import { useOwnOutcome } from '../../platform/store';
import type { Message } from '../kit/FormattedMessage';
import type { Navigation } from '../shell/navigation/types';
import { useConfirmation } from '../shell/navigation/useWhenShown';
import { passwordMessages } from './passwordMessages';
import { useUserPassword } from './userPassword';

/** Sends a new password; once it is stored, the confirmation screen says so under the screen's own header. */
export function usePasswordUpdate(navigation: Navigation, header: Message) {
  const domain = useUserPassword();
  const [error, setError] = useState<unknown>(false);
  const confirm = useConfirmation(navigation);
  const ask = useOwnOutcome(domain, {
    onSuccess: () => {
      confirm({ header, screenSubtitle: passwordMessages.successScreenSubtitle, targetRoute: 'home' });
      domain.reset();
    },
    onFailure: setError,
  });
  const send = (submit: () => void) => {
    setError(false);
    ask(submit);
  };
  return { ...domain, error, send };
}
