import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Form } from '../../kit/Form';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Separator } from '../../kit/Separator';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { askAboutUser } from '../askAboutUser';
import { ErrorLine } from '../ErrorLine';
import { SubmitButton } from '../SubmitButton';
import { SocialButton } from '../social/SocialButton';
import { UserIdInput } from '../UserIdInput';
import { type UserInfo, useAuthenticationFlows } from '../useAuthenticationFlows';
import { useUserIdForm } from '../useUserIdForm';

const messages = messagesOf('app.screens.RegistrationScreen', {
  separatorLabel: 'OR',
  inputLabel: 'Email Address / Mobile Number',
  buttonLabel: 'Submit',
});

type Props = { navigation: Navigation; onSubmit: (userInfo: UserInfo) => void };

/** The first step: how somebody registers. Who has an account already is offered to sign in instead. */
export function RegistrationMethodForm({ navigation, onSubmit }: Props) {
  const { loading, error, startWith, startWithId } = useAuthenticationFlows({
    navigation,
    promptSignIn: true,
    onStatus: (status, userInfo) => {
      if (status === 'register') onSubmit(userInfo);
      else
        askAboutUser(status, () =>
          status === 'signIn'
            ? goTo(navigation, 'signIn')
            : goTo(navigation, 'emailLogin', { userId: userInfo.userId }),
        );
    },
  });
  const { isValid, submit, input } = useUserIdForm(startWithId);
  return (
    <>
      <ErrorLine error={error} />
      <View style={styles.providers}>
        <SocialButton socialId="facebook" onPress={() => startWith('facebook')} />
        <SocialButton socialId="google" onPress={() => startWith('google')} />
      </View>
      <Separator label={messages.separatorLabel} />
      <Form>
        <UserIdInput {...input} label={messages.inputLabel} returnKeyType="go" />
      </Form>
      <SubmitButton label={messages.buttonLabel} disabled={!isValid || loading} onPress={submit} />
      {loading && <LoadingOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  providers: { marginHorizontal: metrics.space2x },
});
