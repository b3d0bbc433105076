/*
 * Lists what a customer can pay, takes payment orders and books them. Storing an order lets
 * `readItems` recompute the amounts and keeps the result in `world.orders`, together with the
 * fields for the gateway's page. The pages in gateways.ts then set the outcome on that same order,
 * and the app's report leads to `book` if it was paid. One gateway calls `book` directly, so
 * booking has to bear being asked for twice.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { bodyOf } from '../bench';
import type { Customer, Letter } from './data/customers';
import { instalmentsDue, type Policy } from './data/policies';
import { calendarDay, longDay } from './dates';
import type { Notices } from './information';
import { amountDue, type ClientEnv, type Policies, policiesOf, settle, signedIn } from './policies';
import { type People, refuse } from './sessions';

/**
 * Both the `Gateway` type and the check of incoming payments draw on this list, so a new gateway
 * starts here.
 */
const gateways = ['easypay', 'jazzcash', 'etisalat'] as const;
export type Gateway = (typeof gateways)[number];

interface PaidItem {
  policy: Policy;
  topUp: number;
  documents: boolean;
}

/**
 * Begins without an outcome and unbooked. The customer's decision at the gateway fills in
 * `outcome`, and only a paid order goes on to be booked.
 */
export interface Order {
  epayId: number;
  orderId: string;
  paymentType: Gateway;
  subscriberId: string;
  amount: number;
  items: PaidItem[];
  /** What the app must hand to the gateway's page, unchanged. */
  gatewayData: Record<string, string>;
  /** Proves to the insurer that the gateway's answer is genuine. */
  transactionId: string;
  outcome?: 'paid' | 'declined';
  booked: boolean;
}

export const createOrders = () => ({ orders: [] as Order[] });

export type Orders = ReturnType<typeof createOrders>;

/**
 * Applies to policies that have no documents charge of their own.
 */
const usualDocumentsCharge = 500;

/**
 * `holds` decides both what is listed and what may be paid, so a policy can be paid only under a
 * scenario it belongs to at that moment. The texts receive "Premium" or "Contribution".
 */
interface Group {
  title: (premium: string) => string;
  text: (premium: string) => string;
  holds: (policy: Policy) => boolean;
}

/** By scenario number. */
const groups: Record<string, Group> = {
  '1': {
    title: (premium) => `${premium} Due`,
    text: (premium) => `Your <b>${premium.toLowerCase()}</b> has fallen due.<br/>Pay now to keep your cover.`,
    holds: (policy) => policy.status === 'In Force' && instalmentsDue(policy) > 0,
  },
  '2': {
    title: () => 'Due Soon',
    text: (premium) => `Pay your next <b>${premium.toLowerCase()}</b> ahead of its date.`,
    // Days written as "2031-05-29" sort as text in the order of the calendar. With today at
    // 2031-05-09 that is the last due date let in. Requiring no open instalments keeps a policy
    // from appearing under scenario 1 as well.
    holds: (policy) =>
      policy.status === 'In Force' && instalmentsDue(policy) === 0 && policy.nextDue <= calendarDay(20),
  },
  '3': {
    title: () => 'Revival',
    text: () => 'These policies have <b>lapsed</b>.<br/>Pay what is open to bring them back into force.',
    holds: (policy) => policy.status === 'Lapsed',
  },
  '5': {
    title: () => 'Fund Top-up',
    text: () => 'Nothing is due here. You can still <b>add to your fund</b>.',
    holds: (policy) => policy.status === 'Paid Up',
  },
};

/**
 * Nothing is due on a paid-up policy, so a payment for it rests on the top-up and documents.
 */
const grossOf = (policy: Policy) => (policy.status === 'Paid Up' ? 0 : amountDue(policy));

/**
 * The premium is given before credit, and the credit beside it, so the app has to subtract;
 * `readItems` expects the difference. Letter T turns 1500 into "1500.00", which takes whole
 * amounts for granted. The documents charge appears only where the policy sets its own.
 */
function payable(policy: Policy, title: string) {
  // The two record systems write amounts differently: one as numbers, one as text.
  const amount = (value: number) => (policy.letter === 'T' ? `${value}.00` : value);
  return {
    proposal_no: policy.number,
    title,
    np2_nextduedat: longDay(policy.nextDue),
    np2_totpremium: amount(grossOf(policy)),
    np1_creditbalance: amount(policy.credit),
    premium: amount(policy.premium),
    emaining_term: instalmentsDue(policy),
    fap: amount(policy.minimumTopUp),
    cmo_mode: policy.mode,
    ppr_prodcd: policy.product,
    np2_approved: 'Y',
    ...(policy.documentsCharge !== undefined && { duplicateDocsCharges: policy.documentsCharge }),
  };
}

