import { KeyboardAvoidingView, Platform, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { type AssociationRecord, readAssociation } from '../../common/cards/associations';
import { submitContactForm } from '../../common/contact';
import { applicationMail } from '../../common/contact/applicationMail';
import { ContactFields } from '../../common/contact/ContactFields';
import { SendingOverlay } from '../../common/contact/SendingOverlay';
import { useContactForm } from '../../common/contact/useContactForm';
import { useSendOnce } from '../../common/sending/useSendOnce';
import { stepBack } from '../../kit/BackButton';
import { Button } from '../../kit/Button';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { CardPicture } from '../CardPicture';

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
});

const fields = ['name', 'email', 'phone'] as const;
const texts = {
  name: { label: messages.nameLabel, placeholder: messages.namePlaceholder, error: messages.nameError },
  email: { label: messages.emailLabel, placeholder: messages.emailPlaceholder, error: messages.emailError },
  phone: { label: messages.phoneLabel, placeholder: messages.phonePlaceholder, error: messages.phoneError },
};

/** The record of the programme; a link can't bring one. */
export type AssociationApplyParams = { association?: AssociationRecord };

/** The customer applies for a card by a mail to those who decide about it. */
export function AssociationApplyScreen({ navigation, route }: ScreenProps<AssociationApplyParams>) {
  const association = readAssociation(route.params?.association);
  if (association) return <Application association={association} navigation={navigation} />;
  return (
    <Screen testID="AssociationApplyScreen" navigation={navigation} title={messages.header}>
      <NoResult />
    </Screen>
  );
}

function Application({
  association,
  navigation,
}: Pick<ScreenProps, 'navigation'> & { association: AssociationRecord }) {
  const styles = useStyles();
  const { country } = useCurrentLocation();
  const form = useContactForm(fields);
  const { isSending, isSent, failure, submit } = useSendOnce({
    request: `card ${association.associationId ?? association.typeId}`,
    header: messages.header,
    refused: messages.refused,
  });
  const { name, email, phone } = form.values;
  const mail = () =>
    applicationMail({
      ...{ name, email, country, subject: 'Association Application' },
      lines: { Name: name, Email: email, 'Contact Number': phone },
    });
  return (
    <View style={fill}>
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : undefined} style={fill}>
        <Screen testID="AssociationApplyScreen" navigation={navigation} title={messages.header}>
          <CardPicture image={association.image} />
          <Text style={styles.name}>{association.typeName}</Text>
          <View style={styles.form}>
            <ContactFields form={form} texts={texts} isMasked />
            {failure && <ErrorMessage msg={failure} fullWidth />}
            {form.isComplete && form.hasBegun && (
              <Button
                secondary
                label={messages.apply}
                disabled={isSending}
                onPress={() => void submit(() => submitContactForm(mail()))}
                buttonStyle={styles.send}
              />
            )}
          </View>
        </Screen>
      </KeyboardAvoidingView>
      <SendingOverlay submitting={isSending} contactSend={isSent} prompt onEnd={() => stepBack(navigation)} />
    </View>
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
  form: { gap: Metrics.space2x, padding: Metrics.space2x },
  send: { alignSelf: 'center', minWidth: Metrics.screenWidth / 2 },
}));
