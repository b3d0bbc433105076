/*
 * Shows the bottom sheet in which a list's order and filters are set. The sheet works on a draft:
 * sections send partial changes, `useDraft` merges them, and only the apply button hands the full
 * result to the list. The options and a few feature switches decide which sections appear.
 * Sections compare or receive narrow slices of the draft, so the callbacks passed to them have to
 * keep their identity between drawings.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useWhenChanged } from '../../../platform/useWhenChanged';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { showBrands, showRewardsAssociations, showRewardsCities } from '../../shell/features';
import { AmenitiesSection } from './AmenitiesSection';
import { CardsAndOffersSection } from './CardsAndOffersSection';
import { DealTypeSection } from './DealTypeSection';
import { FilterIcons, type RefineKey } from './FilterIcons';
import { BrandsSelect, InstalmentAssociationsSelect, RewardsAssociations } from './LookupSections';
import { PaymentRangeSelect } from './PaymentRangeSelect';
import { Places, type PlacesProps } from './Places';
import {
  type Area,
  type DiscountFlag,
  getDiscountFlags,
  type Filters as Query,
  SORT_DISTANCE,
  SORT_TRENDING,
  type SortKey,
} from './query';
import { RefineResults } from './RefineResults';
import { SelectCities } from './SelectCities';
import { SortBySection } from './SortBySection';

const messages = messagesOf('app.components.Filters', {
  headerTitle: 'List Settings',
  resetText: 'RESET',
  applyFilter: 'Apply Filter',
});

/** Which sections a list's sheet has. */
export type FilterSheetOptions = {
  /** The orders to choose from, or with `sortType` all of them. */
  sortValues?: SortKey[];
  sortType?: boolean;
  /** The filters that are on or off, or with `refineResults` all of them. */
  refineValues?: RefineKey[];
  refineResults?: boolean;
  dealType?: boolean;
  /** Instead of the usual ones. */
  discountFlags?: DiscountFlag[];
  /** The cards and memberships of the city. */
  associations?: boolean;
  searchByArea?: boolean;
  /** The facilities of the entity. */
  amenities?: boolean;
  /**
   * The facilities section needs both this id and the name; if either is missing it is left out.
   */
  entityId?: number | string;
  entityName?: string;
  /** What the catalogues have: `brands` are those of the category. */
  paymentRange?: boolean;
  cities?: boolean;
  rewardsAssociations?: boolean;
  instalmentAssociations?: boolean;
  brands?: boolean;
  /**
   * Narrows the brands; without it they are asked for with "_all".
   */
  categoryId?: number | string;
};

type Props = FilterSheetOptions & {
  /** The filters as the list has them. */
  value: Query;
  active: boolean;
  closeFilter: () => void;
  /** Given all filters, changed or not. */
  applyFilter: (value: Query) => void;
};

/** A copy of the filters to change at leisure; it starts anew each time the sheet opens or closes. */
function useDraft(value: Query, active: boolean) {
  const [draft, setDraft] = useState(value);
  // Goes back to the filters that the list has now, not to none. The reset button thus undoes just
  // what has not been applied.
  const reset = () => setDraft(value);
  // Tied to `active` and not to `value`: new filters from outside leave a draft alone while the
  // sheet stays open.
  useWhenChanged(active, reset);
  // Merges into the latest draft, so two changes in a row are both kept: `{ df: 1 }` and then `{
  // dv: '10,20' }` end up side by side. The empty dependency list keeps the function the same for
  // the memoized sections.
  const change = useCallback((changes: Query) => setDraft((before) => ({ ...before, ...changes })), []);
  return { draft, change, reset };
}

/**
 * Drops keys that the table lacks: ['trending', 'other'] becomes ['trending'] for the orders.
 * Without a list the result is undefined, which lets the caller fall back to all keys; an empty
 * list stays empty and does not fall back. `hasOwn` keeps inherited names such as "toString" out.
 */
const known = <K extends string>(keys: K[] | undefined, table: Record<K, unknown>) =>
  keys?.filter((key) => Object.hasOwn(table, key));

/**
 * Builds a new object on each call, so a section gains from it only if it compares its props by
 * content, as those wrapped with `equal` do.
 */
const pick = <K extends keyof Query>(value: Query, keys: K[]) =>
  Object.fromEntries(keys.map((key) => [key, value[key]])) as Pick<Query, K>;

/**
 * The wait before scrolling, in milliseconds.
 */
const SCROLL_MS = 1000;

/** Brings a part of the sheet into view once the keyboard has come. */
function useScrollTo() {
  const sheet = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a scroll that is still waiting when the sheet's component goes away.
  useEffect(() => () => clearTimeout(timer.current), []);
  const scrollTo = useCallback((y: number) => {
    // Only the last request counts: moving to another field within the second replaces the earlier
    // target.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => sheet.current?.scrollTo({ x: 0, y, animated: true }), SCROLL_MS);
  }, []);
  return { sheet, scrollTo };
}

