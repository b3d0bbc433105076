import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type Control, useController, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { hearOtherTabs } from '../../../platform/storage/otherTabs';
import { useCurrentUser } from '../../account/authentication';
import { Button } from '../../kit/Button';
import { CalendarInput } from '../../kit/CalendarInput';
import { Dropdown } from '../../kit/Dropdown';
import { Form } from '../../kit/Form';
import type { Message } from '../../kit/FormattedMessage';
import { FormInput } from '../../kit/FormInput';
import { metrics } from '../../kit/metrics';
import { type AppType, useUserPreferences } from '../preferences';
import { belongsTo, useUserInformation } from '.';
import { ProductCategoryInput } from './ProductCategoryInput';
import { fieldOf, type UserInformationField, userInformationFields } from './userInformationFields';

const messages = messagesOf('app.components.UserInformationForm', {
  title: 'Select {key}',
  submitLabel: 'Submit',
});

type FormValues = Record<UserInformationField | 'planId' | 'planName', string>;
/** What was never given is absent. */
export type UserInformationValues = Partial<FormValues>;

type FooterProps = { values: UserInformationValues; isValid: boolean; onSubmit: () => void };
type Props = {
  /** The fields to show, in their order. */
  fields: UserInformationField[];
  onSubmit?: (values: UserInformationValues) => void;
  submitLabel?: Message;
  submitting?: boolean;
  /** Replaces the Submit button. Its `onSubmit` only remembers the values for the next form. */
  renderFooter?: (props: FooterProps) => ReactNode;
  initialValues?: object;
};

const keys = [...Object.keys(userInformationFields), 'planId', 'planName'] as (keyof FormValues)[];

/** The values as they are to be sent: a keyboard adds blanks, which only in a password mean something. */
const given = (values: FormValues): UserInformationValues =>
  Object.fromEntries(
    Object.entries(values)
      .map(([key, value]) => [key, key === 'password' ? value : value.trim()])
      .filter(([, value]) => value !== ''),
  );

/** For each value the last of the sources that knows it. */
function startingValues(...sources: (object | null | undefined)[]) {
  const known = (key: string) =>
    sources.map((source) => (source as Record<string, unknown>)?.[key]).findLast((value) => value != null);
  return Object.fromEntries(keys.map((key) => [key, String(known(key) ?? '').trim()])) as FormValues;
}

/** The one form for personal details: it opens with what the app knows and remembers what was entered. */
export function UserInformationForm(props: Props) {
  const { checked, data, update } = useUserInformation();
  const currentUser = useCurrentUser();
  const family = useUserPreferences().data?.appType;
  // Left open over the end of a session, the form stays as it was, and begins anew with another customer.
  const [{ user, turn }, setOwner] = useState({ user: currentUser, turn: 0 });
  if (currentUser.userId && currentUser !== user)
    setOwner({ user: currentUser, turn: user.userId && user.userId !== currentUser.userId ? turn + 1 : turn });
  // Who signs out in another tab, or leaves the browser to somebody else there, leaves no details behind in this one.
  useEffect(
    () =>
      hearOtherTabs((userId) =>
        setOwner((owner) =>
          owner.user.userId && owner.user.userId !== userId ? { user: {}, turn: owner.turn + 1 } : owner,
        ),
      ),
    [],
  );
  if (!checked) return null;
  const registering = (props.initialValues as { userId?: string } | undefined)?.userId;
  const userId = registering ?? user.userId;
  const known = data && belongsTo(data, userId) ? data : null;
  const otherPlan = known?.planFamily !== family && { planId: undefined, planName: undefined };
  // Nothing of somebody else's may stay beneath what is remembered now.
  const cleared = Object.fromEntries([...keys, 'planFamily'].map((key) => [key, undefined]));
  return (
    <Details
      key={turn}
      {...props}
      family={family}
      start={startingValues({ ...known, ...otherPlan }, user, props.initialValues)}
      own={startingValues(user)}
      remember={(values) => update({ ...cleared, ...known, ...values, userId })}
    />
  );
}

type DetailsProps = Props & {
  family?: AppType;
  /** What the form holds wherever the customer has entered nothing. */
  start: FormValues;
  /** What the insurer's record of the customer says. */
  own: FormValues;
  remember: (values: UserInformationValues & { planFamily?: AppType }) => void;
};

