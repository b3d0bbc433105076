import { number, record, text } from '../../../platform/read';
import { eachOnce, rowsOf } from '../../shell/answers';
import { createCarRecord, post } from '../domain';
import { submitFailure, submitSuccess } from './submitted';

/** An application as the bank keeps it. */
export type ApplicationRecord = {
  id: string;
  carPrice?: number;
  createdAt?: string;
  tenure?: number;
  customerDeposit?: number;
  monthlyInstallment?: number;
  branch?: string;
};

function readApplication(value: unknown): ApplicationRecord | undefined {
  const row = record(value);
  const id = text(row.id);
  if (!id) return;
  return {
    id,
    carPrice: number(row.carPrice),
    createdAt: text(row.createdAt),
    tenure: number(row.tenure),
    customerDeposit: number(row.customerDeposit),
    monthlyInstallment: number(row.monthlyInstallment),
    branch: text(row.branch),
  };
}

/**
 * The customer's applications. They are loaded anew after each one that was sent, since even one without an answer may
 * have arrived.
 */
export const applicationTracking = createCarRecord<ApplicationRecord[] | null, { userIdentifier: string | number }>({
  name: 'ApplicationTracking',
  empty: null,
  endsOn: [submitSuccess.type, submitFailure.type],
  load: async ({ userIdentifier }) => {
    const answer = await post('/sdk-api/v1/loan/application', { userIdentifier, limit: 1000, offset: 0 });
    return eachOnce(rowsOf(record(answer).records, readApplication), ({ id }) => id);
  },
});
