import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { Subtitle } from '../../kit/Subtitle';
import { config } from '../../shell/config';
import type { ScreenProps } from '../../shell/navigation/types';
import { useInnerBack } from '../../shell/navigation/useInnerBack';
import { UserInformationForm } from '../../shell/userInformation/UserInformationForm';
import type { UserInformationField } from '../../shell/userInformation/userInformationFields';
import { ErrorLine } from '../ErrorLine';
import type { UserInfo } from '../useAuthenticationFlows';
import { useAuthLoggedIn } from '../useAuthLoggedIn';
import { RegistrationMethodForm } from './RegistrationMethodForm';
import { type RegistrationDetails, useRegistration } from './useRegistration';

const notUpdated =
  'Provided information is not updated in our records.Please call at our Call Center # ({number}) during office hours 9:00 am to 5:00 pm.';
const messages = messagesOf('app.screens.RegistrationScreen', {
  header: 'Register',
  screenSubtitle: 'How would you like to register with us?',
  formScreenSubtitle: 'Please provide your detail',
  nextButtonLabel: 'Next',
  CDNE: 'Policy does not exist',
  offline: 'We could not reach our server. Please check your connection and try again.',
  ise: 'Internal Sever Error',
  NA: notUpdated,
  DNM: notUpdated,
  UX: 'This identity number already has an account with another way to sign in: an email address, a mobile number, Facebook or Google. Please sign in with that, or call our Call Center # ({number}) during office hours 9:00 am to 5:00 pm.',
});
const fields: UserInformationField[] = ['name', 'email', 'phone', 'cnic', 'password'];

type Props = ScreenProps<UserInfo & Record<string, unknown>>;

function Registration({ navigation, route }: Props) {
  const given = route.params?.userId ? (route.params as UserInfo) : null;
  const [userInfo, setUserInfo] = useState(given);
  const { loading, refusal, idError, clearRefusal, submit } = useRegistration(navigation, setUserInfo);
  useAuthLoggedIn(navigation);

  const backToMethod = () => {
    clearRefusal();
    setUserInfo(null);
  };
  const ownBack = userInfo && !given ? backToMethod : undefined;
  useInnerBack(navigation, ownBack);
  const subtitle = userInfo ? messages.formScreenSubtitle : messages.screenSubtitle;
  return (
    <Screen
      testID="registrationScreen"
      navigation={navigation}
      overlay={loading && <LoadingOverlay />}
      headerTitle={messages.header}
      onBackPress={ownBack}
    >
      <Subtitle
        message={refusal ? messages[refusal] : subtitle}
        values={{ number: config.CALL_CENTRE_NUMBER }}
        isError={Boolean(refusal)}
      />
      <ErrorLine error={idError} />
      {userInfo ? (
        <UserInformationForm
          fields={fields}
          initialValues={userInfo}
          submitLabel={messages.nextButtonLabel}
          submitting={loading}
          onSubmit={(details) => submit(userInfo, details as RegistrationDetails)}
        />
      ) : (
        <RegistrationMethodForm navigation={navigation} onSubmit={setUserInfo} />
      )}
    </Screen>
  );
}

/** Another id may be brought to a registration that is open: it then starts anew. */
export default function RegistrationScreen(props: Props) {
  return <Registration key={String(props.route.params?.userId)} {...props} />;
}
