/**
 * Builds the constant look of the home screen, split first into `conventional` and `takaful` and
 * then by kind of viewer. `tagline` runs while the object is built and gives HTML, so its
 * arguments land inside the markup as they are. Pictures must keep their `/media/` beginning,
 * because `withAddresses` in information.ts recognises them by it when the settings are sent.
 */
const tagline = (first: string, second: string) => `We care for <b>${first}</b>,<br/>We care for <b>${second}</b>`;

/** What the home screen shows to whom, and which menu rows are hidden; pictures as paths of this server. */
export const appSettings = {
  conventional: {
    public: { background: '/media/home-dawn.svg', tagline: tagline('Life', 'You'), promoBanner: '' },
    vantor: {
      background: '/media/home-dusk.svg',
      tagline: tagline('Members', 'You'),
      promoBanner: '/media/banner-members.svg',
    },
    nonVantor: {
      background: '/media/home-day.svg',
      tagline: tagline('Family', 'You'),
      promoBanner: '/media/banner-deals.svg',
    },
    drawerBlackList: [],
  },
  takaful: {
    public: { background: '/media/home-grove.svg', tagline: tagline('Each other', 'You'), promoBanner: '' },
    vantor: {
      background: '/media/home-grove.svg',
      tagline: tagline('Members', 'You'),
      promoBanner: '/media/banner-members.svg',
    },
    nonVantor: {
      background: '/media/home-grove.svg',
      tagline: tagline('Family', 'You'),
      promoBanner: '/media/banner-deals.svg',
    },
    drawerBlackList: [],
  },
};
