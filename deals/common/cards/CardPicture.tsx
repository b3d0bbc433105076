/*
 * Draws a card's picture centred across the screen and exports its height, from which `CardTabs`
 * works out where its content begins.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { elevation } from '../../kit/elevation';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';

/**
 * Leaves 12 on either side of the centred card. A screen 360 wide gives a card of 336 by 208.32.
 * Both are worked out once, when the module loads.
 */
const WIDTH = Metrics.screenWidth - 24;
/** In the proportions of a real card. */
export const CARD_HEIGHT = WIDTH * 0.62;

export function CardPicture({ image, style }: { image?: string; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  return (
    <View style={[styles.card, style]}>
      <Image uri={image} title="logoThumb" resizeMode="cover" style={styles.picture} />
    </View>
  );
}

const useStyles = themed((colors) => ({
  card: {
    alignSelf: 'center',
    width: WIDTH,
    height: CARD_HEIGHT,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary2Color,
    ...elevation(2),
  },
  picture: { width: '100%', height: '100%', borderRadius: Metrics.radius4x },
}));
