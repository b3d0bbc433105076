import { messagesOf } from '../../../platform/messages';
import { text } from '../../../platform/read';
import type { ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import type { ContactValues } from '../contactDetails';
import { LeadScreen } from '../LeadScreen';
import { useProductCategories } from '../productCategories';
import { selectSendAdvisorDomain, useSendAdvisor } from '../sendAdvisor';

const messages = messagesOf('app.screens.SendAdvisorScreen', {
  header: 'Send an Advisor',
  subTitle: 'Please provide your details.',
  thanks: 'Thank you for submitting your request. Our team will contact you shortly.',
  successSubTitle: 'Thank you for submitting your request. Our team will contact you shortly.',
  // Without an answer it may have arrived all the same.
  error: 'Your request could not be confirmed. Please try again later',
});

type Params = { planId: string | number; planName: string };

export default function SendAdvisorScreen({ navigation, route }: ScreenProps<Params>) {
  const planId = text(route.params?.planId);
  const advisor = useSendAdvisor();
  const { type } = useFamily();
  const hasPicker = useProductCategories({ type }).data?.length;
  // The remembered details may hold a plan that this form doesn't show, which must not be sent.
  const withShownPlan = (values: ContactValues) =>
    planId || (hasPicker && values.planName) ? values : { ...values, planId: undefined, planName: undefined };
  return (
    <LeadScreen
      key={planId} // a form that is open for another product begins anew
      testID="sendAdvisorScreen"
      navigation={navigation}
      messages={messages}
      fields={['name', 'email', 'phone', 'dob', 'city', 'plan']}
      // A plan without a name must not get the one that an earlier form has left.
      initialValues={planId ? { planId, planName: text(route.params?.planName) ?? '' } : undefined}
      submission={{ ...advisor, submit: (values) => advisor.submit(withShownPlan(values)) }}
      read={selectSendAdvisorDomain}
    />
  );
}
