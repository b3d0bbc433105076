/*
 * Lists new cars that match a typed name together with the filters in the route's params. Typing
 * updates the field at once, but the search follows the settled text, so a request is not tied to
 * each keystroke. The paged list shows the results, the empty and failed messages and the
 * shortcuts above them. A press on a car opens its details with both the model and the variant.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useSettled } from '../../../platform/useSettled';
import { useWhenChanged } from '../../../platform/useWhenChanged';
import { Appear } from '../../kit/Appear';
import { Metrics } from '../../kit/metrics';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { type CarVariantRecord, useCarSearch } from '../catalogue';
import { goTo } from '../goTo';
import { CarSearchItem } from '../kit/CarSearchItem';
import { DiscoveryShortcuts } from '../kit/DiscoveryShortcuts';
import { ExitButtons } from '../kit/ExitButtons';
import { SearchField } from '../kit/SearchField';
import { type CarSearchParams, getFilters } from './filters';

const messages = messagesOf('carFinance.screens.CarSearchScreen', {
  header: 'Car Search',
  description: 'Find the best car for you',
  placeholder: 'Search by name e.g Honda',
  noData: 'There are no options matching your search criteria but you can try different filters',
  failed: 'The cars could not be loaded.',
});

/**
 * How long the typing must rest before the name counts for the search.
 */
const PAUSE_MS = 500;

/** The new cars, narrowed by a name and by what the filter has set. */
export function CarSearchScreen({ navigation, route }: ScreenProps<CarSearchParams>) {
  const [typed, setTyped] = useState('');
  // Trimming comes before settling, so a space typed after 'Honda' gives the same name and no new
  // search.
  const name = typed.trim();
  const settled = useSettled(name, PAUSE_MS) ?? '';
  // With 'Hon' settled and 'Honda' just typed, the query stays 'Hon' until the pause is over. Once
  // the field is emptied, name is '' and the && yields it without waiting.
  const query = name && settled; // a cleared name counts at once, so that new filters don't search with it
  // New filters start with an empty name, so text typed for the earlier ones does not narrow the
  // new results.
  useWhenChanged(route.params, () => setTyped(''));
  // The name is written after the spread, so it wins over a queryCompleteName among the filters.
  // Reload is taken out of the rest because the list below expects it under the name retry.
  const { reload, ...list } = useCarSearch({
    type: 'new',
    filters: { ...getFilters(route.params), queryCompleteName: query },
  });
  // The callback keeps its identity while navigation stays the same, so typing does not hand the
  // list a new row renderer. In a record, id belongs to the variant and carId to the model, and
  // the detail screen gets both.
  const renderItem = useCallback(
    ({ id, carId, ...car }: CarVariantRecord, index: number) => (
      <CarSearchItem
        index={index}
        name={car.completeName}
        price={car.price}
        manufacturer={car.manufacturerName}
        manufacturerLogoUrl={car.manufacturerLogoUrl}
        imageUrl={car.carImageUrl}
        onPress={() => goTo(navigation, 'CarDetail', { carId, carVariantId: id })}
      />
    ),
    [navigation],
  );
  // The screen's own scrolling is off because the paged list scrolls by itself. Taps are set to
  // 'handled' so that a press on a car works at once while the keyboard is open, instead of merely
  // closing it.
  return (
    <Screen
      testID="carSelectScreen"
      navigation={navigation}
      screenHeading={messages.header}
      screenDescription={messages.description}
      useScroll={false}
      contentContainerStyle={styles.body}
      overlay={<ExitButtons />}
    >
      <Appear duration={500} delay={500} style={styles.field}>
        <SearchField label={messages.placeholder} value={typed} onChangeText={setTyped} isLoading={list.fetching} />
      </Appear>
      <PagedList
        list={{ ...list, retry: reload }}
        renderItem={renderItem}
        keyExtractor={({ id }) => String(id)}
        header={<DiscoveryShortcuts />}
        empty={messages.noData}
        failed={messages.failed}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

/**
 * These styles use no colours of the theme, so they are created once outside the component. The
 * bottom padding sits on the list and not on the body, which lets rows scroll right down to the
 * screen's edge.
 */
const styles = StyleSheet.create({
  body: { paddingBottom: 0 },
  field: { marginHorizontal: Metrics.space2x },
  list: { paddingBottom: Metrics.bottomSpacing + Metrics.space4x },
});
