/*
 * Shows a bottom sheet that edits a copy of a list's filters. The option props decide which of the
 * sections for order, refinement and deal type appear, and each section sends partial changes that
 * are merged into the draft. The caller hears of them only on apply, and then receives the
 * complete draft. Reset and close both put the draft back to the filters that the list passed in.
 */
import equal from 'fast-deep-equal';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { CurrentLocation } from '../../shell/location';
import { type DiscountFlag, getDiscountFlags, type Filters as Query, type SortKey } from '../query';
import { DealTypeSection } from './DealTypeSection';
import { FilterIcons, type RefineKey } from './FilterIcons';
import { RefineResults } from './RefineResults';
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
  /**
   * Counts only while `sortValues` is undefined, for a given list of keys wins over this flag.
   */
  sortType?: boolean;
  /** The filters that are on or off, or with `refineResults` all of them. */
  refineValues?: RefineKey[];
  refineResults?: boolean;
  dealType?: boolean;
  /** Instead of the usual ones. */
  discountFlags?: DiscountFlag[];
};

type Props = FilterSheetOptions & {
  /** The filters as the list has them. */
  value: Query;
  active: boolean;
  closeFilter: () => void;
  /** Given all filters, changed or not. */
  applyFilter: (value: Query) => void;
  currentLocation?: CurrentLocation;
};

/** A copy of the filters to change at leisure; it starts anew when the list itself brings others. */
function useDraft(value: Query) {
  // The draft is what the sheet shows and edits, while `source` remembers the filters it was last
  // started from.
  const [draft, setDraft] = useState(value);
  const [source, setSource] = useState(value);
  // Compared by content, so a parent that renders again with an equal but new object doesn't wipe
  // out unsaved changes. Setting state while rendering makes React repeat the render at once, and
  // storing `source` as well is what ends the repetition.
  if (!equal(source, value)) {
    setSource(value);
    setDraft(value);
  }
  // Merges into the latest draft, so two changes in the same tick both survive. The empty
  // dependency list keeps the function's identity, on which the memoised `sortBy` below relies.
  const change = useCallback((changes: Query) => setDraft((before) => ({ ...before, ...changes })), []);
  // Goes back to the filters of the list, which may well be set, and not to an empty query.
  return { draft, change, reset: () => setDraft(value) };
}

/**
 * Drops keys that the table doesn't have, and passes undefined through so that the caller's `??`
 * can fall back to the on/off option.
 */
const known = <K extends string>(keys: K[] | undefined, table: Record<K, unknown>) =>
  keys?.filter((key) => Object.hasOwn(table, key));

/**
 * A key that the filters lack is still present in the result, with the value undefined: picking df
 * and dv from filters with only df gives both keys.
 */
const pick = <K extends keyof Query>(value: Query, keys: K[]) =>
  Object.fromEntries(keys.map((key) => [key, value[key]])) as Pick<Query, K>;

/** The sheet in which a list is ordered and narrowed. Nothing counts before it is applied. */
export function Filters({ value, active, closeFilter, applyFilter, currentLocation, ...options }: Props) {
  const styles = useStyles();
  const { draft, change, reset } = useDraft(value);
  // Resets first, because the draft outlives a closed sheet and would otherwise show abandoned
  // changes when it opens again.
  const close = () => {
    reset();
    closeFilter();
  };
  // The draft isn't reset here. If the list takes the filters over, they come back as `value` and
  // start the draft anew.
  const apply = () => {
    closeFilter();
    applyFilter(draft);
  };
  return (
    <BottomSheetModal
      visible={active}
      onRequestClose={close}
      heading={messages.headerTitle}
      headerRight={
        <Touchable onPress={reset} style={styles.reset}>
          <FormattedMessage {...messages.resetText} maxFontSizeMultiplier={1.3} style={styles.resetText} />
        </Touchable>
      }
      footer={
        <View style={styles.footer}>
          <Button secondary label={messages.applyFilter} onPress={apply} />
        </View>
      }
    >
      <Sections {...options} value={draft} setFilter={change} currentLocation={currentLocation} />
    </BottomSheetModal>
  );
}

type SectionsProps = FilterSheetOptions &
  Pick<Props, 'currentLocation'> & { value: Query; setFilter: (changes: Query) => void };

function Sections({ value, setFilter, ...options }: SectionsProps) {
  const { sort, refine } = FilterIcons;
  // A given list wins even when it is empty or all its keys are unknown, since an empty array
  // isn't nullish. The section is left out only when neither option asks for it.
  const sortValues = known(options.sortValues, sort) ?? (options.sortType && (Object.keys(sort) as SortKey[]));
  const refineValues =
    known(options.refineValues, refine) ?? (options.refineResults && (Object.keys(refine) as RefineKey[]));
  const sortBy = useCallback((sortType: SortKey) => setFilter({ sortType }), [setFilter]);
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
      {refineValues && <RefineResults fields={refineValues} value={pick(value, refineValues)} setFilter={setFilter} />}
      {options.dealType && (
        <DealTypeSection
          fields={options.discountFlags ?? getDiscountFlags()}
          value={pick(value, ['df', 'dv'])}
          setFilter={setFilter}
        />
      )}
    </>
  );
}

const useStyles = themed((colors) => ({
  reset: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  resetText: { fontSize: 14, fontWeight: '600', color: colors.accentColor },
  footer: {
    paddingHorizontal: Metrics.space2x,
    paddingTop: Metrics.space2x,
    paddingBottom: Metrics.bottomSpacing + Metrics.space2x,
    borderTopWidth: 1,
    borderTopColor: colors.primary1Color,
  },
}));
