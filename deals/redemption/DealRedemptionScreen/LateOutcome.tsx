import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { goTo } from '../../shell/navigation/types';
import { useLateOutcome } from '../dealRedemption';
import { messages } from './messages';
import { RefusalMessage } from './RefusalMessage';
import { SuccessView } from './SuccessView';
import { UnconfirmedNotice } from './UnconfirmedNotice';

/** Tells how a redemption ended to a customer who had gone on before its answer came, wherever they are. */
export function LateOutcome() {
  const styles = useStyles();
  const navigation = useNavigation();
  const { late, onTold } = useLateOutcome();
  if (!late) return null;
  const { title, place, receipt, error } = late;
  const look = () => {
    onTold();
    goTo(navigation, 'userRedemptions');
  };
  return (
    <BottomSheetModal visible onRequestClose={onTold} heading={messages.late} testID="lateOutcome">
      <View style={styles.deal}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.place}>{place}</Text>
      </View>
      {receipt ? (
        <SuccessView redemptionDetail={receipt} onBackPress={onTold} />
      ) : error ? (
        <RefusalMessage error={error} />
      ) : (
        <UnconfirmedNotice onPress={look} />
      )}
    </BottomSheetModal>
  );
}

const useStyles = themed((colors) => ({
  deal: { alignItems: 'center', gap: 4, padding: Metrics.space3x },
  title: {
    fontSize: textSize.heading,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.textBlack,
  },
  place: { fontSize: textSize.body, lineHeight: 20, textAlign: 'center', color: colors.textGrey },
}));
