import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { goTo } from '../../shell/navigation/types';
import { useLateOutcome } from '../dealRedemption';
import type { SentRedemption } from '../dealRedemption/sent';
import { messages } from './messages';
import { RefusalMessage } from './RefusalMessage';
import { SuccessView } from './SuccessView';
import { UnconfirmedNotice } from './UnconfirmedNotice';

/** For so long after the sheet has appeared, a press or Back may still be meant for the screen below. */
const UNSEEN_MS = 1000;

/** Notes when an outcome came into view: its sheet may have to wait until another sheet closes. */
function Seen({ outcome, since }: { outcome: SentRedemption; since: RefObject<number> }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each outcome is timed anew
  useEffect(() => {
    since.current = Date.now();
  }, [outcome]);
  return null;
}

/** Tells how a redemption ended to a customer who had gone on before its answer came, wherever they are. */
export function LateOutcome() {
  const styles = useStyles();
  const navigation = useNavigation();
  const { late, onTold } = useLateOutcome();
  const since = useRef(0);
  if (!late) return null;
  const close = () => {
    const seenMs = Date.now() - since.current;
    if (seenMs > UNSEEN_MS || seenMs < 0) onTold(); // the clock may have been set back
  };
  const { title, place, receipt, error } = late;
  const look = () => {
    onTold();
    goTo(navigation, 'userRedemptions');
  };
  return (
    <BottomSheetModal visible onRequestClose={close} heading={messages.late} testID="lateOutcome">
      <Seen outcome={late} since={since} />
      <View style={styles.deal}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.place}>{place}</Text>
      </View>
      {receipt ? (
        <SuccessView redemptionDetail={receipt} onBackPress={close} />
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