/** The items of a payment, or why the insurer does not take it. Every amount is worked out again. */
function readItems(world: Policies, customer: Customer, data: Record<string, unknown>[]): PaidItem[] | string {
  let total = 0;
  let topUps = 0;
  let documents = 0;
  const items: PaidItem[] = [];
  for (const line of data) {
    const policy = policiesOf(world, customer.cnic).find((one) => one.number === line.proposalNo);
    // The search covers this customer's policies only, so a number from elsewhere is refused just
    // like one that doesn't exist.
    if (!policy || !groups[String(line.scenario)]?.holds(policy)) return `${line.proposalNo} cannot be paid here`;
    // Compares objects, not numbers, and so relies on `policiesOf` returning the same object for a
    // policy each time.
    if (items.some((one) => one.policy === policy)) return `${policy.number} is listed twice`;
    const topUp = Number(line.fap);
    const copies = Number(line.duplication);
    const least = policy.minimumTopUp;
    // With 12,000 due and a credit of 500 the line must say 11,500. The strict comparison also
    // refuses the amount as text, which would otherwise be joined to `total` instead of added.
    if (line.breakAmount !== grossOf(policy) - policy.credit) return `The amount of ${policy.number} is not right`;
    // Either no top-up or at least the minimum; a minimum of 0 means that the policy takes none. A
    // missing value becomes NaN, which fails here, and in the documents check too.
    if (topUp !== 0 && !(least > 0 && topUp >= least)) return `The additional payment of ${policy.number} is not right`;
    if (copies !== 0 && copies !== (policy.documentsCharge ?? usualDocumentsCharge)) {
      return `The documents charge of ${policy.number} is not right`;
    }
    items.push({ policy, topUp, documents: copies > 0 });
    total += line.breakAmount + topUp + copies;
    topUps += topUp;
    documents += copies;
  }
  // Every line must repeat the same sums. One policy with 11,500, a top-up of 10,000 and documents
  // for 500 needs a `grossAmount` of 22,000, a `fapGross` of 10,000 and a `duplicationGross` of
  // 500.
  const agrees = data.every(
    (line) => line.grossAmount === total && line.fapGross === topUps && line.duplicationGross === documents,
  );
  if (!agrees) return 'The total is not the sum of its parts';
  // Correct lines can still add up to zero or less when the credit covers what is due, and then
  // there is no order to make.
  return total > 0 ? items : 'There is nothing to pay';
}

function gatewayData(
  type: Gateway,
  order: { orderId: string; amount: number },
  customer: Customer,
  url: string,
): Record<string, string> {
  // Addresses are built on the URL of the request, so they lead back to the host the app has just
  // reached.
  const at = (path: string) => new URL(path, url).href;
  const amount = String(order.amount);
  // The end of tomorrow: on 2031-05-09 this is "20310510 235959".
  const expiryDate = `${calendarDay(1).replaceAll('-', '')} 235959`;
  // Random bytes, not computed from the order; the gateway pages only compare them with what was
  // given out.
  const hash = randomBytes(16).toString('base64');
  switch (type) {
    case 'easypay':
      return {
        easyPayAuthRedirectUrl: at('/gateway/easypay/auth'),
        easyPayConfirmationUrl: at('/gateway/easypay/confirm'),
        postBackURL: at('/portal/easypay-return.php'),
        storeId: '4021',
        amount: `${amount}.0`,
        orderRefNum: order.orderId,
        expiryDate,
        merchantHashedReq: hash,
        autoRedirect: '0',
        paymentMethod: 'MA_PAYMENT_METHOD',
        emailAddr: customer.email,
        mobileNum: customer.phone,
      };
    case 'jazzcash':
      return {
        merchantId: 'VL-0021',
        amount,
        orderRefNum: order.orderId,
        description: 'Premium & additions, "Varnel Life"',
        redirectUrl: at('/portal/old-redirect.php'),
        responseUrl: at('/portal/old-response.php'),
        expiryDate,
        secureHash: hash,
      };
    case 'etisalat':
      return { redirectUrl: at('/gateway/etisalat'), orderRefNum: order.orderId, amount, currency: 'PKR', token: hash };
  }
}

/**
 * The flag is set before anything is settled, so a repeated report or a second decision returns at
 * once and no policy is settled twice.
 */
