import { createSubmission } from '../../../platform/store';
import { expectYes, sessionEnds } from '../../shell/domain';
import { request } from '../../shell/request';
import { unconfirmed } from './unconfirmed';

type ServiceRequestForm = {
  customerId?: string;
  policyNumber: (string | number)[];
  /** Codes of what is asked for. */
  requestName: number[];
  userName?: string;
  deptId?: string;
  taskId?: string;
  gender?: string;
  nphCode?: string;
};

/** One record for each policy and request type. */
const toItems = ({ policyNumber, requestName, userName, deptId, taskId, gender, nphCode }: ServiceRequestForm) =>
  policyNumber.flatMap((policyNo) =>
    requestName.map((code) => ({
      fullName: userName,
      policyNo,
      requestName: code,
      deptId: deptId || 'CS',
      taskId: taskId || 'Receipt',
      gender,
      nphCode,
    })),
  );

const api = {
  submit: (form: ServiceRequestForm) =>
    request({ url: '/public/client/initiateservicerequest', method: 'POST', body: toItems(form) }),
};

export const { domain: serviceRequest, useSubmission: useServiceRequest } = createSubmission(
  'ServiceRequest',
  'serviceRequest',
  async (form: ServiceRequestForm) => {
    const { customerId = '' } = form;
    await unconfirmed.add(customerId);
    expectYes(await api.submit(form));
    await unconfirmed.settle(customerId);
    return true;
  },
  { endsOn: sessionEnds },
);
export const selectServiceRequestDomain = serviceRequest.select;
