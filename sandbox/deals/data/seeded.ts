/** A number from 0 to below 1 that is always the same for the same words. */
export function roll(...words: unknown[]): number {
  let hash = 2166136261;
  for (const letter of words.join('|')) hash = Math.imul(hash ^ letter.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

export const pick = <T>(list: readonly T[], ...words: unknown[]): T =>
  list[Math.floor(roll(...words) * list.length)] as T;
