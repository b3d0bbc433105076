import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useOwnOutcome } from '../../platform/store';
import type { RouteName } from '../shell/navigation/routes';
import { goTo, type Navigation } from '../shell/navigation/types';
import { useAuthentication } from './authentication';
import type { PinVerificationParams } from './pinVerification';
import { askProvider, type SocialId, type SocialProfile } from './social/providers';
import { useUserIdValidation } from './userIdValidation';

/** What is known of somebody who wants in: a social profile, or a typed id with the provider "D". */
export type UserInfo = Partial<Omit<SocialProfile, 'provider'>> & {
  userId: string;
  provider: SocialId | 'D';
  phone?: string;
  facebook?: boolean;
  google?: boolean;
  apple?: boolean;
};

/** An account that signs in with a password, a social account, or somebody new. */
export type FlowStatus = 'emailLogin' | 'signIn' | 'register';

type Options = {
  navigation: Navigation;
  /** Asks before an existing social account is signed in. */
  promptSignIn?: boolean;
  onStatus: (status: FlowStatus, userInfo: UserInfo) => void;
};

/** Adds the e-mail address or mobile number that a new customer's id consists of. */
const withContact = (info: UserInfo): UserInfo =>
  info.userId.includes('@')
    ? { ...info, email: info.userId }
    : { ...info, phone: info.provider === 'D' ? info.userId : '' };

/** Asks the server whether an id has an account; signs a social account in, or tells the screen where to lead. */
export function useAuthenticationFlows({ navigation, promptSignIn = false, onStatus }: Options) {
  const check = useUserIdValidation();
  const { auth, submitting, error: authError, isLoggedIn } = useAuthentication();
  const route = useRoute();
  const [userInfo, setUserInfo] = useState<UserInfo>();
  const [error, setError] = useState<unknown>(false);
  /** How often a provider was asked. */
  const asked = useRef(0);

  const ask = useOwnOutcome(
    { submitting, error: authError, success: isLoggedIn },
    {
      onFailure: (code) => {
        if (code === 'S' && userInfo) {
          // Registered, but its PIN was never given.
          const { userId: id, facebook, google } = userInfo;
          const params: PinVerificationParams = { id, facebook, google, onVerifySuccess: () => signIn(userInfo) };
          goTo(navigation, 'pinVerification', params);
          return;
        }
        setError(true);
        // From the PIN back to where the refusal shows.
        if (!navigation.isFocused()) goTo(navigation, route.name as RouteName, route.params);
      },
    },
  );
  const signIn = ({ userId, provider }: UserInfo) => ask(() => auth({ userId, provider, keepLoggedIn: true }));
  const send = useOwnOutcome(check, {
    onSuccess: (answer) => {
      check.reset();
      if (answer === 'UN' && userInfo) onStatus('register', withContact(userInfo));
    },
    onFailure: (code) => {
      check.reset();
      if (code !== 'UX' || !userInfo) setError(true);
      else if (userInfo.provider === 'D') onStatus('emailLogin', userInfo);
      else if (promptSignIn) onStatus('signIn', userInfo);
      else signIn(userInfo);
    },
  });

  const start = (info: UserInfo) => {
    const { userId, facebook, google, apple } = info;
    send(() => {
      setError(false);
      setUserInfo(info);
      check.submit({ id: userId.trim().toLowerCase(), facebook, google, apple });
    });
  };
  return {
    loading: submitting || check.submitting,
    /** Set when the provider, the check or the sign-in failed for another reason than the customer's. */
    error,
    clearError: () => setError(false),
    startWithId: (id: string) => start({ userId: id.trim(), provider: 'D' }),
    async startWith(provider: SocialId) {
      setError(false);
      asked.current += 1;
      const turn = asked.current;
      try {
        const profile = await askProvider(provider);
        if (profile) start({ ...profile, [provider]: true });
      } catch {
        // A second press ends the first one's question on some phones; the customer still has the second before them.
        if (turn === asked.current) setError(true);
      }
    },
  };
}
