import type { ComponentProps } from 'react';
import { type Control, type FieldValues, type Path, type RegisterOptions, useController } from 'react-hook-form';
import { InputField } from './InputField';
import type { Words } from './Text';

type Props<V extends FieldValues> = {
  control: Control<V>;
  name: Path<V>;
  rules?: RegisterOptions<V, Path<V>>;
  /** What is expected, shown below a wrong entry; an empty field only looks wrong. */
  hint?: Words;
} & Omit<ComponentProps<typeof InputField>, 'initialValue' | 'onChangeText' | 'onBlur' | 'innerRef' | 'error'>;

/** A text field of a form: it shows its error once it was left. The form must check in the mode "all". */
export function FormInput<V extends FieldValues>({ control, name, rules, hint, ...props }: Props<V>) {
  const { field, fieldState } = useController({ control, name, rules });
  return (
    <InputField
      {...props}
      initialValue={field.value}
      onChangeText={field.onChange}
      // Delayed, since an error text moves what lies below: the press that took the focus would miss its button.
      onBlur={() => setTimeout(field.onBlur, 200)}
      innerRef={field.ref}
      error={fieldState.isTouched && fieldState.invalid && ((field.value && hint) || true)}
    />
  );
}
