/*
 * Shows a card built from the first policy, one list item for each policy, and a link to the other
 * family when the user's status counts policies there. The family from the preferences goes into
 * the query along with the customer's cnic, so a change of family asks for a different list. While
 * the query is fetching, the overlay takes the place of the content, so neither an outdated list
 * nor the notice for an empty one is seen meanwhile.
 */
import { useCurrentUser } from '../../account/authentication';
import { isLongNumber, ListItemCard } from '../../kit/ListItemCard';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { type AppType, useFamily } from '../../shell/preferences';
import { useFamilyChange } from '../../shell/preferences/useFamilyChange';
import { FamilyLink } from '../FamilyLink';
import { NoPolicies } from '../NoPolicies';
import { type UserPolicy, useUserPolicies } from '../userPolicies';
import { messages } from './messages';
import { PolicyUserCard } from './PolicyUserCard';

/** The customer's policies in the current family. */
export default function UserPoliciesScreen({ navigation }: ScreenProps) {
  const user = useCurrentUser();
  const { type, isTakaful } = useFamily();
  const changeFamily = useFamilyChange(navigation);
  const { fetching, data, error, reload } = useUserPolicies({ cnic: user.cnic, type });
  // A missing status or count reads as 0, which hides the link to the other family.
  const { conventionalCount = 0, islamicCount = 0 } = user.status ?? {};
  // Undefined for an empty list, and that alone chooses between the card and NoPolicies below.
  const [first] = data;

  // Calling switchTo only builds the press handler. The change starts at the press, and the step
  // to home is handed to changeFamily as a callback.
  const switchTo = (family: AppType) => () => changeFamily(family, () => goTo(navigation, 'home'));
  const otherFamily = () => {
    // With isTakaful and a conventionalCount of 2 the link leads to 'conventional'; with a count
    // of 0 neither branch returns, and the undefined result renders nothing.
    if (isTakaful && conventionalCount > 0)
      return <FamilyLink message={messages.selectConventionalPolicyLabel} onPress={switchTo('conventional')} />;
    if (!isTakaful && islamicCount > 0)
      return <FamilyLink message={messages.selectIslamicPolicyLabel} onPress={switchTo('islamic')} />;
  };

  return (
    <Screen
      testID="UserPoliciesScreen"
      navigation={navigation}
      headerTitle={messages.header}
      overlay={fetching && <LoadingOverlay />}
    >
      {!fetching && (
        <>
          {first ? (
            <PolicyUserCard data={first} navigation={navigation} />
          ) : (
            <NoPolicies error={error} reload={reload} />
          )}
          {data.map((policy, index) => (
            <PolicyListItem
              key={policy.policyNumber}
              policy={policy}
              isLong={data.some(({ policyNumber }) => isLongNumber(policyNumber))}
              onPress={() => goTo(navigation, 'policyDetail', { policyId: policy.policyNumber, index })}
            />
          ))}
          {otherFamily()}
        </>
      )}
    </Screen>
  );
}

type ItemProps = { policy: UserPolicy; isLong: boolean; onPress: () => void };

/**
 * The caller works out isLong over the whole list, so a single long number gives all items the
 * same layout.
 */
function PolicyListItem({ policy, isLong, onPress }: ItemProps) {
  return (
    <ListItemCard
      heading={messages.policy}
      headingLabel={policy.policyNumber}
      isLong={isLong}
      longLabelSize={14}
      items={[
        {
          key: 'status',
          heading: messages.status,
          label: policy.policyStatus,
        },
        {
          key: 'product',
          heading: messages.product,
          label: policy.productName,
        },
      ]}
      onPress={onPress}
    />
  );
}
