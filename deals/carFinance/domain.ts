import {
  createEntries,
  createRecord,
  type EntriesOptions,
  type RecordOptions,
  type TypeOf,
} from '../../platform/store';
import { createServiceRequest } from '../shell/request';
import { CAR_FINANCE_DOMAINS } from '../shell/serviceDomains';

/** Asks the car-finance service, which knows all fields by their plain names. */
export const carFinanceRequest = createServiceRequest('carFinanceDomain', CAR_FINANCE_DOMAINS, () => ({
  shouldTransformBody: false,
}));
export const post = (url: string, body: object = {}) => carFinanceRequest<unknown>({ url, method: 'POST', body });

// In car finance the type of an action ends with the name of its function: "app/CarModels/fetchSuccess".
export const typeOf: TypeOf = (name, step) => `app/${name}/${step}`;
const common = (name: string) => ({ key: `app/${name}`, typeOf, keepsData: true });

/** What the service tells, one entry for each set of parameters. */
export const createCarEntries = <Params extends object, Data>(options: EntriesOptions<Params, Data>) =>
  createEntries<Params, Data>({ ...common(options.name), ...options });

/** What the service tells once for all. */
export const createCarRecord = <Data, Params extends object = object>(options: RecordOptions<Params, Data>) =>
  createRecord<Data, Params>({ ...common(options.name), ...options });
