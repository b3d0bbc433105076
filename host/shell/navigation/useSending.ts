import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useStore } from 'react-redux';
import { showAlert } from '../../../platform/dialog/alert';
import { useInFront } from '../../../platform/screen/useInFront';
import { hearOutcome, type StoreState, type SubmissionState } from '../../../platform/store';
import { useLatest } from '../../../platform/useLatest';
import { isOthers, selectAuthenticationDomain } from '../../account/authentication';
import type { Message } from '../../kit/FormattedMessage';
import { endPages } from './endedPages';
import type { RouteName } from './routes';
import { goTo, leaveTo, type Navigation } from './types';

type Options<R> = {
  /** The request as it stands in the store. */
  read: (state: StoreState) => SubmissionState<R>;
  /** The page's own header, which also heads a message shown on another page. */
  header: Message;
  /** Another header for the message of a success. */
  sentHeader?: Message;
  /** Tells of a failure when the customer looks at another page by then. */
  notSent: Message | ((error: unknown) => Message);
  /** Thanks the customer. Without this text a success isn't announced. */
  thanks?: Message;
  /** Where the confirmation leads. */
  targetRoute?: RouteName;
  /**
   * The first page of the flow that ends with a success; by default the sending page. Nobody gets back into the flow.
   */
  firstPage?: RouteName;
  /** Empties the request in the store, once it has succeeded or somebody else has signed in. */
  reset?: () => void;
  onSuccess?: (result: R) => void;
  onFailure?: (error: unknown) => void;
};

/**
 * Sends for a page, and nothing more until the outcome is there. The customer learns it once: by the confirmation while
 * the page is in front, else by a message wherever they are. Somebody who has signed in since hears nothing.
 */
export function useSending<R>(navigation: Navigation, options: Options<R>) {
  const { header, sentHeader = header, thanks = header } = options;
  const { formatMessage } = useIntl();
  const store = useStore<StoreState>();
  const { key } = useRoute();
  const isWaiting = useRef(false);
  const isInFront = useInFront(navigation);
  const latest = useLatest({ ...options, formatMessage });

  const tell = (title: Message, message: Message, reason = '') => {
    const { formatMessage } = latest.current;
    const text = `${formatMessage(message)} ${reason}`.trim();
    showAlert(formatMessage(title), text, [{ text: 'Ok' }], { cancelable: true });
  };

  return (send: () => void) => {
    if (isWaiting.current) return;
    isWaiting.current = true;
    const { routes } = navigation.getState();
    const own = routes.findIndex((route) => route.key === key);
    const first = routes.findIndex((route) => route.name === options.firstPage);
    const keys = routes.slice(first < 0 ? own : first, own + 1).map((route) => route.key);

    const { visits } = selectAuthenticationDomain(store.getState());
    const stop = store.subscribe(() => {
      if (!isOthers(selectAuthenticationDomain(store.getState()).visits, visits.length - 1)) return;
      stop();
      latest.current.reset?.();
    });

    send();
    hearOutcome(store, options.read, {
      onEnd: () => {
        isWaiting.current = false;
        stop();
      },
      onSuccess(result) {
        const { targetRoute, reset, onSuccess } = latest.current;
        if (targetRoute) {
          const leave = () => leaveTo(navigation, targetRoute);
          if (isInFront())
            goTo(navigation, 'confirmation', {
              header: sentHeader,
              screenSubtitle: thanks,
              targetRoute,
              onBackPress: leave,
            });
          else tell(sentHeader, thanks);
          // Who went back to the flow's first page has begun anew there.
          const open = navigation.getState().routes.map((route) => route.key);
          const ended = open.includes(keys[1] ?? key) ? keys : keys.filter((one) => !open.includes(one));
          store.dispatch(endPages({ keys: ended, target: targetRoute }));
        }
        reset?.();
        onSuccess?.(result);
      },
      onFailure(error) {
        const { notSent, onFailure } = latest.current;
        if (!isInFront())
          tell(
            header,
            typeof notSent === 'function' ? notSent(error) : notSent,
            typeof error === 'string' ? error : '',
          );
        onFailure?.(error);
      },
    });
  };
}
