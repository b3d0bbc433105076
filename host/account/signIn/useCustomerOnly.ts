import { useEffect } from 'react';
import type { Navigation } from '../../shell/navigation/types';
import { useAuthentication } from '../authentication';

/** A link may open a customer's own screen while nobody is signed in: it then leads to the sign-in. */
export function useCustomerOnly(navigation: Navigation) {
  const { userChecked, isLoggedIn } = useAuthentication();
  const isNobody = userChecked && !isLoggedIn;
  useEffect(() => {
    if (isNobody) navigation.replace('signIn');
  }, [isNobody, navigation]);
}
