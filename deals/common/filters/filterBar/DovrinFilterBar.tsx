/*
 * Lays out one scrolling row: a chip for the order, the chips of the applied filters, and a chip
 * that opens the filters. No filter state is kept here; the row is worked out from `query` on each
 * render, and a press on an applied chip hands its key to `onSingleCancel`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, View } from 'react-native';
import { Metrics } from '../../../kit/metrics';
import { themed, usePalette } from '../../../kit/theme';
import { FilterIcons, SortByMessages } from '../FilterIcons';
import { SORT_TRENDING } from '../query';
import { AnimatedChip } from './AnimatedChip';
import { AppliedChips, shownFilters } from './chipContent';
import { type FilterBarProps, useChipRow } from './FilterBar';
import { messages } from './messages';

/**
 * The row has no button that clears everything, and it is drawn with or without filters, so these
 * two props have no use here.
 */
type Props = Omit<FilterBarProps, 'onCancel' | 'isEditable'> & { onSortPress: () => void };

/** The order, the applied filters and the way to more of them, in one row. A press takes a filter off. */
export function DovrinFilterBar({ filtersCount, onPress, onSortPress, ...bar }: Props) {
  const styles = useStyles();
  const { screenBackground, transparent } = usePalette();
  // These keys decide when the row scrolls back, whether the last chip is selected and whether the
  // fade is drawn. `sortType` is not among them, so a new order alone changes none of the three.
  const keys = shownFilters(bar);
  const row = useChipRow(keys);
  const sort = bar.query?.sortType ?? SORT_TRENDING;
  return (
    <View style={styles.bar}>
      <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <AnimatedChip
          selected
          label={SortByMessages[sort]}
          icon={FilterIcons.sort[sort]}
          after="chevron-down"
          onPress={onSortPress}
        />
        <AppliedChips {...bar}>
          {(content, cancel) => <AnimatedChip {...content} selected onPress={cancel} />}
        </AppliedChips>
        <AnimatedChip
          selected={Boolean(filtersCount || keys.length)}
          label={messages.filterLabel}
          icon={{ icon: 'filter' }}
          onPress={onPress}
        />
      </ScrollView>
      {keys.length > 0 && (
        <LinearGradient
          pointerEvents="none"
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          colors={[transparent, screenBackground]}
          style={styles.edge}
        />
      )}
    </View>
  );
}

const useStyles = themed(() => ({
  bar: { zIndex: 1 },
  row: { paddingHorizontal: Metrics.space2x },
  edge: { position: 'absolute', top: 0, bottom: 0, right: 0, width: Metrics.space6x },
}));
