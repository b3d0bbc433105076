import { useState } from 'react';
import { useOwnOutcome } from '../../platform/store';
import type { Message } from '../kit/FormattedMessage';
import { goTo, type Navigation } from '../shell/navigation/types';
import { passwordMessages } from './passwordMessages';
import { useUserPassword } from './userPassword';

/** Sends a new password; once it is stored, the confirmation screen says so under the screen's own header. */
export function usePasswordUpdate(navigation: Navigation, header: Message) {
  const domain = useUserPassword();
  const [error, setError] = useState<unknown>(false);
  const ask = useOwnOutcome(domain, {
    onSuccess: () => {
      goTo(navigation, 'confirmation', {
        header,
        screenSubtitle: passwordMessages.successScreenSubtitle,
        targetRoute: 'home',
        onBackPress: () => goTo(navigation, 'home'),
      });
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
