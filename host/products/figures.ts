const ungrouped = (value: string) => value.replace(/[,\s]/g, '');

/**
 * A typed figure as the server takes it: 50,000 with its comma would be read as 50. Before the first digit and after the
 * number there may be a currency, as in "Rs. 50,000/-".
 */
export const typedFigure = (value = ''): string => ungrouped(value).match(/\d+(\.\d+)?/)?.[0] ?? '';

/** The number that a text begins with; nothing when it begins with none. */
export function readFigure(value: unknown): number | undefined {
  const figure = typeof value === 'string' ? Number.parseFloat(ungrouped(value)) : value;
  return typeof figure === 'number' && Number.isFinite(figure) ? figure : undefined;
}