export function book(world: Notices, order: Order) {
  if (order.booked) return;
  order.booked = true;
  for (const { policy, topUp, documents } of order.items) settle(policy, topUp, documents);
  const inbox = world.inboxes.get(order.subscriberId) ?? [];
  // A customer without an inbox gets a new one, which must be put into the map or the receipt
  // would be lost.
  world.inboxes.set(order.subscriberId, inbox);
  // The newest entry goes to the front.
  inbox.unshift({
    id: order.epayId,
    title: 'Payment received',
    message: `Thank you for your payment of Rs. ${order.amount.toLocaleString('en')}.`,
    shareText: '',
    daysAgo: 0,
    read: false,
    picture: 'premium',
    detail: `Order **${order.orderId}**: Rs. ${order.amount.toLocaleString('en')}.`,
    action: 'userPolicies',
    actionParams: {},
  });
}

export function paymentRoutes(world: People & Policies & Notices & Orders) {
  const app = new Hono<ClientEnv>();
  // Has to come before the routes: Hono runs middleware only for handlers registered after it, and
  // each handler below reads the session.
  app.use(signedIn(world));

  app.get('/:nph/:letter{[CT]}/nphcode', (c) => {
    const { customer } = c.get('session');
    if (c.req.param('nph') !== customer.nphCode) return c.json(refuse('Not your record'), 403);
    const letter = c.req.param('letter') as Letter;
    const premium = letter === 'T' ? 'Contribution' : 'Premium';
    const answer: Record<string, unknown> = {};
    // All six numbers are answered, though 4 and 6 have no group: they get a count of zero and an
    // empty list. Counts are text for letter T, as its amounts are.
    for (const scenario of ['1', '2', '3', '4', '5', '6']) {
      const group = groups[scenario];
      const found = group ? policiesOf(world, customer.cnic, letter).filter(group.holds) : [];
      answer[`Scenario${scenario}Count`] = letter === 'T' ? String(found.length) : found.length;
      answer[`Scenario${scenario}`] = found.map((one) => payable(one, group?.title(premium) ?? ''));
      answer[`scenario${scenario}Txt`] = group?.text(premium) ?? '';
    }
    return c.json(answer);
  });

  app.post('/store/payonline/payment', async (c) => {
    const { customer } = c.get('session');
    const { data } = await bodyOf(c);
    if (!Array.isArray(data) || !data.length) return c.json(refuse('There is nothing to pay'));
    const paymentType: Gateway = data[0].paymentType;
    // Until this check the type is only what the request claims. One payment can't mix gateways,
    // since the order has room for one.
    if (!gateways.includes(paymentType) || data.some((line) => line.paymentType !== paymentType)) {
      return c.json(refuse('Unknown payment method'));
    }
    const items = readItems(world, customer, data);
    if (typeof items === 'string') return c.json(refuse(items));
    // Orders are only ever added, so the length gives the next free number: the first is 70001
    // with the order id "VL70001".
    const epayId = 70_001 + world.orders.length;
    // `readItems` has found the same correct total on every line, so the first can speak for all.
    const base = { epayId, orderId: `VL${epayId}`, amount: Number(data[0].grossAmount) };
    const order: Order = {
      ...base,
      paymentType,
      subscriberId: customer.subscriberId,
      items,
      gatewayData: gatewayData(paymentType, base, customer, c.req.url),
      transactionId: randomUUID(),
      booked: false,
    };
    world.orders.push(order);
    return c.json({ status: 'Y', epayId, orderId: order.orderId, paymentGatewayData: order.gatewayData });
  });

  app.post('/response/payonline/payment', async (c) => {
    const body = await bodyOf(c);
    const order = world.orders.find((one) => one.epayId === body.epayId && one.orderId === body.orderId);
    const proof = (body.paymentReponse ?? {}) as Record<string, unknown>;
    // The order must belong to this customer and gateway, be decided, and be shown with its
    // transaction id. An undecided order gets the same refusal as an unknown one, so the app can't
    // tell them apart.
    const known =
      order?.subscriberId === c.get('session').customer.subscriberId &&
      order.paymentType === body.paymentType &&
      order.outcome &&
      order.transactionId === proof.transactionId;
    if (!order || !known) return c.json(refuse('We could not find this payment.'));
    if (order.outcome === 'declined') return c.json(refuse('Your payment was declined. Nothing was charged.'));
    // Only paid orders get this far. Reporting one again books nothing more but still gets the
    // same confirmation.
    book(world, order);
    const amount = order.amount.toLocaleString('en');
    return c.json({ status: 'Y', message: `Your payment of Rs. ${amount} has been received.` });
  });

  return app;
}
