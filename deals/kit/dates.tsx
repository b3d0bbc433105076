/*
 * Turns a moment into text through react-intl, as a date with its time or as a distance from now,
 * so both hooks need an `IntlProvider` above them. The distance is worked out while drawing and no
 * timer here keeps it up to date.
 */
import { type FormatDateOptions, useIntl } from 'react-intl';
import { useRedrawOnReturn } from '../../platform/screen/onReturn';
import { Text, type TextProps } from './Text';

type Moment = Date | number | string;

const format: FormatDateOptions = {
  day: '2-digit',
  month: 'short',
  year: 'numeric',
  hour: '2-digit',
  minute: '2-digit',
  hour12: true,
  formatMatcher: 'basic',
};

export const useFormattedDate = (date: Moment = new Date(), options: FormatDateOptions = format): string =>
  useIntl().formatDate(date, options);

const SECOND = 1000;
const DAY = 86_400 * SECOND;
const units = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['day', DAY],
  ['hour', DAY / 24],
  ['minute', 60 * SECOND],
  ['second', SECOND],
] as const;

/**
 * The time from now in its largest unit. It is cut to whole units, so that nothing seems to last longer than it does.
 */
export function useFormattedRelative(value: Moment): string {
  const intl = useIntl();
  useRedrawOnReturn();
  const distance = new Date(value).getTime() - Date.now();
  // The units run from largest to smallest, so the first that fits wins: 45 days ago picks 'month'
  // and -1.5 is cut to -1. Below a second none fits and the fallback counts 0 seconds. An invalid
  // date makes `distance` NaN, which is caught below before it reaches the formatter.
  const [unit, length] = units.find(([, size]) => Math.abs(distance) >= size) ?? ['second', SECOND];
  return Number.isNaN(distance) ? '' : intl.formatRelativeTime(Math.trunc(distance / length), unit);
}

export const FormattedRelative = ({ value, ...props }: TextProps & { value: Moment }) => (
  <Text {...props}>{useFormattedRelative(value)}</Text>
);
