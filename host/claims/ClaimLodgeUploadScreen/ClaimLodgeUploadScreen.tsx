/*
 * Collects the documents of a claim, requirement by requirement, and then submits the claim.
 * Choosing a document type enables the upload button; the files confirmed in the selection are
 * sent for that type, and the loaded requirements tell which of them hold documents. Sent files
 * are kept in state until they arrive, so a failed upload can be repeated without choosing them
 * again. Submitting needs at least one requirement with documents, and no upload, removal or
 * publication under way.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '../../../platform/device/filePicker';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { Button } from '../../kit/Button';
import { colors } from '../../kit/colors';
import { Dropdown } from '../../kit/Dropdown';
import { FailureLine } from '../../kit/FailureLine';
import { FooterButtons } from '../../kit/FooterButtons';
import { Form } from '../../kit/Form';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Loader } from '../../kit/Loader';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { useBackStep } from '../../kit/useBackStep';
import { Redirect } from '../../shell/navigation/Redirect';
import type { ScreenProps } from '../../shell/navigation/types';
import { useSending } from '../../shell/navigation/useSending';
import { familyLetter, useFamily } from '../../shell/preferences';
import type { ClaimFamilyParams } from '../ClaimLodgeScreen/ClaimLodgeScreen';
import { FileSelection } from '../FileSelection';
import { failureText } from '../failureText';
import { type ClaimRequirement, selectUpload, useUserClaimDocuments } from '../userClaimDocuments';
import { type ClaimId, selectPublication, useUserClaimLodge } from '../userClaimLodge';
import { UploadedDocuments } from './UploadedDocuments';

/**
 * In "missing" the {error} slot takes the title of the requirement, not a reason: for a title
 * "Receipt" it reads "Receipt: Your documents could not be uploaded."
 */
const messages = messagesOf('app.screens.ClaimLodgeUploadScreen', {
  header: 'Lodge New Claim',
  screenSubtitle: 'You may submit supporting documents for assessment of your claim request.',
  selectDocType: 'Select Document Type',
  documentsTypes: 'Document Types',
  uploadButtonLabel: 'Upload Docs',
  submit: 'Submit',
  noDocument: 'Please upload at least one document to submit your claim.',
  error: 'Please Try Again. {error}',
  thanks: 'Thank you for submitting your claim. Our team will contact you shortly.',
  // Without an answer it may have arrived all the same.
  notSubmitted: 'Your claim could not be confirmed.',
  notUploaded: 'Your documents could not be uploaded.',
  missing: '{error}: Your documents could not be uploaded.',
});

type Params = { claimId: ClaimId } & ClaimFamilyParams;
type Files = { documentId: ClaimRequirement['id']; documents: PickedFile[] };

export default function ClaimLodgeUploadScreen({ navigation, route }: ScreenProps<Params>) {
  const { claimId, policyType } = route.params ?? {};
  const isOfFamily = policyType === familyLetter(useFamily().type);
  // Without a claim id, or when the family in the params is not the one selected now, the customer
  // is led back to the first step. The page itself is a component of its own because its hooks
  // need a claimId, and hooks may not follow an early return.
  if (claimId === undefined || !isOfFamily) return <Redirect navigation={navigation} to="claimLodge" />;
  return <ClaimLodgeUpload navigation={navigation} claimId={claimId} policyType={policyType} />;
}

