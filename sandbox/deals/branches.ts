/*
 * Lists the branches of a merchant or of the partner bank in one city, with their facilities and
 * the features of cards. Every branch request first turns its body into a place, then picks the
 * bank or a merchant by entityId, and only then filters and cuts the result to a page. Nothing is
 * kept between requests.
 */
import { type Branch, bankBranches, bankKinds, branchesOf, isOpen } from './data/branches';
import { cardAmenities, cards } from './data/cards';
import { amenityMap, amenityRecords, everyFacility, facilitiesOf } from './data/facilities';
import { findMerchant } from './entities';
import { branchRecord, type Place, placeOf, withDistances } from './records';
import { type Endpoint, type Fields, pageOf, Refusal, text } from './service';

/** The partner bank, whose places the locators show, has no page among the others. */
const isBank = ({ entityId }: Fields) => ['', 'me'].includes(text(entityId));

const branchesFor = (body: Fields, place: Place): Branch[] =>
  isBank(body) ? bankBranches(place.city) : branchesOf(findMerchant(body.entityId, place), place.city);

/**
 * Serves the two list endpoints and the one for a single branch, so a change to a filter here
 * reaches all three.
 */
function list(body: Fields) {
  const place = placeOf(body);
  const wanted = Array.isArray(body.amenityIds) ? body.amenityIds.map(Number) : [];
  const branchId = text(body.branchId);
  // An empty branchId, an empty list of amenities and an openNow other than true each let every
  // branch through. Amenities [98, 39] keep only the branches that have both.
  const found = branchesFor(body, place)
    .filter((one) => !branchId || String(one.id) === branchId)
    .filter((one) => wanted.every((id) => one.facilities.includes(id)))
    .filter((one) => text(body.openNow) !== 'true' || isOpen(one));
  const rows = withDistances(found, place);
  // Sorting comes before paging, so that the first page holds the nearest branches of the whole
  // city and not just the nearest of some page.
  if (body.sortType === 'distance') rows.sort((a, b) => a.away - b.away);
  // A latitude that is missing, unreadable or 0 counts as no position, and the records then get no
  // distance.
  const hasPosition = Boolean(Number(body.lat));
  return {
    branches: pageOf(rows, body).map(({ branch, away }) => branchRecord(branch, hasPosition ? away : undefined)),
    totalBranches: found.length,
  };
}

/**
 * Looks only among the branches of the requested entity and city, so an id from another city is
 * refused with 404 as well.
 */
const oneOf = (body: Fields) => {
  const branch = branchesFor(body, placeOf(body)).find((one) => String(one.id) === text(body.branchId));
  if (!branch) throw new Refusal('This branch has closed for good', 404);
  return branch;
};

/** The outlets of a place or of the partner bank, and what they and the cards have to offer. */
export const branchEndpoints: Endpoint[] = [
  {
    name: 'deals/branches',
    path: 'taxxaafkrtfjsypawcbikicjkjp_pgohpmjfrrkgnohmmg3',
    answer: ({ body }) => list(body),
  },
  {
    name: 'locator/branches',
    path: 'pxgxkrpwhakcqmmaslyihcjiakv_qtbrcdqtydkpsuogvc9',
    answer: ({ body }) => list(body),
  },
  {
    name: 'deals/branch',
    path: 'kbprobrchbyidioblcruahnhdcjhs_ahajlhljbrchbyid4',
    // The limit stands after the spread and so wins over one in the request; the total is left out
    // of the answer.
    answer: ({ body }) => ({ branches: list({ ...body, limit: 1 }).branches }),
  },
  {
    name: 'deals/branchSuggestions',
    path: 'xnvvujnkdeiixrloy6fqpv3k32obkay7bjd',
    keys: { matsw: 'entityName' },
    answer: ({ body }) => {
      const place = placeOf(body);
      const query = text(body.query).toLowerCase();
      // Capitals make no difference, and an empty query matches every name.
      const found = branchesFor(body, place)
        .filter((one) => one.name.toLowerCase().includes(query))
        .map(({ id, name }) => ({ branchId: id, name, city: place.city.city }));
      return { branches: pageOf(found, body) };
    },
  },
  {
    name: 'deals/facilities',
    path: 'O9ogdPVuAx9MTIuQw8vIkbjFZ7j1mG0',
    answer: ({ body }) => {
      const place = placeOf(body);
      const ids = isBank(body) ? bankKinds(place.city) : facilitiesOf(findMerchant(body.entityId, place).id);
      return pageOf(amenityRecords(ids), body);
    },
  },
  {
    name: 'deals/branchFacilities',
    path: 'mbkroaajn2nnoascmmxioahjsnuoajaqouaeuams5',
    answer: ({ body }) => {
      const { facilities } = oneOf(body);
      // Going through everyFacility keeps its order for every branch, whatever order the branch
      // lists its own ids in.
      const present = everyFacility.filter((one) => facilities.includes(one.id));
      return [{ amenities: amenityMap(pageOf(present, body)) }];
    },
  },
  {
    name: 'deals/cardFeatures',
    path: 'mklasjnkjsandnkajsdujasndlasndlasndjansz',
    // The ids are compared as text, so 7 and "7" find the same card.
    answer: ({ body }) =>
      cards
        .filter((one) => String(one.associationId) === text(body.associationId))
        .map((one) => ({ amenities: cardAmenities(one, body) })),
  },
];
