/*
 * Shows the listing's places as pins on a map, with a compact card that leads on through
 * `listing.navigate`.
 */
import { messages } from '../../common/entities/messages';
import { type EntityRecord, positionOf } from '../../common/entities/record';
import { CardMap } from '../../common/map/CardMap';
import { COMPACT_CARD_HEIGHT, CompactEntityCard } from './EntityCard';
import type { ListingViewProps } from './views';

const nowhere = { latitude: 0, longitude: 0 };

/**
 * An entity without a position gets latitude 0 and longitude 0, so both numbers are there for each
 * pin. The id is made a string here, while the card's key stays as it came.
 */
const pinOf = (entity: EntityRecord) => ({
  ...(positionOf(entity) ?? nowhere),
  id: String(entity.entityId),
  title: entity.name,
  image: entity.logo,
});

/** The places on a map, and the one in front on a card. */
export const EntityMapView = ({ listing, result, foot }: ListingViewProps) => (
  <CardMap
    list={result}
    listKey={result.data[0]?.entityId}
    pinOf={pinOf}
    renderCard={(entity) => <CompactEntityCard key={entity.entityId} entity={entity} onPress={listing.navigate} />}
    cardHeight={COMPACT_CARD_HEIGHT}
    failed={messages.error}
    currentLocation={listing.currentLocation}
    foot={foot}
  />
);
