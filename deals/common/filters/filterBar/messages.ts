/*
 * Holds the bar's wording in groups; two of them are looked up by key, so their keys have to match
 * the query.
 */
import { messagesOf } from '../../../../platform/messages';

const scope = 'app.components.FilterBar';

export const messages = messagesOf(scope, {
  filters: 'Filters',
  filterLabel: 'Filters',
  amenities: 'With ({count}) Facilities',
  addressLabel: 'Nearest to: {address}',
  queryLabel: 'Searching: {query}',
  remove: 'Remove {name}',
  clear: 'Clear all filters',
});

/**
 * Keyed by filter name; `chipContent` tries this group before its own cases.
 */
export const switchMessages = messagesOf(scope, {
  openNow: 'Open Now',
  myWishlist: 'Your Favorites',
  redeemableOffers: 'Redeemable Offers',
  redeemableEntities: 'My Redeemable Entities',
  myAssociatedEntities: 'On Wallet Only',
  selfDeal: 'With Brand Offers',
});

/**
 * Keyed by the value of `df`; a value without an entry gets no chip.
 */
export const dealMessages = messagesOf(`${scope}.deals`, {
  UPTO: 'Discount Range {range}',
  BOGO: 'Buy One Get One Free',
  BUNDLED: 'With Bundled Deals',
  INSTALLMENT: 'With Installment Deals',
});

export const lookupMessages = messagesOf(`${scope}.brands`, { loadingLabel: 'Loading...', noResult: 'N/A' });
