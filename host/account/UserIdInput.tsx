import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { messagesOf } from '../../platform/messages';
import { FormInput } from '../kit/FormInput';
import { isValidUserId } from '../kit/formValidators';

const { userIdHint } = messagesOf('app.account', {
  userIdHint: 'Please enter an email address, or a mobile number like 03001234567.',
});

type Props<V extends FieldValues> = Omit<ComponentProps<typeof FormInput<V>>, 'rules' | 'hint'>;

/** The id of an account: an e-mail address or a mobile number. */
export function UserIdInput<V extends FieldValues>(props: Props<V>) {
  return (
    <FormInput
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="username"
      {...props}
      rules={{ validate: isValidUserId }}
      hint={userIdHint}
    />
  );
}
