/*
 * Builds the routes by which customers register, sign in, read their details and change passwords,
 * all on one shared world of customers, sessions, PINs and proofs. A new login starts unverified
 * and cannot open a session until a PIN has been requested, put in the bench's outbox and
 * returned. Returning it also leaves a short-lived proof, which setting a forgotten password uses
 * up. Routes for a signed-in customer go by the session; the rest go by the id, login type or CNIC
 * in the request. Only a missing session is answered with HTTP 401; other refusals are ordinary
 * JSON answers.
 */
import { randomInt } from 'node:crypto';
import { Hono } from 'hono';
import { type Bench, bodyOf } from '../bench';
import { type Customer, type Login, policyHolders } from './data/customers';
import { digits, findLogin, idKey, loginType, openSession, type People, refuse, sessionOf } from './sessions';

/** The PIN last sent to an id, and when an id last proved one (see `idKey`). */
export const createProofs = () => ({ pins: new Map<string, string>(), provedAt: new Map<string, number>() });

type World = People & ReturnType<typeof createProofs>;

/**
 * Ten minutes in milliseconds. A proof of exactly this age no longer counts, because /setpassword
 * compares with `<`.
 */
const proofLasts = 10 * 60_000;

/** Apple accounts sign in as type D like typed ids, but without a password. */
const isTypedId = (id: string) => id.includes('@') || /^\+?\d+$/.test(id);

/**
 * A login of another type than D, or a type D login whose id is neither an e-mail address nor a
 * number, fits when no password is sent; one that is sent must still match. A typed id needs an
 * exact match, so leaving the password out does not fit.
 */
function passwordFits(login: Login, password: unknown) {
  if (login.type !== 'D' || !isTypedId(login.id)) return !password || password === login.password;
  return password === login.password;
}

/**
 * The old password is listed before it is overwritten; otherwise wasUsed could not recognise it
 * later. Nothing is checked here, so callers ask wasUsed first.
 */
function changePassword(login: Login, password: string) {
  login.earlierPasswords.push(login.password);
  login.password = password;
}

/**
 * The current password counts as used too, so setting the same one again is refused.
 */
const wasUsed = (login: Login, password: string) => [login.password, ...login.earlierPasswords].includes(password);

/**
 * Counts that the caller works out for one customer, which keeps policies and notices out of these
 * routes. /detail sends `unread` as a number and the other four as text.
 */
export interface Summary {
  conventionalPolicies: number;
  takafulPolicies: number;
  conventionalProposals: number;
  takafulProposals: number;
  unread: number;
}

