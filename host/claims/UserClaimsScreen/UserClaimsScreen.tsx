/*
 * Lists the customer's claims in the current family below a card with the contacts of the claim
 * team. Two loads run side by side and fail separately: the claims fill the list, and the riders
 * decide whether a new claim can be lodged. Each has its own way to load again. A press on a claim
 * opens its details, and the button in the card starts a new claim.
 */
import { useDispatch } from 'react-redux';
import { messagesOf } from '../../../platform/messages';
import { Card } from '../../kit/Card';
import { FailureLine } from '../../kit/FailureLine';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { isLongNumber, ListItemCard } from '../../kit/ListItemCard';
import { Loader } from '../../kit/Loader';
import { Notice } from '../../kit/Notice';
import { OutlineButton } from '../../kit/OutlineButton';
import { Screen } from '../../kit/Screen';
import { config } from '../../shell/config';
import { call } from '../../shell/deviceActions';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { familyLetter, useFamily } from '../../shell/preferences';
import { usePolicyRiders } from '../policyRiders';
import { forgetOccurrence } from '../userClaimLodge/occurrence';
import { useUserClaims } from '../userClaims';

const messages = messagesOf('app.screens.UserClaimsScreen', {
  header: 'Claims',
  lodgeNewClaim: 'Lodge New Claim',
  contactClaimTitle: 'Contact Claim Team',
  claimNo: 'Claim No',
  status: 'Status',
  policyNo: 'Policy No.',
  email: 'Email: ',
  phone: 'Phone: ',
  hotline: 'Hotline (9am-5pm): ',
  error: '{error}',
  noRiders: 'We could not find out which of your policies you can claim for.',
});

/** The customer's claims in the current family, and the ways to a new one. */
export default function UserClaimsScreen({ navigation }: ScreenProps) {
  // Both loads below take this letter, so claims and riders belong to the same family and change
  // together.
  const appType = familyLetter(useFamily().type);
  // Claims that are already there stay listed above the loader during a fetch. If one claim number
  // among them is long, all cards get `isLong`, which keeps them alike.
  const { fetching, data, error, reload } = useUserClaims({ appType });
  // With at least one rider the button to lodge a claim appears, even if there is an error as
  // well. The failure line needs both an error and an empty list; an empty list without an error
  // shows neither.
  const riders = usePolicyRiders({ appType });
  const dispatch = useDispatch();
  // Formatted at each render although it is seldom shown, because a hook can't be called only in
  // the case of an error.
  const noRiders = useFormattedMessage(messages.noRiders);
  return (
    <Screen testID="userClaimsScreen" navigation={navigation} headerTitle={messages.header}>
      <Card
        heading={messages.contactClaimTitle}
        headerRight={
          riders.data.length > 0 && (
            <OutlineButton
              label={messages.lodgeNewClaim}
              onPress={() => {
                // Must come before the new page opens, so that it doesn't start with the
                // occurrence kept from an earlier claim.
                dispatch(forgetOccurrence());
                goTo(navigation, 'claimLodge', { claims: [] });
              }}
            />
          )
        }
        items={[
          { key: 'email', heading: messages.email, label: config.CLAIM_EMAIL },
          {
            key: 'phone',
            heading: messages.phone,
            label: config.PHONE,
            // Dials `PHONE_CALL`, while the row displays `PHONE`. They are separate settings, so a
            // new number has to be entered in both.
            onPress: () => call(config.PHONE_CALL),
          },
          { key: 'hotline', heading: messages.hotline, label: config.HOT_LINE },
        ]}
      />
      <FailureLine error={Boolean(riders.error) && !riders.data.length && noRiders} onRetry={riders.reload} />
      {data?.map(({ claimId, claimNumber, status, policyNumber }) => (
        <ListItemCard
          key={claimId}
          heading={messages.claimNo}
          headingLabel={claimNumber}
          isLong={data.some((claim) => isLongNumber(claim.claimNumber))}
          items={[
            { key: 'status', heading: messages.status, label: status },
            { key: 'policy', heading: messages.policyNo, label: policyNumber },
          ]}
          onPress={() => goTo(navigation, 'claimDetail', { claimId })}
        />
      ))}
      {fetching && <Loader />}
      {typeof error === 'string' && <Notice message={messages.error} values={{ error }} onPress={reload} />}
    </Screen>
  );
}
