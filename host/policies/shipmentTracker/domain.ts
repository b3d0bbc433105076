import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { type DomainEntry, renderProp } from '../../../platform/store';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';
import { generateKey } from '../../shell/utilities';

/** One dispatch of a policy's document. */
export type Consignment = {
  consignmentNumber: string;
  letterType?: string;
  /** A date, a blank and a time. */
  bookingDate?: string;
  courierCompany?: string;
  deliveryStatus?: string;
};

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
  load: async (params) => {
    const answer = await api.fetch(params).catch(() => {
      throw 'Something went wrong!';
    });
    return expectYes(answer, 'No Data Found!').policy ?? [];
  },
});

/** The dispatches of a policy, asked for anew whenever it is chosen. */
export function useShipmentTracker({ policyId }: Params): DomainEntry<Consignment[]> | undefined {
  const dispatch = useDispatch();
  const key = generateKey({ policyId });
  const entry = shipmentTracker.useEntry(key);
  useEffect(() => {
    if (policyId) dispatch(shipmentTracker.fetch({ key, policyId }));
  }, [key, policyId, dispatch]);
  return entry;
}

export const ShipmentTracker = renderProp(useShipmentTracker);
