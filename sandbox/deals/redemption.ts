/*
 * Serves the use of deals: redeeming at a branch, the history, mails, codes for web shops and a
 * partner's own pages. Redeeming and assigning codes first pass the same check of customer, deal,
 * card and number of uses. A redemption is then written to the customer's history in the shared
 * world, which the history endpoint reads back. Mails go to the bench's outbox. The partner's
 * pages run as a separate app with its own list of users, filled by its login.
 */
import { randomInt } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { html } from 'hono/html';
import { type Bench, observe } from '../bench';
import { page } from '../page';
import { branchesFor, type Deal, deals } from './data/deals';
import { merchants } from './data/merchants';
import { dealRecord, placeOf } from './records';
import { type Call, type Endpoint, type Fields, pageOf, Refusal, text, tokenFor } from './service';
import { historyOf, isFor, stamp, timesUsed, type World } from './state';

/** What the staff of every branch type or show. */
export const BRANCH_CODE = '2468';
export const BRANCH_QR = 'varnel-branch-2468';

/**
 * Gives the customer or refuses with 401, so the handlers can go on with a user that is surely
 * there.
 */
const signedIn = ({ user }: Call) => {
  if (!user) throw new Refusal('Please sign in', 401);
  return user;
};

/** A deal that this customer can use now. */
function usable(world: World, call: Call): Deal {
  const user = signedIn(call);
  // The request carries the original deal id, not the larger public one.
  const deal = deals.find((one) => String(one.originalDealId) === text(call.body.dealId));
  // An unknown deal and a deal of another merchant get the same answer.
  if (!deal || String(deal.merchant.id) !== text(call.body.entityId)) throw new Refusal('This offer has ended');
  if (!isFor(deal, user)) throw new Refusal('This offer is not for your card');
  // A negative times sets no limit. With times at 6, six uses pass and the seventh is refused.
  if (deal.times >= 0 && timesUsed(world, user, deal) >= deal.times) {
    throw new Refusal('You have already used this offer as often as it allows');
  }
  return deal;
}

export const redemptionEndpoints = (world: World, bench: Bench): Endpoint[] => [
  {
    name: 'redemption/redeem',
    path: 'redemption-api/v1/deal/redeem',
    needs: 'user',
    answer: (call) => {
      const { body } = call;
      const deal = usable(world, call);
      // Branch ids are the keys of what branchesFor gives for the requested city, so a branch in
      // another city is refused too.
      if (!(text(body.branchId) in branchesFor(deal, placeOf(body).city))) {
        throw new Refusal('This offer is not valid at this branch');
      }
      if (![BRANCH_CODE, BRANCH_QR].includes(text(body.pin)))
        throw new Refusal('This code is not valid at this branch');
      const amount = Number(body.amount);
      // Written as a negation so that NaN, from a missing or unreadable amount, is refused along
      // with zero and less. Deals that do not ask for the bill go on without prices.
      if (deal.redemption.getBillAmount && !(amount > 0)) throw new Refusal('Please enter the amount of the bill');
      // Rounded to hundredths: 999 at 15 percent off is 84915 / 100 = 849.15. Without an amount
      // this is false, and spreading it adds nothing.
      const prices = amount > 0 && {
        actualPrice: amount,
        discountedPrice: Math.round(amount * (100 - deal.percentage)) / 100,
      };
      // Stored before the answer goes out, so a redemption counts even if its answer is lost. The
      // newest stands first.
      historyOf(world, signedIn(call)).unshift({ deal, at: stamp(new Date()), ...prices });
      // The upper bound is exclusive, so the number has five digits, 10000 to 99999. It is not
      // kept in the history.
      return {
        data: {
          redemptionCode: `VR-${randomInt(10_000, 100_000)}`,
          ...(prices && { amount, discountedPrice: prices.discountedPrice }),
        },
      };
    },
  },
  {
    name: 'deals/mail',
    path: 'qsalneoqmosdnejodsmjytpqcmlnurnw',
    answer: ({ body }) => {
      if (!text(body.subject) || !text(body.message)) throw new Refusal('An empty mail is not sent');
      const { subject, message, to = '' } = body;
      bench.outbox.unshift({ to: text(to), subject: text(subject), text: text(message), at: new Date().toISOString() });
      return { sent: true };
    },
  },
  {
    name: 'redemption/history',
    path: 'redemption-api/v1/redemption/history',
    needs: 'user',
    answer: (call) => {
      const { city } = placeOf(call.body);
      const rows = historyOf(world, signedIn(call));
      // Only the title and the merchant's name and logo are taken from the deal record, so no user
      // or count is needed. The price fields stay undefined for redemptions without a bill.
      const data = pageOf(rows, call.body).map(({ deal, at, actualPrice, discountedPrice }) => {
        const { title, targetEntityName, targetEntityLogo } = dealRecord(deal, city, undefined, 0);
        return { title, targetEntityName, targetEntityLogo, redemptionDate: at, actualPrice, discountedPrice };
      });
      // Counts all redemptions, not just those on this page.
      return { data, counts: rows.length };
    },
  },
];

