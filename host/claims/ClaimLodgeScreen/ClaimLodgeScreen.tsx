/*
 * Lets the customer pick one of the loaded policies and passes the riders chosen under it on to
 * the "claimLodgeDetail" page. The policy id held in state is matched against the loaded groups,
 * and the group found feeds both the dropdown and the rider list below it. Whenever the page gains
 * focus, the state of the claim being lodged is reset. Without a group, a notice takes the place
 * of the list once fetching has ended, and pressing it loads again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { Dropdown } from '../../kit/Dropdown';
import { Form } from '../../kit/Form';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { hasFailed } from '../../policies/NoPolicies';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { familyLetter, useFamily } from '../../shell/preferences';
import { type PolicyRider, usePolicyRiders } from '../policyRiders';
import { useUserClaimLodge } from '../userClaimLodge';
import { ClaimSelection } from './ClaimSelection';

const messages = messagesOf('app.screens.ClaimLodgeScreen', {
  header: 'Lodge New Claim',
  title: 'Select Policy No.',
  policyNumber: 'Policy No.',
  noRiders: 'None of your policies could be found to claim for.',
  failed: 'Your policies could not be loaded.',
});

/** Given by the next page when it leads back here. */
export type ClaimLodgeParams = { claims: PolicyRider[]; policyId: string };
/** A claim belongs to the family of its policy, whichever the customer looks at later. */
export type ClaimFamilyParams = { policyType: 'C' | 'T' };

/** The first step of a new claim: under which policy, and for what. */
export default function ClaimLodgeScreen({ navigation, route }: ScreenProps<ClaimLodgeParams>) {
  const { claims, policyId } = route.params ?? {};
  const policyType = familyLetter(useFamily().type);
  const { fetching, data, error, reload } = usePolicyRiders({ appType: policyType });
  const [chosen, setChosen] = useState(policyId);
  // With nothing chosen yet, or an id that is not among the loaded groups, the first group is
  // used. While data is empty this is undefined.
  const group = data.find((one) => one.policyId === chosen) ?? data[0];

  // From here on it is another claim, whatever has been saved before.
  const { reset } = useUserClaimLodge();
  // The callback has to keep its identity: useFocusEffect runs again when a focused page hands it
  // a new function, so an inline one would reset the claim on every render.
  useFocusEffect(
    useCallback(() => {
      reset();
    }, [reset]),
  );

  const choose = (id: string) => {
    // Choosing the policy already shown must not empty the riders that came with the params.
    if (id === group?.policyId) return;
    setChosen(id);
    // setParams merges, so policyId stays and only claims is emptied. Opened with policy A and two
    // riders, a move to B and back to A gives A an empty list, not the two riders again.
    navigation.setParams({ claims: [] });
  };
  return (
    <Screen
      testID="claimLodgeScreen"
      navigation={navigation}
      headerTitle={messages.header}
      overlay={fetching && <LoadingOverlay />}
    >
      <Form>
        <Dropdown
          label={messages.policyNumber}
          title={messages.title}
          data={data.map((one) => ({ id: one.policyId, label: one.policyId }))}
          selectionProperty="id"
          selectedValue={group?.policyId}
          onSelect={({ id }) => choose(id)}
          limit={0}
        />
      </Form>
      {group ? (
        <ClaimSelection
          key={group.policyId}
          policyRiders={group}
          claims={!policyId || group.policyId === policyId ? claims : undefined}
          onNextPress={(riders) =>
            goTo(navigation, 'claimLodgeDetail', { claims: riders, policyId: group.policyId, policyType })
          }
        />
      ) : (
        !fetching && <Notice message={hasFailed(error) ? messages.failed : messages.noRiders} onPress={reload} />
      )}
    </Screen>
  );
}
