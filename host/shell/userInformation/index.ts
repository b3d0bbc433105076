import { createStoredRecord, renderProp } from '../../../platform/store';
import { SIGN_OUT, storageKey } from '../domain';
import { LocalStorage } from '../localStorage';

/** The personal details last given in a form, so that the next form opens filled in. */
export const userInformation = createStoredRecord<Record<string, unknown>>({
  name: 'UserInformation',
  storage: LocalStorage,
  storageKey: storageKey('UserInformation'),
  endsOn: SIGN_OUT,
});
export const selectUserInformationDomain = userInformation.domain.select;
export const useUserInformation = userInformation.useRecord;
export const UserInformation = renderProp(useUserInformation);
