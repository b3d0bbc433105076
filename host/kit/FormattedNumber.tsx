import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Text } from './Text';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  value?: number | string;
  numberStyle?: 'decimal' | 'percent' | 'currency' | 'unit';
  /** Only counts with the number style "currency". */
  currency?: string;
};

export function FormattedNumber({ value, numberStyle, currency, ...props }: Props) {
  const intl = useIntl();
  return <Text {...props}>{intl.formatNumber(Number(value), { style: numberStyle, currency })}</Text>;
}

export const useFormattedNumber = (value: number): string => useIntl().formatNumber(value);
