/*
 * Loads a place by the id in the route and shows it as a column of widgets, with a skeleton before
 * and a failure notice if loading fails. The outer screen owns what belongs to the route: loading,
 * the record of the visit and the scroll position. The inner component gets a loaded record and
 * decides from its counts and fields which widgets appear and where their presses lead. One screen
 * can be given a new id while it stays mounted, so the state is arranged to survive or to reset on
 * that change as needed.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReferralsWidget } from '../../common/banners/ReferralsWidget';
import { ALL } from '../../common/deals/record';
import { SelfDealsWidget } from '../../common/deals/SelfDealsWidget';
import { EntityCall } from '../../common/entities/EntityCall';
import { EntityRecommendationWidget } from '../../common/entities/EntityRecommendationWidget';
import { HelpUsImproveLink } from '../../common/entities/HelpUsImproveLink';
import { type EntityRecord, listed, positionOf } from '../../common/entities/record';
import { usePlace } from '../../common/entities/usePlace';
import { GalleryWidget, MenuWidget } from '../../common/photos/PhotoWidget';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Screen, type ScreenHandle } from '../../kit/Screen';
import { logEvent } from '../../shell/analytics';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { entityHasNumber, entityHasSocialLinks, showOnMap } from '../../shell/utils';
import { setVisitedEntity } from '../../shell/visits';
import type { GalleryParams } from '../GalleryScreen/GalleryScreen';
import { AssociatedDealsWidgets } from './AssociatedDealsWidgets';
import { BranchListingLink } from './BranchListingLink';
import { EntityDetailHeader, HeaderSkeleton } from './EntityDetailHeader';
import { FacilitiesWidget } from './FacilitiesWidget';
import { OpenNowPitch } from './OpenNowPitch';
import { ReviewsWidget } from './ReviewsWidget';
import { SocialLinksWidget } from './SocialLinksWidget';

export type EntityDetailParams = {
  entityId: number | string;
  entityName: string;
  /** Where the visit came from. */
  launcher?: string;
  source?: string;
  /** The customer looks for what is open now. */
  openNow?: boolean;
  /** Shows only the card deals that the customer may use a number of times. */
  myAssociatedOnly?: boolean;
};

/** A place: what it offers, and every way to it. */
export function EntityDetailScreen({ navigation, route }: ScreenProps<EntityDetailParams>) {
  // A route may come without params; the empty object then leaves every field undefined instead of
  // throwing here.
  const { entityId, entityName, launcher } = route.params ?? {};
  const { place, error, retry } = usePlace({ entityId, entityName, launcher });
  const screen = useRef<ScreenHandle>(null);
  // Holds the id that was recorded last, not a flag, so that it goes out of date by itself. When
  // the route moves from place 7 to place 9, the first render compares 7 with 9 and hides the
  // recommendations; once the effect has stored 9 they come back.
  const [visited, setVisited] = useState<number | string>();
  // What the customer looked for with the first place also holds for the places that they open from here.
  const [{ openNow = false, myAssociatedOnly }] = useState(route.params ?? {});

  // The order matters: the visit is recorded before the state changes, so the recommendations are
  // drawn only after the place has joined the journey. The scroll goes back to the top because the
  // same screen may still stand where the customer left the former place.
  useEffect(() => {
    if (entityId === undefined) return;
    setVisitedEntity(entityId);
    setVisited(entityId);
    screen.current?.scrollToTop();
  }, [entityId]);

  // A loaded place is tested before the error, so an error doesn't take away a place that can be
  // shown. The key remounts the content for another place, which closes an open call dialog and
  // drops whatever else the widgets kept.
  return (
    <Screen
      ref={screen}
      testID="entityDetailScreen"
      navigation={navigation}
      title={place?.name}
      headerThreshold={100}
      headerVisibilityThreshold={100}
      contentContainerStyle={styles.content}
    >
      {place ? (
        <Place
          key={place.entityId}
          place={place}
          navigation={navigation}
          openNow={openNow}
          myAssociatedOnly={myAssociatedOnly}
          isVisited={visited === entityId}
        />
      ) : error ? (
        <View style={styles.failure}>
          <LoadFailure isPage message={failures.entity} onRetry={retry} />
        </View>
      ) : (
        <HeaderSkeleton />
      )}
    </Screen>
  );
}

type PlaceProps = Pick<ScreenProps, 'navigation'> & {
  place: EntityRecord;
  /**
   * The screen has already turned a missing value into false.
   */
  openNow: boolean;
  myAssociatedOnly?: boolean;
  /** The place has been added to the customer's journey, as its last one. */
  isVisited: boolean;
};

