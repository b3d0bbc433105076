import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { useScrollRest } from '../../../platform/screen/scrollRest';
import { Appear } from '../../kit/Appear';
import type { Message } from '../../kit/FormattedMessage';
import { Label } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Pager } from '../../kit/Pager';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { CARD_HEIGHT, CardPicture } from './CardPicture';

/** How far the content moves up into the picture's place. */
const CONTENT_TOP = CARD_HEIGHT + 24;
/** Content that has come to rest beyond this hides the picture. */
const THRESHOLD = 12;

/** What a tab's scrolling content needs to know; `useReading` makes its properties of it. */
export type Reading = { isHidden: boolean; foot: number; onRest: (offset: number) => void };
export type CardTab = { heading: Message; render: (reading: Reading) => ReactNode };

/** For the list or the scroll view of a tab. */
export const useReading = ({ isHidden, foot, onRest }: Reading) => ({
  ...useScrollRest(onRest),
  // Makes up for the room that the hidden picture leaves. Otherwise short content would slide back to its beginning,
  // and the picture would come back at once.
  contentContainerStyle: { paddingBottom: foot + Metrics.bottomSpacing + (isHidden ? CONTENT_TOP : 0) },
});

type Props = {
  image?: string;
  tabs: CardTab[];
  /** Height of what lies over the end of the content, such as buttons. */
  foot: number;
};

/** A card's picture over tabs that tell of the card. When a tab is scrolled down, the tabs take the picture's place. */
export function CardTabs({ image, tabs, foot }: Props) {
  const styles = useStyles();
  const [isHidden, setIsHidden] = useState(false);
  const [index, setIndex] = useState(0);
  const top = useAnimated(isHidden ? 0 : CONTENT_TOP, 300, { useNativeDriver: false }); // margins have no native driver
  const reading = { isHidden, foot, onRest: (offset: number) => setIsHidden(offset > THRESHOLD) };
  return (
    <View style={styles.card}>
      <Animated.View
        pointerEvents="none"
        style={[styles.picture, { opacity: top.interpolate({ inputRange: [0, CONTENT_TOP], outputRange: [0, 1] }) }]}
      >
        <Appear from="below" duration={300}>
          <CardPicture image={image} />
        </Appear>
      </Animated.View>
      {tabs.length > 0 && (
        <Animated.View style={[styles.tabs, { marginTop: top }]}>
          <View accessibilityRole="tablist" style={styles.bar}>
            {tabs.map(({ heading }, at) => (
              <Touchable
                key={heading.id}
                accessibilityRole="tab"
                aria-selected={at === index}
                onPress={() => setIndex(at)}
                style={[styles.tab, at === index && styles.active]}
              >
                <Label text={heading} numberOfLines={1} style={[styles.label, at === index && styles.inFront]} />
              </Touchable>
            ))}
          </View>
          <Pager page={index} count={tabs.length} onPage={setIndex} renderPage={(at) => tabs[at]?.render(reading)} />
        </Animated.View>
      )}
    </View>
  );
}

const useStyles = themed((colors) => ({
  card: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  tabs: { flex: 1 },
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.primary1Color },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
  active: { borderBottomColor: colors.accentColor },
  label: { fontSize: textSize.text, fontWeight: '500', color: colors.textGrey },
  inFront: { color: colors.textBlack },
}));
