import type { DealRecord } from '../../common/deals/record';
import { Button } from '../../kit/Button';
import { FormattedMessage, valuesOf } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { Coupon } from './Coupon';
import { CustomerSupportLinkLoader } from './CustomerSupportLinkLoader';
import { messages } from './messages';
import { PinInput } from './PinInput';
import { RefusalMessage } from './RefusalMessage';

export type CodeViewProps = {
  /** Why the last code was refused, or false. */
  error: unknown;
  /** Hides the button that changes between typing and scanning the code. */
  hideManualLabel?: boolean;
  onCodeInput: (code: { code: unknown }) => void;
  onTypeChange: (type: 'qr' | 'code') => void;
};

/** The customer hands the phone over the counter, and the branch's staff type their code here. */
export function CodeEntryView({
  deal,
  error,
  hideManualLabel = false,
  onCodeInput,
  onTypeChange,
}: CodeViewProps & { deal?: DealRecord }) {
  const styles = useStyles();
  return (
    <>
      {deal && <Instructions deal={deal} />}
      <RefusalMessage error={error} />
      <Coupon deal={deal} label={messages.couponLabel}>
        {!deal && <FormattedMessage {...messages.manualLabel} style={styles.code} />}
        {deal?.code ? <FormattedMessage {...messages.couponCode} values={valuesOf(deal)} style={styles.code} /> : null}
        <PinInput
          pinLength={4}
          pinItemProps={{ keyboardType: 'numeric', underlineColorAndroid: 'transparent' }}
          pinItemStyle={styles.cell}
          onPinCompleted={(code) => onCodeInput({ code })}
        />
      </Coupon>
      {!hideManualLabel && (
        <Button
          secondary
          icon="camera"
          label={messages.qrScanLabel}
          onPress={() => onTypeChange('qr')}
          buttonStyle={styles.scan}
        />
      )}
      <CustomerSupportLinkLoader />
    </>
  );
}

export function Instructions({ deal }: { deal: DealRecord }) {
  const styles = useStyles();
  return <FormattedMessage {...messages.instructions} values={valuesOf(deal)} style={styles.instructions} />;
}

const useStyles = themed((colors) => ({
  instructions: {
    marginHorizontal: Metrics.space3x,
    marginBottom: Metrics.space2x,
    fontSize: textSize.text,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.textBlack,
  },
  code: { fontSize: textSize.text, lineHeight: 22, textAlign: 'center', color: colors.textBlack },
  cell: {
    width: 50,
    height: 50,
    borderWidth: 0,
    borderRadius: Metrics.radius3x,
    fontSize: textSize.title,
    fontWeight: '700',
    color: colors.white,
    backgroundColor: colors.accentColor,
  },
  scan: { marginHorizontal: Metrics.space2x, marginTop: Metrics.space1x },
}));
