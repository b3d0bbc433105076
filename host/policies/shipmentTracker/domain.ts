/*
 * Loads a policy's dispatches from the insurer and shares them through the store, to be read by a
 * hook or by a component with a render prop. A load asks the service, renames the answer's fields
 * by a table, has the answer checked by expectYes and hands on its list. Entries are made for a
 * policyId; while there is none, the hook passes null in place of parameters.
 */
import { renderProp } from '../../../platform/store';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';

/** One dispatch of a policy's document. */
export type Consignment = {
  consignmentNumber: string;
  letterType?: string;
  /** A date, a blank and a time. */
  bookingDate?: string;
  courierCompany?: string;
  deliveryStatus?: string;
};

/**
 * The answer's names stand on the left, the properties used here on the right: tcs_consig_no is
 * read as consignmentNumber.
 */
const fieldNames = {
  policy: 'policy',
  booking_date: 'bookingDate',
  tcs_consig_no: 'consignmentNumber',
  document_name: 'letterType',
  courier_company: 'courierCompany',
};

type Params = { policyId?: string };

export const api = {
  fetch: async ({ policyId }: Params) =>
    transformResponse<{ status?: string; policy?: Consignment[] }>(
      await request({ url: `/public/client/policy/${policyId}/shiptrack` }),
      fieldNames,
    ),
};

export const shipmentTracker = createUserEntries<Params, Consignment[]>({
  name: 'ShipmentTracker',
  empty: [],
  // Data already held does not count as a reason to skip the request.
  isNeeded: () => true,
  load: async (params) => {
    // Whatever fails in the request or the renaming is replaced by this one text. The check for a
    // refusal comes after the catch, so its own text is not overwritten.
    const answer = await api.fetch(params).catch(() => {
      throw 'Something went wrong!';
    });
    // An accepted answer without a policy list counts as no dispatches, not as a failure.
    return expectYes(answer, 'No Data Found!').policy ?? [];
  },
});

/** The dispatches of a policy, asked for anew whenever it is chosen. */
export const useShipmentTracker = ({ policyId }: Params) => shipmentTracker.useEntry(policyId ? { policyId } : null);

export const ShipmentTracker = renderProp(useShipmentTracker);