export function accountRoutes(world: World, bench: Bench, summary: (customer: Customer) => Summary) {
  const app = new Hono();

  function sendPin(to: string) {
    // The upper bound is exclusive, so the PIN runs from 100000 to 999999 and has six digits
    // without padding.
    const pin = String(randomInt(100_000, 1_000_000));
    // One PIN is kept per id, so sending another makes the earlier one useless.
    world.pins.set(idKey(to), pin);
    bench.outbox.unshift({ to: to.trim(), pin, text: `Your security PIN is ${pin}.`, at: new Date().toISOString() });
  }

  // The checks run in a fixed order: U for an unknown id and type, P for a password that does not
  // fit, S for a login that is not verified. S is therefore given only after the password has
  // passed.
  app.post('/login', async (c) => {
    const body = await bodyOf(c);
    const found = findLogin(world, body.subscriberUserId, loginType(body.subscriberLoginType));
    if (!found) return c.json(refuse('U', { token: '0' }));
    if (!passwordFits(found.login, body.subscriberPassword)) return c.json(refuse('P', { token: '0' }));
    if (!found.login.verified) return c.json(refuse('S', { token: '0' }));
    return c.json({ status: 'Y', token: openSession(world, found) });
  });

  app.get('/detail', (c) => {
    const session = sessionOf(world, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    const { customer, login } = session;
    const counts = summary(customer);
    // Gives the card only under its own letter. For a customer with a C card, the `conv_` fields
    // are filled while the `tkf_` ones read No or stay empty.
    const card = (letter: 'C' | 'T') => (customer.card?.letter === letter ? customer.card : undefined);
    const yes = (value: unknown) => (value ? 'Yes' : 'No');
    return c.json({
      status: 200,
      response: {
        apiStatus: 'Y',
        sub_id: customer.subscriberId,
        sub_user_id: login.id,
        sub_username: customer.name,
        sub_email: customer.email,
        sub_phone: customer.phone,
        cnic: customer.cnic,
        sub_dob: customer.dob,
        sub_gender: customer.gender,
        sub_location: customer.city,
        nph_code: customer.nphCode,
        sub_login_type: `${login.type} `,
        membership_type: customer.card ? 'VANTOR' : '',
        sub_type: 'Y',
        sub_is_thumb_impr: 'N',
        sub_is_verified: 'Y',
        sub_active_status: 'Y',
        sub_profile_pic_url: customer.picture && new URL(customer.picture, c.req.url).href,
        noti_unread_count: counts.unread,
        conv_policy: String(counts.conventionalPolicies),
        tkf_policy: String(counts.takafulPolicies),
        cnv_proposals: String(counts.conventionalProposals),
        tkf_proposals: String(counts.takafulProposals),
        conv_vantor: yes(card('C')),
        tkf_vantor: yes(card('T')),
        conv_activevantor: yes(card('C')?.active),
        tkf_activevantor: yes(card('T')?.active),
        sub_tier_conv: String(card('C')?.tier ?? ''),
        sub_tier_tkf: String(card('T')?.tier ?? ''),
      },
    });
  });

  app.post('/logout', async (c) => {
    const body = await bodyOf(c);
    const session = sessionOf(world, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    // Both sides go through idKey, so two spellings that it maps to one key count as the same
    // user.
    if (idKey(body.subscriberUserId) !== idKey(session.login.id)) return c.json(refuse('Wrong user'));
    world.sessions.delete(c.req.header('Token') ?? '');
    return c.json({ status: 'Y' });
  });

  app.post('/forgotpassword', async (c) => {
    // Looks among type D logins only, as /setpassword does later.
    const found = findLogin(world, (await bodyOf(c)).userId, 'D');
    if (!found) return c.json(refuse('EF'));
    sendPin(found.login.id);
    return c.json({ status: 'Y', message: 'PIN sent' });
  });

  // Works for the login type named in the request. Registering sends no PIN, so a new login gets
  // its first one here.
  app.post('/regeneratetoken', async (c) => {
    const body = await bodyOf(c);
    const found = findLogin(world, body.userId, loginType(body.loginType));
    if (!found) return c.json(refuse('There is no account with this id.'));
    sendPin(found.login.id);
    return c.json({ status: 'Y', message: 'PIN sent' });
  });

  app.get('/verifyemailtoken', (c) => {
    const { emailtoken, userId, userType } = c.req.query();
    const found = findLogin(world, userId, loginType(userType));
    const key = idKey(userId);
    // The test for an empty `emailtoken` is needed: with no PIN stored and none sent, both sides
    // of the comparison would be undefined and would pass as equal.
    if (!found || !emailtoken || world.pins.get(key) !== emailtoken) return c.json(refuse('Invalid PIN'));
    // A PIN works once. A wrong guess returns before this line and leaves the PIN in place.
    world.pins.delete(key);
    world.provedAt.set(key, Date.now());
    // This is what lets a newly registered login past the S answer of /login.
    found.login.verified = true;
    return c.json({ status: 'Y' });
  });

  app.post('/setpassword', async (c) => {
    const body = await bodyOf(c);
    const password = String(body.subscriberPassword ?? '');
    // The reason travels in the `password` field of the answer, unlike the refusals of the other
    // routes.
    const no = (text: string) => c.json({ status: 'N', password: text });
    const key = idKey(body.subscriberUserId);
    const found = findLogin(world, key, 'D');
    // Without a proof the time counts as 0, which makes the difference decades long and so far
    // over the limit.
    const proved = Date.now() - (world.provedAt.get(key) ?? 0) < proofLasts;
    if (!found || !proved) return no('Please verify your security PIN first');
    if (!password) return no('Please enter a password');
    if (wasUsed(found.login, password)) return no('Please do not use previous password');
    // The proof is used up only once the new password is accepted. After an empty or earlier
    // password the customer can try again within the ten minutes.
    world.provedAt.delete(key);
    changePassword(found.login, password);
    return c.json({ status: 'Y' });
  });

  app.post('/changepassword', async (c) => {
    const session = sessionOf(world, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    const body = await bodyOf(c);
    const password = String(body.subscriberNewPassword ?? '');
    // An empty new password and a wrong current one get the same answer.
    if (!password || body.subscriberCurrentPass !== session.login.password) return c.json(refuse('P'));
    if (wasUsed(session.login, password)) return c.json(refuse('NUPP'));
    changePassword(session.login, password);
    return c.json({ status: 'Y' });
  });

  app.post('/checkregisteruserid', async (c) => {
    const body = await bodyOf(c);
    const found = findLogin(world, body.subscriberUserId, loginType(body.subscriberRegisteredType));
    return c.json(found ? refuse('UX') : { status: 'Y', message: 'UN' });
  });

  app.post('/checkcnic', async (c) => {
    const cnic = String((await bodyOf(c)).subcriberPolicyNic ?? '');
    const customer = world.customers.find((one) => one.cnic === cnic);
    if (customer) {
      // Each type is named once, in the order of the logins: two logins of type D give 'D', not
      // 'D,D'.
      const subLoginType = [...new Set(customer.logins.map((login) => login.type))].join(',');
      return c.json(refuse('UX', { subLoginType, subId: customer.subscriberId }));
    }
    const holder = policyHolders.find((one) => one.cnic === cnic);
    return c.json(holder ? { status: 'Y', cnic, subscriberTkfCon: holder.letter } : refuse('CDNE'));
  });

  app.post('/', async (c) => {
    const body = await bodyOf(c);
    const text = (key: string) => String(body[key] ?? '').trim();
    const cnic = digits(body.subcriberPolicyNic);
    const type = loginType(body.subscriberRegisterType);
    const id = text('subscriberUserId');
    // Put together before the checks, but it takes effect only when it is pushed to an old
    // customer or a new one below.
    const login: Login = {
      id,
      type,
      password: String(body.subscriberPassword ?? ''),
      verified: false,
      earlierPasswords: [],
    };
    if (!id || !login.password) return c.json(refuse('DNM'));
    if (findLogin(world, id, type)) return c.json(refuse('UX'));

    const customer = world.customers.find((one) => one.cnic === cnic);
    // A CNIC that already has an account must come with that account's `subId`; otherwise the
    // answer is UX, as for a taken id.
    if (customer) {
      // A further way to sign in to an account that exists.
      if (text('subId') !== customer.subscriberId) return c.json(refuse('UX'));
      customer.logins.push(login);
      return c.json({ status: 'Y' });
    }

    const holder = policyHolders.find((one) => one.cnic === cnic);
    if (!holder) return c.json(refuse('CDNE'));
    if (holder.incomplete) return c.json(refuse('NA'));
    // Brings the international form to the local one before comparing: a number starting +92300
    // then starts 0300.
    const localNumber = text('subscriberMobile').replace(/^\+92/, '0');
    // A holder with no mobile on record skips this comparison.
    if (holder.mobile && holder.mobile !== localNumber) return c.json(refuse('DNM'));
    // The id follows from the number of customers: with three present, the new one becomes
    // '50203'. This relies on customers not being removed one by one.
    world.customers.push({
      subscriberId: String(50_200 + world.customers.length),
      cnic,
      nphCode: holder.nphCode,
      name: text('subscriberName'),
      email: text('subscriberEmail'),
      phone: text('subscriberMobile'),
      dob: '',
      gender: '',
      city: '',
      picture: text('subscriberProfilePic'),
      logins: [login],
    });
    return c.json({ status: 'Y' });
  });

  return app;
}
