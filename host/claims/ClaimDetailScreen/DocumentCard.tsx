import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedFile } from '../../../platform/device/filePicker';
import { messagesOf } from '../../../platform/messages';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { FailureLine } from '../../kit/FailureLine';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import type { Navigation } from '../../shell/navigation/types';
import { getDocumentType } from '../../shell/utilities';
import { openDocuments } from '../DocumentViewerScreen/params';
import { FileSelection } from '../FileSelection';
import type { ClaimRequirement } from '../userClaimDocuments';

const messages = messagesOf('app.screens.DocumentCard', {
  requestedDate: 'Requested Date: {requestedDate}',
  receivedDate: 'Received Date: {receivedDate} ',
  docInProgressLabel: 'Document verification in progress.',
  uploadDocument: 'Upload Documents',
  openDocument: 'Open Documents',
  error: '{error}',
});

type Props = {
  data: ClaimRequirement;
  navigation: Navigation;
  uploadDocuments: (kind: 'image' | 'pdf', documents: PickedFile[]) => void;
  error?: string;
  /** Sends the files of a failed upload again. */
  onRetry?: () => void;
};

/** A document that the insurer asked for: what has become of it, and what can be done. */
export function DocumentCard({ data, navigation, uploadDocuments, error = '', onRetry }: Props) {
  const { title, requested_date, received_date, documents } = data;
  const [isChoosingFiles, setIsChoosingFiles] = useState(false);
  const open = () => {
    const documentType = getDocumentType(documents[0] ?? '');
    if (documentType) openDocuments(navigation, { documentType, documents, allowEdit: false });
  };
  return (
    <Card heading={title}>
      <View style={styles.dates}>
        {requested_date && (
          <FormattedMessage
            {...messages.requestedDate}
            values={{ requestedDate: requested_date }}
            style={styles.text}
          />
        )}
        {received_date ? (
          <FormattedMessage {...messages.receivedDate} values={{ receivedDate: received_date }} style={styles.text} />
        ) : (
          documents.length > 0 && <FormattedMessage {...messages.docInProgressLabel} style={styles.text} />
        )}
      </View>
      {!received_date && <OutlineButton label={messages.uploadDocument} onPress={() => setIsChoosingFiles(true)} />}
      {received_date && documents.length > 0 && (
        <OutlineButton isFilled type="secondary" label={messages.openDocument} onPress={open} />
      )}
      <FailureLine message={messages.error} error={error} onRetry={onRetry} />
      <FileSelection
        visible={isChoosingFiles}
        onRequestClose={() => setIsChoosingFiles(false)}
        onSelectDocuments={uploadDocuments}
        navigation={navigation}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  dates: { gap: 4, marginVertical: metrics.space2x },
  text: { fontSize: metrics.fontDescription, color: colors.textGrey },
});
