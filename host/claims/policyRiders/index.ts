import { list, type Reader, record, text } from '../../../platform/read';
import { createUserEntries, expectYes } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { type Titled, titled } from '../titled';

/** Something a policy covers and a claim may be lodged for. */
export type PolicyRider = Titled & { icon?: string };
export type PolicyRiderGroup = { policyId: string; riders: PolicyRider[] };

type Params = { appType: 'C' | 'T' };

const riderOf: Reader<PolicyRider> = (value) => {
  const rider = titled(value);
  const icon = text(record(value).icon);
  return rider?.title ? { ...rider, ...(icon && { icon }) } : undefined;
};

const groupOf: Reader<PolicyRiderGroup> = (value) => {
  const { policyId, riders } = record(value);
  const id = text(policyId);
  return id === undefined ? undefined : { policyId: id, riders: list(riders, riderOf) };
};

const api = {
  fetch: ({ appType }: Params) => request<ApiEnvelope>({ url: `/public/client/claim/${appType}/policy-riders` }),
};

const policyRiders = createUserEntries<Params, PolicyRiderGroup[]>({
  name: 'PolicyRiders',
  empty: [],
  keepsData: true,
  keyOf: ({ appType }) => appType,
  isNeeded: (entry) => !entry?.data.length,
  load: async (params) => list(expectYes(await api.fetch(params)).data, groupOf),
});

/** The customer's policies of a family with what each covers. */
export const usePolicyRiders = ({ appType }: Params) => policyRiders.useEntry({ appType });
