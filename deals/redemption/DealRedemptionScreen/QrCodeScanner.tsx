/*
 * Shows a full-size camera view with instructions above and other ways to proceed below, and
 * passes on what the camera reads. Each reading goes through `gate`, which opens when the camera
 * is ready, lets one usable code through to `onCodeInput`, and shuts again. If the camera can't be
 * used, the view stays up but changes its instruction and drops the aiming frame, so that typing
 * the code remains possible where it is offered.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeCamera } from '../../../platform/CodeCamera';
import { CustomerSupportLink } from '../../common/deals/CustomerSupportLink';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed, usePalette } from '../../kit/theme';
import type { CodeViewProps } from './CodeEntryView';
import { messages } from './messages';
import { RefusalMessage } from './RefusalMessage';
import type { ScanGate } from './scanGate';

/** Reads the code on the branch's counter. `gate` outlives the scanner, which closes while a redemption runs. */
export function QrCodeScanner({
  error,
  hideManualLabel = false,
  onCodeInput,
  onTypeChange,
  gate,
}: CodeViewProps & { gate: ScanGate }) {
  const styles = useStyles();
  const { black, transparentBlack } = usePalette();
  // Assumed usable until `CodeCamera` reports otherwise. Nothing sets it back to true, so only a
  // newly mounted scanner tries afresh.
  const [hasCamera, setHasCamera] = useState(true);
  // The texts are resolved here because hooks must run during the draw, not later when the camera
  // asks its question.
  const question = {
    title: useFormattedMessage(messages.cameraTitle),
    message: useFormattedMessage(messages.cameraQuestion),
    buttonPositive: useFormattedMessage(messages.cameraYes),
    buttonNegative: useFormattedMessage(messages.cameraNo),
  };
  // Shuts the gate on unmount, so a late reading can't start another redemption. The gate keeps
  // the last code it let through, which lets the next scanner recognise a refused code that is
  // still in view.
  useEffect(() => () => gate.close(), [gate]);
  return (
    <View style={styles.stage}>
      <CodeCamera
        onReady={() => gate.open()}
        onCode={(scanned) => {
          // A camera may report the same code many times in a row. `take` answers undefined for
          // repeats, for unreadable content and while the gate is shut, so one opening leads to at
          // most one `onCodeInput`. The code may be a number: a scanned 2468 without quotes
          // arrives as one.
          const code = gate.take(scanned);
          if (code !== undefined) onCodeInput({ code });
        }}
        question={question}
        onUnavailable={() => setHasCamera(false)}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.banner}>
        <FormattedMessage {...(hasCamera ? messages.qrInstruction : messages.noCamera)} style={styles.instruction} />
        <RefusalMessage error={error} />
      </View>
      {hasCamera && (
        <View pointerEvents="none" style={styles.aim}>
          <Image title="cameraFocus" style={styles.focus} />
        </View>
      )}
      <LinearGradient
        start={{ x: 0, y: 1 }}
        end={{ x: 0, y: 0 }}
        colors={[black, transparentBlack]}
        style={styles.foot}
      >
        {!hideManualLabel && (
          <Touchable onPress={() => onTypeChange('code')} style={styles.manual}>
            <FormattedMessage {...messages.manualLabel} style={styles.manualText} />
          </Touchable>
        )}
        <CustomerSupportLink dark />
      </LinearGradient>
    </View>
  );
}

/**
 * The stage is black so that the white texts stay readable without a camera picture. `aim` covers
 * the whole stage to centre the frame, which is why its view must let touches pass to what lies
 * beneath. The frame is half as high as it is wide.
 */
const useStyles = themed((colors) => ({
  stage: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  banner: { gap: Metrics.space2x, padding: Metrics.space2x },
  instruction: {
    overflow: 'hidden',
    padding: Metrics.space2x,
    borderRadius: Metrics.radius3x,
    fontSize: textSize.text,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.translucentBlack,
  },
  aim: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  focus: { width: Metrics.screenWidth - Metrics.space8x, height: (Metrics.screenWidth - Metrics.space8x) / 2 },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: Metrics.space8x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
  },
  manual: { justifyContent: 'center', minHeight: 44, paddingHorizontal: Metrics.space4x },
  manualText: { fontSize: textSize.text, fontWeight: '600', color: colors.white },
}));
