import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { colors } from '../../kit/colors';
import { FadeIn } from '../../kit/FadeIn';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { ListItemCard } from '../../kit/ListItemCard';
import { Loader } from '../../kit/Loader';
import { metrics } from '../../kit/metrics';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { familyLetter, useAppType } from '../../shell/preferences';
import { CustomerCard } from '../CustomerCard';
import { FamilyLink } from '../FamilyLink';
import { hasFailed } from '../NoPolicies';
import { fetch, useUserProposals } from '../proposals/domain';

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
});

/** The customer's applications for policies. */
export default function UserProposalsScreen({ navigation }: ScreenProps) {
  const user = useCurrentUser();
  const [appType, , , isTakaful] = useAppType();
  const letter = familyLetter(appType);
  const { fetching = true, data, error } = useUserProposals({ appType: letter });
  const dispatch = useDispatch();
  const { conventionalProposalCount = 0, islamicProposalCount = 0 } = user.status ?? {};
  const hasOthers = (isTakaful ? conventionalProposalCount : islamicProposalCount) > 0;

  return (
    <Screen
      testID="userProposalsScreen"
      navigation={navigation}
      headerTitle={<FormattedMessage {...messages.header} isFragment />}
    >
      {fetching ? (
        <Loader />
      ) : (
        <>
          <CustomerCard
            name={user.name}
            rows={[
              { key: 'email', title: <FormattedMessage {...messages.email} isFragment />, value: user.email },
              { key: 'phone', title: <FormattedMessage {...messages.phone} isFragment />, value: user.phone },
            ]}
          />
          <FadeIn>
            {data?.map(({ proposalNumber, proposalStatus, productName }) => (
              <ListItemCard
                key={proposalNumber}
                heading={<FormattedMessage {...messages.proposalNo} isFragment />}
                headingLabel={proposalNumber}
                items={[
                  {
                    key: 'status',
                    heading: <FormattedMessage {...messages.status} isFragment />,
                    label: proposalStatus,
                  },
                  {
                    key: 'product',
                    heading: <FormattedMessage {...messages.product} isFragment />,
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
          {hasFailed(error) && <Notice onPress={() => dispatch(fetch({ appType: letter }))} />}
          {typeof error === 'string' && error !== '' && (
            <FormattedMessage {...messages.noDataFound} values={{ noDataFound: error }} style={styles.notice} />
          )}
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  notice: { margin: metrics.space4x, fontSize: metrics.fontInput, textAlign: 'center', color: colors.textGrey },
});
