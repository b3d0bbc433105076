type Identified = { id: string | number };

/** The list without the record, or with it at the end when it wasn't there. */
export const toggled = <T extends Identified>(items: readonly T[], item: T): T[] =>
  items.some(({ id }) => id === item.id) ? items.filter(({ id }) => id !== item.id) : [...items, item];

export const isIn = (items: readonly Identified[], item: Identified) => items.some(({ id }) => id === item.id);
