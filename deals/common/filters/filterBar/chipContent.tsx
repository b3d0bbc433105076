import type { ComponentType, ReactNode } from 'react';
import { FormattedMessage } from '../../../kit/FormattedMessage';
import type { LabelProps, LabelText } from '../../../kit/Label';
import { Text } from '../../../kit/Text';
import { useAssociations } from '../../cards/associations';
import { useInstalmentCards } from '../../cards/instalmentCards';
import { useRewardAssociationList } from '../../cards/rewardAssociationList';
import { useBrands } from '../brands';
import type { FilterIcon } from '../FilterIcons';
import type { LookupRecord } from '../lookups';
import { appliedFilters, type Filters } from '../query';
import { dealMessages, lookupMessages, messages, switchMessages } from './messages';

export type ChipContent = {
  label: LabelText;
  image?: string;
  icon?: FilterIcon;
  /** No name was found for the filter's id. A press on the chip then takes the filter off. */
  isUnknown?: boolean;
};

/** What a bar knows of its list. */
export type FilterBarQuery = {
  query?: Filters;
  /** The filters of the list with their values at rest; others have no place in the bar. */
  defaultFilters?: object;
  categoryId?: string;
};

/** The filters in the order of the query; the order itself is no filter. */
export function shownFilters({ query = {}, defaultFilters = {} }: FilterBarQuery): string[] {
  const isShown = ([key, value]: [string, unknown]) =>
    value && Object.hasOwn(defaultFilters, key) && key !== 'sortType';
  return Object.entries(appliedFilters(query, defaultFilters)).flatMap((entry) => (isShown(entry) ? entry[0] : []));
}

const rangeText = (range: unknown) => String(range ?? '').replace('-', ' - ');

/** "north-nazimabad" and "northNazimabad" are "North Nazimabad". */
export const startCase = (name = '') =>
  name
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** What the chip of a filter says, when that needs nobody else's data. */
export function chipContent(key: string, query: Filters): ChipContent | undefined {
  if (Object.hasOwn(switchMessages, key)) return { label: switchMessages[key as keyof typeof switchMessages] };
  switch (key) {
    case 'query':
      // The translated text is only "Searching:", so the words that are searched for are added here.
      return {
        label: (props: LabelProps) => (
          <Text {...props}>
            <FormattedMessage {...messages.queryLabel} values={{ query: '' }} isFragment />
            {query.query}
          </Text>
        ),
      };
    case 'branchId':
      return query.branchName ? { label: startCase(query.branchName) } : undefined;
    case 'address':
      return { label: { ...messages.addressLabel, values: { address: query.address?.description } } };
    case 'activeAmenityIds':
      return { label: { ...messages.amenities, values: { count: query.activeAmenityIds?.length } } };
    case 'df': {
      const message = dealMessages[String(query.df) as keyof typeof dealMessages];
      const range = query.dv && `${rangeText(query.dv)}%`;
      return message && { label: { ...message, values: { range } } };
    }
    case 'selectedCity':
      return query.selectedCity
        ? { label: query.selectedCity.city, icon: { icon: 'location-pin', font: 'simpleLine' } }
        : undefined;
    case 'prv':
    case 'iprv':
      return { label: rangeText(query[key]) };
  }
}

type LookupProps = Pick<FilterBarQuery, 'categoryId'> & {
  value: unknown;
  children: (content: ChipContent) => ReactNode;
};

function CardOf({ value, children }: LookupProps) {
  const { data } = useAssociations();
  const card = data.find(({ associationId }) => associationId === Number(value));
  return card ? children({ label: card.typeName ?? '', image: card.image }) : null;
}

const contentOf = (data: LookupRecord[], value: unknown): ChipContent | undefined => {
  const found = data.find(({ id }) => String(id) === String(value));
  return found && { label: found.name, image: found.image };
};

function RewardCardOf({ value, children }: LookupProps) {
  const content = contentOf(useRewardAssociationList().data, value);
  return content ? children(content) : null;
}

function InstalmentCardOf({ value, children }: LookupProps) {
  const content = contentOf(useInstalmentCards().data, value);
  return content ? children(content) : null;
}

function BrandOf({ categoryId, value, children }: LookupProps) {
  const { fetching, data } = useBrands({ categoryId });
  return children(
    contentOf(data, value) ??
      (fetching ? { label: lookupMessages.loadingLabel } : { label: lookupMessages.noResult, isUnknown: true }),
  );
}

/** Filters that hold the id of something whose name has to be looked up. */
const lookups: { [key: string]: ComponentType<LookupProps> } = {
  ai: CardOf,
  rai: RewardCardOf,
  iai: InstalmentCardOf,
  brandId: BrandOf,
};

type Props = FilterBarQuery & {
  onSingleCancel: (key: string) => void;
  children: (content: ChipContent, cancel: () => void) => ReactNode;
};

/** A chip for each applied filter, the search text first. */
export function AppliedChips({ onSingleCancel, children, ...bar }: Props) {
  const { query = {}, categoryId } = bar;
  const keys = shownFilters(bar);
  const ordered = [...keys.filter((key) => key === 'query'), ...keys.filter((key) => key !== 'query')];
  return ordered.map((key) => {
    const cancel = () => onSingleCancel(key);
    const Lookup = lookups[key];
    if (Lookup)
      return (
        <Lookup key={key} value={query[key as keyof Filters]} categoryId={categoryId}>
          {(content) => children(content, cancel)}
        </Lookup>
      );
    const content = chipContent(key, query);
    return content && <Chip key={key}>{children(content, cancel)}</Chip>;
  });
}

const Chip = ({ children }: { children: ReactNode }) => children;
