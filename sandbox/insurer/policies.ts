/*
 * Serves signed-in customers their policies, proposals, premiums and shipments, and books payments
 * onto policies. A request first passes the session check, which leaves the session in the
 * context. Each handler then takes the customer from there and looks only among that customer's
 * own records. The policy objects live in the world and are shared: lookups hand out the objects
 * themselves, so what a payment changes in one shows in the next answer.
 */
import { type Context, Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Letter } from './data/customers';
import { instalmentsDue, monthsOf, type Policy, proposals, samplePolicies } from './data/policies';
import { productNames } from './data/products';
import { addMonths, calendarDay, longDay } from './dates';
import { digits, type People, refuse, type Session, sessionOf } from './sessions';

export const createPolicies = () => ({ policies: samplePolicies() });

export type Policies = ReturnType<typeof createPolicies>;

export type ClientEnv = { Variables: { session: Session } };

/** Lets only signed-in customers through. */
export const signedIn = (people: People) =>
  createMiddleware<ClientEnv>(async (c, next) => {
    // The session is looked up before any handler runs. Without one the chain ends here with 401
    // and `next` isn't called, so handlers behind this can read `session` without checking it.
    const session = sessionOf(people, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    c.set('session', session);
    await next();
  });

/**
 * Gives a new array but the same policy objects, so changing one changes the world. Without a
 * letter, policies of every letter count.
 */
export const policiesOf = (world: Policies, cnic: string, letter?: Letter) =>
  world.policies.filter((one) => one.cnic === cnic && (!letter || one.letter === letter));

export const proposalsOf = (cnic: string, letter: Letter) =>
  proposals.filter((one) => one.cnic === cnic && one.letter === letter);

/** What is owed now, or the next instalment when nothing is due. */
export const amountDue = (policy: Policy) => policy.premium * Math.max(instalmentsDue(policy), 1);

/**
 * Takes policies and proposals alike, as both carry a product code. A code without a name is shown
 * as it is.
 */
const productName = (policy: { product: string }) => productNames.get(policy.product) ?? policy.product;

function detail(policy: Policy, name: string, phone: string) {
  // The policy's premium includes its riders, so the main benefit gets what is left. With a
  // premium of 5000 and riders of 800 and 200 it is 4000, and the premiums are listed as
  // "4000,800,200".
  const riders = policy.riders.reduce((sum, one) => sum + one.premium, 0);
  const benefits = [
    { name: productName(policy), sum: policy.sum, term: policy.term, premium: policy.premium - riders },
    ...policy.riders,
  ];
  // All four lists follow the order of `benefits`, so the second entry in each belongs to the same
  // rider. A name with a comma in it would shift that count.
  const listed = (field: keyof (typeof benefits)[number]) => benefits.map((one) => one[field]).join(',');
  return {
    OUTPDPLANSTATUS: policy.status,
    OUTNP1INDEX: policy.indexed ? 'Y' : 'N',
    OUTGROSSREMIUM: `${policy.premium}.00`,
    OUTPDMODEPREMIUM: policy.mode,
    OUTPDNAME: name,
    OUTPDADDRESS: '12 Gulmohar Street',
    OUTPDTELRES: '',
    OUTPDCELL: phone,
    OUTPDINFLATIONPROTBENEFT: policy.indexed ? 'Y' : 'N',
    OUTRIDERSSUMASSURED: listed('sum'),
    OUTRIDERSTERM: listed('term'),
    OUTRIDERSPREMIUM: listed('premium'),
    OUTRIDERSNAME: listed('name'),
    OUTERNOMINEENAMERELATION: policy.nominees.length ? policy.nominees.join(',') : null,
    OUTADAGENTNAME: policy.agent ? 'Kamran Sheikh' : '',
    OUTADCELL: policy.agent ? '03000000099' : '',
    OUTADBRANCH: policy.agent ? '27-C Chinar Heights, Main Boulevard, Gulberg III, Lahore' : '',
    OUTAGENTSTAT: policy.agent ? 'Active' : '',
    OUTERDUEPREM: amountDue(policy),
    OUTERREQUIREMENT: '',
    OUTJOINTLIFEFULLNAM: '',
    OUTPCLLOCATCODE: policy.status === 'Surrender' ? '' : 'LHR01',
  };
}

export function policyRoutes(world: People & Policies) {
  const app = new Hono<ClientEnv>();
  // Must stay ahead of the routes: Hono runs handlers in the order they were added, and `own`
  // relies on the session being set.
  app.use(signedIn(world));

  const own = (c: Context<ClientEnv>) => c.get('session').customer;
  const foreign = (c: Context) => c.json(refuse('Not your record'), 403);

  app.get('/policy/:number/shiptrack', (c) => {
    const policy = policiesOf(world, own(c).cnic).find((one) => one.number === c.req.param('number'));
    // One answer covers both an unknown number and a policy without shipments. Another customer's
    // number counts as unknown, since only own policies are searched.
    if (!policy?.shipments.length) return c.json(refuse('No shipment found'));
    return c.json({
      status: 'Y',
      policy: policy.shipments.map((one) => ({
        tcs_consig_no: one.number,
        document_name: one.document,
        booking_date: `${calendarDay(-one.daysAgo)} 16:45`,
        courier_company: 'City Courier',
        deliveryStatus: one.status,
      })),
    });
  });

  app.get('/:letter{[CT]}/proposals', (c) => {
    const found = proposalsOf(own(c).cnic, c.req.param('letter') as Letter);
    if (!found.length) return c.json({ status: 'N', msg: 'No Proposal(s) Found!', data: [] });
    const data = found.map((one) => ({
      proposalNumber: one.number,
      proposalStatus: one.status,
      productName: productName(one),
    }));
    return c.json({ status: 'Y', data, msg: '' });
  });

  app.get('/:cnic/:letter{[CT]}/policy', (c) => {
    const customer = own(c);
    // The path may write the number with dashes or blanks; only its digits are compared, so the
    // stored `cnic` has to be digits alone.
    if (digits(c.req.param('cnic')) !== customer.cnic) return foreign(c);
    const found = policiesOf(world, customer.cnic, c.req.param('letter') as Letter);
    if (!found.length) return c.json(refuse('No policy found', { policy: [] }));
    // Both payment references need `vouchers`, and `onelink_reference` the letter C as well. A
    // policy number of 12-345 would give the `kp_reference` 014012345. `image` is left out
    // altogether when the customer has no picture.
    const policy = found.map((one) => ({
      policy_number: one.number,
      policystatus: one.status,
      productname: productName(one),
      productcode: one.product,
      fullname: customer.name,
      nph_code: customer.nphCode,
      nph_title: customer.gender === 'F' ? 'MS' : 'MR',
      cnic2: customer.cnic,
      date_of_birth: customer.dob,
      email_address: customer.email,
      mobile_number: customer.phone,
      telephone1: '',
      telephone2: '',
      branchcode: 'LHR01',
      pagerno: '',
      kp_reference: one.vouchers ? `0140${digits(one.number)}` : '',
      onelink_reference: one.vouchers && one.letter === 'C' ? `1002${digits(one.number)}` : '',
      ...(customer.picture && { image: new URL(customer.picture, c.req.url).href }),
    }));
    return c.json({ status: 'Y', tax: customer.gender === 'F' ? 'Y' : 'N', policy });
  });

  app.get('/:nph/policy/:number/data', (c) => {
    const customer = own(c);
    if (c.req.param('nph') !== customer.nphCode) return foreign(c);
    const policy = policiesOf(world, customer.cnic).find((one) => one.number === c.req.param('number'));
    // An archived policy still appears in the list of policies, but its details are answered as if
    // it didn't exist.
    if (!policy || policy.archived) return c.json(refuse('Data Not Found'));
    const brAddress = 'Chinar Heights, Gulberg III, Lahore';
    return c.json({ status: 'Y', brAddress, policy: detail(policy, customer.name, customer.phone) });
  });

  app.get('/:nph/policy/:number/:letter{[CT]}/premium', (c) => {
    const customer = own(c);
    if (c.req.param('nph') !== customer.nphCode) return foreign(c);
    const found = policiesOf(world, customer.cnic, c.req.param('letter') as Letter);
    const policy = found.find((one) => one.number === c.req.param('number'));
    if (!policy) return c.json(refuse('Data Not Found'));
    // For an ended policy the answer is still a success, with an empty list in place of a premium.
    const ended = ['Matured', 'Surrender'].includes(policy.status);
    return c.json({ status: 'Y', policy: ended ? [] : [premium(policy)] });
  });

  return app;
}

/**
 * With a premium of 5000, two instalments due and a credit of 3000, `grossprem` is 10000 and
 * `np2_totpremium` 7000.
 */
const premium = (policy: Policy) => ({
  emaining_term: instalmentsDue(policy) || -1,
  np2_nextduedat: longDay(policy.nextDue),
  grossprem: amountDue(policy),
  np1_creditbalance: policy.credit || -1, // -1 stands for none
  np2_totpremium: amountDue(policy) - policy.credit,
  proposal_no: policy.number,
  cmo_mode: policy.mode,
  ppr_prodcd: policy.product,
});

/** Books a payment: the instalments it covers are paid, credit is used up first. */
export function settle(policy: Policy, topUp: number, documents: boolean) {
  // A paid-up policy owes no instalments, so its credit, date and status stay as they are. The
  // top-up and the documents below still apply to it.
  if (policy.status !== 'Paid Up') {
    // Has to count as `amountDue` does, at least one instalment, so that what is booked matches
    // what was asked for.
    const due = Math.max(instalmentsDue(policy), 1);
    // Two instalments of 5000 take a credit of 12000 down to 2000; a credit of 3000 ends at 0,
    // never below.
    policy.credit = Math.max(policy.credit - policy.premium * due, 0);
    policy.nextDue = addMonths(policy.nextDue, due * monthsOf[policy.mode]);
    if (policy.status === 'Lapsed') policy.status = 'In Force';
  }
  policy.sum += topUp;
  if (documents) {
    // The count at the end keeps the numbers of repeated orders for one policy apart: the first
    // shipment ends in 1, the next in 2. The newest goes to the front of the list.
    const number = `5099${digits(policy.number)}${policy.shipments.length + 1}`;
    policy.shipments.unshift({ number, document: 'Duplicate Policy Document', daysAgo: 0, status: 'Booked' });
  }
}
