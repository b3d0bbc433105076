/*
 * Three memoised sections, each of which picks one record by id from a list that a hook supplies.
 * They share LookupSelect, which puts LoadedSection round a searchable SelectableList and reports
 * a press as the record's id and a clear as a call without an argument. Each section turns that
 * missing id into its own value for "no choice" and hands setFilter an object with just its field.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { messagesOf } from '../../../platform/messages';
import type { LabelText } from '../../kit/Label';
import { useInstalmentCards } from '../cards/instalmentCards';
import { useRewardAssociationList } from '../cards/rewardAssociationList';
import { useBrands } from './brands';
import { ChosenItem, ListItem } from './ListItem';
import { LoadedSection } from './LoadedSection';
import type { LookupRecord } from './lookups';
import type { Filters } from './query';
import { matching } from './SearchableInput';
import { SelectableList } from './SelectableList';

const cardMessages = messagesOf('app.components.Filters.RewardsAssociations', {
  heading: 'On All Cards',
  placeholder: 'Search Cards',
});
const brandMessages = messagesOf('app.components.Filters.BrandsSelect', {
  heading: 'Brands',
  placeholder: 'Search Brands',
});

type SectionProps<K extends keyof Filters> = {
  value: Pick<Filters, K>;
  /**
   * The memo's deep comparison takes functions by identity, so a parent that passes a new
   * setFilter or scrollTo on each render makes the section render each time too.
   */
  setFilter: (changes: Filters) => void;
  scrollTo: (position: number) => void;
};

type Props = {
  source: { fetching: boolean; error: unknown; data: LookupRecord[]; reload: () => void };
  selected?: number | string;
  /** Told nothing when the choice is given up. */
  onChange: (id?: number | string) => void;
  /**
   * Spread into SelectableList as they are, so these two names must stay equal to its props.
   */
  texts: { heading: LabelText; placeholder: LabelText };
  scrollTo: (position: number) => void;
};

/**
 * Built once for all three sections; the typed text is looked for in the name alone.
 */
const filter = matching<LookupRecord>(({ name }) => [name]);

function LookupSelect({ source, selected, onChange, texts, scrollTo }: Props) {
  return (
    <LoadedSection heading={texts.heading} source={source}>
      <SelectableList
        data={source.data}
        filterFunction={filter}
        itemKey="id"
        sortingKey="name"
        selectedItemKey={selected}
        {...texts}
        scrollTo={scrollTo}
        renderItem={({ id, name, image }) => (
          <ListItem image={image} title="defaultCover" heading={name} onPress={() => onChange(id)} />
        )}
        renderSelectedItem={({ name, image }) => (
          <ChosenItem image={image} title="defaultCover" heading={name} onClear={() => onChange()} />
        )}
      />
    </LoadedSection>
  );
}

/** A card that collects points. */
export const RewardsAssociations = memo(function RewardsAssociations(props: SectionProps<'rai'>) {
  // The default parameter turns the clearing call into rai: -1, while a press on id "12" gives
  // rai: 12, as Number makes a string id numeric.
  const { value, setFilter, scrollTo } = props;
  return (
    <LookupSelect
      source={useRewardAssociationList()}
      selected={value.rai}
      onChange={(id = -1) => setFilter({ rai: Number(id) })}
      texts={cardMessages}
      scrollTo={scrollTo}
    />
  );
}, equal);

/** A card that pays by instalments. */
export const InstalmentAssociationsSelect = memo(function InstalmentAssociationsSelect(props: SectionProps<'iai'>) {
  // Unlike rai, iai keeps the id in the type in which the record has it; clearing stores -1 here
  // as well.
  const { value, setFilter, scrollTo } = props;
  return (
    <LookupSelect
      source={useInstalmentCards()}
      selected={value.iai}
      onChange={(id = -1) => setFilter({ iai: id })}
      texts={cardMessages}
      scrollTo={scrollTo}
    />
  );
}, equal);

/** A maker of what is sold by instalments. */
export const BrandsSelect = memo(function BrandsSelect(
  props: SectionProps<'brandId'> & { categoryId: number | string },
) {
  // The category picks which list of makers is loaded. Clearing stores '_all' as the brand; as
  // long as no record has that id, SelectableList finds no chosen item and shows the list again.
  const { value, setFilter, scrollTo, categoryId } = props;
  return (
    <LookupSelect
      source={useBrands({ categoryId })}
      selected={value.brandId}
      onChange={(id = '_all') => setFilter({ brandId: id })}
      texts={brandMessages}
      scrollTo={scrollTo}
    />
  );
}, equal);
