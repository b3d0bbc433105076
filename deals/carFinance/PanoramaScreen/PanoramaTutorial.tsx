import { messagesOf } from '../../../platform/messages';
import { Animation } from '../../kit/Animation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { useLocalConfiguration } from '../localConfiguration';

const messages = messagesOf('app.components.ZelmoEyes', {
  rotatePhone: 'Rotate your phone and see all the places around you',
  skipTutorial: 'Tap Anywhere To Continue',
});

/** Explains once how to look around. */
export function PanoramaTutorial() {
  const styles = useStyles();
  const { data, fetching, set } = useLocalConfiguration();
  if (fetching || data?.carRecognition) return null;
  return (
    <Touchable activeOpacity={1} onPress={() => set({ carRecognition: true })} style={styles.layer}>
      <Animation source="tiltPhone" autoplay loop style={styles.phone} />
      <FormattedMessage {...messages.rotatePhone} style={styles.text} />
      <FormattedMessage {...messages.skipTutorial} style={styles.action} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  layer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space3x,
    padding: Metrics.space4x,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  phone: { width: 200, height: 200 },
  text: { fontSize: textSize.text, lineHeight: 22, textAlign: 'center', color: colors.textBlack },
  action: { fontSize: textSize.text, fontWeight: '600', textAlign: 'center', color: colors.accentColor },
}));