function Details({
  fields,
  onSubmit,
  submitLabel = messages.submitLabel,
  submitting,
  renderFooter,
  family,
  start,
  own,
  remember,
}: DetailsProps) {
  const { control, formState, getValues, handleSubmit, setFocus, setValue, watch } = useForm<FormValues>({
    mode: 'all',
    values: start,
    resetOptions: { keepDirtyValues: true },
  });
  const planFamily = useRef(family);
  const isText = (key: UserInformationField) => fieldOf(key).type === 'text';
  const isRight = (key: UserInformationField, value: string) => {
    const { isRequired, isValid } = fieldOf(key);
    if (!value.trim()) return !isRequired;
    // The customer can't help how the insurer has written their name.
    return value.trim() === own[key] || (isValid?.(value) ?? true);
  };

  const shown = fields.join();
  const firstShown = useRef(shown);
  const isTyping = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: when other fields take the place of the first ones
  useEffect(() => {
    if (shown === firstShown.current) return;
    firstShown.current = shown;
    isTyping.current = false;
    const [first] = fields;
    const focus = setTimeout(() => first && isText(first) && !isTyping.current && setFocus(first), 500);
    return () => clearTimeout(focus);
  }, [shown]);

  // Else nobody would leave a field that is filled in already, and so learn why the form can't be sent.
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each set of fields and of starting values
  useEffect(() => {
    for (const key of fields.filter(isText)) {
      const value = getValues(key);
      if (value && !isRight(key, value)) setValue(key, value, { shouldTouch: true, shouldValidate: true });
    }
  }, [shown, JSON.stringify(start)]);

  // Only what was entered here: the device is no place for the rest of the customer's record, and never for a password.
  const store = () => {
    const values = getValues();
    const entered = fields.flatMap((key) => (key === 'plan' ? (['planId', 'planName'] as const) : [key]));
    remember({
      ...Object.fromEntries(entered.filter((key) => key !== 'password').map((key) => [key, values[key]])),
      ...(fields.includes('plan') && { planFamily: planFamily.current }),
    });
  };
  const submit = handleSubmit((values) => {
    if (!onSubmit || submitting) return;
    store();
    onSubmit(given(values));
  });
  const goOn = (index: number) => {
    const next = fields.slice(index + 1).find(isText);
    if (next) setFocus(next);
    else submit();
  };

  return (
    <View>
      <Form>
        {fields.map((key, index) => {
          const { label, type, hint, inputProps } = fieldOf(key);
          if (type === 'plan')
            return (
              <ProductCategoryInput
                key={key}
                label={label}
                selectedProductId={watch('planId')}
                selectedName={watch('planName')}
                onSelect={({ id, name }) => {
                  setValue('planId', id, { shouldDirty: true });
                  setValue('planName', name, { shouldDirty: true });
                  planFamily.current = family;
                }}
              />
            );
          if (type !== 'text') return <PickedValue key={key} control={control} name={key} />;
          return (
            <FormInput
              key={key}
              control={control}
              name={key}
              rules={{ validate: (value) => isRight(key, value) }}
              label={label}
              hint={hint}
              autoFocus={index === 0}
              onFocus={() => {
                isTyping.current = true;
              }}
              returnKeyType="done"
              submitBehavior={inputProps?.multiline ? undefined : 'submit'}
              onSubmitEditing={() => goOn(index)}
              {...inputProps}
            />
          );
        })}
      </Form>
      {renderFooter ? (
        renderFooter({ values: given(watch()), isValid: formState.isValid, onSubmit: store })
      ) : (
        <View style={styles.submit}>
          <Button label={submitLabel} disabled={!formState.isValid || submitting} onPress={submit} />
        </View>
      )}
    </View>
  );
}

/** A field whose value is chosen, not typed. */
function PickedValue({ control, name }: { control: Control<FormValues>; name: UserInformationField }) {
  const { field } = useController({ control, name, rules: { required: true } });
  const { label, type, data = [] } = fieldOf(name);
  if (type === 'calendar') return <CalendarInput label={label} value={field.value} onSelect={field.onChange} />;
  return (
    <Dropdown
      label={label}
      data={data}
      title={{ ...messages.title, values: { key: name } }}
      selectionProperty="label"
      selectedValue={data.find(({ id }) => id === field.value)?.label}
      onSelect={({ id }) => field.onChange(id)}
    />
  );
}

const styles = StyleSheet.create({
  submit: { marginHorizontal: metrics.space1x },
});