/** The last step of a new claim: its documents, and its submission. */
function ClaimLodgeUpload({ navigation, claimId, policyType }: Pick<ScreenProps, 'navigation'> & Params) {
  const { data: read, fetching, error, reload, submit, remove } = useUserClaimDocuments({ claimId });
  // While fetching or after an error the list counts as not loaded, even if read still holds
  // entries. The page then shows the loader or the failure, and uploaded is empty, which disables
  // Submit. The check for running uploads further down uses read on purpose, so that it does not
  // lose sight of them during a fetch.
  const data = fetching || error ? undefined : read;
  const [chosenId, setChosenId] = useState<ClaimRequirement['id']>();
  const [isChoosingFiles, setIsChoosingFiles] = useState(false);
  const chosen = data?.find(({ id }) => id === chosenId);
  const uploaded = data?.filter(({ documents }) => documents.length > 0) ?? [];

  const { nphCode } = useCurrentUser();
  /** What was last sent for each requirement, until it has arrived. */
  const [sent, setSent] = useState<Files[]>([]);
  // The requirement of the latest upload. It is set just before submit and read later by the
  // selector and the success handler, which need the current id without waiting for a render.
  const sentFor = useRef<ClaimRequirement['id']>(undefined);
  const notUploaded = useFormattedMessage(messages.notUploaded);
  const sendFiles = useSending(navigation, {
    read: (state) => selectUpload(state, { claimId, documentId: sentFor.current }),
    header: messages.header,
    notSent: messages.notUploaded,
    onSuccess: () => {
      // Only the files that have just arrived are forgotten. Those of other requirements stay, so
      // that their uploads can still be repeated.
      setSent((all) => all.filter(({ documentId }) => documentId !== sentFor.current));
      setChosenId(undefined);
    },
  });
  // Serves a fresh selection as well as each retry, which passes the kept files in again.
  const upload = (files: Files) =>
    sendFiles(() => {
      // Keeps one entry for each requirement, the newest files winning: with entries for 1 and 2,
      // sending anew for 1 leaves 2 followed by the new 1.
      setSent((all) => [...all.filter(({ documentId }) => documentId !== files.documentId), files]);
      sentFor.current = files.documentId;
      submit({ ...files, nphCode, claimId, claimType: 'new' });
    });
  // An upload counts as failed when files are still kept for a requirement that is no longer
  // submitting, since success takes them out of sent. flatMap gives one entry or none for each
  // requirement, and nothing while the list is not loaded.
  const failed = (data ?? []).flatMap(({ id, title, submitting }) => {
    const files = sent.find(({ documentId }) => documentId === id);
    return files && !submitting ? [{ id, title, files }] : [];
  });
  // The failures are split so that each is told once: that of the chosen type in the line below
  // the dropdown, where these files are sent again on retry, the others in lines of their own
  // under the uploaded documents.
  const unsent = failed.find(({ id }) => id === chosenId)?.files;
  const otherFailures = failed.filter(({ id }) => id !== chosenId);

  const lodging = useUserClaimLodge();
  const [failure, setFailure] = useState('');
  const publish = useSending(navigation, {
    read: selectPublication,
    header: messages.header,
    thanks: messages.thanks,
    notSent: messages.notSubmitted,
    firstPage: 'claimLodge',
    targetRoute: 'userClaims',
    // The reason is kept here because it is shown in a line of its own, apart from those about
    // uploads.
    onFailure: (reason) => setFailure(failureText(reason)),
  });

  const back = useBackStep(navigation);
  // Uploads that an earlier visit to the page has begun count too: no claim is submitted without them.
  const isBusy = lodging.publishing || read?.some(({ submitting, removing }) => submitting || removing);
  return (
    <Screen
      testID="claimLodgeUploadScreen"
      navigation={navigation}
      headerTitle={messages.header}
      screenSubtitle={messages.screenSubtitle}
      overlay={isBusy && <LoadingOverlay />}
    >
      {!data && (error ? <FailureLine message={messages.error} error={error} onRetry={reload} /> : <Loader />)}
      {data && (
        <Form>
          <Dropdown
            label={messages.selectDocType}
            title={messages.documentsTypes}
            data={data}
            selectionProperty="title"
            selectedValue={chosen?.title}
            onSelect={({ id }) => setChosenId(id)}
          />
        </Form>
      )}
      <FailureLine
        message={messages.error}
        error={chosen?.error || (unsent && notUploaded)}
        onRetry={unsent && (() => upload(unsent))}
      />
      <View style={styles.upload}>
        <Button large label={messages.uploadButtonLabel} disabled={!chosen} onPress={() => setIsChoosingFiles(true)} />
      </View>
      <FileSelection
        visible={isChoosingFiles}
        onRequestClose={() => setIsChoosingFiles(false)}
        onSelectDocuments={(_, documents) => chosen && upload({ documentId: chosen.id, documents })}
        navigation={navigation}
      />
      <UploadedDocuments
        items={uploaded}
        toldIds={[chosenId, ...otherFailures.map(({ id }) => id)]}
        onRemove={({ id }) => remove({ documentId: id, claimId })}
        navigation={navigation}
      />
      {/* Else a claim goes out without a paper that the customer believes to have sent. */}
      {otherFailures.map(({ id, title, files }) => (
        <FailureLine key={id} message={messages.missing} error={title} onRetry={() => upload(files)} />
      ))}
      <FailureLine message={messages.error} error={failure} />
      {data && !uploaded.length && <FormattedMessage {...messages.noDocument} style={styles.hint} />}
      <FooterButtons
        onBackPress={back}
        nextEnabled={uploaded.length > 0 && !isBusy}
        onNextLabel={messages.submit}
        onNextPress={() =>
          publish(() => {
            // Clears the reason of an earlier attempt, which would otherwise stay on the page
            // while the new one runs.
            setFailure('');
            lodging.publishClaim({ claimId, policyType });
          })
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  upload: { marginHorizontal: metrics.space1x },
  hint: { margin: metrics.space2x, fontSize: metrics.fontDescription, color: colors.textGrey },
});
