/*
 * Shows items as small framed pictures with a title, and optionally a subtitle and a badge, inside
 * a `HorizontalScroller`. While `showLoader` is true, a skeleton strip with pictures of the same
 * size takes its place, whatever `data` holds. A press anywhere on an item calls that item's own
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Appear } from './Appear';
import { HorizontalScroller } from './HorizontalScroller';
import { Image } from './Image';
import { Metrics } from './metrics';
import { SkeletonStrip } from './SkeletonStrip';
import { Text, textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

type ScrollerItem = {
  key: string | number;
  /**
   * When it is missing or fails to load, `Image` turns to the `logoThumb` picture, since it gets
   * that title along with the address.
   */
  image?: string;
  title?: string;
  subtitle?: string;
  /** Lies on the picture's corner. */
  badge?: ReactNode;
  onPress: () => void;
};

/**
 * Empty data without the loader still renders the scroller, just with nothing in it; a caller that
 * wants a notice has to draw it.
 */
type Props = {
  data: ScrollerItem[];
  showLoader: boolean;
};

/** A strip of small pictures with their names. */
export function ItemScroller({ data, showLoader }: Props) {
  // Has to come before the early return, so that the hooks run in the same order when `showLoader`
  // changes.
  const styles = useStyles();
  if (showLoader) return <SkeletonStrip width={SIDE} height={SIDE} lines={1} />;
  return (
    <HorizontalScroller>
      {data.map(({ key, image, title, subtitle, badge, onPress }) => (
        <Appear key={key}>
          <Touchable onPress={onPress} style={styles.item}>
            <View style={styles.frame}>
              <Image uri={image} title="logoThumb" resizeMode="cover" style={styles.picture} />
            </View>
            {badge ? <View style={styles.badge}>{badge}</View> : null}
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {subtitle ? (
              <Text numberOfLines={1} style={styles.subtitle}>
                {subtitle}
              </Text>
            ) : null}
          </Touchable>
        </Appear>
      ))}
    </HorizontalScroller>
  );
}

/**
 * Used above its declaration, which works because the component reads it only when it renders. The
 * item's width and the badge's `top` are set by hand to suit it: 84 within 112 leaves 14 on either
 * side, so a new side calls for new values there too.
 */
const SIDE = 84;

/**
 * `frame` clips the picture to its rounded corners. The badge lies outside the frame, as a child
 * of the item, so it isn't cut off and its offsets count from the item's edges.
 */
const useStyles = themed((colors) => ({
  item: { width: 112, alignItems: 'center', paddingHorizontal: Metrics.space1x, paddingVertical: Metrics.space1x },
  frame: {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  picture: { flex: 1 },
  badge: { position: 'absolute', top: 54, right: 4 },
  title: {
    marginTop: Metrics.space2x,
    fontSize: textSize.body,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.textBlack,
  },
  subtitle: { fontSize: textSize.caption, lineHeight: 15, textAlign: 'center', color: colors.textGrey },
}));
