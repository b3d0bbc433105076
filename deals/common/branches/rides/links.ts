import type { BranchRecord } from '../record';

/** Where a ride begins or ends. */
export type UberPoint = { latitude: number; longitude: number; nickname?: string; formatted_address?: string };

type Goal = Pick<BranchRecord, 'name' | 'address' | 'latitude' | 'longitude'>;

/** The way from the device to a branch of a place. */
export const rideTo = (branch: Goal, entityName: string, position: { latitude?: number; longitude?: number }) => ({
  pickup: { latitude: position.latitude ?? 0, longitude: position.longitude ?? 0, nickname: 'Your Location' },
  dropOff: {
    latitude: branch.latitude,
    longitude: branch.longitude,
    nickname: `${entityName} - ${branch.name}`,
    formatted_address: branch.address || branch.name,
  },
});

export type Trip = {
  clientId: string;
  pickupLocation: UberPoint;
  dropoffLocation?: UberPoint;
  /** The partner's own app finds out where the customer is. */
  useCurrentLocation?: boolean;
  brandingText?: string;
  partnerDeeplink?: string;
};

export type Links = { deepLink: string; universalLink: string };

// `encodeURI` leaves &, # and + as they are. In a name or an address they would cut the link short or change its
// meaning.
const escaped = (value: string | number) => encodeURI(String(value)).replace(/[&#+]/g, encodeURIComponent);

const pointParams = (name: string, { latitude, longitude, nickname, formatted_address }: UberPoint) =>
  Object.entries({ latitude, longitude, nickname, formatted_address }).map(
    ([key, value]) => [`${name}[${key}]`, value] as const,
  );

/** The products, each with the links that open it in the partner's app or on its page, the trip filled in. */
export function getLinks<P extends { product_id: string }>(trip: Trip, products: P[]): (P & Links)[] {
  const { clientId, pickupLocation, dropoffLocation, useCurrentLocation, brandingText, partnerDeeplink } = trip;
  const shared: (readonly [name: string, value?: string | number])[] = [
    ['clientId', clientId],
    ['action', 'setPickup'],
    ...(useCurrentLocation ? [['pickup', 'my_location'] as const] : pointParams('pickup', pickupLocation)),
    ...(dropoffLocation ? pointParams('dropoff', dropoffLocation) : []),
    ['link_text', brandingText],
    ['partner_deeplink', partnerDeeplink],
  ];
  return products.map((product) => {
    const query = [...shared, ['product_id', product.product_id] as const]
      .flatMap(([name, value]) => (value === undefined ? [] : `${name}=${escaped(value)}`))
      .join('&');
    return { ...product, deepLink: `uber://?${query}`, universalLink: `https://m.uber.com/ul/?${query}` };
  });
}
