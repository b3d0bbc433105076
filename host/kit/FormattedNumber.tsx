import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Text } from './Text';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  value?: number | string;
  numberStyle?: 'decimal' | 'percent' | 'currency' | 'unit';
  /** Only counts with the number style "currency". */
  currency?: string;
};

/** Amounts show both digits of a part of a rupee, or none. */
export const amountDigits = (value: number) => {
  const digits = Number.isInteger(Math.round(value * 100) / 100) ? 0 : 2;
  return { minimumFractionDigits: digits, maximumFractionDigits: digits };
};

export function FormattedNumber({ value, numberStyle, currency, ...props }: Props) {
  const intl = useIntl();
  const number = Number(value);
  const digits = numberStyle === 'percent' ? {} : amountDigits(number);
  return <Text {...props}>{intl.formatNumber(number, { style: numberStyle, currency, ...digits })}</Text>;
}

export const useFormattedNumber = (value: number): string => useIntl().formatNumber(value);
