/*
 * Switches between two bars by the count of filters: two equal buttons for order and filters while
 * it is zero, and `FilterBar` otherwise. Presses are passed straight to the caller, which holds
 * the query.
 */
import { View } from 'react-native';
import { elevation } from '../../../kit/elevation';
import { Icon } from '../../../kit/Icon';
import { Label, type LabelText } from '../../../kit/Label';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { messages as listing } from '../../entities/messages';
import { type FilterIcon, FilterIcons, SortByMessages } from '../FilterIcons';
import { SORT_TRENDING } from '../query';
import { FilterBar, type FilterBarProps } from './FilterBar';

type Props = FilterBarProps & { onSortPress: () => void };

/**
 * The order and the way to the filters; once a filter is applied, the bar with the applied filters takes their place.
 */
export function ListingFilterBar({ onSortPress, ...bar }: Props) {
  // Stands before the early return, so that this hook runs on each render, whichever bar is shown.
  const styles = useStyles();
  // `onSortPress` has been taken out of `bar` already, so `FilterBar` gets its own props alone.
  if (bar.filtersCount) return <FilterBar {...bar} />;
  // A query without an order still needs a label and an icon, so it falls back to trending.
  const sort = bar.query?.sortType ?? SORT_TRENDING;
  return (
    <View style={styles.bar}>
      <Choice label={SortByMessages[sort]} icon={FilterIcons.sort[sort]} onPress={onSortPress} />
      <View style={styles.line} />
      <Choice label={listing.filters} icon={{ icon: 'sliders' }} onPress={bar.onPress} />
    </View>
  );
}

/**
 * `flex: 1` gives both choices the same width however long their labels are, and the label shrinks
 * to fit beside its icon.
 */
function Choice({ label, icon, onPress }: { label: LabelText; icon: FilterIcon; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.choice}>
      <Icon name={icon.icon} font={icon.font} style={styles.icon} />
      <Label text={label} numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.label} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  bar: { zIndex: 1, flexDirection: 'row', height: 50, backgroundColor: colors.white, ...elevation(2) },
  line: { width: 1, marginVertical: Metrics.space2x, backgroundColor: colors.primaryColorDark },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Metrics.space1x },
  icon: { fontSize: 16, color: colors.textBlack },
  label: { flexShrink: 1, fontSize: textSize.text, fontWeight: '600', color: colors.textBlack },
}));
