/** Without the commas of 180,000 or 1,80,000. */
const ungrouped = (value: unknown): string =>
  String(value).replace(/^\s*-?\d+(,\d{2,3})*,\d{3}/, (grouped) => grouped.replaceAll(',', ''));

/** An amount of the server's, which comes as a number or as text; NaN when there is none to read. */
export const readAmount = (value: unknown): number => Number.parseFloat(ungrouped(value));

/** The whole amount that a customer has typed. */
export const readTypedAmount = (text: string): number => Number.parseInt(ungrouped(text), 10);

/** The credit on a policy's account; the number -1 stands for none. */
export const readCredit = (value: unknown): number => (value === -1 ? 0 : readAmount(value));
