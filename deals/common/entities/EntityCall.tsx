/*
 * Lists phone numbers in a bottom sheet, one row for each, and starts a call when a row is
 * pressed. The press is first reported to analytics with the place it belongs to, then the number
 * goes to Communications. The sheet keeps no state: the caller opens and closes it through
 * `visible` and `onRequestClose`, and a call by itself doesn't close it.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { logEvent } from '../../shell/analytics';
import { Communications } from '../../shell/communications';

const messages = messagesOf('app.components.EntityCall', { noNumber: 'No Number' });

type Props = {
  visible: boolean;
  onRequestClose: () => void;
  /** The phone numbers, each once. */
  numbers?: string[];
  heading: LabelText;
  entityId?: number | string;
  entityName?: string;
  /** Given when the numbers are those of one branch. */
  branchId?: number | string;
  /**
   * Reported together with `branchId`; without that id the name is dropped.
   */
  branchName?: string;
};

/** The numbers of a place, to choose one to call. */
export function EntityCall({ visible, onRequestClose, numbers = [], heading, ...place }: Props) {
  const styles = useStyles();
  // What the props leave over describes the place and serves the analytics event alone.
  const { entityId, entityName, branchId, branchName = '' } = place;
  const call = (number: string) => {
    // Compared with undefined, so a branch id of 0 is still reported. For a place without a branch
    // the event has just `entityId` and `entityName`. The result isn't awaited, so the call
    // doesn't wait for the logging to finish.
    void logEvent('CALL', { entityId, entityName, ...(branchId !== undefined && { branchId, branchName }) });
    void Communications.call(number);
  };
  // The numbers are the keys of their rows, which is why each may occur once. A missing list
  // defaults to an empty one, and both show the "No Number" row, which can't be pressed.
  return (
    <BottomSheetModal visible={visible} onRequestClose={onRequestClose} heading={heading}>
      {numbers.length ? (
        numbers.map((number) => (
          <Touchable key={number} onPress={() => call(number)} style={styles.row}>
            <Icon name="phone" size={18} style={styles.icon} />
            <Text style={styles.number}>{number}</Text>
          </Touchable>
        ))
      ) : (
        <View style={styles.row}>
          <FormattedMessage {...messages.noNumber} style={styles.number} />
        </View>
      )}
    </BottomSheetModal>
  );
}

const useStyles = themed((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 52,
    paddingHorizontal: Metrics.space3x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
  },
  icon: { color: colors.accentColor },
  number: { flex: 1, fontSize: textSize.text, color: colors.textBlack },
}));
