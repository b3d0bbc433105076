/*
 * Turns merchants, branches and deals into the records that the app receives. A request body first
 * becomes a Place, whose city selects the branches and whose point gives their distances. The
 * short merchant summary is also the base of the full record, which adds texts, pictures and
 * contacts. Deals are shaped for one customer, whose cards decide which issuer is named as the
 * source. Nothing is stored here; opening states and deal dates are worked out at the time of the
 * call.
 */
import { type Branch, branchesOf, isOpen } from './data/branches';
import { association, type Card } from './data/cards';
import { type City, cities, distance, slug } from './data/cities';
import { branchesFor, type Deal, dealsOf } from './data/deals';
import { amenityMap, everyFacility, facilitiesOf } from './data/facilities';
import type { Merchant } from './data/merchants';
import { reviewsOf } from './data/reviews';
import { roll } from './data/seeded';
import { type DealsUser, type Fields, Refusal } from './service';

/** Where a request is made for: a city, and a point in it that distances count from. */
export interface Place {
  /**
   * Selects the branches, even when the point below lies elsewhere.
   */
  city: City;
  latitude: number;
  longitude: number;
}

export function placeOf(body: Fields): Place {
  // Names are compared as slugs. Where several cities share one, the country decides, and without
  // a matching country the first is taken.
  const named = cities.filter((one) => slug(one.city) === slug(body.city));
  const city = named.find((one) => one.country === body.country) ?? named[0];
  if (!city) throw new Refusal('There are no offers in this city', 404);
  // Either spelling of the field is read. A coordinate that is missing, unreadable or zero gives
  // way to the city's own, each of the two by itself.
  const latitude = Number(body.lat ?? body.latitude) || city.latitude;
  const longitude = Number(body.long ?? body.longitude) || city.longitude;
  return { city, latitude, longitude };
}

function distanceText(kilometres: number, asMetres: boolean) {
  // Rounds to steps of 50 metres and never goes below 50. 1.31 km becomes 1300, written as "1,300
  // m" or "1.3 km" depending on asMetres; from 3000 on it is kilometres for both.
  const metres = Math.max(50, Math.round(kilometres * 20) * 50);
  // The service writes short ways in metres, middling ones either way.
  if (metres < 1000 || (asMetres && metres < 3000)) return `${metres.toLocaleString('en')} m`;
  return `${(metres / 1000).toFixed(1)} km`;
}

/** Branches with their distances in kilometres. */
export const withDistances = (branches: Branch[], { latitude, longitude }: Place) =>
  branches.map((branch) => ({ branch, away: distance(latitude, longitude, branch) }));

/** The branches of a merchant, the nearest one first. */
export const nearestBranches = (merchant: Merchant, place: Place) =>
  withDistances(branchesOf(merchant, place.city), place).sort((a, b) => a.away - b.away);

/** A branch as the app gets it; its distance is told to who has sent a position. */
export function branchRecord({ facilities, ...branch }: Branch, away?: number) {
  // The raw ids are taken out of the spread and come back as amenities, in the order of
  // everyFacility and not of the branch.
  const present = everyFacility.filter((one) => facilities.includes(one.id));
  // The test is for undefined, so a distance of 0 is still told, as 50 m. Odd branch ids take the
  // metre style.
  return {
    ...branch,
    ...(away !== undefined && { distance: distanceText(away, branch.id % 2 === 1) }),
    branchOpenNow: String(isOpen(branch)),
    amenityCount: present.length,
    amenities: amenityMap(present),
  };
}

/**
 * Splits a merchant's deals into those tied to cards and those open without one. The best is the
 * highest percentage, or undefined when there are no deals.
 */
const offersOf = (merchant: Merchant) => {
  const all = dealsOf(merchant);
  // Sorts a copy, so that the list from dealsOf keeps its order for the two filters and for other
  // callers.
  const best = [...all].sort((a, b) => b.percentage - a.percentage)[0];
  return { associated: all.filter((one) => one.cards.length), own: all.filter((one) => !one.cards.length), best };
};

const flagNames = { UPTO: 'Up to', BOGO: 'BOGO', BUNDLED: 'Bundle', INSTALLMENT: '' };

const site = (merchant: Merchant) => `https://${slug(merchant.name).replace(/-/g, '')}.example`;
/**
 * Joins numbered picture paths with commas into one string; a count of 0 gives an empty string.
 */
const several = (kind: string, merchant: Merchant, count: number) =>
  Array.from({ length: count }, (_, index) => `/brisko/media/${kind}-${merchant.id}-${index}.svg`).join(',');

/**
 * In category 9 a roll under 0.4 leaves the rating at 0. Otherwise it runs from 2.8 to 4.9, and
 * the square root pushes it upwards: a roll of 0.36 gives 2.8 + 0.6 * 2.1 = 4.06, shown as 4.1.
 */
export const rating = (merchant: Merchant) =>
  merchant.category === 9 && roll(merchant.name, 'rated') < 0.4
    ? 0
    : Math.round((2.8 + Math.sqrt(roll(merchant.name, 'rating')) * 2.1) * 10) / 10;

