const ungrouped = (value: string) => value.replace(/,/g, '');

/** A figure as the server takes it: 50,000 typed with its comma would be read as 50. */
export const typedFigure = (value = ''): string => ungrouped(value).trim();

/** The number that a text begins with; nothing when it begins with none. */
export function readFigure(value: unknown): number | undefined {
  const figure = typeof value === 'string' ? Number.parseFloat(ungrouped(value)) : value;
  return typeof figure === 'number' && Number.isFinite(figure) ? figure : undefined;
}
