import { useForm } from 'react-hook-form';

/** A form that asks for nothing but the id of an account. `input` is for its `UserIdInput`. */
export function useUserIdForm(onSubmit: (userId: string) => void) {
  const { control, formState, handleSubmit } = useForm({ mode: 'all', defaultValues: { userId: '' } });
  const submit = handleSubmit(({ userId }) => onSubmit(userId));
  return { isValid: formState.isValid, submit, input: { control, name: 'userId', onSubmitEditing: submit } as const };
}
