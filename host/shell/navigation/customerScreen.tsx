import { Activity, type ComponentType, useState } from 'react';
import { useSelector } from 'react-redux';
import { messagesOf } from '../../../platform/messages';
import { selectAuthenticationDomain } from '../../account/authentication';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { useFamily } from '../preferences';
import { type LazyScreen, lazyScreen } from './lazyScreen';
import { Redirect } from './Redirect';
import { goTo, type ScreenProps } from './types';

const messages = messagesOf('app.components.SignInNeeded', {
  text: 'Please sign in to see this page.',
  expired: 'Please sign in again.',
  signIn: 'Sign In',
});

/**
 * A screen about a customer's own affairs. A link or a reload may open it for somebody who is not signed in, who would
 * otherwise read that there are no policies and nothing to pay. When the server ends the session the page stays in memory,
 * out of sight, with all that was entered: its customer finds it so after signing in again, and nobody else does.
 */
export function customerScreen(
  loader: () => Promise<{ default: ComponentType<ScreenProps> }>,
): LazyScreen<ScreenProps> {
  const Content = lazyScreen(loader);
  function CustomerScreen(props: ScreenProps) {
    const { authenticated, userChecked, expired, currentUser } = useSelector(selectAuthenticationDomain);
    const [owner, setOwner] = useState(currentUser?.userId);
    if (currentUser && currentUser.userId !== owner) setOwner(currentUser.userId);
    // Without a family there would seem to be no policies and nothing to pay. A link may lead past the choice.
    const { type: family } = useFamily();
    if (authenticated && !family) return <Redirect navigation={props.navigation} to="preference" />;
    return (
      <>
        {(authenticated || (expired && owner)) && (
          <Activity mode={authenticated ? 'visible' : 'hidden'}>
            <Content key={owner} {...props} />
          </Activity>
        )}
        {!authenticated && userChecked && (
          <Screen testID="signInNeeded" navigation={props.navigation} headerTitle={messages.signIn}>
            <SignInNeeded navigation={props.navigation} expired={expired} />
          </Screen>
        )}
      </>
    );
  }
  return Object.assign(CustomerScreen, { preload: Content.preload });
}

/** In place of what only a signed-in customer can see. */
export function SignInNeeded({ navigation, expired }: Pick<ScreenProps, 'navigation'> & { expired: boolean }) {
  return (
    <Notice
      picture="signIn"
      message={expired ? messages.expired : messages.text}
      label={messages.signIn}
      onPress={() => goTo(navigation, 'signIn')}
    />
  );
}
