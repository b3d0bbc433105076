import { list, number, type Reader, record, text } from '../../../platform/read';
import { expectYes } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { type Titled, titled } from '../titled';
import { type ClaimRequirement, requirementOf } from '../userClaimDocuments/requirement';

/** A claim that was submitted. Its texts are shown as the server wrote them. */
export type ClaimRecord = {
  claimId: number;
  claimNumber: string;
  status?: string;
  cause?: string;
  incidentDate?: string;
  policyNumber?: string;
  /** What it was lodged for. */
  request: Titled[];
  requirements: ClaimRequirement[];
};

export type ClaimFamily = { appType: 'C' | 'T' };

const claimOf: Reader<ClaimRecord> = (value) => {
  const {
    claimId,
    claimNumber,
    status,
    cause,
    incidentDate,
    policyNumber,
    request: riders,
    requirements,
  } = record(value);
  const id = number(claimId);
  if (id === undefined) return;
  return {
    claimId: id,
    claimNumber: text(claimNumber) ?? '',
    status: text(status),
    cause: text(cause),
    incidentDate: text(incidentDate),
    policyNumber: text(policyNumber),
    request: list(riders, titled),
    requirements: list(requirements, requirementOf),
  };
};

const api = {
  fetch: ({ appType }: ClaimFamily) => request<ApiEnvelope>({ url: `/public/client/claim/${appType}/list` }),
};

/** The claims that the insurer has of the customer. */
export const fetchClaims = async (family: ClaimFamily) => list(expectYes(await api.fetch(family)).data, claimOf);
