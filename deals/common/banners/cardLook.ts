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

/** Reads a card's look from an answer of the service, where an empty text stands for a missing one. */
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
