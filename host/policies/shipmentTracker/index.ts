import { record, rows } from '../../../platform/read';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';

const fields = {
  consignmentNumber: 'tcs_consig_no',
  letterType: 'document_name',
  /** A date, a blank and a time. */
  bookingDate: 'booking_date',
  courierCompany: 'courier_company',
  deliveryStatus: 'deliveryStatus',
};

/** One dispatch of a policy's document. */
export type Consignment = Partial<Record<keyof typeof fields, string>>;

type Params = { policyId?: string };

const api = {
  async fetch({ policyId }: Params): Promise<Consignment[]> {
    const answer = record(await request({ url: `/public/client/policy/${policyId}/shiptrack` }));
    return rows(expectYes(answer, 'No Data Found!').policy, fields);
  },
};

const shipmentTracker = createUserEntries<Params, Consignment[]>({
  name: 'ShipmentTracker',
  empty: [],
  isNeeded: () => true,
  renews: true,
  load: api.fetch,
});

/** The dispatches of a policy, asked for anew whenever it is chosen, and after a long absence. */
export const useShipmentTracker = ({ policyId }: Params) => shipmentTracker.useEntry(policyId ? { policyId } : null);
