/*
 * Lists the branches of a place in one of two layouts, which a template loader chooses between.
 * Both layouts call useBranchListing once and pass its result down as "listing", so the search,
 * the list, the filter sheet and the call sheet work on the same state. Frame holds what the
 * layouts share, and each layout adds its own controls above the list. A control changes the query
 * or opens a sheet through the listing, and the list follows from the new query.
 */
import { useCallback } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { number, text } from '../../../platform/read';
import { useLatest } from '../../../platform/useLatest';
import { BranchListItem } from '../../common/branches/BranchListItem';
import type { BranchRecord } from '../../common/branches/record';
import { EntityCall } from '../../common/entities/EntityCall';
import { listed } from '../../common/entities/record';
import { SortByMessages } from '../../common/filters/FilterIcons';
import { Filters } from '../../common/filters/Filters';
import { AnimatedChip } from '../../common/filters/filterBar/AnimatedChip';
import { FilterBar } from '../../common/filters/filterBar/FilterBar';
import { defaultFilters, REFINE_OPEN_NOW, SORT_ALPHABETICAL, SORT_DISTANCE } from '../../common/filters/query';
import { Icon } from '../../kit/Icon';
import { Label } from '../../kit/Label';
import { LoadFailure } from '../../kit/LoadFailure';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { TypeAheadSearch } from '../../kit/TypeAheadSearch';
import { templateLoader } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { BRANCHES } from '../../shell/typeAhead';
import { type BranchListing, type BranchListingParams, useBranchListing } from './useBranchListing';

const messages = messagesOf('app.screens.BranchListingScreen', {
  header: 'Branches',
  searchBranches: 'Search Branches',
  openNowLabel: 'Open Now',
  failed: 'The branches could not be loaded.',
  empty: 'No items for desired filter.',
});

type Props = ScreenProps<BranchListingParams>;

/**
 * The two layouts may stand further down because function declarations are hoisted. Written as
 * const arrow functions they would not be initialised yet when this line runs.
 */
const Listing = templateLoader<Props>('branchListing', { dovrin: DovrinListing }, DefaultListing);

/** The branches of a place, by name or the nearest first. For another place the listing begins anew. */
export const BranchListingScreen = (props: Props) => <Listing key={props.route.params?.entityId} {...props} />;

/**
 * Here "open now" is a choice in the filter sheet, by way of refineValues, and the bar in the
 * footer shows the query. The bar can drop a single filter or clear them all, and both lead back
 * to the usual values.
 */
function DefaultListing(props: Props) {
  const styles = useStyles();
  const listing = useBranchListing(props);
  const { query, showSheet, clear, drop } = listing;
  return (
    <Frame
      listing={listing}
      refineValues={[REFINE_OPEN_NOW]}
      footer={
        <FilterBar
          query={query}
          defaultFilters={defaultFilters}
          onPress={() => showSheet(true)}
          onCancel={clear}
          onSingleCancel={drop}
        />
      }
    >
      <Search listing={listing} />
      <Touchable onPress={() => showSheet(true)} style={styles.sort}>
        <Label text={SortByMessages[query.sortType]} style={styles.sortLabel} />
        <Icon name="chevron-down" size={18} style={styles.sortLabel} />
      </Touchable>
    </Frame>
  );
}

/**
 * Here "open now" is a chip that switches at once, so the sheet gets no refineValues and the frame
 * no footer.
 */
function DovrinListing(props: Props) {
  const styles = useStyles();
  const listing = useBranchListing(props);
  const { query, change, showSheet } = listing;
  const { sortType, openNow } = query;
  // The sort chip shows the sort value itself with its first letter in upper case, so a value
  // "rating" would read "Rating". It is marked as selected at all times, since a query has a sort
  // type in every state. The second chip turns openNow into its opposite and leaves the other
  // filters as they are.
  return (
    <Frame listing={listing}>
      <Search listing={listing} isPlain />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.chips}>
        <AnimatedChip
          selected
          label={`${sortType.charAt(0).toUpperCase()}${sortType.slice(1)}`}
          after="chevron-down"
          onPress={() => showSheet(true)}
        />
        <AnimatedChip label={messages.openNowLabel} selected={openNow} onPress={() => change({ openNow: !openNow })} />
      </ScrollView>
    </Frame>
  );
}

type FrameProps = Pick<Parameters<typeof Filters>[0], 'refineValues'> &
  Pick<Parameters<typeof Screen>[0], 'footer'> & { listing: BranchListing; children: React.ReactNode };

