import { type Fields, text, texts } from '../../../platform/read';
import type { ActionCardType } from '../../kit/ActionCard';

/** How the service wants a card to look, with its texts. */
export type CardLook = {
  title?: string;
  description?: string;
  actionLabel?: string;
  type?: ActionCardType;
  backgroundColors?: [string, string];
  backgroundImage?: string;
  foregroundColor?: string;
  /** Address of the picture in the corner. */
  icon?: string;
};

/** Empty texts are missing ones. */
export function readCardLook(row: Fields): CardLook {
  const filled = Object.fromEntries(Object.entries(row).filter(([, value]) => value !== ''));
  const color = text(filled.backgroundColor);
  return {
    ...texts(filled, {
      title: 'title',
      description: 'description',
      actionLabel: 'actionLabel',
      backgroundImage: 'backgroundImage',
      foregroundColor: 'foregroundColor',
      icon: 'icon',
    }),
    type: text(filled.type) as ActionCardType | undefined,
    ...(color && { backgroundColors: [color, text(filled.backgroundColorDark) ?? color] }),
  };
}
