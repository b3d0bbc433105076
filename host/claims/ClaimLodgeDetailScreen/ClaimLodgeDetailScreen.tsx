import { useState } from 'react';
import { isUnanswered } from '../../../platform/faults';
import { messagesOf } from '../../../platform/messages';
import { FailureLine } from '../../kit/FailureLine';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { Redirect } from '../../shell/navigation/Redirect';
import { goTo, handBack, type ScreenProps } from '../../shell/navigation/types';
import { usePageOutcome } from '../../shell/navigation/usePageOutcome';
import { familyLetter, useFamily } from '../../shell/preferences';
import type { ClaimFamilyParams, ClaimLodgeParams } from '../ClaimLodgeScreen/ClaimLodgeScreen';
import { failureText } from '../failureText';
import { isOnlyDeath } from '../isDeath';
import { usePolicyRiders } from '../policyRiders';
import { SelectedChips } from '../SelectedChips';
import { toggled } from '../toggled';
import { type ClaimId, useUserClaimLodge } from '../userClaimLodge';
import { ClaimOccurrenceForm } from './ClaimOccurrenceForm';

const messages = messagesOf('app.screens.ClaimLodgeDetailScreen', {
  header: 'Lodge New Claim',
  title: 'Selected Claims',
});

type Params = ClaimLodgeParams & ClaimFamilyParams;
type Props = Pick<ScreenProps, 'navigation'> & Params;

export default function ClaimLodgeDetailScreen({ navigation, route }: ScreenProps<Params>) {
  const { claims, policyId, policyType } = route.params ?? {};
  const isOfFamily = policyType === familyLetter(useFamily().type);
  if (!claims?.length || !policyId || !isOfFamily) return <Redirect navigation={navigation} to="claimLodge" />;
  return <ClaimLodgeDetail navigation={navigation} claims={claims} policyId={policyId} policyType={policyType} />;
}

/** The second step of a new claim: what happened. It saves the claim, so that documents can be added. */
function ClaimLodgeDetail({ navigation, claims, policyId, policyType }: Props) {
  const [riders, setRiders] = useState(claims);
  /**
   * The id that the first save has given: saved again, it stays the same claim. Going back to the riders begins
   * another.
   */
  const [savedId, setSavedId] = useState<ClaimId>();
  const [failure, setFailure] = useState('');
  const { submitting, publishing, success, error, data, submit, reset } = useUserClaimLodge();
  const { reload: readRidersAnew } = usePolicyRiders({ appType: policyType });
  const send = usePageOutcome(
    { submitting, success: success && data, error, reset },
    {
      onSuccess: ({ claimId }) => {
        setSavedId(claimId);
        goTo(navigation, 'claimLodgeUpload', { claimId, policyType });
      },
      onFailure: (reason) => {
        setFailure(failureText(reason));
        if (!isUnanswered(reason)) readRidersAnew(); // the insurer may offer others by now
      },
    },
  );
  const back = () => goTo(navigation, 'claimLodge', { claims: riders, policyId });
  return (
    <Screen
      testID="claimLodgeDetailScreen"
      navigation={navigation}
      headerTitle={messages.header}
      onBackPress={back}
      // A claim that is being submitted takes no more changes.
      overlay={(submitting || (publishing && savedId !== undefined)) && <LoadingOverlay />}
    >
      <SelectedChips
        title={useFormattedMessage(messages.title)}
        items={riders}
        onRemove={(rider) => {
          const left = toggled(riders, rider);
          setRiders(left);
          handBack(navigation, 'claimLodge', { claims: left, policyId });
        }}
      />
      <FailureLine error={failure} />
      <ClaimOccurrenceForm
        isForDeath={riders.every(isOnlyDeath)}
        onBackPress={back}
        onSubmit={(occurrence) =>
          send(() => {
            setFailure('');
            submit({
              ...occurrence,
              policyId,
              riders: riders.map(({ id }) => ({ id })),
              claimId: savedId,
              policyType,
            });
          })
        }
      />
    </Screen>
  );
}
