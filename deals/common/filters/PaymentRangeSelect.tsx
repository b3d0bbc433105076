/*
 * Edits the bounds of the monthly payment as one iprv string, such as "10000-25000", with typed
 * numbers and a slider that both end in setFilter.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { messagesOf } from '../../../platform/messages';
import { FilterSection } from './FilterSection';
import type { Filters } from './query';
import { RangeField } from './RangeField';

const messages = messagesOf('app.components.Filters.PaymentRangeSelect', {
  heading: 'Monthly Payment',
  least: 'Lowest monthly payment',
  highest: 'Highest monthly payment',
});

/**
 * Bounds the slider alone: a typed amount may go up to the 10,000,000 given as most, so iprv can
 * lie beyond 50,000.
 */
const PAYMENT = { min: 0, max: 50_000, step: 1000 };

type Props = { value: Pick<Filters, 'iprv'>; setFilter: (changes: Filters) => void };

/** What an instalment may be. */
export const PaymentRangeSelect = memo(function PaymentRangeSelect({ value, setFilter }: Props) {
  return (
    <FilterSection heading={messages.heading}>
      <RangeField
        value={value.iprv}
        onChange={(iprv) => setFilter({ iprv })}
        slider={PAYMENT}
        most={10_000_000}
        keepsOrder
        labels={[messages.least, messages.highest]}
      />
    </FilterSection>
  );
}, equal);
