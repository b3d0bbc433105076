import { useRef, useState } from 'react';
import { showAlert } from '../../../platform/dialog/alert';
import { isUnanswered, RequestFailure } from '../../../platform/faults';
import { useOwnOutcome } from '../../../platform/store';
import { isValidUserId } from '../../kit/formValidators';
import { config } from '../../shell/config';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { useAuthentication } from '../authentication';
import { type CNICRefusal, useCNICValidation } from '../cnicValidation';
import type { PinVerificationParams } from '../pinVerification';
import { plainMobile, plainNumber } from '../plainNumber';
import type { UserInfo } from '../useAuthenticationFlows';
import { type Registration, useUserRegistration } from '../userRegistration';
import { useNewId } from './useNewId';

/** What the customer enters beside the id. */
export type RegistrationDetails = Pick<Registration, 'name' | 'email' | 'phone' | 'cnic' | 'password'>;
/**
 * Why a registration failed: a code of the server's, "offline" without a connection, or "ise" for all else. "UX": the card
 * has an account.
 */
type RefusalCode = 'CDNE' | 'NA' | 'DNM' | 'UX' | 'offline' | 'ise';

const refusalCodes: unknown[] = ['CDNE', 'NA', 'DNM'];
function toRefusal(failure: unknown, code: unknown): RefusalCode {
  if (failure instanceof RequestFailure && failure.kind === 'offline') return 'offline';
  return refusalCodes.includes(code) ? (code as RefusalCode) : 'ise';
}

/** Ways to sign in are named by letters here, by words there; whatever is no provider is a typed id. */
const letters: Record<string, string> = { facebook: 'F', f: 'F', google: 'G', g: 'G', apple: 'A', a: 'A' };
const letterOf = (provider: string) => letters[provider.trim().toLowerCase()] ?? 'D';

/** Whether the card's account can be given this way to sign in, as it has others only. */
export function isNewWayIn(provider: string, subLoginType: CNICRefusal['subLoginType'] = []) {
  const known = [subLoginType].flat().flatMap((types) => types.split(/[\s,]+/).filter(Boolean));
  return known.length > 0 && !known.map(letterOf).includes(letterOf(provider));
}

const plainId = (id: string) => (id.includes('@') ? id.trim().toLowerCase() : plainMobile(id).replace(/^\+92/, '0'));
const isSameId = (one: string, other: string) => plainId(one) === plainId(other);

/**
 * The way from the entered details to a signed-in customer: identity card, account, PIN, sign-in. Hands over another id
 * when the customer corrects it among the details.
 */
