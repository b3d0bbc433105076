/*
 * Lists the requirements that have documents, a row for each, and below a row its error unless the
 * page already tells of it. Pressing a row opens its documents in the viewer; pressing the cross
 * asks first, and only Yes reaches onRemove. With no items nothing is drawn, not even the heading
 * of the card.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { FailureLine } from '../../kit/FailureLine';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import type { Navigation } from '../../shell/navigation/types';
import { getDocumentType } from '../../shell/utilities';
import { openDocuments } from '../DocumentViewerScreen/params';
import type { ClaimRequirement } from '../userClaimDocuments';

/**
 * Uses the same scope name as the page, where "error" is defined with this very text, so a change
 * to it belongs in both places.
 */
const messages = messagesOf('app.screens.ClaimLodgeUploadScreen', {
  uploadedDocCardTitle: 'Uploaded Documents',
  remove: 'Remove {title}',
  error: 'Please Try Again. {error}',
});

type Props = {
  items: ClaimRequirement[];
  /** The requirements whose failures the page itself tells of. */
  toldIds: (ClaimRequirement['id'] | undefined)[];
  onRemove: (item: ClaimRequirement) => void;
  navigation: Navigation;
};

/** What documents there are, by what they are for. A press shows them. */
export function UploadedDocuments({ items, toldIds, onRemove, navigation }: Props) {
  if (!items.length) return null;
  const show = ({ documents }: ClaimRequirement) => {
    // The first document decides whether the viewer opens at all: when no type is found for it,
    // the press does nothing.
    const documentType = getDocumentType(documents[0] ?? '');
    // With "tab" the viewer judges each document by its own address. If the first is a PDF and the
    // second a picture, documentType is "pdf", yet both are shown. Editing is off because these
    // documents have already been uploaded.
    if (documentType) openDocuments(navigation, { documentType, documents, allowEdit: false, viewType: 'tab' });
  };
  // "No" has no handler and merely closes the question, so the list stays as it is.
  const askToRemove = (item: ClaimRequirement) =>
    showAlert('Are You Sure?', 'To Delete this documents', [
      { text: 'No', style: 'cancel' },
      { text: 'Yes', onPress: () => onRemove(item) },
    ]);
  return (
    <Card heading={messages.uploadedDocCardTitle}>
      {items.map((item) => (
        <Fragment key={item.id}>
          <Row title={item.title} onPress={() => show(item)} onRemove={() => askToRemove(item)} />
          <FailureLine message={messages.error} error={!toldIds.includes(item.id) && item.error} />
        </Fragment>
      ))}
    </Card>
  );
}

type RowProps = { title: string; onPress: () => void; onRemove: () => void };

function Row({ title, onPress, onRemove }: RowProps) {
  // The title goes into the label so that a screen reader can tell the crosses of several rows
  // apart: for "Receipt" it reads "Remove Receipt".
  const removeLabel = useFormattedMessage({ ...messages.remove, values: { title } });
  return (
    <View style={styles.row}>
      <Touchable onPress={onPress} style={styles.main}>
        <Icon name="file-text" style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
      </Touchable>
      <Touchable accessibilityLabel={removeLabel} onPress={onRemove} style={styles.remove}>
        <Icon name="x" style={styles.icon} />
      </Touchable>
    </View>
  );
}

/**
 * The cross is only 18 high, so it gets a box of 44 by 44 to be easy to hit. The rest of the row
 * takes the remaining width, and all of that opens the documents.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: metrics.space2x, minHeight: 48 },
  title: { flex: 1, fontSize: metrics.fontInput, color: colors.textBlack },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: 18, color: colors.accentColor },
});
