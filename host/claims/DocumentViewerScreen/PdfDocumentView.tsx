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
  /** Among several documents: whether it is the one being looked at. */
  place?: 'in view' | 'out of view';
};

export function PdfDocumentView(props: Props) {
  const { documentUri, onConfirm, onGoBack, shareButton, title = '', navigation, place } = props;
  const [hasFailed, setHasFailed] = useState(false);
  const isInView = place !== 'out of view';
  const isAlone = !place;
  useEffect(() => {
    if (!hasFailed || !isInView) return;
    // The other documents are still there to be read.
    const onPress = isAlone ? () => navigation.isFocused() && navigation.goBack() : undefined;
    showAlert(
      'Alert!',
      'Document should not contain space in name, Please rename your PDF file and try again!',
      [{ text: 'Ok', onPress }],
      { cancelable: true },
    );
  }, [hasFailed, isInView, isAlone, navigation]);
  const share = () => {
    if (!hasFailed) sharePDf(title, documentUri, title);
  };
  if (hasFailed && !isAlone) return <Notice message={messages.failedDocument} onPress={() => setHasFailed(false)} />;
  return (
    <View style={styles.fill}>
      <PdfView uri={documentUri} onError={() => setHasFailed(true)} />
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
