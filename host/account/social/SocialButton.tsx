/*
 * Draws a sign-in button for one provider, whose socialId picks the picture, the background and
 * the default text. Pressing it just calls onPress; asking the provider is left to the caller. A
 * new SocialId needs an entry in messages, pictures and styles.
 */
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { FittedText } from '../../kit/FittedText';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import type { Words } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import type { SocialId } from './providers';

const messages = messagesOf('app.containers.SocialButton', {
  facebook: ' Continue with Facebook',
  google: 'Continue with Google',
  apple: 'Continue with Apple',
});
const pictures = { facebook: 'fb', google: 'gmail', apple: 'appleIcon' } as const;

type Props = { socialId: SocialId; label?: Words; onPress: () => void };

/**
 * A given label replaces the default text unless it is null or undefined, so an empty text stays
 * empty.
 */
export function SocialButton({ socialId, label, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.button, elevation(2), styles[socialId]]}>
      <Image title={pictures[socialId]} style={styles.picture} />
      <FittedText style={[styles.label, socialId === 'google' && styles.darkLabel]}>
        {label ?? messages[socialId]}
      </FittedText>
    </Touchable>
  );
}

/**
 * The keys facebook, google and apple must match SocialId, since styles[socialId] looks them up.
 * Later styles win in an array, so darkLabel's black replaces label's white for google.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 44,
    marginVertical: metrics.space1x,
    paddingHorizontal: metrics.space2x,
    borderRadius: metrics.radius3x,
  },
  facebook: { backgroundColor: colors.facebook },
  google: { backgroundColor: colors.primaryColorDark },
  apple: { backgroundColor: colors.black },
  picture: { width: 24, height: 24 },
  label: { flexShrink: 1, fontSize: metrics.fontInput, fontWeight: '500', color: colors.white },
  darkLabel: { color: colors.black },
});
