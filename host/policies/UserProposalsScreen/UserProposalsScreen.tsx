/*
 * Lists the customer's proposals in the current family below a card with name, email and phone.
 * The family is turned into its letter, which both the query and the retry use, so a retry asks
 * for the same list. Data that is already there stays visible during a new fetch. Two separate
 * checks read the error: a failure without data offers a retry, and a non-empty text is shown as
 * it came.
 */
import { useDispatch } from 'react-redux';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { FadeIn } from '../../kit/FadeIn';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { isLongNumber, ListItemCard } from '../../kit/ListItemCard';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { familyLetter, useFamily } from '../../shell/preferences';
import { CustomerCard } from '../CustomerCard';
import { FamilyLink } from '../FamilyLink';
import { hasFailed } from '../NoPolicies';
import { fetch, useUserProposals } from '../proposals';

/**
 * The message noDataFound is nothing but its placeholder, which lets the text held in error pass
 * through Notice like any other message.
 */
const messages = messagesOf('app.screens.UserProposalsScreen', {
  header: 'Your Proposals',
  email: 'Email: ',
  phone: 'Mobile: ',
  proposalNo: 'Proposal No.',
  status: 'Status',
  product: 'Product',
  selectConventionalProposalLabel: 'Click here to view your Varnel Life Proposals',
  selectIslamicProposalLabel: 'Click here to view your Sorvani Takaful Proposals',
  noDataFound: '{noDataFound}',
  failed: 'Your proposals could not be loaded.',
  notAvailable: 'N/A',
});

/** The customer's applications for policies. */
export default function UserProposalsScreen({ navigation }: ScreenProps) {
  const user = useCurrentUser();
  const { type: appType, isTakaful } = useFamily();
  const letter = familyLetter(appType);
  // An absent flag counts as fetching, so the overlay shows instead of a page without content.
  const { fetching = true, data, error } = useUserProposals({ appType: letter });
  const dispatch = useDispatch();
  const { conventionalProposalCount = 0, islamicProposalCount = 0 } = user.status ?? {};
  // Formatted to a string here because it stands in for a missing proposalNumber as the label of
  // an item.
  const notAvailable = useFormattedMessage(messages.notAvailable);
  // Looks at the family that is not on show: with isTakaful, 3 conventional and 0 islamic
  // proposals this is true, and the link names the conventional ones.
  const hasOthers = (isTakaful ? conventionalProposalCount : islamicProposalCount) > 0;

  // Overlay and content exclude each other, since one needs fetching without data and the other
  // needs data or the end of fetching. An empty list is truthy, so it shows the customer's card
  // without items and without the failure notice. The link opens the preference screen and does
  // not change the family itself.
  return (
    <Screen
      testID="userProposalsScreen"
      navigation={navigation}
      headerTitle={messages.header}
      overlay={fetching && !data && <LoadingOverlay />}
    >
      {(data || !fetching) && (
        <>
          <CustomerCard
            name={user.name}
            rows={[
              { key: 'email', title: messages.email, value: user.email },
              { key: 'phone', title: messages.phone, value: user.phone },
            ]}
          />
          <FadeIn>
            {data?.map(({ proposalNumber, proposalStatus, productName }, index) => (
              <ListItemCard
                key={proposalNumber ?? index}
                heading={messages.proposalNo}
                headingLabel={proposalNumber ?? notAvailable}
                isLong={data.some((one) => isLongNumber(one.proposalNumber ?? ''))}
                items={[
                  {
                    key: 'status',
                    heading: messages.status,
                    label: proposalStatus,
                  },
                  {
                    key: 'product',
                    heading: messages.product,
                    label: productName,
                  },
                ]}
              />
            ))}
            {hasOthers && (
              <FamilyLink
                message={isTakaful ? messages.selectConventionalProposalLabel : messages.selectIslamicProposalLabel}
                onPress={() => goTo(navigation, 'preference')}
              />
            )}
          </FadeIn>
          {!data && hasFailed(error) && (
            <Notice message={messages.failed} onPress={() => dispatch(fetch({ appType: letter }))} />
          )}
          {typeof error === 'string' && error !== '' && (
            <Notice picture="claim" message={messages.noDataFound} values={{ noDataFound: error }} />
          )}
        </>
      )}
    </Screen>
  );
}
