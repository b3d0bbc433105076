import type { Navigation } from '../shell/navigation/types';

/** What a part of the home or of a detail screen is given by its screen. */
export type WidgetProps = {
  navigation: Pick<Navigation, 'navigate'>;
};
