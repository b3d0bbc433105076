/*
 * Offers buttons that lead to the other ways of finding a car. One flag, `isHome`, decides the set
 * of messages, the choice and order of buttons, their size and the layout. Each entry is a plain
 * object that is spread into a `ShortcutButton`, so a new way needs only an entry and a place in
 * `ways`.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Metrics } from '../../kit/metrics';
import { ShortcutButton } from '../../kit/ShortcutButton';
import { themed } from '../../kit/theme';
import type { Navigation } from '../../shell/navigation/types';
import { useUserFinancialState } from '../financialState';
import { goTo } from '../goTo';

/**
 * Written once and registered for both screens below, so the default wording is the same while
 * each screen has messages of its own.
 */
const texts = {
  recognitionLabel: 'Image Search',
  filterLabel: 'Use Filters',
  budgetLabel: 'Calculate Your Budget',
  searchLabel: 'Show All Cars',
};
const ofSearch = messagesOf('carFinance.screens.CarSearchScreen', texts);
const ofHome = messagesOf('carFinance.screens.RecommendationHomeScreen', texts);

/** The other ways to find a car: by a photo, by its data, by what one can pay; in twos together with the whole list. */
export function DiscoveryShortcuts({ isHome = false }: { isHome?: boolean }) {
  const styles = useStyles();
  const messages = isHome ? ofHome : ofSearch;
  const navigation = useNavigation<Navigation>();
  const { beginBudget } = useUserFinancialState();
  const recognition = {
    icon: 'camera',
    label: messages.recognitionLabel,
    onPress: () => goTo(navigation, 'CarRecognition'),
  };
  const filter = {
    icon: 'filter',
    label: messages.filterLabel,
    onPress: () => goTo(navigation, 'RecommendationFilter'),
  };
  // `as const` keeps `icon` and `iconFont` as literal types, where a plain object would widen them
  // to string.
  const budget = {
    icon: 'wallet',
    iconFont: 'simpleLine',
    label: messages.budgetLabel,
    onPress: () => {
      // Comes before the navigation, so the budget has begun by the time the calculator is asked
      // for.
      beginBudget();
      goTo(navigation, 'BudgetCalculator');
    },
  } as const;
  const all = { icon: 'search', label: messages.searchLabel, onPress: () => goTo(navigation, 'CarSearch') };
  // At home the budget comes second and the whole list last; in the search the list is left out,
  // as it would lead to where one already is.
  const ways = isHome ? [recognition, budget, filter, all] : [recognition, filter, budget];
  return (
    <View style={[styles.row, isHome && styles.grid]}>
      {ways.map((way, index) => (
        <View key={way.label.id} style={isHome ? styles.half : styles.third}>
          <ShortcutButton {...way} index={index} flex={1} isLarge={isHome} />
        </View>
      ))}
    </View>
  );
}

/**
 * A basis of 40% lets two buttons share a line and sends a third to the next, since three would
 * need 120%. `flexGrow` then fills the line. In the search, equal flex puts all three in one row.
 */
const useStyles = themed(() => ({
  row: { flexDirection: 'row', gap: Metrics.space2x, margin: Metrics.space2x },
  grid: { flexWrap: 'wrap' },
  third: { flex: 1 },
  half: { flexGrow: 1, flexBasis: '40%' },
}));
