/*
 * Picks the start or end date of a deal and draws it behind a fitting word, either relative to now
 * or as a full date. Both forms get their choice from `dealDate` and draw nothing when it finds no
 * date; `templateLoader` is given both, with the relative one as the default.
 */
import type { FormatDateOptions } from 'react-intl';
import { momentOf } from '../../platform/calendarDate';
import { messagesOf } from '../../platform/messages';
import { useRedrawOnReturn } from '../../platform/screen/onReturn';
import { getThemeConfigs } from '../shell/configs';
import { useFormattedDate, useFormattedRelative } from './dates';
import { FormattedMessage } from './FormattedMessage';
import { Text, type TextProps } from './Text';
import { templateLoader } from './templateLoader';

/**
 * `FullDate.start` is the one default text without a space at its end; `FullDealDate` adds that
 * space itself.
 */
const messages = messagesOf('app.components.DealDate', {
  start: 'Starts ',
  end: 'Expires ',
  'FullDate.start': 'Starts on',
  'FullDate.end': 'Expires on ',
});

type Props = TextProps & { startDate?: string | null; endDate?: string | null };

/** The date that matters to a customer now: the start while it lies ahead, then the end. */
export function dealDate(startDate?: string | null, endDate?: string | null, now = Date.now()) {
  const start = momentOf(startDate);
  // False when the start is NaN, as any comparison with NaN is, so a deal without a usable start
  // falls through to its end. An end already past is still returned.
  const isAhead = start > now;
  const time = isAhead ? start : momentOf(endDate);
  return Number.isNaN(time) ? undefined : { isAhead, date: new Date(time) };
}

function DealDateDefault({ startDate, endDate, ...props }: Props) {
  const shown = dealDate(startDate, endDate);
  // Hooks must run on every render, so this one comes before the early return; the 0 is a filler
  // that is never drawn.
  const time = useFormattedRelative(shown?.date ?? 0);
  if (!shown) return null;
  return (
    <Text {...props}>
      <FormattedMessage {...(shown.isAhead ? messages.start : messages.end)} isFragment />
      {time}
    </Text>
  );
}

function FullDealDate({ startDate, endDate, ...props }: Props) {
  useRedrawOnReturn();
  const shown = dealDate(startDate, endDate);
  const time = useFormattedDate(shown?.date, getThemeConfigs<FormatDateOptions>('dealDateFormat'));
  if (!shown) return null;
  return (
    <Text {...props}>
      <FormattedMessage {...messages[shown.isAhead ? 'FullDate.start' : 'FullDate.end']} isFragment />
      {shown.isAhead && ' '}
      {time}
    </Text>
  );
}

/** How long a deal holds, in the form that the configuration names. */
export const DealDate = templateLoader<Props>('dealDate', { fullDate: FullDealDate }, DealDateDefault);