/** A merchant as a list shows it. */
export function entitySummary(merchant: Merchant, place: Place) {
  const branches = nearestBranches(merchant, place);
  // Undefined when the merchant has no branch in this city; the nearest-branch fields are then
  // left out altogether.
  const [nearest] = branches;
  const { associated, own, best } = offersOf(merchant);
  // A merchant marked lost keeps its opening state but tells neither position nor distance.
  // Without a best deal, or with one of 0 percent, the discount is 0 and its flag empty.
  return {
    entityId: merchant.id,
    name: merchant.name,
    logo: `/brisko/media/logo-${merchant.id}.svg`,
    cover: several('cover', merchant, merchant.category === 9 ? 1 : 3),
    totalBranches: branches.length,
    totalOpenBranches: branches.filter(({ branch }) => isOpen(branch)).length,
    ...(nearest && {
      nearestBranchOpenNow: String(isOpen(nearest.branch)),
      ...(!merchant.lost && {
        nearestBranchLatLong: `${nearest.branch.latitude},${nearest.branch.longitude}`,
        nearestBranchDistance: distanceText(nearest.away, merchant.id % 2 === 1),
      }),
    }),
    maxDiscount: best?.percentage ?? 0,
    discountFlag: best?.percentage ? flagNames[best.flag] : '',
    associatedDealCount: associated.length,
    nonAssociatedDealCount: own.length,
    entityRating: rating(merchant),
    website: merchant.online ? site(merchant) : '',
    onlineServiceAvailable: Boolean(merchant.online),
  };
}

export function entityRecord(merchant: Merchant, place: Place) {
  const [nearest] = nearestBranches(merchant, place);
  const eats = merchant.category < 3;
  const handle = slug(merchant.name).replace(/-/g, '');
  // The year is 1975 plus the id's remainder by 45, so id 1001 gives 1986. A contact number may
  // hold several separated by commas, of which nearestBranchContactNumber takes the first. The
  // list of branch ids keeps the order of branchesOf, not that of distance.
  return {
    ...entitySummary(merchant, place),
    description: `${merchant.about} ${merchant.name} has welcomed guests since ${1975 + (merchant.id % 45)}. Members of the card programmes get their offers at every branch that takes part: show your card before you order, and ask the staff when something is not clear. Large groups are welcome; a call beforehand helps to find the right place for everybody.`,
    gallery: several('photo', merchant, merchant.category === 9 ? 0 : 7),
    menu: eats ? several('menu', merchant, 2) : '',
    contactNumber: nearest?.branch.contactNumber ?? '+92 21 00004400',
    nearestBranchContactNumber: nearest?.branch.contactNumber.split(',')[0] ?? '',
    nearestbranchId: nearest?.branch.id,
    nearestBranchName: nearest?.branch.name,
    branches: branchesOf(merchant, place.city)
      .map((one) => one.id)
      .join(','),
    amenityCount: facilitiesOf(merchant.id).length,
    widgetCount: merchant.id % 4 === 1 ? 2 : 0,
    reviewCounts: reviewsOf(merchant).length,
    ...(merchant.category !== 9 && {
      facebook: `https://social.example/${handle}`,
      twitter: `https://birds.example/${handle}`,
      ...(merchant.online && { android: `https://store.example/${handle}`, ios: `https://apps.example/${handle}` }),
    }),
    redemptionDetails: { type: 'code', offlineRedemptionTypes: ['code', 'qr'] },
  };
}

/** What the customers of a card know of it. */
const granted = (card: Card) => {
  const { associationId, typeId, typeName, name, image, entityId, entityName } = association(card);
  return { associationId, typeId, typeName, name, image, entityId, entityName, atlId: typeId, atlName: typeName };
};

/**
 * Negative offsets lie in the past, as for the start of a deal.
 */
const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString();

/** A deal as one customer sees it; without a customer it tells no counts. */
export function dealRecord(deal: Deal, city: City, user: DealsUser | undefined, used: number) {
  const { merchant, originalDealId, percentage } = deal;
  const targetBranches = branchesFor(deal, city);
  // Takes the first of the deal's cards that the customer holds, else the deal's first card. A
  // deal without cards has no source, and its source fields are left out.
  const source = deal.cards.find((card) => user?.cards.includes(String(card.typeId))) ?? deal.cards[0];
  // A deal whose times is 0 adds no counts, since spreading 0 adds nothing. Without a customer
  // redeemedCount is null, while redeemableCount is still told.
  const counts = deal.times && { redeemableCount: deal.times, redeemedCount: user ? used : null };
  // The public dealId is the original plus 5,000,000, so 10010 becomes 5010010; redeeming goes by
  // the original. The same counts are repeated in redemptionDetails and metaData. The two
  // restriction flags are left out only when undefined, so a false is still sent.
  return {
    dealId: 5_000_000 + originalDealId,
    originalDealId,
    title: deal.title,
    description: [
      `**${deal.title}** at ${merchant.name}.`,
      ...deal.terms.map((line) => `- ${line}`),
      `- Valid until the offer ends. [All terms](https://www.varnellife.example/terms)`,
    ].join('\n'),
    image: `/brisko/media/deal-${originalDealId}.svg`,
    startDate: day(-deal.daysOld),
    endDate: day(deal.daysLeft),
    percentageValue: percentage,
    maxDiscount: percentage,
    poweredBy: deal.poweredBy,
    onlineAvailable: Boolean(deal.redemption.onlineRedemptionURL),
    targetEntityId: merchant.id,
    targetEntityName: merchant.name,
    targetEntityLogo: `/brisko/media/logo-${merchant.id}.svg`,
    targetBranches,
    ...(source && {
      sourceEntityId: source.entityId,
      sourceEntityName: source.entityName,
      sourceEntityLogo: source.entityLogo,
    }),
    associations: deal.cards.map(granted),
    ...counts,
    redemptionDetails: { ...deal.redemption, ...counts },
    metaData: {
      ...counts,
      ...(deal.redemption.isCityRestricted !== undefined && { isCityRestricted: deal.redemption.isCityRestricted }),
      ...(deal.redemption.hasDynamicPromo !== undefined && { hasDynamicPromo: deal.redemption.hasDynamicPromo }),
    },
  };
}
