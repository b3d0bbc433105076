/*
 * Builds the banners for one slot of one screen, with links inside the app pointing to the given
 * city. The whole table is made anew on each call, and the screen and the slot name are joined
 * into the key that picks one list from it.
 */
import { type City, slug } from './cities';

/**
 * Spread first into every banner, so a field that a banner leaves out is an empty string instead
 * of missing, such as the description of 74.
 */
const plain = { title: '', description: '', actionLabel: '', type: '', backgroundImage: '', icon: '' };

/** Banners that lead elsewhere, by the place on a screen that they stand in. */
export function referrals({ city }: City, screen: string, name: string) {
  const link = (path: string) => `brisko://${slug(city)}/${path}`;
  const slots: Record<string, object[]> = {
    'home/exploreBanners': [
      {
        ...plain,
        entityWidgetId: 71,
        url: link('places/1/Restaurants?openNow=true'),
        title: 'Hungry right now?',
        description: 'See the restaurants that are open at this moment.',
        actionLabel: 'Show me',
        backgroundColor: '#edf5f4',
        backgroundColorDark: '#d9e9e7',
        foregroundColor: '#0b3a39',
        icon: '/brisko/media/photo-1001-4.svg',
      },
      {
        ...plain,
        entityWidgetId: 72,
        url: 'https://www.varnellife.example/magazine',
        title: 'The weekend magazine',
        description: 'Twelve ideas for two free days.',
        actionLabel: 'Read',
        backgroundImage: '/brisko/media/ground-3.svg',
        foregroundColor: '#ffffff',
      },
    ],
    'entityDetail/entityShop': [
      {
        ...plain,
        entityWidgetId: 73,
        url: link('places/_all/All?sortType=distance'),
        title: 'What else is near?',
        description: 'More offers around the corner.',
        actionLabel: 'Look around',
        type: 'secondary',
      },
    ],
    'entityDetail/entityBottom': [
      {
        ...plain,
        entityWidgetId: 74,
        url: 'https://www.varnellife.example/members',
        title: 'Not a member yet?',
        actionLabel: 'Learn more',
        type: 'dark',
      },
    ],
  };
  // The branch screens share the very arrays of the entity screens, so both show the same banners.
  slots['branchDetail/branchShop'] = slots['entityDetail/entityShop'] ?? [];
  slots['branchDetail/branchBottom'] = slots['entityDetail/entityBottom'] ?? [];
  // A key such as home/exploreBanners must match exactly; an unknown pair gives an empty list.
  return slots[`${screen}/${name}`] ?? [];
}
