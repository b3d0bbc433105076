import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '../../../platform/filePicker';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { useCurrentUser } from '../../account/authentication';
import { Button } from '../../kit/Button';
import { Dropdown } from '../../kit/Dropdown';
import { FailureLine } from '../../kit/FailureLine';
import { FooterButtons } from '../../kit/FooterButtons';
import { Form } from '../../kit/Form';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Loader } from '../../kit/Loader';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { useBackStep } from '../../kit/useBackStep';
import type { ScreenProps } from '../../shell/navigation/types';
import { useConfirmation } from '../../shell/navigation/useWhenShown';
import { FileSelection } from '../FileSelection';
import { failureText } from '../failureText';
import { Redirect } from '../Redirect';
import { type ClaimRequirement, useUserClaimDocuments } from '../userClaimDocuments';
import { type ClaimId, useUserClaimLodge } from '../userClaimLodge';
import { UploadedDocuments } from './UploadedDocuments';

const messages = messagesOf('app.screens.ClaimLodgeUploadScreen', {
  header: 'Lodge New Claim',
  screenSubtitle: 'You may submit supporting documents for assessment of your claim request.',
  selectDocType: 'Select Document Type',
  documentsTypes: 'Document Types',
  uploadButtonLabel: 'Upload Docs',
  submit: 'Submit',
  error: 'Please Try Again. {error}',
});

export type ClaimLodgeUploadParams = { claimId: ClaimId };

export default function ClaimLodgeUploadScreen({ navigation, route }: ScreenProps<ClaimLodgeUploadParams>) {
  const claimId = route.params?.claimId;
  if (claimId === undefined) return <Redirect navigation={navigation} to="claimLodge" />;
  return <ClaimLodgeUpload navigation={navigation} claimId={claimId} />;
}

const text = (message: (typeof messages)[keyof typeof messages]) => <FormattedMessage {...message} isFragment />;

/** The last step of a new claim: its documents, and its submission. */
function ClaimLodgeUpload({ navigation, claimId }: Pick<ScreenProps, 'navigation'> & ClaimLodgeUploadParams) {
  const { data, error, reload, submit, remove } = useUserClaimDocuments({ claimId });
  const [chosenId, setChosenId] = useState<ClaimRequirement['id']>();
  const [isChoosingFiles, setIsChoosingFiles] = useState(false);
  const chosen = data?.find(({ id }) => id === chosenId);
  const uploaded = data?.filter(({ documents }) => documents.length > 0) ?? [];

  const { nphCode } = useCurrentUser();
  /** What was last sent, until it has arrived. */
  const [sent, setSent] = useState<{ documentId: ClaimRequirement['id']; documents: PickedFile[] }>();
  const target = data?.find(({ id }) => id === sent?.documentId);
  const sendFiles = useOwnOutcome(
    { submitting: target?.submitting ?? false, success: target?.success ?? false, error: target?.error ?? false },
    {
      onSuccess: () => {
        setSent(undefined);
        setChosenId(undefined);
      },
    },
  );
  const upload = (files: NonNullable<typeof sent>, isRepeated = false) =>
    sendFiles(() => {
      setSent(files);
      submit({ ...files, nphCode, claimId, claimType: 'new', isRepeated });
    });

  const lodging = useUserClaimLodge();
  const [failure, setFailure] = useState('');
  const confirm = useConfirmation(navigation);
  const publish = useOwnOutcome(
    { submitting: lodging.publishing ?? false, success: lodging.publishSuccess ?? false, error: lodging.error },
    {
      onSuccess: () => {
        confirm({
          header: messages.header,
          customMessage: 'Thank you for submitting your claim. Our team will contact you shortly.',
          targetRoute: 'userClaims',
        });
        lodging.reset();
      },
      onFailure: (reason) => setFailure(failureText(reason)),
    },
  );

  const back = useBackStep(navigation);
  const isBusy = target?.submitting || uploaded.some(({ removing }) => removing) || lodging.publishing;
  return (
    <Screen
      testID="claimLodgeUploadScreen"
      navigation={navigation}
      headerTitle={text(messages.header)}
      screenSubtitle={text(messages.screenSubtitle)}
      overlay={isBusy && <LoadingOverlay />}
    >
      {!data && (error ? <FailureLine message={messages.error} error={error} onRetry={reload} /> : <Loader />)}
      {data && (
        <Form>
          <Dropdown
            label={text(messages.selectDocType)}
            title={text(messages.documentsTypes)}
            data={data}
            selectionProperty="title"
            selectedValue={chosen?.title}
            onSelect={({ id }) => setChosenId(id)}
          />
        </Form>
      )}
      <FailureLine
        message={messages.error}
        error={chosen?.error}
        onRetry={sent && sent.documentId === chosenId ? () => upload(sent, true) : undefined}
      />
      <View style={styles.upload}>
        <Button
          large
          label={text(messages.uploadButtonLabel)}
          disabled={!chosen}
          onPress={() => setIsChoosingFiles(true)}
        />
      </View>
      <FileSelection
        visible={isChoosingFiles}
        onRequestClose={() => setIsChoosingFiles(false)}
        onSelectDocuments={(_, documents) => chosen && upload({ documentId: chosen.id, documents })}
        navigation={navigation}
      />
      <UploadedDocuments
        items={uploaded}
        chosenId={chosenId}
        onRemove={({ id }) => remove({ documentId: id, claimId })}
        navigation={navigation}
      />
      <FailureLine message={messages.error} error={failure} />
      <FooterButtons
        onBackPress={back}
        nextEnabled={uploaded.length > 0}
        onNextLabel={text(messages.submit)}
        onNextPress={() =>
          publish(() => {
            setFailure('');
            lodging.publishClaim({ claimId });
          })
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ upload: { marginHorizontal: metrics.space1x } });