function Place({ place, navigation, openNow, myAssociatedOnly, isVisited }: PlaceProps) {
  // Kept here because the two ends lie apart: the header's phone button opens the dialog, which is
  // mounted at the end of the column.
  const [isCalling, setIsCalling] = useState(false);
  const { entityId, name: entityName, totalBranches, nearestbranchId, nonAssociatedDealCount } = place;
  // The pair that names this place to the other screens, widgets and events; it is spread into
  // them so that id and name stay together.
  const of = { entityId, entityName };
  const widget = { navigation };
  // The extra params are spread last, so they would win over the ones before them.
  const showPictures = (type: GalleryParams['type'], initialIndex: number, more: object) =>
    goTo(navigation, 'gallery', { ...of, type, initialIndex, ...more });

  // The map opens only if the place has exactly one branch and a known position. With 3 branches
  // the customer gets the branch list, nearest first, to choose from; so does a place with 1
  // branch but no position, since there is no point to show.
  const showWay = () => {
    const position = positionOf(place);
    if (totalBranches !== 1 || !position)
      return goTo(navigation, 'branchListing', { ...of, sortType: 'distance', sortOrder: 'asc' });
    // Neither call is awaited, so the map doesn't wait for the event to be logged. The event
    // stands for the map only; the way through the branch list returns before it.
    void logEvent('ENTITY_DIRECTION', of);
    void showOnMap(position);
  };
  // One value decides about both banner slots: without widgets it is undefined, and the upper and
  // the lower banner both fall away.
  const banners = place.widgetCount ? { ...widget, ...of, screen: 'entityDetail' as const } : undefined;

  // Counts are tested with a ternary that ends in null, because a count of 0 before a plain &&
  // would itself be rendered. The card deals are narrowed to a branch only if there is just one: a
  // single branch with id 12 passes '12', while two branches pass ALL. The call dialog is mounted
  // under the same test as the header's phone button, so the button can't be pressed without a
  // dialog to answer it.
  return (
    <>
      <EntityDetailHeader
        data={place}
        onCallPress={() => setIsCalling(true)}
        onDirectionPress={showWay}
        onRidePress={() => goTo(navigation, 'ride', of)}
        onCoverPress={(index) => showPictures('cover', index, { showCall: false, source: 'COVER' })}
      />
      {place.totalOpenBranches && openNow ? (
        <OpenNowPitch
          entity={place}
          onPress={() => goTo(navigation, 'branchListing', { ...of, openNow: true, source: 'OPEN_NOW_PITCH' })}
        />
      ) : null}
      {banners && <ReferralsWidget {...banners} name="entityShop" />}
      {place.associatedDealCount ? (
        <AssociatedDealsWidgets
          {...widget}
          {...of}
          branchId={totalBranches === 1 && nearestbranchId !== undefined ? String(nearestbranchId) : ALL}
          myAssociatedOnly={myAssociatedOnly}
        />
      ) : null}
      {nonAssociatedDealCount ? (
        <SelfDealsWidget {...widget} {...of} nonAssociatedDealCount={nonAssociatedDealCount} />
      ) : null}
      {place.amenityCount ? <FacilitiesWidget {...widget} entity={place} count={place.amenityCount} /> : null}
      {place.reviewCounts ? <ReviewsWidget entity={place} navigation={navigation} /> : null}
      {place.gallery ? (
        <GalleryWidget
          data={listed(place.gallery)}
          onPress={(_, index) => showPictures('gallery', index, { source: 'ENTITY_PHOTO' })}
        />
      ) : null}
      {place.menu ? (
        <MenuWidget
          data={listed(place.menu)}
          onPress={(_, index) => showPictures('menu', index, { source: 'ENTITY_MENU', showCall: true })}
        />
      ) : null}
      <BranchListingLink {...widget} entity={place} />
      {banners && <ReferralsWidget {...banners} name="entityBottom" />}
      {entityHasSocialLinks(place) && <SocialLinksWidget entity={place} />}
      {isVisited && (
        <EntityRecommendationWidget
          recommenderId={entityId}
          recommenderName={entityName}
          onPress={(recommendation) => goTo(navigation, 'entityDetail', recommendation)}
        />
      )}
      <HelpUsImproveLink navigation={navigation} {...of} />
      {entityHasNumber(place) ? (
        <EntityCall
          {...of}
          visible={isCalling}
          onRequestClose={() => setIsCalling(false)}
          heading={entityName}
          numbers={listed(place.contactNumber, place.nearestBranchContactNumber)}
        />
      ) : null}
    </>
  );
}

/**
 * The content has no top padding, so that the cover begins at the very top. The failure notice has
 * no cover above it and therefore makes room for the header itself.
 */
const styles = StyleSheet.create({ content: { paddingTop: 0 }, failure: { paddingTop: Metrics.headerHeight } });
