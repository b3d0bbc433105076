import { createStoredRecord } from '../../../platform/store';
import { SIGN_OUT, storageKey } from '../domain';
import { LocalStorage } from '../localStorage';

/**
 * The personal details last given in a form, so that the owner's next form opens filled in. `userId` names the customer
 * or the id that was being registered; a guest has none.
 */
type Details = Record<string, unknown> & { userId?: string };

const idKey = (userId = '') => userId.trim().toLowerCase();
export const belongsTo = (details: Details, userId?: string) => idKey(details.userId) === idKey(userId);

export const userInformation = createStoredRecord<Details>({
  name: 'UserInformation',
  storage: LocalStorage,
  storageKey: storageKey('UserInformation'),
  endsOn: SIGN_OUT,
});
export const useUserInformation = userInformation.useRecord;