/** The sheet in which a list is ordered and narrowed. Nothing counts before it is applied. */
export function Filters({ value, active, closeFilter, applyFilter, ...options }: Props) {
  const styles = useStyles();
  const { draft, change, reset } = useDraft(value, active);
  // Set by the area search through `onFind`. While it is true the apply button is disabled, so the
  // filters can't be applied in the middle of a search.
  const [isFindingArea, setIsFindingArea] = useState(false);
  const { sheet, scrollTo } = useScrollTo();
  // Closing resets the draft, yet nothing is lost: `draft` here is the value from the drawing in
  // which the button was pressed, so `applyFilter` still gets the customer's changes.
  const apply = () => {
    closeFilter();
    applyFilter(draft);
  };
  return (
    <BottomSheetModal
      visible={active}
      onRequestClose={closeFilter}
      scrollRef={sheet}
      heading={messages.headerTitle}
      headerRight={
        <Touchable onPress={reset} style={styles.reset}>
          <FormattedMessage {...messages.resetText} maxFontSizeMultiplier={1.3} style={styles.resetText} />
        </Touchable>
      }
      footer={
        <View style={styles.footer}>
          <Button secondary label={messages.applyFilter} disabled={isFindingArea} onPress={apply} />
        </View>
      }
    >
      <Sections {...options} value={draft} setFilter={change} scrollTo={scrollTo} onFindArea={setIsFindingArea} />
    </BottomSheetModal>
  );
}

type SectionsProps = FilterSheetOptions & {
  value: Query;
  setFilter: (changes: Query) => void;
  scrollTo: (position: number) => void;
  onFindArea: PlacesProps['onFind'];
};

/** Each section gets only the filters that it shows, so that a change in one section doesn't draw the others anew. */
function Sections({ value, setFilter, scrollTo, onFindArea, ...options }: SectionsProps) {
  // The two tables give both the known keys and, through the order of their entries, the order of
  // the full choice.
  const { sort, refine } = FilterIcons;
  const { entityId, entityName, categoryId = '_all', discountFlags = getDiscountFlags() } = options;
  // An explicit list wins over `sortType`. With neither, the value is falsy and the section is not
  // drawn.
  const sortValues = known(options.sortValues, sort) ?? (options.sortType && (Object.keys(sort) as SortKey[]));
  const refineValues =
    known(options.refineValues, refine) ?? (options.refineResults && (Object.keys(refine) as RefineKey[]));
  const sortBy = useCallback((sortType: SortKey) => setFilter({ sortType }), [setFilter]);
  // An area brings the order by distance with it, and giving the area up returns to trending,
  // whatever the order was before. While an area is set, the order section is disabled, so the two
  // stay in step.
  const setArea = useCallback(
    (address: Area | null = null) => setFilter({ address, sortType: address ? SORT_DISTANCE : SORT_TRENDING }),
    [setFilter],
  );
  // For the sections that take both a setter and a way to scroll themselves into view.
  const common = { setFilter, scrollTo };
  // The facilities use a ternary with null since an `entityId` of 0 would otherwise end up as a
  // bare 0 among the views, which React Native can't draw outside a text.
  return (
    <>
      {sortValues && (
        <SortBySection
          fields={sortValues}
          active={value.sortType}
          setFilter={sortBy}
          disable={Boolean(value.address)}
        />
      )}
      {options.associations && <CardsAndOffersSection value={pick(value, ['ai'])} setFilter={setFilter} />}
      {refineValues && <RefineResults fields={refineValues} value={pick(value, refineValues)} setFilter={setFilter} />}
      {options.searchByArea && (
        <Places value={value.address} setFilter={setArea} scrollTo={scrollTo} onFind={onFindArea} />
      )}
      {options.dealType && (
        <DealTypeSection fields={discountFlags} value={pick(value, ['df', 'dv'])} setFilter={setFilter} />
      )}
      {options.amenities && entityId && entityName ? (
        <AmenitiesSection
          entityId={entityId}
          entityName={entityName}
          activeAmenityIds={value.activeAmenityIds}
          setFilter={setFilter}
        />
      ) : null}
      {options.paymentRange && <PaymentRangeSelect value={pick(value, ['iprv'])} setFilter={setFilter} />}
      {options.cities && showRewardsCities() && <SelectCities {...common} value={pick(value, ['selectedCity'])} />}
      {options.rewardsAssociations && showRewardsAssociations() && (
        <RewardsAssociations {...common} value={pick(value, ['rai'])} />
      )}
      {options.instalmentAssociations && <InstalmentAssociationsSelect {...common} value={pick(value, ['iai'])} />}
      {options.brands && showBrands() && (
        <BrandsSelect {...common} value={pick(value, ['brandId'])} categoryId={categoryId} />
      )}
    </>
  );
}

const useStyles = themed((colors) => ({
  reset: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  resetText: { fontSize: textSize.body, fontWeight: '600', color: colors.accentColor },
  footer: {
    paddingHorizontal: Metrics.space2x,
    paddingTop: Metrics.space2x,
    paddingBottom: Metrics.bottomSpacing + Metrics.space2x,
    borderTopWidth: 1,
    borderTopColor: colors.primary1Color,
  },
}));
