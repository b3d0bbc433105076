import type { ComponentProps } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormInput } from '../kit/FormInput';

/** A password, of which no more is asked than that there is one. */
export const PasswordInput = <V extends FieldValues>(props: ComponentProps<typeof FormInput<V>>) => (
  <FormInput autoComplete="new-password" {...props} rules={{ required: true, ...props.rules }} secureTextEntry />
);