export function useRegistration(navigation: Navigation, onNewId: (userInfo: UserInfo) => void) {
  const cnicCheck = useCNICValidation();
  const registration = useUserRegistration();
  const { auth, submitting, error: authError, isLoggedIn } = useAuthentication();
  const [entered, setEntered] = useState<{ userInfo: UserInfo; details: RegistrationDetails }>();
  const [refusal, setRefusal] = useState<RefusalCode | null>(null);
  /** What was last registered here for a card, also when the answer was lost: no other account is known to be the card's. */
  const registered = useRef(new Map<string, { userId: string; password: string }>());
  const remember = ({ userInfo, details }: NonNullable<typeof entered>) =>
    registered.current.set(plainNumber(details.cnic), { userId: userInfo.userId, password: details.password });

  const openSignIn = ({ provider, userId }: UserInfo, text = 'You are registered. Please sign in.') => {
    if (provider === 'D') goTo(navigation, 'emailLogin', { userId });
    else goTo(navigation, 'signIn');
    showAlert('Register', text, [{ text: 'Ok' }], { cancelable: true });
  };

  const signIn = useOwnOutcome(
    { submitting, error: authError, success: isLoggedIn },
    { onFailure: () => entered && openSignIn(entered.userInfo) },
  );

  const sendRegistration = useOwnOutcome(registration, {
    onSuccess: () => {
      if (!entered) return;
      const { userInfo, details } = entered;
      const { userId, provider, facebook, google } = userInfo;
      remember(entered);
      const params: PinVerificationParams = {
        id: userId,
        facebook,
        google,
        onVerifySuccess: () => signIn(() => auth({ id: userId.toLowerCase(), provider, password: details.password })),
      };
      goTo(navigation, 'pinVerification', params);
      registration.reset();
    },
    onFailure: (answer) => {
      if (entered && isUnanswered(answer)) remember(entered);
      setRefusal(toRefusal(answer, (answer as { message?: string } | undefined)?.message));
    },
  });
  const register = (more: Partial<Registration>) => {
    if (!entered) return;
    const { userId, profilePicture, facebook, google } = entered.userInfo;
    sendRegistration(() =>
      registration.submit({ ...entered.details, userId, profilePicture, facebook, google, ...more }),
    );
  };

  const sendCheck = useOwnOutcome(cnicCheck, {
    onSuccess: ({ cnic, subscriberTkfCon }) => {
      cnicCheck.reset();
      register({ cnic, subscriberTkfCon });
    },
    onFailure: (failure) => {
      cnicCheck.reset();
      const { errorCode, subLoginType, subId } = (failure ?? {}) as CNICRefusal;
      if (errorCode !== 'UX' || !entered) return setRefusal(toRefusal(failure, errorCode));
      const { userInfo, details } = entered;
      const cnic = plainNumber(details.cnic);
      const earlier = registered.current.get(cnic);
      if (isNewWayIn(userInfo.provider, subLoginType)) return register({ subId, cnic });
      if (!earlier) return setRefusal('UX');
      const account = { ...userInfo, userId: earlier.userId };
      // What was corrected since the PIN was sent has changed nothing.
      if (!isSameId(earlier.userId, userInfo.userId))
        openSignIn(
          account,
          `You are registered with ${earlier.userId}. If that is mistyped, please call our Call Center # (${config.CALL_CENTRE_NUMBER}).`,
        );
      else if (earlier.password !== details.password)
        openSignIn(account, 'You are registered with your first password. Sign in with it, or press Forgot Password.');
      else openSignIn(account);
    },
  });

  const clearRefusal = () => {
    setRefusal(null);
    newId.clearError();
  };
  const begin = (userInfo: UserInfo, details: RegistrationDetails) =>
    sendCheck(() => {
      clearRefusal();
      setEntered({ userInfo, details });
      cnicCheck.submit({ cnic: details.cnic });
    });

  const corrected = useRef<RegistrationDetails>(undefined);
  const newId = useNewId(navigation, (userInfo) => {
    if (!corrected.current) return;
    const { password, ...details } = corrected.current;
    onNewId({ ...details, ...userInfo });
    begin(userInfo, corrected.current);
  });
  /** An id, and what the customer has entered among the details and doesn't want to sign in with instead. */
  const kept = useRef('');

  return {
    loading: newId.loading || cnicCheck.submitting || registration.submitting,
    refusal,
    idError: newId.error,
    clearRefusal,
    submit(userInfo: UserInfo, details: RegistrationDetails) {
      const { provider, userId } = userInfo;
      const contact = userId.includes('@') ? details.email.trim() : plainMobile(details.phone);
      const isSettled = kept.current === `${userId} ${contact}` || isSameId(contact, userId);
      if (provider !== 'D' || !isValidUserId(contact) || isSettled) return begin(userInfo, details);
      // Perhaps the id was mistyped and corrected only here. The PIN would go to somebody else.
      const keep = () => {
        kept.current = `${userId} ${contact}`;
        begin(userInfo, details);
      };
      const change = () => {
        corrected.current = details;
        newId.startWithId(contact);
      };
      showAlert(
        'Register',
        `Do you want to sign in with ${contact} instead of ${userId}?`,
        [
          { text: 'No', onPress: keep },
          { text: 'Yes', onPress: change },
        ],
        { cancelable: true },
      );
    },
  };
}
