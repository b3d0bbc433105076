import type { ComponentProps } from 'react';
import { type Control, type FieldValues, type Path, type RegisterOptions, useController } from 'react-hook-form';
import { InputField } from './InputField';

type Props<V extends FieldValues> = {
  control: Control<V>;
  name: Path<V>;
  rules?: RegisterOptions<V, Path<V>>;
} & Omit<ComponentProps<typeof InputField>, 'initialValue' | 'onChangeText' | 'onBlur' | 'innerRef' | 'error'>;

/** A text field of a form: it shows its error once it was left. The form must check in the mode "all". */
export function FormInput<V extends FieldValues>({ control, name, rules, ...props }: Props<V>) {
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <InputField
      {...props}
      initialValue={field.value}
      onChangeText={field.onChange}
      onBlur={() => field.onBlur()}
      innerRef={field.ref}
      error={fieldState.isTouched && fieldState.invalid}
    />
  );
}
