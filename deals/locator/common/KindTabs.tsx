import { Animated, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { getInvertColor, themed } from '../../kit/theme';
import type { Kind } from './kinds';

export type KindTabsProps = { kinds: Kind[]; activeId?: number; onChange: (id: number) => void };

/** The kinds of places in equal parts of a band. */
export function KindTabs({ kinds, activeId, onChange }: KindTabsProps) {
  const styles = useStyles();
  const width = Metrics.screenWidth / Math.max(1, kinds.length);
  const index = Math.max(
    0,
    kinds.findIndex(({ id }) => id === activeId),
  );
  const left = useAnimated(index * width, 300);
  if (!kinds.length) return null;
  return (
    <View accessibilityRole="tablist" style={styles.band}>
      {kinds.map(({ id, title }) => (
        <Touchable
          key={id}
          accessibilityRole="tab"
          aria-selected={id === activeId}
          onPress={() => {
            if (id !== activeId) onChange(id);
          }}
          style={styles.tab}
        >
          <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.title, id !== activeId && styles.beside]}>
            {title}
          </Text>
        </Touchable>
      ))}
      <Animated.View pointerEvents="none" style={[styles.mark, { width, transform: [{ translateX: left }] }]} />
    </View>
  );
}

const useStyles = themed((colors) => {
  const ink = getInvertColor(colors.accentColorDark);
  return {
    band: { flexDirection: 'row', height: 50, backgroundColor: colors.accentColorDark },
    tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Metrics.space1x },
    title: { fontSize: textSize.body, fontWeight: '600', color: ink },
    beside: { opacity: 0.8 },
    mark: { position: 'absolute', left: 0, bottom: 0, height: 3, backgroundColor: ink },
  };
});
