/*
 * Maps a look from the service onto an ActionCard, in a normal or a small size. Colours,
 * background, type and icon come from the look, whereas the texts and the press handler come from
 * the caller and pass straight through.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ActionCard, type ActionCardType } from '../../kit/ActionCard';
import { Image } from '../../kit/Image';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import type { CardLook } from './cardLook';

type Props = {
  look: CardLook;
  /** For a card without a look of its own. */
  type?: ActionCardType | null;
  /**
   * The look's own title and description aren't read here, so a caller that wants them shown must
   * pass them as heading and description.
   */
  heading?: LabelText;
  description?: LabelText;
  actionLabel?: LabelText;
  onPress?: () => void;
  isSmall?: boolean;
};

/** A banner in the look that the service gave it. */
export function LinkCard({ look, type = null, isSmall = false, ...texts }: Props) {
  const styles = useStyles();
  // Only the large icon, 72 wide, gets a margin around it; the small one, 44 wide, sits without. A
  // look with no icon gives no backdrop.
  const icon: ReactNode = look.icon ? (
    <View style={!isSmall && styles.frame}>
      <Image uri={look.icon} resizeMode="cover" style={isSmall ? styles.smallIcon : styles.icon} />
    </View>
  ) : null;
  return (
    <ActionCard
      {...texts}
      fullWidth={false}
      isSmall={isSmall}
      type={look.type ?? type}
      backgroundColors={look.backgroundColors}
      backgroundImage={look.backgroundImage}
      foregroundColor={look.foregroundColor}
      backdrop={icon}
      style={isSmall ? styles.small : styles.card}
    />
  );
}

const useStyles = themed(() => ({
  card: { marginVertical: Metrics.space1x },
  small: { marginVertical: Metrics.space1x / 2 },
  smallIcon: { width: 44, height: 44, borderRadius: Metrics.radius3x },
  frame: { margin: Metrics.space2x },
  icon: { width: 72, height: 72, borderRadius: Metrics.radius4x },
}));
