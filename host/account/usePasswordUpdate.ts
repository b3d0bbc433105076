import { useRef, useState } from 'react';
import { isUnanswered } from '../../platform/faults';
import { type Message, useFormattedMessage } from '../kit/FormattedMessage';
import type { Navigation } from '../shell/navigation/types';
import { useSending } from '../shell/navigation/useSending';
import { isRefusedToken } from '../shell/request';
import { useAuthentication } from './authentication';
import { passwordMessages } from './passwordMessages';
import { selectUserPasswordDomain, useUserPassword } from './userPassword';

/** Sends a new password; once it is stored, the confirmation screen says so under the screen's own header. */
export function usePasswordUpdate(navigation: Navigation, header: Message) {
  const domain = useUserPassword();
  const { expired } = useAuthentication();
  const [error, setError] = useState<unknown>(false);
  const notUpdated = useFormattedMessage(passwordMessages.notUpdated);
  const notChanged = useFormattedMessage(passwordMessages.notChanged);
  const maybeInForce = useFormattedMessage(passwordMessages.maybeInForce);
  const wasUnanswered = useRef(false);
  const ask = useSending(navigation, {
    read: selectUserPasswordDomain,
    header,
    thanks: passwordMessages.successScreenSubtitle,
    notSent: (failure) =>
      isRefusedToken(failure) && !wasUnanswered.current
        ? passwordMessages.notChangedExpired
        : passwordMessages.notUpdated,
    targetRoute: expired ? 'emailLogin' : 'home', // who signs in again finds the pages that the session left behind
    reset: domain.reset,
    onFailure: (failure) => {
      if (isUnanswered(failure)) {
        wasUnanswered.current = true;
        setError(notUpdated);
      } else if (wasUnanswered.current) {
        const refusal = typeof failure === 'string' ? failure.trim() : '';
        const end = !refusal || /[.!?]$/.test(refusal) ? '' : '.'; // most refusals bring their own
        setError(`${refusal}${end} ${maybeInForce}`.trim());
      } else setError(isRefusedToken(failure) ? notChanged : failure);
    },
  });
  const send = (submit: () => void) => {
    setError(false);
    ask(submit);
  };
  return { ...domain, error, send };
}
