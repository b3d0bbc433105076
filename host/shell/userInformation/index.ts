import { renderProp } from '../../../platform/store';
import { createStoredRecord } from '../storedRecord';

/** The personal details last given in a form, so that the next form opens filled in. */
export const userInformation = createStoredRecord<Record<string, unknown>>('UserInformation', 'userInformation', {
  perUser: true,
});
export const selectUserInformationDomain = userInformation.domain.select;
export const useUserInformation = userInformation.useRecord;
export const UserInformation = renderProp(useUserInformation);
