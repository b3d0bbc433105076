import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { colors } from '../../kit/colors';
import { FailureLine } from '../../kit/FailureLine';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { ListItemCard } from '../../kit/ListItemCard';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { Redirect } from '../../shell/navigation/Redirect';
import type { ScreenProps } from '../../shell/navigation/types';
import { useSending } from '../../shell/navigation/useSending';
import { familyLetter, useFamily } from '../../shell/preferences';
import { isDeath } from '../isDeath';
import { selectClaimUpload, useUserClaimDocuments } from '../userClaimDocuments';
import type { Upload } from '../userClaimDocuments/api';
import type { ClaimId } from '../userClaimLodge';
import { type ClaimRecord, useUserClaims } from '../userClaims';
import { DocumentCard } from './DocumentCard';

const messages = messagesOf('app.screens.ClaimDetailScreen', {
  header: 'Claim Detail',
  claimNumber: 'Claim No',
  status: 'Status: ',
  cause: 'Cause: ',
  incidentDate: 'Incident Date: ',
  policyNumber: 'Reference No: ',
  request: 'Request: ',
  uploadDocDescription: 'Please complete and submit the following documents for claim assessment;',
  openDocDescription:
    'We confirm receiving your living benefit claim request. Once your request is reviewed, you will be notified regarding the next step.',
  openDeathClaim:
    'We confirm receiving your claim request. Once your request is reviewed, you will be notified regarding the next step.',
  error: '{error}',
  notUploaded: 'Your documents could not be uploaded.',
  notFound: 'This claim is not among the claims of the insurance type you are looking at.',
});

const closed = ['paid', 'declined', 'rejected', 'settled', 'closed'];
const isClosed = ({ status = '' }: ClaimRecord) => closed.includes(status.trim().toLowerCase());
const lacksPapers = ({ requirements }: ClaimRecord) =>
  requirements.some(({ received_date, documents }) => !received_date && !documents.length);

export type ClaimDetailParams = { claimId: ClaimId };

export default function ClaimDetailScreen({ navigation, route }: ScreenProps<ClaimDetailParams>) {
  const claimId = route.params?.claimId;
  if (claimId === undefined) return <Redirect navigation={navigation} to="userClaims" />;
  return <ClaimDetail key={claimId} navigation={navigation} claimId={claimId} />;
}

/** How a claim stands, and what the insurer still needs for it. */
function ClaimDetail({ navigation, claimId }: Pick<ScreenProps, 'navigation'> & ClaimDetailParams) {
  const { nphCode } = useCurrentUser();
  const claims = useUserClaims({ appType: familyLetter(useFamily().type), detailId: claimId });
  const { fetching, uploading, data: asked, error, reload, upload } = useUserClaimDocuments({ claimId });
  const claim = claims.detailItem;
  const isForDeath = claim?.request.some(isDeath);

  const sending = useRef<Upload>(undefined);
  /** Files that did not arrive, with the reason; for each paper those of its last try. */
  const [unsent, setUnsent] = useState<{ files: Upload; error: string }[]>([]);
  const notUploaded = useFormattedMessage(messages.notUploaded);
  const settle = (files?: Upload, error?: string) =>
    setUnsent((all) => [
      ...all.filter((one) => one.files.documentId !== files?.documentId),
      ...(files && error ? [{ files, error }] : []),
    ]);
  const sendFiles = useSending(navigation, {
    read: (state) => selectClaimUpload(state, claimId),
    header: messages.header,
    notSent: messages.notUploaded,
    onFailure: (error) => settle(sending.current, String(error)),
    onSuccess: (message) => {
      settle(sending.current);
      const title = isForDeath ? 'Thank You' : 'Congratulations!';
      if (navigation.isFocused()) showAlert(title, message, [{ text: 'Ok' }], { cancelable: true });
    },
  });
  const send = (files: Upload) =>
    sendFiles(() => {
      sending.current = files;
      settle(files, notUploaded); // until it has arrived: the sign-in may expire meanwhile, which has no outcome
      upload(files);
    });

  const received = isForDeath ? messages.openDeathClaim : messages.openDocDescription;
  return (
    <Screen
      testID="claimDetailScreen"
      navigation={navigation}
      headerTitle={messages.header}
      overlay={((claims.fetching && !claim) || fetching || uploading) && <LoadingOverlay />}
    >
      {claim && (
        <>
          <ClaimSummary data={claim} />
          {!isClosed(claim) && (
            <FormattedMessage
              {...(lacksPapers(claim) ? messages.uploadDocDescription : received)}
              style={styles.description}
            />
          )}
          {/* The list of what is needed could not be read; it has nothing to do with a single document. */}
          <FailureLine error={!asked && error} onRetry={reload} />
          {claim.requirements.map((requirement) => {
            const failed = uploading ? undefined : unsent.find(({ files }) => files.documentId === requirement.id);
            return (
              <DocumentCard
                key={requirement.id}
                data={requirement}
                navigation={navigation}
                error={failed?.error}
                onRetry={failed && (() => send(failed.files))}
                uploadDocuments={(_, documents) =>
                  send({ documentId: requirement.id, documents, nphCode, claimId, claimType: 'old' })
                }
              />
            );
          })}
        </>
      )}
      {/* A paper that was refused because the insurer doesn't ask for it any more, or has taken back the whole claim. */}
      {unsent
        .filter(({ files }) => !claim?.requirements.some(({ id }) => id === files.documentId))
        .map(({ files, error }) => (
          <FailureLine key={files.documentId} error={error} />
        ))}
      {!claim && claims.data && !claims.fetching && !claims.error && <Notice message={messages.notFound} />}
      {!claim && typeof claims.error === 'string' && (
        <Notice message={messages.error} values={{ error: claims.error }} onPress={claims.reload} />
      )}
    </Screen>
  );
}

const ClaimSummary = ({ data }: { data: ClaimRecord }) => (
  <ListItemCard
    icon={null}
    heading={messages.claimNumber}
    headingLabel={data.claimNumber}
    items={[
      { key: 'status', heading: messages.status, label: data.status },
      { key: 'cause', heading: messages.cause, label: data.cause },
      { key: 'incidentDate', heading: messages.incidentDate, label: data.incidentDate },
      { key: 'policyNumber', heading: messages.policyNumber, label: data.policyNumber },
      { key: 'request', heading: messages.request, label: data.request.map(({ title }) => title).join('\n') },
    ]}
  />
);

const styles = StyleSheet.create({
  description: { margin: metrics.space2x, fontSize: metrics.fontDescription, lineHeight: 22, color: colors.textBlack },
});
