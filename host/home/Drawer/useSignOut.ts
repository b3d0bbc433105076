/*
 * Starts a sign-out and handles its outcome: the caller's callback on success, an alert with a
 * retry on failure. The request and its state live in the authentication hook.
 */
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { useAuthentication } from '../../account/authentication';
import { loginTypeOf } from '../../account/authentication/api';
import { useFormattedMessage } from '../../kit/FormattedMessage';

const messages = messagesOf('app.screens.HomeScreen.Drawer', {
  stillSignedIn: 'You are still signed in',
  signOutFailed: 'We could not sign you out. Please check your connection and try again.',
  cancel: 'Cancel',
  retry: 'Try again',
});

/** Signs out once, and says when that failed: the next person at the device would find the policies open. */
export function useSignOut(onSignedOut: () => void) {
  const { currentUser, signOut, submitting, signedOut, signOutFailed, isLoggedIn } = useAuthentication();
  const title = useFormattedMessage(messages.stillSignedIn);
  const text = useFormattedMessage(messages.signOutFailed);
  const cancel = useFormattedMessage(messages.cancel);
  const retry = useFormattedMessage(messages.retry);

  // `signedOut || null` turns false into null, so `success` carries a value just when the sign-out
  // is done.
  const send = useOwnOutcome(
    { submitting, success: signedOut || null, error: signOutFailed },
    {
      onSuccess: onSignedOut,
      // A retry goes through `start` again, so a second failure can bring the alert back.
      onFailure: () =>
        showAlert(title, text, [
          { text: cancel, style: 'cancel' },
          { text: retry, onPress: start },
        ]),
    },
  );
  // Login type 'F' sets `facebook` and 'G' sets `google`; with any other type both are false.
  function start() {
    const type = loginTypeOf(currentUser?.loginType);
    send(() => signOut({ id: currentUser?.userId ?? '', facebook: type === 'F', google: type === 'G' }));
  }
  // A submission while nobody is signed in does not count as signing out.
  return { signOut: start, isSigningOut: isLoggedIn && submitting };
}
