import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../platform/alert';
import { PdfView } from '../../../platform/PdfView';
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

export function PdfDocumentView({ documentUri, onConfirm, onGoBack, shareButton, title = '', navigation }: Props) {
  const hasFailed = useRef(false);
  const fail = () => {
    if (hasFailed.current) return;
    hasFailed.current = true;
    const back = () => navigation.isFocused() && navigation.goBack();
    showAlert(
      'Alert!',
      'Document should not contain space in name, Please rename your PDF file and try again!',
      [{ text: 'Ok', onPress: back }],
      { cancelable: true },
    );
  };
  const share = () => {
    if (!hasFailed.current) sharePDf(title, documentUri, title);
  };
  return (
    <View style={styles.fill}>
      <PdfView uri={documentUri} onError={fail} />
      <ViewerButtons
        actions={[
          onConfirm && { message: messages.doneLabel, type: 'secondary', onPress: onConfirm },
          onGoBack && { message: messages.backLabel, type: 'tertiary', onPress: onGoBack },
          shareButton && { message: messages.shareLabel, type: 'secondary', onPress: share },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
