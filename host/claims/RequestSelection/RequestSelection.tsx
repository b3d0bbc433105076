/*
 * Offers a fixed list of request types, of which several can be chosen, and passes the choice to
 * the page that asks for the policies. Each time the page gains focus it also checks for an
 * earlier request whose outcome stayed open and, if there is one, says so in an alert. That check
 * shares its record with the policy page, which settles it after showing a failure.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import type { StoreState } from '../../../platform/store';
import { useCurrentUser } from '../../account/authentication';
import { FooterButtons } from '../../kit/FooterButtons';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Screen } from '../../kit/Screen';
import { SwitchRow } from '../../kit/SwitchRow';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { selectServiceRequestDomain } from '../serviceRequest';
import { notConfirmed, unconfirmed } from '../serviceRequest/unconfirmed';
import { isIn, toggled } from '../toggled';
import { useGivenSelection } from '../useGivenSelection';
import { type ServiceRequestType, serviceRequestTypes } from './serviceRequestTypes';

const messages = messagesOf('app.screens.RequestSelection', {
  header: 'Service Requests',
  screenSubtitle:
    "You can easily send service requests for your policy by selecting the appropriate  'Policy Number' & 'Request' from the menu shown below. Your request would immediately be attended to and we would send you details at your correspondence address shortly. ",
  nextLabel: 'Next',
});

/** `policyId` is selected on the next page. */
export type RequestSelectionParams = { policyId: string | number; requests: ServiceRequestType[] };

/** Tells once of a request whose outcome the customer never learnt. One under way has its own told. */
function useUnconfirmedTold() {
  const { subscriberId = '' } = useCurrentUser();
  // The store itself, not a selector: `submitting` is read at the moment of the check, and a
  // change in it neither renders this page nor starts another check.
  const store = useStore<StoreState>();
  const header = useFormattedMessage(messages.header);
  const text = useFormattedMessage(notConfirmed);
  const tell = useCallback(async () => {
    // Comes before `settle`, so that the record of a request still under way isn't used up while
    // its outcome is open.
    if (selectServiceRequestDomain(store.getState()).submitting) return;
    // The alert depends on the answer of `settle`, so a record that is already settled isn't told
    // again.
    if (await unconfirmed.settle(subscriberId)) showAlert(header, text, [{ text: 'Ok' }], { cancelable: true });
  }, [store, subscriberId, header, text]);
  // The effect runs on focus and also when its callback changes. Both callbacks are memoized for
  // that reason; a new function at each render would repeat the check each time. The inner one
  // returns nothing, because an effect may hand back a cleanup function but not a promise.
  useFocusEffect(
    useCallback(() => {
      void tell();
    }, [tell]),
  );
}

/** What the customer wants to have sent; for which policies is asked next. */
export default function RequestSelection({ navigation, route }: ScreenProps<RequestSelectionParams>) {
  const { policyId, requests } = route.params ?? {};
  useUnconfirmedTold();
  // Starts from the requests in the params, which is also how the policy page returns a list
  // shortened there.
  const [selection, setSelection] = useGivenSelection(requests);
  return (
    <Screen
      testID="requestSelection"
      navigation={navigation}
      headerTitle={messages.header}
      screenSubtitle={messages.screenSubtitle}
    >
      {serviceRequestTypes.map((type) => (
        <SwitchRow
          key={type.id}
          title={type.title}
          picture={{ title: type.image }}
          active={isIn(selection, type)}
          onPress={() => setSelection(toggled(selection, type))}
        />
      ))}
      <FooterButtons
        nextEnabled={selection.length > 0}
        onNextLabel={messages.nextLabel}
        onNextPress={() => goTo(navigation, 'policySelection', { requests: selection, selectedPolicy: policyId ?? '' })}
      />
    </Screen>
  );
}
