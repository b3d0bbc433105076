/*
 * Asks for the prices of a trip and turns the answer into products that carry links to order the
 * ride. `fetch` marks the state as loading, reads the rows with `readProduct`, drops repeated ids
 * and has `getLinks` fill in the trip. Each step replaces the whole state, so products of an
 * earlier trip don't stay beside a new request or an error.
 */
import { useRef, useState } from 'react';
import { RequestFailure, reportFault } from '../../../../platform/faults';
import { type Fields, number, record, text } from '../../../../platform/read';
import { eachOnce, rowsOf } from '../../../shell/answers';
import { getConfigs } from '../../../shell/configs';
import { getLinks, type Links, type Trip } from './links';
import { type Access, getPriceEstimate } from './uberApi';

/** A way to ride, with its price for the trip and whatever else the partner tells of it. */
export type RideProduct = Fields &
  Links & {
    product_id: string;
    localized_display_name?: string;
    currency_code?: string;
    low_estimate?: number;
    high_estimate?: number;
    surge_multiplier?: number;
  };

function readProduct(value: unknown) {
  const row = record(value);
  const product_id = text(row.product_id);
  const localized_display_name = text(row.localized_display_name);
  const [low_estimate, high_estimate] = [number(row.low_estimate), number(row.high_estimate)];
  // A row needs an id and something to show. With no name and no low estimate, a high estimate of
  // 90 is enough.
  if (!product_id || !(localized_display_name || (low_estimate ?? high_estimate))) return;
  return {
    ...row,
    product_id,
    localized_display_name,
    currency_code: text(row.currency_code),
    low_estimate,
    high_estimate,
    surge_multiplier: number(row.surge_multiplier),
  };
}

type Estimates = {
  loading: boolean;
  /** The partner doesn't drive there. */
  notOperational?: boolean;
  products?: RideProduct[];
  /** With the partner's own words, if any. After a refusal there is no "Try Again": the partner would refuse again. */
  error?: { message?: string; isRefused: boolean };
};

/** The prices of a trip; one request at a time. */
export function useUberEstimates() {
  const [state, setState] = useState<Estimates>({ loading: false });
  // A ref changes at once, while state would wait for the next render and let a quick second call
  // through.
  const isBusy = useRef(false);
  async function fetch(pickupLocation: Trip['pickupLocation'], dropoffLocation: Trip['pickupLocation']) {
    // A call during a running request is dropped, not queued, even if its points differ.
    if (isBusy.current) return;
    isBusy.current = true;
    setState({ loading: true });
    const access: Access = { serverToken: getConfigs('uberServerToken'), language: 'en_US' };
    try {
      const { prices } = record(await getPriceEstimate(pickupLocation, dropoffLocation, access));
      const trip = { clientId: getConfigs('uberClientId'), pickupLocation, dropoffLocation };
      // An answer without `prices` counts as an empty list, which sets `notOperational` instead of
      // an error.
      const found = prices === undefined ? [] : eachOnce(rowsOf(prices, readProduct), ({ product_id }) => product_id);
      const products = getLinks(trip, found);
      setState({ loading: false, products, notOperational: !products.length });
    } catch (error) {
      reportFault(error);
      // An error of another kind has no status or body. It counts as status 0, thus not as a
      // refusal.
      const { body, status = 0 }: Partial<RequestFailure> = error instanceof RequestFailure ? error : {};
      // 422 is a refusal; 503 and 0 are not.
      const isRefused = status >= 400 && status < 500;
      setState({ loading: false, error: { message: text(record(body).message), isRefused } });
    } finally {
      // Runs after success and failure alike. Otherwise one failed request would block all later
      // ones.
      isBusy.current = false;
    }
  }
  return { ...state, fetch };
}
