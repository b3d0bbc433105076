/*
 * Renders cards in a horizontal strip, each with a picture, an optional logo, a title and perhaps
 * a subtitle. While showLoader is set a skeleton takes its place, whatever data holds. A press
 * hands the whole card back to the caller, who decides where it leads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Appear } from '../../kit/Appear';
import { HorizontalScroller } from '../../kit/HorizontalScroller';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { SkeletonStrip } from '../../kit/SkeletonStrip';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed, usePalette } from '../../kit/theme';

export type DealCard = {
  /**
   * Serves as the React key, so it must be unique within a strip.
   */
  key: string;
  backgroundImage?: string;
  /** The logo over the background. */
  primaryImage?: string;
  /**
   * Without a title its text element is still rendered, but empty; a missing subtitle leaves out
   * its line altogether.
   */
  title?: string;
  subtitle?: string;
};

/**
 * Generic so that onPress returns the caller's own type: extra fields on a card, such as an id,
 * are there again without a cast.
 */
type Props<Card extends DealCard> = {
  data: Card[];
  onPress: (card: Card) => void;
  showLoader: boolean;
};

/** A strip of deals as tall pictures. */
export function DealScroller<Card extends DealCard>({ data, onPress, showLoader }: Props<Card>) {
  const styles = useStyles();
  // The gradient goes from the first colour at the top to the second at the bottom, so the picture
  // darkens towards the logo. The hook stands before the early return because hooks must run in
  // the same order at each render.
  const { transparentBlack, translucentBlack } = usePalette();
  // The height of 165 is that of the frame in the styles, so the strip hardly jumps when the deals
  // arrive; change both together.
  if (showLoader) return <SkeletonStrip width={110} height={165} lines={2} />;
  return (
    <HorizontalScroller scrollerContentStyle={styles.strip}>
      {data.map((card) => (
        <Appear key={card.key}>
          <Touchable onPress={() => onPress(card)} style={styles.card}>
            <View style={styles.frame}>
              <Image
                uri={card.backgroundImage}
                title="defaultCover"
                resizeMode="cover"
                style={StyleSheet.absoluteFill}
              />
              <LinearGradient colors={[transparentBlack, translucentBlack]} style={StyleSheet.absoluteFill} />
              {card.primaryImage ? <Image uri={card.primaryImage} resizeMode="cover" style={styles.logo} /> : null}
            </View>
            <Text numberOfLines={2} style={styles.title}>
              {card.title}
            </Text>
            {card.subtitle ? (
              <Text numberOfLines={1} style={styles.subtitle}>
                {card.subtitle}
              </Text>
            ) : null}
          </Touchable>
        </Appear>
      ))}
    </HorizontalScroller>
  );
}

/**
 * The picture and the gradient fill the frame absolutely, which leaves the logo alone in the
 * layout, and flex-end puts it at the bottom. Hiding the overflow cuts the picture to the rounded
 * corners.
 */
const useStyles = themed((colors) => ({
  strip: { gap: Metrics.space2x },
  card: { width: 116 },
  frame: {
    height: 165,
    justifyContent: 'flex-end',
    marginBottom: Metrics.space1x,
    padding: Metrics.space1x,
    overflow: 'hidden',
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
  },
  logo: {
    width: 48,
    height: 48,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.white,
  },
  title: { fontSize: textSize.text, lineHeight: 20, fontWeight: '500', color: colors.textBlack },
  subtitle: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
}));
