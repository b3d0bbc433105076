/*
 * Lets the customer pick one city out of those that useRewardsCities supplies. LoadedSection
 * covers the loading and the failure, SelectableList the search and the choice. A press stores the
 * item's row as selectedCity, and cityKey turns that stored city back into the key by which the
 * list finds the item again.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { messagesOf } from '../../../platform/messages';
import { ChosenItem, ListItem } from './ListItem';
import { LoadedSection } from './LoadedSection';
import type { Filters } from './query';
import { cityKey, type RewardsCity, useRewardsCities } from './rewardsCities';
import { matching } from './SearchableInput';
import { SelectableList } from './SelectableList';

const messages = messagesOf('app.components.Filters.SelectCities', {
  heading: 'All Cities',
  placeholder: 'Select City',
});

type Props = {
  /**
   * Null once the choice is given up; null and undefined both make the list show.
   */
  value: Pick<Filters, 'selectedCity'>;
  setFilter: (changes: Filters) => void;
  scrollTo: (position: number) => void;
};

/**
 * Each row shows its country, but the search looks at the city alone, so a typed country finds
 * just the cities whose name contains it.
 */
const filter = matching<RewardsCity>(({ city }) => [city]);

/** The city in which points are to be spent. */
export const SelectCities = memo(function SelectCities({ value: { selectedCity }, setFilter, scrollTo }: Props) {
  const cities = useRewardsCities();
  return (
    <LoadedSection heading={messages.heading} source={cities}>
      <SelectableList
        data={cities.data}
        filterFunction={filter}
        itemKey="key"
        sortingKey="city"
        selectedItemKey={selectedCity && cityKey(selectedCity)}
        heading={messages.heading}
        placeholder={messages.placeholder}
        scrollTo={scrollTo}
        renderItem={(item) => (
          <ListItem
            image={item.image}
            heading={item.city}
            subHeading={item.country}
            onPress={() => setFilter({ selectedCity: item.row })}
          />
        )}
        renderSelectedItem={({ city, country }) => (
          <ChosenItem
            icon="map-pin"
            heading={[city, country].filter(Boolean).join(', ')}
            onClear={() => setFilter({ selectedCity: null })}
          />
        )}
      />
    </LoadedSection>
  );
}, equal);
