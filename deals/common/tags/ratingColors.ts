/** Up to which rating each colour goes. */
export const range = [
  { value: 1, color: '#c82331' },
  { value: 1.5, color: '#c93f35' },
  { value: 2, color: '#e9813a' },
  { value: 2.5, color: '#f4b742' },
  { value: 3, color: '#ead045' },
  { value: 3.5, color: '#a9c344' },
  { value: 4, color: '#719f32' },
  { value: 4.5, color: '#537715' },
  { value: 5, color: '#3d570d' },
];

const OUTSIDE = '#363a3d';

export function getRatingColor(rating?: number | string | null): string {
  const value = Number(rating);
  return (value && range.find((step) => step.value >= value)?.color) || OUTSIDE;
}
