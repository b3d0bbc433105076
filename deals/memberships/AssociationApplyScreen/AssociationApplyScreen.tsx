/*
 * Shows a form with which the customer applies for one card programme. The record comes in the
 * route's params and is checked first; without a usable one there is only an empty result. The
 * form's state lives in useContactForm, ApplicationFrame draws it and triggers the sending, and
 * the mail is put together from the values at that moment.
 */
import { messagesOf } from '../../../platform/messages';
import { type AssociationRecord, readAssociation } from '../../common/cards/associations';
import { CardPicture } from '../../common/cards/CardPicture';
import { submitContactForm } from '../../common/contact';
import { ApplicationFrame, applicationTexts } from '../../common/contact/ApplicationFrame';
import { applicationMail } from '../../common/contact/applicationMail';
import { useContactForm } from '../../common/contact/useContactForm';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';

const messages = messagesOf('app.screens.AssociationApplyScreen', applicationTexts);

/**
 * These names decide which values the form holds; the mail below reads the same three.
 */
const fields = ['name', 'email', 'phone'] as const;

/** The record of the programme; a link can't bring one. */
export type AssociationApplyParams = { association?: AssociationRecord };

/** The customer applies for a card by a mail to those who decide about it. */
export function AssociationApplyScreen({ navigation, route }: ScreenProps<AssociationApplyParams>) {
  // The hooks of the form sit in Application, so this early choice between two screens doesn't
  // change the order of hooks.
  const association = readAssociation(route.params?.association);
  if (association) return <Application association={association} navigation={navigation} />;
  return (
    <Screen testID="AssociationApplyScreen" navigation={navigation} title={messages.header}>
      <NoResult />
    </Screen>
  );
}

type Props = Pick<ScreenProps, 'navigation'> & { association: AssociationRecord };

function Application({ association: { associationId, typeId, image, typeName }, navigation }: Props) {
  const styles = useStyles();
  const { country } = useCurrentLocation();
  const form = useContactForm(fields);
  const { name } = form.values; // sent exactly as it was entered
  const { email, phone } = form.given;
  // A function rather than a value: the mail is built when send is called, from the values of the
  // latest render.
  const mail = () =>
    applicationMail({
      ...{ name, email, country, subject: 'Association Application' },
      lines: { Name: name, Email: email, 'Contact Number': phone },
    });
  // The request names the card applied for: an associationId of 12 gives "card 12", and with none
  // a typeId of 7 gives "card 7". An id of 0 counts as present, since ?? passes over null and
  // undefined only.
  return (
    <ApplicationFrame
      testID="AssociationApplyScreen"
      navigation={navigation}
      messages={messages}
      form={form}
      request={`card ${associationId ?? typeId}`}
      send={() => submitContactForm(mail())}
    >
      <CardPicture image={image} style={styles.card} />
      <Text style={styles.name}>{typeName}</Text>
    </ApplicationFrame>
  );
}

const useStyles = themed((colors) => ({
  card: { marginTop: Metrics.space2x },
  name: {
    margin: Metrics.space2x,
    textAlign: 'center',
    fontSize: textSize.title,
    fontWeight: '600',
    color: colors.textBlack,
  },
}));
