import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useFormattedMessage } from '../../../kit/FormattedMessage';
import { GradientFooter } from '../../../kit/GradientFooter';
import { IconButton } from '../../../kit/IconButton';
import { Metrics } from '../../../kit/metrics';
import { themed, usePalette, withoutInk } from '../../../kit/theme';
import { AppliedChips, type FilterBarQuery, shownFilters } from './chipContent';
import { FilterChip } from './FilterChip';
import { messages } from './messages';

export type FilterBarProps = FilterBarQuery & {
  /** The list's own count; without it the bar counts. */
  filtersCount?: number;
  /** Opens the filters. */
  onPress: () => void;
  onCancel: () => void;
  onSingleCancel: (key: string) => void;
  /** Offers the filters while none is applied. */
  isEditable?: boolean;
};

/** The beginning of the row comes back into sight with each change of the filters. */
export function useChipRow(keys: string[]) {
  const row = useRef<ScrollView>(null);
  const toStart = () => row.current?.scrollTo({ x: 0, y: 0, animated: true });
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the filters
  useEffect(toStart, [keys.join()]);
  return row;
}

/** The applied filters, floating over the end of a list. */
export function FilterBar({ filtersCount, onPress, onCancel, isEditable = true, ...bar }: FilterBarProps) {
  const styles = useStyles();
  const { headerBackgroundDark } = usePalette();
  const clear = useFormattedMessage(messages.clear);
  const keys = shownFilters(bar);
  const row = useChipRow(keys);
  if (!(filtersCount || keys.length))
    return isEditable ? <GradientFooter onPress={onPress} label={messages.filters} icon="filter" /> : null;
  return (
    <GradientFooter>
      <View style={styles.row}>
        <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          <AppliedChips {...bar}>
            {(content, cancel) => <FilterChip {...content} onPress={onPress} onCancel={cancel} />}
          </AppliedChips>
        </ScrollView>
        {/* Chips pass under the button, rather than end at it. */}
        <LinearGradient
          pointerEvents="none"
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          colors={[withoutInk(headerBackgroundDark), headerBackgroundDark]}
          style={styles.edge}
        />
      </View>
      <IconButton icon="x" elevated={false} accessibilityLabel={clear} onPress={onCancel} />
    </GradientFooter>
  );
}

const EDGE = 12; // a wider one hides the "x" of a last chip that just fits

const useStyles = themed(() => ({
  row: { flexShrink: 1 },
  chips: { gap: Metrics.space1x, paddingRight: EDGE },
  edge: { position: 'absolute', top: 0, right: 0, bottom: 0, width: EDGE },
}));
