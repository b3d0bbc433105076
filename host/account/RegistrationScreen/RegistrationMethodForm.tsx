import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Form } from '../../kit/Form';
import { metrics } from '../../kit/metrics';
import { Separator } from '../../kit/Separator';
import type { Navigation } from '../../shell/navigation/types';
import { ErrorLine } from '../ErrorLine';
import { SubmitButton } from '../SubmitButton';
import { SocialButton } from '../social/SocialButton';
import { UserIdInput } from '../UserIdInput';
import type { UserInfo } from '../useAuthenticationFlows';
import { useUserIdForm } from '../useUserIdForm';
import { useNewId } from './useNewId';

const messages = messagesOf('app.screens.RegistrationScreen', {
  separatorLabel: 'OR',
  inputLabel: 'Email Address / Mobile Number',
  buttonLabel: 'Submit',
});

type Props = { navigation: Navigation; onSubmit: (userInfo: UserInfo) => void };

/** The first step: how somebody registers. */
export function RegistrationMethodForm({ navigation, onSubmit }: Props) {
  const { loading, error, startWith, startWithId } = useNewId(navigation, onSubmit);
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
    </>
  );
}

const styles = StyleSheet.create({
  providers: { marginHorizontal: metrics.space2x },
});
