/*
 * Shows the home screen's main button, whose label and target follow the sign-in state. It stays
 * away until the user has been checked and then fades in. A customer with proposals in the current
 * product family is first asked to choose through `PolicyTypeSelection`; everyone else navigates
 * at once. The authentication state comes from the parent as a prop.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import type { useAuthentication } from '../../account/authentication';
import { Button } from '../../kit/Button';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { tutorialNames, WithTutorial } from '../../kit/WithTutorial';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { PolicyTypeSelection } from './PolicyTypeSelection';

const messages = messagesOf('app.screens.HomeScreen', {
  getStarted: 'Get Started',
  userPolicies: 'Your Policies',
  expired: 'Please sign in again.',
  signIn: 'Sign In',
  getStartedTutorial: 'Tap here to explore more about your relationship with us',
});

type Props = { navigation: Navigation; auth: ReturnType<typeof useAuthentication> };

/** The way to the customer's policies, or for a guest to an account; shown once it is known which. */
export function GetStartedButton({ navigation, auth: { authenticated, userChecked, currentUser, expired } }: Props) {
  const { isTakaful } = useFamily();
  const [isChoosing, setIsChoosing] = useState(false);
  // Must stay above the early return, since React needs the same hooks in the same order on each
  // render.
  const opacity = useAnimated(userChecked ? 1 : 0, 400, { from: 0 });
  if (!userChecked) return null;

  // A missing user, status or count is taken as zero. Just the current family's count matters:
  // with `isTakaful` set, 0 Islamic and 2 conventional proposals give false, and the press leads
  // straight to the policies.
  const { islamicProposalCount = 0, conventionalProposalCount = 0 } = currentUser?.status ?? {};
  const hasProposals = authenticated && (isTakaful ? islamicProposalCount : conventionalProposalCount) > 0;
  const press = () => {
    if (hasProposals) setIsChoosing(true);
    else goTo(navigation, authenticated ? 'userPolicies' : expired ? 'signIn' : 'getStarted');
  };
  // Tests the same conditions in the same order as `press`, with `authenticated` before `expired`.
  // Change both together, or the label will name another place than the one that opens.
  const label = authenticated ? messages.userPolicies : expired ? messages.signIn : messages.getStarted;
  return (
    <Animated.View style={[styles.frame, { opacity }]}>
      {expired && <FormattedMessage {...messages.expired} accessibilityLiveRegion="polite" style={styles.expired} />}
      <WithTutorial
        tutorialName={tutorialNames.GET_STARTED}
        showTutorial={!expired}
        position="bottom"
        styles={{ tutorialContainer: styles.callout }}
        heading={messages.getStartedTutorial}
      >
        <Button large themeOverride={false} label={label} onPress={press} />
      </WithTutorial>
      {hasProposals && (
        <PolicyTypeSelection navigation={navigation} visible={isChoosing} onRequestClose={() => setIsChoosing(false)} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, maxWidth: 240 },
  callout: { alignSelf: 'center' },
  expired: { marginBottom: metrics.space1x, fontSize: metrics.fontInput, textAlign: 'center', color: colors.white },
});
