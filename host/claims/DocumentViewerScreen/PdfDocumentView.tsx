/*
 * Shows one PDF, with those of the buttons Done, Back and Share that the props ask for. A failure
 * replaces the document by a notice, and pressing that mounts the view again for another try. For
 * a file that does not come from the web an alert appears as well, whose button leaves the page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../platform/dialog/alert';
import { PdfView } from '../../../platform/PdfView';
import { Notice } from '../../kit/Notice';
import { sharePDf } from '../../shell/deviceActions';
import type { Navigation } from '../../shell/navigation/types';
import { messages } from './messages';
import { ViewerButtons } from './ViewerButtons';

type Props = {
  documentUri: string;
  onConfirm?: () => void;
  onGoBack?: () => void;
  shareButton?: boolean;
  title?: string;
  navigation: Navigation;
};

export function PdfDocumentView(props: Props) {
  const { documentUri, onConfirm, onGoBack, shareButton, title = '', navigation } = props;
  const [hasFailed, setHasFailed] = useState(false);
  // Whatever does not begin with http: or https:, in either case of letters, counts as a file of
  // the device: "file:" gives true, "HTTPS:" gives false.
  const isOwnFile = !/^https?:/i.test(documentUri);
  useEffect(() => {
    // A retry sets hasFailed to false first, so each further failure brings the alert again.
    if (!hasFailed || !isOwnFile) return;
    // The focus is checked at the press, so that Ok does not close another page if this one has
    // been left meanwhile.
    showAlert(
      'Alert!',
      'Document should not contain space in name, Please rename your PDF file and try again!',
      [{ text: 'Ok', onPress: () => navigation.isFocused() && navigation.goBack() }],
      { cancelable: true },
    );
  }, [hasFailed, isOwnFile, navigation]);
  return (
    <View style={styles.fill}>
      {hasFailed ? (
        <Notice message={messages.failedDocument} onPress={() => setHasFailed(false)} />
      ) : (
        <PdfView uri={documentUri} onError={() => setHasFailed(true)} />
      )}
      <ViewerButtons
        actions={[
          onConfirm && { message: messages.doneLabel, type: 'secondary', onPress: onConfirm },
          onGoBack && { message: messages.backLabel, type: 'tertiary', onPress: onGoBack },
          shareButton &&
            !hasFailed && {
              message: messages.shareLabel,
              type: 'secondary',
              onPress: () => sharePDf(title, documentUri, title),
            },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
