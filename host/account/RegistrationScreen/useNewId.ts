import { goTo, type Navigation } from '../../shell/navigation/types';
import { askAboutUser } from '../askAboutUser';
import { type UserInfo, useAuthenticationFlows } from '../useAuthenticationFlows';

/** Asks the server about the id of somebody new. Who has an account already is offered to sign in instead. */
export const useNewId = (navigation: Navigation, onNew: (userInfo: UserInfo) => void) =>
  useAuthenticationFlows({
    navigation,
    promptSignIn: true,
    onStatus: (status, userInfo) => {
      if (status === 'register') onNew(userInfo);
      else
        askAboutUser(status, () =>
          status === 'signIn'
            ? goTo(navigation, 'signIn')
            : goTo(navigation, 'emailLogin', { userId: userInfo.userId }),
        );
    },
  });