/** The screen around the list, with what comes up over it. The children stand above the list. */
function Frame({ listing, footer, refineValues, children }: FrameProps) {
  const { navigation, place, error, retry, query, change, isSheetOpen, showSheet, called, isCalling, endCall } =
    listing;
  // The footer and both sheets wait for the place: the filter bar opens a sheet that needs the
  // place's id and name. An error from loading the place replaces the controls and the list,
  // whereas the text for a failed list goes to PagedList. The screen's own scrolling is off
  // because the list and the location prompt scroll by themselves. Until a branch has been called,
  // the call sheet gets undefined for the branch's id, name and numbers.
  return (
    <Screen
      testID="branchListingScreen"
      navigation={navigation}
      title={messages.header}
      useScroll={false}
      contentContainerStyle={layout.screen}
      footer={place && footer}
    >
      {error ? (
        <LoadFailure message={messages.failed} onRetry={retry} />
      ) : (
        <>
          {children}
          <Branches listing={listing} />
        </>
      )}
      {place && (
        <>
          <Filters
            value={query}
            active={isSheetOpen}
            closeFilter={() => showSheet(false)}
            applyFilter={change}
            sortValues={[SORT_DISTANCE, SORT_ALPHABETICAL]}
            refineValues={refineValues}
            amenities
            entityId={place.entityId}
            entityName={place.name}
          />
          <EntityCall
            visible={isCalling}
            onRequestClose={endCall}
            heading={place.name}
            numbers={listed(place.contactNumber, called?.contactNumber)}
            entityId={place.entityId}
            entityName={place.name}
            branchId={called?.id}
            branchName={called?.name}
          />
        </>
      )}
    </Screen>
  );
}

/**
 * The fields are unknown because search results arrive unchecked; each row reads them with number
 * and text before use.
 */
type Found = { branchId?: unknown; name?: unknown };

/**
 * The plain form moves the prompt from the placeholder to a label. While the place is loading, its
 * id and name are passed as undefined, because String would turn a missing id into the word
 * "undefined".
 */
function Search({ listing: { place, openFound }, isPlain = false }: { listing: BranchListing; isPlain?: boolean }) {
  const currentLocation = useCurrentLocation();
  return (
    <TypeAheadSearch<Found>
      type={BRANCHES}
      entityId={place && String(place.entityId)}
      entityName={place?.name}
      currentLocation={currentLocation}
      wrapper={false}
      label={isPlain ? messages.searchBranches : undefined}
      placeholder={isPlain ? '' : messages.searchBranches}
      keyExtractor={({ branchId }) => String(branchId)}
      listItem={({ item, style, resetOnPress }) => {
        const branchId = number(item.branchId);
        const name = text(item.name) ?? '';
        // A result without a usable id, 0 included, gets no row, since there would be no branch to
        // open. A missing name is tolerated: the row is then blank but still opens the branch.
        if (!branchId) return null;
        return (
          <Touchable
            onPress={() => {
              // The search is reset before navigation starts, while the row that was pressed is
              // still in place.
              resetOnPress();
              openFound(branchId, name);
            }}
            style={style.listItem}
          >
            <Icon name="map-pin" style={style.listItemIcon} />
            <Text numberOfLines={1} style={style.listItemText}>
              {name}
            </Text>
          </Touchable>
        );
      }}
    />
  );
}

function Branches({ listing }: { listing: BranchListing }) {
  const { list, device, needsDevice, isNearby, change } = listing;
  // renderItem is rebuilt only when isNearby changes, so it can outlive many renders. Its handlers
  // look up the listing in this ref at the moment of the press; called directly, they would be
  // stuck with the listing of the render that created them.
  const latest = useLatest(listing);
  const renderItem = useCallback(
    (branch: BranchRecord) => (
      <BranchListItem
        data={branch}
        showIcon
        showActions
        flat
        showDistance={isNearby}
        navigate={(one) => latest.current.open(one)}
        onCallPress={(one) => latest.current.call(one)}
        onDirectionsPress={(one) => latest.current.showWay(one)}
        wrapperStyle={layout.item}
      />
    ),
    [isNearby],
  );
  // This return has to stay below the hooks, so that their number is the same in each render.
  // Going back from the location prompt sorts by name, which needs no position: needsDevice turns
  // false and the list takes the prompt's place, with the other filters unchanged.
  if (needsDevice)
    return (
      <ScrollView>
        <LocationEnabler {...device} onBackPress={() => change({ sortType: SORT_ALPHABETICAL })} />
      </ScrollView>
    );
  return (
    <PagedList
      list={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      empty={messages.empty}
      failed={messages.failed}
      keyboardDismissMode="on-drag"
      contentContainerStyle={layout.list}
    />
  );
}

/**
 * These styles do not depend on the theme, so renderItem can use them without naming them among
 * its dependencies. The padding below the list leaves room after its last row.
 */
const layout = StyleSheet.create({
  screen: { paddingBottom: 0 },
  item: { marginBottom: Metrics.space1x, marginHorizontal: Metrics.space2x },
  list: { paddingBottom: 100 + Metrics.bottomSpacing },
});

/**
 * A ScrollView grows and shrinks by default. With both set to 0 the row of chips keeps its own
 * height instead of competing with the list for the column.
 */
const useStyles = themed((colors) => ({
  sort: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    minHeight: 44,
    paddingHorizontal: Metrics.space2x,
  },
  sortLabel: { fontSize: textSize.body, fontWeight: '600', color: colors.textBlack },
  chips: { flexGrow: 0, flexShrink: 0, paddingHorizontal: Metrics.space2x },
}));
