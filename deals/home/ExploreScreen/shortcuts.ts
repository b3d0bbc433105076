import { messagesOf } from '../../../platform/messages';
import { getConfigs } from '../../shell/configs';

type Target = { routeName: string; params?: object };

/** A tile that opens a search somebody often wants. */
export type ShortcutDefinition = {
  id: string;
  icon?: string;
  /** Stands in the icon's place: a picture by its title. */
  image?: { title: string } | null;
  iconFont?: 'feather' | 'simpleLine';
  /** Without it the tile leads nowhere. */
  route?: Target | null;
};

export const shortcutMessages = messagesOf('app.screens.ExploreScreen', {
  openNow: 'Open\nNow',
  brandOffers: 'Brand\nOffers',
  maxDiscount: 'Max\nDiscount',
  nearBy: 'Nearby\nPlaces',
  topRated: 'Top\nRated',
  zelmoEyes: 'Zelmo\nEyes',
  newOffers: 'New\nOffers',
  trending: 'Trending\nBrands',
});

const everywhere = { categoryId: '_all', categoryName: 'All' };
const listing = (params: object): Target => ({ routeName: 'entityListing', params: { ...everywhere, ...params } });
const fromShortcut = (params: object) => listing({ ...params, source: 'SHORTCUT' });

/** The listing as the camera shows it. */
export const cameraView = listing({ source: 'zelmoEyesShortcut', initialPage: 0, viewType: 'camera' });

const builtIn: ShortcutDefinition[] = [
  { id: 'openNow', icon: 'clock', route: fromShortcut({ openNow: true }) },
  { id: 'brandOffers', icon: 'tag', route: fromShortcut({ selfDeal: true }) },
  { id: 'maxDiscount', icon: 'percent', route: fromShortcut({ sortType: 'discountPercentage' }) },
  { id: 'nearBy', icon: 'navigation', route: fromShortcut({ sortType: 'distance' }) },
  { id: 'topRated', icon: 'star', route: fromShortcut({ sortType: 'rating' }) },
  { id: 'zelmoEyes', image: { title: 'zelmoEyes' }, route: cameraView },
  { id: 'newOffers', icon: 'tag', route: { routeName: 'recentDeals', params: { type: 'associated' } } },
  { id: 'trending', icon: 'trending-up', route: listing({ initialPage: 0, sortType: 'trending' }) },
];

/**
 * The tiles that the configuration wants, in the order of the table above. The configuration may also change their
 * fields.
 */
export function getShortcuts(): ShortcutDefinition[] {
  const links = getConfigs<unknown>('shortcutLinks');
  const changes = getConfigs<unknown>('shortcutConfigs');
  const changed = (one: ShortcutDefinition): ShortcutDefinition => ({
    ...one,
    ...(Array.isArray(changes) ? changes.find((change) => change?.id === one.id) : undefined),
  });
  return builtIn.filter(({ id }) => Array.isArray(links) && links.includes(id)).map(changed);
}
