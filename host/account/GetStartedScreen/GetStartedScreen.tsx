import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Card } from '../../kit/Card';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Separator } from '../../kit/Separator';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { ErrorLine } from '../ErrorLine';
import { APPLE_LOGIN_ALLOWED } from '../social/providers';
import { SocialButton } from '../social/SocialButton';
import { UserIdInput } from '../UserIdInput';
import { useAuthenticationFlows } from '../useAuthenticationFlows';
import { useAuthLoggedIn } from '../useAuthLoggedIn';
import { useUserIdForm } from '../useUserIdForm';

const messages = messagesOf('app.screen.GetStartedScreen', {
  header: 'Get Started',
  introTitle: 'Varnel Life - Beside You Through Life',
  introDescription:
    'Every stage of life brings plans of its own: a first income, a home, a family, the children’s education and the years after work. We help you to prepare for each of them, with protection for the people who depend on you and savings that grow over time. Tell us what matters to you, and plan the road ahead together with us.',
  sendAdviser: 'Send an Advisor',
  loginCardTitle: 'Client E-Service',
  loginCardSubTitle: 'To manage your policy(s), Please Login',
  inputLabel: 'Email / Mobile Number',
  submitButtonLabel: 'Submit',
  separatorLabel: 'OR',
  facebook: 'Facebook',
  google: 'Google',
});

/** The front door: what the insurer is, and the way in for customers old and new. */
export default function GetStartedScreen({ navigation }: ScreenProps) {
  const { loading, error, startWith, startWithId } = useAuthenticationFlows({
    navigation,
    onStatus: (status, userInfo) =>
      status === 'register'
        ? goTo(navigation, 'register', userInfo)
        : goTo(navigation, 'emailLogin', { userId: userInfo.userId }),
  });
  useAuthLoggedIn(navigation);
  const { isValid, submit, input } = useUserIdForm((userId) => startWithId(userId.toLowerCase()));

  return (
    <Screen
      testID="getStartedScreen"
      navigation={navigation}
      overlay={loading && <LoadingOverlay />}
      headerTitle={messages.header}
    >
      <Card
        heading={messages.introTitle}
        actions={[
          {
            type: 'tertiary',
            label: messages.sendAdviser,
            onPress: () => goTo(navigation, 'sendAdvisor'),
          },
        ]}
      >
        <Image title="getStarted" style={styles.picture} />
        <FormattedMessage {...messages.introDescription} style={styles.description} />
      </Card>
      <Card heading={messages.loginCardTitle} description={messages.loginCardSubTitle}>
        <ErrorLine error={error} />
        <View style={styles.entry}>
          <View style={styles.idField}>
            <UserIdInput {...input} label={messages.inputLabel} returnKeyType="go" />
          </View>
          <View style={styles.submit}>
            <Button label={messages.submitButtonLabel} disabled={!isValid || loading} onPress={submit} />
          </View>
        </View>
        <Separator label={messages.separatorLabel} />
        <View style={styles.providers}>
          <View style={styles.field}>
            <SocialButton socialId="facebook" label={messages.facebook} onPress={() => startWith('facebook')} />
          </View>
          <View style={styles.field}>
            <SocialButton socialId="google" label={messages.google} onPress={() => startWith('google')} />
          </View>
        </View>
        {APPLE_LOGIN_ALLOWED && <SocialButton socialId="apple" onPress={() => startWith('apple')} />}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1 / 0.36, marginVertical: metrics.space2x },
  description: { fontSize: metrics.fontDescription, lineHeight: 22 },
  // On the narrowest phones the button goes below the field.
  entry: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    gap: metrics.space1x,
    marginTop: metrics.space1x,
  },
  idField: { flexGrow: 1, flexBasis: 200 },
  field: { flex: 1, minWidth: 0 },
  submit: { width: 100, marginLeft: 'auto' },
  providers: { flexDirection: 'row', gap: metrics.space2x },
});
