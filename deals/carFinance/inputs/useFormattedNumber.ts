import { useIntl } from 'react-intl';

/** A number as people write it, such as 1,500,000. */
export const useFormattedNumber = (value: number): string => useIntl().formatNumber(value);
