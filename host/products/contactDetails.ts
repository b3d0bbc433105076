import { dayOf } from '../../platform/calendarDate';
import type { UserInformationValues } from '../shell/userInformation/UserInformationForm';

export type ContactValues = Partial<UserInformationValues>;

/** A field of the form as the server takes it: one that holds nothing is left out. */
export const given = (value?: string): string | undefined => value?.trim() || undefined;

export const phoneNumber = ({ phone }: ContactValues) => given(phone?.replace(/-/g, ''));

/** The day as the form shows it, without the time that a customer's record may hold. Another form of a date stays whole. */
export const birthDay = ({ dob }: ContactValues) => given(dayOf(dob) ?? dob);
