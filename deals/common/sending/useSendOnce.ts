import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { showAlert } from '../../../platform/dialog/alert';
import { reportFault } from '../../../platform/faults';
import { messagesOf } from '../../../platform/messages';
import { getNetworkState } from '../../../platform/network/state';
import { currentCustomer } from '../../../platform/roots';
import { useInFront } from '../../../platform/screen/useInFront';
import type { Message } from '../../kit/FormattedMessage';
import { isRefusal } from '../../shell/answers';
import { doubts, markOf } from './doubts';

const messages = messagesOf('app.components.SendOnce', {
  unknown: 'No answer came, so we can’t tell whether your request has arrived.',
  again: 'Send it again?',
  mayHaveArrived: 'Your last request may have arrived. Then this would be a second one.',
  refusedAgain: 'This request was not accepted, but your last one may have arrived.',
  send: 'Send Again',
  cancel: 'Cancel',
  sent: 'Your request has arrived.',
  ok: 'OK',
});

/** What became of a request since the app was started. It may have been sent more than once. */
type Sendings = {
  underWay: number;
  /** One of them got no answer, and none has arrived since. */
  isLost: boolean;
  arrived: number;
};
const sendings = new Map<string, Sendings>();

type Options = {
  /** Tells this request from others, such as "redeem 7001". */
  request: string;
  /** The applicant's phone number, as typed. */
  phone?: string | number;
  /** The title of the dialog that tells the outcome to a customer who has left the form. */
  header: Message;
  /** Says that the request was not accepted. */
  refused: Message;
  /** Loads anew what the request was made of: with old terms it would be refused for ever. */
  onRefused?: () => void;
  onSent?: () => void;
};

/**
 * Sends a request that must not be sent twice. The outcome is told on the form, or in a dialog once the customer has
 * left it. A request that may have arrived already is sent again only when the customer says so.
 */
export function useSendOnce({ request, phone, header, refused, onRefused, onSent }: Options) {
  const { formatMessage } = useIntl();
  const isInFront = useInFront(useNavigation());
  const [isSending, setIsSending] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [failure, setFailure] = useState<Message>();
  const isBusy = useRef(false);

  const tell = (outcome: Message) =>
    showAlert(formatMessage(header), formatMessage(outcome), [{ text: formatMessage(messages.ok) }]);

  /** Gives what went wrong. */
  async function run(mark: string, work: () => Promise<unknown>): Promise<Message | undefined> {
    const wasInDoubt = await doubts.has(mark);
    if ((await getNetworkState()).isConnected === false) return wasInDoubt ? messages.refusedAgain : refused;
    const all = sendings.get(mark) ?? { underWay: 0, isLost: false, arrived: 0 };
    sendings.set(mark, all);
    const { arrived } = all;
    if (!all.underWay) all.isLost = wasInDoubt;
    all.underWay += 1;
    await doubts.add(mark);
    let outcome: Message | undefined;
    try {
      await work();
      all.arrived += 1;
      all.isLost = false;
    } catch (error) {
      reportFault(error);
      if (isRefusal(error)) {
        onRefused?.();
        const mayHaveArrived = all.isLost || all.underWay > 1 || all.arrived > arrived;
        outcome = mayHaveArrived ? messages.refusedAgain : refused;
      } else {
        all.isLost = true;
        outcome = messages.unknown;
      }
    }
    all.underWay -= 1;
    if (!all.isLost && !all.underWay) await doubts.settle(mark);
    return outcome;
  }

  async function send(mark: string, work: () => Promise<unknown>): Promise<void> {
    // While "Send it again?" was still open, another customer may have signed in: nothing is sent in their name.
    if (mark !== markOf(request, phone)) return;
    const customer = currentCustomer();
    setFailure(undefined);
    setIsSent(false);
    setIsSending(true);
    const failed = await run(mark, work);
    isBusy.current = false;
    setIsSending(false);
    setFailure(failed);
    setIsSent(!failed);
    if (isInFront()) {
      if (!failed) onSent?.();
    } else if (mark === markOf(request, phone) && customer === currentCustomer()) tell(failed ?? messages.sent);
  }

  async function submit(work: () => Promise<unknown>): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    const mark = markOf(request, phone);
    await doubts.takeOver(request, phone);
    if (!(await doubts.has(mark))) return send(mark, work);
    const giveUp = () => {
      isBusy.current = false;
    };
    showAlert(
      formatMessage(messages.again),
      formatMessage(messages.mayHaveArrived),
      [
        { text: formatMessage(messages.cancel), style: 'cancel', onPress: giveUp },
        { text: formatMessage(messages.send), onPress: () => void send(mark, work) },
      ],
      { cancelable: false },
    );
  }
  return { isSending, isSent, failure, submit };
}
