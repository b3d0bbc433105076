import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { Carousel } from '../../kit/Carousel';
import { elevation } from '../../kit/elevation';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { themed, usePalette } from '../../kit/theme';
import { getImageColor } from './imageColor';

const messages = messagesOf('app.components.CoverSlider', {
  label: 'Show picture {number, number} of {count, number}',
});

type Props = {
  data: string[];
  logo?: string;
  onPress: (index: number) => void;
};

/**
 * The pictures of a place on a ground in the colour of its logo. They come in enlarged and slowly shrink to their size.
 */
export function CoverSlider({ data, logo, onPress }: Props) {
  const styles = useStyles();
  const { transparent } = usePalette();
  const { formatMessage } = useIntl();
  const [ground, setGround] = useState('#ffffff');
  const zoom = useAnimated(1, 4000, { from: 0, easing: Easing.out(Easing.quad) });

  useEffect(() => {
    let isOver = false;
    if (logo)
      getImageColor(logo)
        .then(({ backgroundColor }) => isOver || setGround(backgroundColor))
        .catch(() => {}); // the ground stays white
    return () => {
      isOver = true;
    };
  }, [logo]);

  const style = {
    opacity: zoom.interpolate({ inputRange: [0, 0.1], outputRange: [0, 1], extrapolate: 'clamp' }),
    transform: [{ scale: zoom.interpolate({ inputRange: [0, 1], outputRange: [1.15, 1] }) }],
  };
  const pictures = data.length ? data : [''];
  return (
    <View style={styles.slider}>
      <LinearGradient colors={[ground, transparent]} style={StyleSheet.absoluteFill} />
      <Carousel
        data={pictures}
        keyExtractor={(image) => image}
        loop
        autoplay
        renderItem={(image, index) => (
          <Touchable
            accessibilityLabel={formatMessage(messages.label, { number: index + 1, count: pictures.length })}
            disabled={!data.length}
            onPress={() => onPress(index)}
            style={styles.frame}
          >
            <Animated.View style={[styles.picture, style]}>
              <Image uri={image} title="defaultCover" resizeMode="cover" style={styles.picture} />
            </Animated.View>
          </Touchable>
        )}
      />
    </View>
  );
}

const useStyles = themed((colors) => ({
  slider: { paddingTop: Metrics.headerHeight },
  frame: {
    height: Metrics.screenWidth / 2,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space3x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
    ...elevation(2),
    overflow: 'hidden',
  },
  picture: { flex: 1 },
}));
