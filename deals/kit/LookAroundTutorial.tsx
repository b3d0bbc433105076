import { StyleSheet } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Animation } from './Animation';
import { FormattedMessage } from './FormattedMessage';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

const messages = messagesOf('app.components.ZelmoEyes', {
  rotatePhone: 'Rotate your phone and see all the places around you',
  skipTutorial: 'Tap Anywhere To Continue',
});

type Props = {
  onPress: () => void;
  /** What to say where the phone can't tell how it is held, and a finger has to turn the picture. */
  swipe?: LabelText;
};

/** Covers a picture that goes all around, and explains how to turn it. */
export function LookAroundTutorial({ onPress, swipe }: Props) {
  const styles = useStyles();
  const animation = swipe ? 'swipeOnScreen' : 'tiltPhone';
  return (
    <Touchable activeOpacity={1} onPress={onPress} style={styles.cover}>
      <Animation key={animation} source={animation} autoplay loop style={styles.animation} />
      <Label text={swipe ?? messages.rotatePhone} style={styles.text} />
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
