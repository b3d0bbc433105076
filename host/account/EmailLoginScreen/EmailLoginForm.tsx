import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Platform, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { CheckBox } from '../../kit/CheckBox';
import { colors } from '../../kit/colors';
import { Form } from '../../kit/Form';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { PasswordInput } from '../PasswordInput';
import { UserIdInput } from '../UserIdInput';

const messages = messagesOf('app.screens.EmailLoginScreen', {
  userIdLabel: 'Email Address / Phone Number:',
  passwordLabel: 'Enter Password',
  forgetPasswordLabel: 'Forgot Password',
  signInLabel: 'Sign In',
  keepLoggedInLabel: 'Keep me logged in ',
});

export type EmailLoginValues = { userId: string; password: string };
type Props = {
  userId?: string;
  submitting: boolean;
  onSubmit: (values: EmailLoginValues, keepLoggedIn: boolean) => void;
  onForgetPassword: () => void;
};

export function EmailLoginForm({ userId = '', submitting, onSubmit, onForgetPassword }: Props) {
  const { control, formState, handleSubmit, setFocus } = useForm<EmailLoginValues>({
    mode: 'all',
    defaultValues: { userId, password: '' },
  });
  const [keepLoggedIn, setKeepLoggedIn] = useState(false);
  const submit = handleSubmit((values) => onSubmit(values, keepLoggedIn));

  // The keyboard would disturb the screen's slide, so the field gets the focus after it. By then the customer may be
  // typing.
  const isTyping = useRef(false);
  const onFocus = () => {
    isTyping.current = true;
  };
  useEffect(() => {
    const focus = setTimeout(() => isTyping.current || setFocus(userId ? 'password' : 'userId'), 500);
    return () => clearTimeout(focus);
  }, [userId, setFocus]);

  return (
    <View>
      <Form>
        <UserIdInput
          control={control}
          name="userId"
          label={messages.userIdLabel}
          // On Android this is the keyboard without suggestions.
          keyboardType={Platform.OS === 'android' ? 'visible-password' : 'email-address'}
          onFocus={onFocus}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('password')}
        />
        <PasswordInput
          control={control}
          name="password"
          label={messages.passwordLabel}
          autoComplete="current-password"
          onFocus={onFocus}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
      </Form>
      <View style={styles.keep}>
        <CheckBox
          shape="square"
          active={keepLoggedIn}
          onPress={() => setKeepLoggedIn(!keepLoggedIn)}
          label={({ style }) => <FormattedMessage {...messages.keepLoggedInLabel} style={style} />}
        />
      </View>
      <View style={styles.actions}>
        <Touchable accessibilityRole="link" onPress={onForgetPassword} style={styles.link}>
          <FormattedMessage {...messages.forgetPasswordLabel} style={styles.linkText} />
        </Touchable>
        <View style={styles.button}>
          <Button label={messages.signInLabel} disabled={!formState.isValid || submitting} onPress={submit} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  keep: { marginHorizontal: metrics.space2x },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: metrics.space1x,
  },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: metrics.space1x },
  linkText: { fontSize: metrics.fontInput, color: colors.accentColor },
  button: { width: 150 },
});
