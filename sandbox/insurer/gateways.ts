/*
 * Acts out the payment pages between the app and the insurer. A posted form is matched to a stored
 * order, `askCustomer` shows the two buttons, `/gateway/decide` writes the outcome on that order,
 * and `backTo` sends the browser on with the answer in the query. Easypaisa takes one step more,
 * trading a token for the result. The orders are those of payments.ts, which looks for the outcome
 * set here when the app reports a payment.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { page } from '../page';
import type { Notices } from './information';
import { book, type Gateway, type Order, type Orders } from './payments';
import type { People } from './sessions';

const names: Record<Gateway, string> = { easypay: 'Easypaisa', jazzcash: 'JazzCash', etisalat: 'Dovrin Etisalat' };

type Fields = Record<string, string>;

/**
 * Turns each value into text, because `orderOf` compares with `===` against gateway data that is
 * all strings.
 */
async function formOf(c: Context): Promise<Fields> {
  const form = await c.req.parseBody();
  return Object.fromEntries(Object.entries(form).map(([name, value]) => [name, String(value)]));
}

/**
 * The `html` helper escapes names and values, so a description with quotes and an ampersand comes
 * through the attribute whole.
 */
const hidden = (fields: Fields) =>
  Object.entries(fields).map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}" />`);

/**
 * Sets the query on top of what the address already has, replacing parameters of the same name.
 * Status 303 makes the browser follow with a GET although it came with a POST. A missing or
 * unreadable address, or one of another scheme, ends in a 400 page.
 */
function backTo(c: Context, address: string | undefined, query: Fields) {
  const url = URL.canParse(address ?? '') ? new URL(address as string) : undefined;
  if (!url?.protocol.startsWith('http')) return c.html(problem('There is no address to return to.'), 400);
  for (const [name, value] of Object.entries(query)) url.searchParams.set(name, value);
  return c.redirect(url.href, 303);
}

const problem = (text: string) => page('Payment', html`<main class="pay"><h1>Payment</h1><p>${text}</p></main>`);

/** The pages of the wallets and banks, and the insurer's own pages between them and the app. */
export function gatewayRoutes(world: People & Notices & Orders) {
  const app = new Hono();

  /** The order a form belongs to, if the app posted every field as the insurer gave it. */
  function orderOf(type: Gateway, fields: Fields, except: string[]) {
    // `except` names fields that need not come back as they were given. An order of 1500 was given
    // the amount "1500.0", so a form with "1.0" finds nothing. Without an order the list to
    // compare is empty and `every` holds, yet the answer is still undefined.
    const order = world.orders.find((one) => one.paymentType === type && one.orderId === fields.orderRefNum);
    const given = Object.entries(order?.gatewayData ?? {}).filter(([name]) => !except.includes(name));
    return given.every(([name, value]) => fields[name] === value) ? order : undefined;
  }

  // The order doesn't store where to return to, so the address travels through the form as a
  // hidden field until `/gateway/decide` reads it.
  function askCustomer(c: Context, order: Order | undefined, returnTo: string | undefined) {
    if (!order) return c.html(problem('This payment request is not valid.'), 400);
    const body = html`<main class="pay">
      <p class="brand ${order.paymentType}">${names[order.paymentType]}</p>
      <p>Varnel Life · Order ${order.orderId}</p>
      <p class="amount">Rs. ${order.amount.toLocaleString('en')}</p>
      <form method="post" action="/gateway/decide">
        ${hidden({ orderId: order.orderId, returnTo: returnTo ?? '' })}
        <button name="outcome" value="paid">Pay</button>
        <button name="outcome" value="declined" class="plain">Decline</button>
      </form>
      <p class="note">A page with sample data: no money moves.</p>
    </main>`;
    return c.html(page(names[order.paymentType], body));
  }

  // Needs a decided order, since one without an outcome would read as declined. Both callers see
  // to that.
  const result = (order: Order): Fields => ({
    status: order.outcome === 'paid' ? 'Y' : 'N',
    message: order.outcome === 'paid' ? 'Your payment has been received.' : 'Your payment was declined.',
    orderRefNum: order.orderId,
    transactionId: order.transactionId,
  });

  app.post('/gateway/easypay/auth', async (c) => {
    const fields = await formOf(c);
    return askCustomer(
      c,
      orderOf('easypay', fields, ['easyPayAuthRedirectUrl', 'easyPayConfirmationUrl']),
      fields.postBackURL,
    );
  });

  // The second step needs no further press: it turns the first one's token into the result.
  app.post('/gateway/easypay/confirm', async (c) => {
    const fields = await formOf(c);
    // The token is the transaction id behind "auth-", so it can't pass as the id itself when the
    // app reports. Orders without an outcome are skipped even if the token fits.
    const order = world.orders.find((one) => one.outcome && `auth-${one.transactionId}` === fields.auth_token);
    if (!order) return c.html(problem('This payment has not been authorised.'), 400);
    return backTo(c, fields.postBackURL, result(order));
  });

  app.post('/portal/redirect-quillo-app.php', async (c) => {
    const fields = await formOf(c);
    // A page that submits itself, because the fields have to arrive at the wallet as a second
    // POST.
    const body = html`<form id="form" method="post" action="/gateway/jazzcash">${hidden(fields)}</form>
      <script>
        document.getElementById('form').submit();
      </script>`;
    return c.html(page('JazzCash', body));
  });

  app.post('/gateway/jazzcash', async (c) => {
    const fields = await formOf(c);
    return askCustomer(c, orderOf('jazzcash', fields, ['redirectUrl', 'responseUrl']), fields.responseUrl);
  });

  app.post('/gateway/etisalat', async (c) => {
    const fields = await formOf(c);
    const order = orderOf('etisalat', fields, ['redirectUrl']);
    // `NPHCODE` is not among the fields given with the order, so `orderOf` can't check it; it is
    // held against the payer's record here.
    const payer = world.customers.find((one) => one.subscriberId === order?.subscriberId);
    return askCustomer(c, payer?.nphCode === fields.NPHCODE ? order : undefined, fields.responseUrl);
  });

  app.post('/gateway/decide', async (c) => {
    const { orderId, returnTo, outcome } = await formOf(c);
    const order = world.orders.find((one) => one.orderId === orderId);
    if (!order) return c.html(problem('This payment request is not valid.'), 400);
    // The first decision stands: pressing Decline after going back from a paid order changes
    // nothing. Whatever is not "paid" counts as declined.
    order.outcome ??= outcome === 'paid' ? 'paid' : 'declined';
    if (order.paymentType === 'easypay') return backTo(c, returnTo, { auth_token: `auth-${order.transactionId}` });
    // This bank tells the insurer itself; the app reports nothing.
    if (order.paymentType === 'etisalat' && order.outcome === 'paid') book(world, order);
    return backTo(c, returnTo, result(order));
  });

  // Before a payment opens in a browser, the app asks whether the wallet's page can be reached.
  app.get('/gateway/*', (c) => c.html(problem('There is no payment here.')));

  // Where the gateways send the customer back to; the app takes over here.
  app.get('/portal/:name{.+\\.php}', (c) => c.html(problem('You can return to the app.')));

  return app;
}
