import { StyleSheet } from 'react-native';
import { Animation } from '../../../kit/Animation';
import { FormattedMessage } from '../../../kit/FormattedMessage';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { useLocalConfiguration } from '../../../shell/localConfiguration';
import { messages } from './messages';

/** Tells once how to look around. */
export function ZelmoEyesTutorial({ hasCompass }: { hasCompass: boolean }) {
  const styles = useStyles();
  const { data, update } = useLocalConfiguration();
  if (!data || data.zelmoEyesTutorial) return null;
  return (
    <Touchable activeOpacity={1} onPress={() => update({ zelmoEyesTutorial: true })} style={styles.cover}>
      <Animation
        key={String(hasCompass)}
        source={hasCompass ? 'tiltPhone' : 'swipeOnScreen'}
        autoplay
        loop
        style={styles.animation}
      />
      <FormattedMessage {...(hasCompass ? messages.rotatePhone : messages.hardwareError)} style={styles.text} />
      <FormattedMessage {...messages.skipTutorial} style={[styles.text, styles.action]} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space4x,
    padding: Metrics.space4x,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  animation: { width: 200, height: 200 },
  text: { textAlign: 'center', fontSize: textSize.heading, lineHeight: 25, fontWeight: '500', color: colors.textBlack },
  action: { fontWeight: '700', color: colors.accentColor },
}));
