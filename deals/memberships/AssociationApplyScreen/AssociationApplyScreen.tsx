import { useRef, useState } from 'react';
import { KeyboardAvoidingView, type TextInput as NativeInput, Platform, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import type { AssociationRecord } from '../../common/cards/associations';
import { useContactUsForm } from '../../common/contact';
import { SendingOverlay } from '../../common/contact/SendingOverlay';
import { Button } from '../../kit/Button';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { themed } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { CardPicture } from '../CardPicture';
import { applicationMail, FIELDS, type Field, isWrong, type Values } from './application';

const messages = messagesOf('app.screens.AssociationApplyScreen', {
  header: 'Applying',
  nameLabel: 'Your Good Name:',
  namePlaceholder: 'Enter your full name',
  nameError: 'Invalid name',
  emailLabel: 'Your Email Address:',
  emailPlaceholder: 'Example: name@example.com',
  emailError: 'Invalid email address',
  phoneLabel: 'Your Contact Number:',
  phonePlaceholder: 'Format: 03XXXXXXXXX',
  phoneError: 'Invalid number',
  apply: 'Send Application',
  refused: 'Your application could not be sent. Please try again.',
  unconfirmed: 'No answer came, so it isn’t known whether your application arrived. Ask before you send it again.',
});

const fields = {
  name: { autoComplete: 'name' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  phone: { keyboardType: 'numeric', autoComplete: 'tel', mask: true, options: { mask: '0399-9999999' } },
} as const;

/** The record of the programme; a link can't bring one. */
export type AssociationApplyParams = { association?: AssociationRecord };

/** The customer applies for a card by a mail to those who issue it. */
export function AssociationApplyScreen({ navigation, route }: ScreenProps<AssociationApplyParams>) {
  const { association } = route.params ?? {};
  const { submitForm, error, isUnconfirmed, reset, ...sending } = useContactUsForm();
  const end = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else reset();
  };
  return (
    <View style={fill}>
      <KeyboardAvoidingView enabled={Platform.OS === 'ios'} behavior="padding" keyboardVerticalOffset={72} style={fill}>
        <Screen testID="AssociationApplyScreen" navigation={navigation} title={messages.header}>
          {typeof association === 'object' ? (
            <Application association={association} onSend={submitForm} isSending={sending.submitting} />
          ) : (
            <NoResult />
          )}
          {error && <ErrorMessage msg={isUnconfirmed ? messages.unconfirmed : messages.refused} />}
        </Screen>
      </KeyboardAvoidingView>
      <SendingOverlay {...sending} prompt onEnd={end} />
    </View>
  );
}

type Props = {
  association: AssociationRecord;
  onSend: (mail: ReturnType<typeof applicationMail>) => void;
  isSending: boolean;
};

function Application({ association: { image, typeName }, onSend, isSending }: Props) {
  const styles = useStyles();
  const { country } = useCurrentLocation();
  const [values, setValues] = useState<Values>({ name: '', email: '', phone: '' });
  const [touched, setTouched] = useState<Field[]>([]);
  const inputs = useRef<Partial<Record<Field, NativeInput>>>({});
  const isReady = touched.length > 0 && !FIELDS.some((field) => isWrong(values, field));
  return (
    <>
      <CardPicture image={image} />
      <Text style={styles.name}>{typeName}</Text>
      <View style={styles.fields}>
        {FIELDS.map((field, index) => (
          <TextInputDefault
            key={field}
            {...fields[field]}
            label={messages[`${field}Label`]}
            placeholder={messages[`${field}Placeholder`]}
            error={touched.includes(field) && isWrong(values, field) ? messages[`${field}Error`] : undefined}
            value={values[field]}
            onChangeText={(text) => setValues((before) => ({ ...before, [field]: text }))}
            onBlur={() => setTouched((before) => [...new Set([...before, field])])}
            innerRef={(input) => {
              inputs.current[field] = input;
            }}
            submitBehavior="submit"
            onSubmitEditing={() => inputs.current[FIELDS[index + 1] as Field]?.focus()}
          />
        ))}
        {isReady && (
          <Button
            secondary
            label={messages.apply}
            disabled={isSending}
            onPress={() => onSend(applicationMail(values, country))}
            buttonStyle={styles.button}
          />
        )}
      </View>
    </>
  );
}

const fill = { flex: 1 } as const;

const useStyles = themed((colors) => ({
  name: {
    margin: Metrics.space2x,
    textAlign: 'center',
    fontSize: 22,
    fontWeight: '600',
    color: colors.textBlack,
  },
  fields: { gap: Metrics.space2x, margin: Metrics.space2x },
  button: { alignSelf: 'center', minWidth: Metrics.screenWidth / 2 },
}));
