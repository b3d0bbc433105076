import { useIntl } from 'react-intl';
import { numericOnlyRegex } from '../../shell/validators';

/** A number as people write it, such as 1,500,000. */
export const useFormattedNumber = (value: number): string => useIntl().formatNumber(value);

/** The whole number of a typed text; NaN for none. */
export const typedNumber = (text: string): number => Number.parseInt(text.replace(numericOnlyRegex, ''), 10);
