import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { FittedText } from '../../kit/FittedText';
import { Icon } from '../../kit/Icon';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Separator } from '../../kit/Separator';
import { Touchable } from '../../kit/Touchable';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { askAboutUser } from '../askAboutUser';
import { ErrorLine } from '../ErrorLine';
import { APPLE_LOGIN_ALLOWED } from '../social/providers';
import { SocialButton } from '../social/SocialButton';
import { useAuthenticationFlows } from '../useAuthenticationFlows';
import { useAuthLoggedIn } from '../useAuthLoggedIn';

const messages = messagesOf('app.screens.SignInScreen', {
  header: 'Sign In',
  screenSubtitle: 'Sign In using',
  separatorLabel: 'OR',
  emailLoginLabel: 'Email or Mobile Number',
});

export default function SignInScreen({ navigation }: ScreenProps) {
  const { loading, error, startWith } = useAuthenticationFlows({
    navigation,
    // An existing social account is signed in at once, so only somebody new is left to ask.
    onStatus: (status, userInfo) => askAboutUser(status, () => goTo(navigation, 'register', userInfo)),
  });
  useAuthLoggedIn(navigation);
  return (
    <Screen
      testID="signInScreen"
      navigation={navigation}
      overlay={loading && <LoadingOverlay />}
      headerTitle={messages.header}
      screenSubtitle={messages.screenSubtitle}
    >
      <ErrorLine error={error} />
      <View style={styles.ways}>
        <SocialButton socialId="facebook" onPress={() => startWith('facebook')} />
        <SocialButton socialId="google" onPress={() => startWith('google')} />
        {APPLE_LOGIN_ALLOWED && <SocialButton socialId="apple" onPress={() => startWith('apple')} />}
        <Separator label={messages.separatorLabel} />
        <Touchable onPress={() => goTo(navigation, 'emailLogin')} style={[styles.email, elevation(2)]}>
          <Icon name="user" style={styles.icon} />
          <FittedText style={styles.label}>{messages.emailLoginLabel}</FittedText>
        </Touchable>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  ways: { marginHorizontal: metrics.space2x },
  email: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 44,
    paddingHorizontal: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
  },
  icon: { width: 24, textAlign: 'center', fontSize: 22, color: colors.accentColor },
  label: { flexShrink: 1, fontSize: metrics.fontInput, fontWeight: '500', color: colors.textBlack },
});
