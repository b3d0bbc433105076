/*
 * Ties the keys of sort orders and on-or-off filters to their glyphs, and the orders to their
 * labels. The tables serve as more than decoration: the filter sheet takes its full choice of
 * orders and filters from their keys, and drops requested keys that they lack. Adding or moving an
 * entry therefore changes what is offered.
 */
import { messagesOf } from '../../../platform/messages';
import type { IconName } from '../../kit/Icon';
import type { SortKey } from './query';

/**
 * The `string & {}` part lets in names outside `IconName` while editors still suggest the known
 * ones.
 */
export type FilterIcon = { icon: IconName | (string & {}); font?: 'feather' | 'simpleLine' };

export type RefineKey =
  'myWishlist' | 'myAssociatedEntities' | 'selfDeal' | 'openNow' | 'redeemableOffers' | 'redeemableEntities';

/** The glyphs of orders and filters, in the order in which they are offered. */
export const FilterIcons: { sort: Record<SortKey, FilterIcon>; refine: Record<RefineKey, FilterIcon> } = {
  sort: {
    trending: { icon: 'trending-up' },
    discountPercentage: { icon: 'percent' },
    distance: { icon: 'navigation' },
    rating: { icon: 'star' },
    alphabetical: { icon: 'at-sign' },
    date: { icon: 'calendar' },
    maxPoints: { icon: 'arrow-up' },
    minPoints: { icon: 'arrow-down' },
    name: { icon: 'at-sign' },
  },
  refine: {
    myWishlist: { icon: 'heart' },
    myAssociatedEntities: { icon: 'wallet', font: 'simpleLine' },
    selfDeal: { icon: 'tag' },
    openNow: { icon: 'clock' },
    redeemableOffers: { icon: 'gift' },
    redeemableEntities: { icon: 'gift' },
  },
};

/**
 * The labels use the same keys as `FilterIcons.sort`, so a new order needs an entry in both.
 */
export const SortByMessages = messagesOf('app.components.Filters.SortBy', {
  heading: 'Sort By',
  trending: 'Trending',
  discountPercentage: 'Discount',
  rating: 'Rating',
  alphabetical: 'Alphabetical',
  distance: 'Nearby',
  date: 'Recent',
  maxPoints: 'Max',
  minPoints: 'Min',
  name: 'Alphabetical',
});