/** The codes of merchants' web shops, and the log of what is used at a partner's. */
export const promoEndpoints = (world: World): Endpoint[] => [
  {
    name: 'promo/assign',
    path: 'api/code/assign',
    needs: 'user',
    answer: (call) => {
      const deal = usable(world, call);
      // Derived from customer and deal instead of being stored, so asking again gives the same
      // code. The last six characters are used, with signs other than letters and digits turned
      // into 7: "a-9_xQ" becomes "A797XQ".
      const whose = tokenFor(call, 'user', [signedIn(call).userId, deal.originalDealId]).slice(-6);
      return { data: { code: `GO-${whose.replace(/[^a-z\d]/gi, '7').toUpperCase()}` } };
    },
  },
  {
    name: 'promo/log',
    path: 'api/external/log',
    answer: ({ body }) => {
      if (!text(body.dealId) || !text(body.partnerUserId)) throw new Refusal('Nothing to log');
      world.partnerVisits.push(body);
      return { success: true };
    },
  },
];

/** The partner whose own pages redeem some of the deals. It knows nothing of the other services' headers. */
export function partnerRoutes(bench: Bench, base: string) {
  const app = new Hono();
  // Lives as long as this app, from email to user id.
  const users = new Map<string, number>();
  // A body that cannot be parsed counts as empty, so the login answers 401 instead of failing.
  const form = async (c: Context): Promise<Fields> => c.req.parseBody().catch(() => ({}));
  // Hono runs handlers in the order they are added, so both of these stand ahead of the routes.
  app.use(cors());
  app.use(
    observe(bench, { path: (c) => c.req.path, name: (c) => `partner${c.req.path.slice(base.length)}`, body: form }),
  );

  app.post('/user/pt_sdk_login', async (c) => {
    const { token, email } = await form(c);
    if (!token || !email) return c.json({ message: 'Not allowed' }, 401);
    // A known email keeps its id. New ones get 8001, 8002 and so on, which stay distinct because
    // no entry is removed.
    const known = users.get(text(email)) ?? 8001 + users.size;
    users.set(text(email), known);
    return c.json({ user_ID: known });
  });

  app.get('/vendorlist/1/:user/:city', (c) => {
    const city = c.req.param('city');
    const known = [...users.values()].includes(Number(c.req.param('user')));
    // The city has to come in lower case; "Karachi" gets the same 404 as an unknown user.
    if (!known || city !== city.toLowerCase())
      return c.html(page('Not found', html`<main><h1>Not found</h1></main>`), 404);
    const offers = merchants.filter((one) => one.category === 5 || one.category === 7);
    const body = html`<main>
      <p class="brand">Vouch365</p>
      <h1>Vouchers in ${city}</h1>
      ${offers.map((one) => html`<p><a href="${base}/vendor/${one.id}">${one.name}</a><br /><span class="note">${one.about}</span></p>`)}
    </main>`;
    return c.html(page('Vouch365', body));
  });

  app.get('/vendor/:id', (c) => {
    const vendor = merchants.find(({ id }) => String(id) === c.req.param('id'));
    if (!vendor) return c.notFound();
    return c.html(page(vendor.name, html`<main><h1>${vendor.name}</h1><p>Show this page at the counter.</p></main>`));
  });

  return app;
}
