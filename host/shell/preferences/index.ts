import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { createStoredRecord } from '../../../platform/store';
import type { CurrentUser } from '../../account/authentication/types';
import { themes, useThemeDispatch } from '../../kit/theme';
import { storageKey } from '../domain';
import { LocalStorage } from '../localStorage';

/** The insurance family that the app serves. */
export type AppType = 'conventional' | 'islamic';
export type Preferences = { appType: AppType; isVantor: boolean; isActiveVantor: boolean };

export const preferences = createStoredRecord<Preferences>({
  name: 'UserPreferences',
  storage: LocalStorage,
  storageKey: storageKey('UserPreferences'),
});

const selectUserPreferencesDomain = preferences.domain.select;

export function useUserPreferences() {
  const { clear: _, ...record } = preferences.useRecord();
  const setTheme = useThemeDispatch();
  const isVantor = record.data?.isVantor;
  useEffect(() => {
    setTheme(isVantor ? themes.VANTOR : themes.DEFAULT);
  }, [isVantor, setTheme]);
  return record;
}

type Customer = Partial<CurrentUser> | null | undefined;

type Status = NonNullable<Customer>['status'];

/** The families in which a customer has a policy or a proposal. A count that the server didn't send is none. */
function familiesOf(status: Status): AppType[] {
  const families: AppType[] = [];
  if (!status) return families;
  if (status.conventionalCount > 0 || status.conventionalProposalCount > 0) families.push('conventional');
  if (status.islamicCount > 0 || status.islamicProposalCount > 0) families.push('islamic');
  return families;
}

/**
 * Whether a customer is offered the other family: not when they are known to have nothing in one of them. Who is shown the
 * wrong one because the server didn't send the counts has no other way out of it.
 */
export function canChooseFamily(status: Status): boolean {
  if (!status) return true;
  const { conventionalCount, conventionalProposalCount, islamicCount, islamicProposalCount } = status;
  const isEmpty = (policies: number, proposals: number) => policies === 0 && !(proposals > 0);
  return !isEmpty(conventionalCount, conventionalProposalCount) && !isEmpty(islamicCount, islamicProposalCount);
}

/**
 * The family to store for a request: a customer with policies in one family only sees that one, and without any policy
 * the proposals decide.
 */
function deriveAppType(requested: AppType, status: Status, stored?: AppType): AppType {
  let { conventionalCount, islamicCount } = status ?? {};
  if (conventionalCount === 0 && islamicCount === 0) {
    conventionalCount = status?.conventionalProposalCount;
    islamicCount = status?.islamicProposalCount;
  }
  // With nothing at all there is nothing to switch to; following both rules would switch back and forth.
  if (conventionalCount === 0 && islamicCount === 0) return requested;
  let appType = requested;
  if (conventionalCount === 0 && stored !== 'islamic') appType = 'islamic';
  if (islamicCount === 0 && stored === 'islamic') appType = 'conventional';
  return appType;
}

/** What a customer chooses stays, unless there is nothing of theirs; at a sign-in and a start their policies decide. */
type SetAppType = (requested: AppType, customer?: Customer, options?: { isStart: boolean }) => void;

/** The chosen family, and what of the card programme belongs to the customer in it. */
export function useFamily() {
  const { data, update } = useUserPreferences();
  const store = useStore<Record<string, unknown>>();
  const setAppType = useCallback<SetAppType>(
    (requested, customer, { isStart } = { isStart: false }) => {
      const stored = selectUserPreferencesDomain(store.getState()).data?.appType;
      const status = customer?.status;
      const isChosen = !isStart && familiesOf(status).includes(requested);
      const appType = isChosen ? requested : deriveAppType(requested, status, stored ?? requested);
      const vantor = status?.vantor;
      update({
        appType,
        isVantor: vantor?.[appType] ?? false,
        isActiveVantor: vantor?.active?.[appType] ?? false,
      });
    },
    [store, update],
  );
  return {
    type: data?.appType,
    setAppType,
    isVantor: data?.isVantor,
    isTakaful: data?.appType === 'islamic',
    isActiveVantor: data?.isActiveVantor,
  };
}

/** The customer's tier of the card programme in a family, as the server sent it. */
export const tierOf = ({ status }: Partial<CurrentUser>, appType?: AppType): number | string | undefined =>
  appType === 'islamic' ? status?.vantor.islamicTier : status?.vantor.conventionalTier;

/** The API's letter of a family. */
export const familyLetter = (appType?: AppType) => (appType === 'islamic' ? 'T' : 'C');
/** The family's section of the app settings. */
export const familySection = (appType?: AppType) => (appType === 'islamic' ? 'takaful' : 'conventional');
