/*
 * Lets a signed-in customer draft a claim, add papers to it, submit it and follow it, and also ask
 * for services on a policy. Saving creates or changes a draft and works out which papers its
 * riders need; uploads then fill those papers, and submitting gives the claim its number. An empty
 * number is what marks a draft throughout. Records are looked up by the session's customer, so
 * foreign and unknown ones get the same answer.
 */
import { type Context, Hono } from 'hono';
import { bodyOf } from '../bench';
import { addressOf, type Files, fileFault, keep, samplePaper } from './claimsFiles';
import { type Claim, papersOfAll, riderCodes, sampleClaims } from './data/claims';
import type { Letter } from './data/customers';
import { calendarDay } from './dates';
import { type ClientEnv, type Policies, policiesOf, signedIn } from './policies';
import type { People } from './sessions';

interface ServiceRequest {
  policyNo: string;
  requestName: number;
  nphCode: string;
}

/**
 * `files` comes first because making the sample claims already stores their papers in it. The
 * claims hold only file names, so both must come from the same call.
 */
export function createClaims() {
  const files: Files = new Map();
  return { files, claims: sampleClaims(samplePaper(files)), serviceRequests: [] as ServiceRequest[] };
}

export type Claims = ReturnType<typeof createClaims>;

/** The papers of each claim, for /sandbox/state. */
export const claimState = ({ claims }: Claims) =>
  claims.map(({ number, requirements }) => ({
    number,
    papers: requirements.map(({ title, documents }) => ({ title, files: documents.length })),
  }));

/**
 * Puts its text in `msg`; routes of this group use it in place of the `refuse` from the sessions
 * module.
 */
const refuse = (msg: string) => ({ status: 'N', msg });
const notYours = refuse('This is not among your records.');

/** The riders of a policy as claims know them. */
const ridersOf = (policy: { riders: { name: string }[] }) =>
  policy.riders.flatMap(({ name }) => {
    // A rider without an entry in riderCodes cannot be claimed for and is dropped. 'Hospital Cash'
    // becomes id 303 with its name as the title.
    const code = riderCodes[name];
    return code ? [{ id: code.id, title: name }] : [];
  });

/**
 * Documents are stored as names and become full addresses only here, on the host that the request
 * came to.
 */
const requirementsOf = (claim: Claim, url: string) =>
  claim.requirements.map(({ id, title, requested, received, documents }) => ({
    id,
    title,
    requested_date: requested,
    received_date: received,
    documents: documents.map((name) => addressOf(name, url)),
  }));

/** The papers that the chosen riders need; those that were there before keep their documents. */
function askForPapers(claim: Claim) {
  // The set asks once for a paper that several riders share. 'Hospital Cash' alone gives Discharge
  // Summary, Hospital Bills and Receipts, and last the Copy of CNIC that all claims need.
  const titles = new Set([...claim.riders.flatMap((rider) => riderCodes[rider]?.papers ?? []), ...papersOfAll]);
  claim.requirements = [...titles].map(
    (title, at) =>
      claim.requirements.find((one) => one.title === title) ?? {
        id: claim.id * 100 + at + claim.requirements.length,
        title,
        requested: calendarDay(0),
        received: '',
        documents: [],
      },
  );
}

export function claimRoutes(world: People & Policies & Claims) {
  const app = new Hono<ClientEnv>();
  // Works only on paths covered by the two `signedIn` lines below, which provide the session.
  const own = (c: Context<ClientEnv>) => c.get('session').customer;
  // Ids are compared as text, because they arrive as text in a path but may be numbers in a body.
  const claimOf = (c: Context<ClientEnv>, id: unknown) =>
    world.claims.find((one) => String(one.id) === String(id) && one.cnic === own(c).cnic);
  // Hono runs handlers in the order they are added, so these must stay above the routes they
  // guard.
  app.use('/claim/*', signedIn(world));
  app.use('/initiateservicerequest', signedIn(world));

  app.get('/claim/:letter{[CT]}/policy-riders', (c) => {
    const data = policiesOf(world, own(c).cnic, c.req.param('letter') as Letter)
      .map((policy) => ({ policyId: policy.number, riders: ridersOf(policy) }))
      .filter(({ riders }) => riders.length);
    return c.json({ status: 'Y', data });
  });

  app.get('/claim/:letter{[CT]}/list', (c) => {
    const data = world.claims
      .filter((one) => one.number && one.cnic === own(c).cnic && one.letter === c.req.param('letter'))
      .map((one) => ({
        claimId: one.id,
        claimNumber: one.number,
        status: one.status,
        cause: one.cause,
        incidentDate: one.date,
        policyNumber: one.policy,
        request: one.riders.map((title) => ({ id: riderCodes[title]?.id, title })),
        requirements: requirementsOf(one, c.req.url),
      }));
    return c.json({ status: 'Y', data });
  });

  app.post('/claim/policy/:number/save', async (c) => {
    const { dateOfOccurrence, cause, description, claimId, riders, policyType } = await bodyOf(c);
    const policy = policiesOf(world, own(c).cnic).find((one) => one.number === c.req.param('number'));
    if (!policy || policy.letter !== policyType) return c.json(notYours);
    // A missing or odd `riders` becomes an empty list, which is refused two lines further on.
    const ids = Array.isArray(riders) ? riders.map((one) => one?.id) : [];
    const chosen = ridersOf(policy).filter(({ id }) => ids.includes(id));
    // Fewer matches than ids means that one is not on this policy or was sent twice: [303, 303]
    // finds a single rider and is refused.
    if (!chosen.length || chosen.length < ids.length) return c.json(refuse('Please choose what the claim is for.'));
    // A missing date turns into the text 'undefined' and fails the pattern. Dates written year
    // first sort as text in calendar order, which is why `>` works on them.
    const date = String(dateOfOccurrence);
    if (!/^\d{4}-\d\d-\d\d$/.test(date) || date > calendarDay(1))
      return c.json(refuse('Please give a date that is not in the future.'));
    if (!cause || !description) return c.json(refuse('Please describe what happened.'));

    let claim = claimId === undefined ? undefined : claimOf(c, claimId);
    // Only the customer's own draft may be changed; once a claim has a number, saving it again is
    // refused.
    if (claimId !== undefined && (!claim || claim.number)) return c.json(notYours);
    if (!claim) {
      // The samples end at 5006, so the first new claim gets 5007. Taking the maximum relies on
      // there being at least one claim.
      claim = {
        id: Math.max(...world.claims.map((one) => one.id)) + 1,
        number: '',
        cnic: own(c).cnic,
        letter: policy.letter,
        policy: policy.number,
        status: 'Not Submitted',
        cause: '',
        description: '',
        date: '',
        riders: [],
        requirements: [],
      };
      world.claims.unshift(claim);
    }
    // Riders must be set before askForPapers runs, because it reads them from the claim.
    Object.assign(claim, { policy: policy.number, date, cause, description, riders: chosen.map((one) => one.title) });
    askForPapers(claim);
    return c.json({ status: 'Y', data: { claimId: claim.id } });
  });

  // One document on any of the papers is enough. Claim 5007 with letter C gets the number C-20707,
  // from 15,700 + 5007.
  app.post('/claim/:id/submit-confirmation', (c) => {
    const claim = claimOf(c, c.req.param('id'));
    if (!claim) return c.json(notYours);
    if (!claim.requirements.some((one) => one.documents.length))
      return c.json(refuse('Please add at least one document.'));
    // A repeated submission of the same claim changes nothing.
    if (!claim.number) Object.assign(claim, { number: `${claim.letter}-${15_700 + claim.id}`, status: 'Submitted' });
    return c.json({ status: 'Y', data: { claimId: claim.id } });
  });

  app.get('/claim/:id/requirements', (c) => {
    const claim = claimOf(c, c.req.param('id'));
    return c.json(claim ? { status: 'Y', data: requirementsOf(claim, c.req.url) } : notYours);
  });

  app.post('/claim/:id/nph_code/:nph/upload-documents', async (c) => {
    // With `all`, a field sent several times comes as a list instead of only its last value.
    const form = await c.req.parseBody({ all: true });
    const claim = claimOf(c, c.req.param('id'));
    const paper = claim?.requirements.find((one) => String(one.id) === form.documentType);
    if (!claim || !paper || c.req.param('nph') !== own(c).nphCode) return c.json(notYours);
    if (c.req.header('channelcode') !== 'QV2') return c.json(refuse('Unknown channel'));
    // The sender must state the stage correctly: 'new' for a draft, 'old' for a claim with a
    // number.
    if (form.claimType !== (claim.number ? 'old' : 'new')) return c.json(refuse('This claim is at another stage.'));
    // Brings no file, one file or several to one flat list, and skips parts that are plain text.
    const uploads = await Promise.all(
      [form['documents[]'] ?? []]
        .flat()
        .flatMap((part) =>
          part instanceof File
            ? [part.arrayBuffer().then((data) => ({ type: part.type, data: new Uint8Array(data) }))]
            : [],
        ),
    );
    if (!uploads.length) return c.json(refuse('There is no file.'));
    // All files are checked before any is kept, so one bad file refuses the whole upload and
    // leaves nothing behind.
    const fault = uploads.map(fileFault).find((one) => one);
    if (fault) return c.json(refuse(fault));
    const names = uploads.map(({ type, data }) => keep(world.files, type, data));
    paper.documents.push(...names);
    return c.json({ status: 'Y', data: names.map((name) => addressOf(name, c.req.url)) });
  });

  app.post('/claim/:id/delete-document', async (c) => {
    const { documentType } = await bodyOf(c);
    const paper = claimOf(c, c.req.param('id'))?.requirements.find((one) => String(one.id) === String(documentType));
    if (!paper) return c.json(notYours);
    // The files go from the map as well, so addresses handed out earlier stop working. A paper
    // that has none is still answered with Y.
    for (const name of paper.documents) world.files.delete(name);
    paper.documents = [];
    return c.json({ status: 'Y' });
  });

  app.post('/initiateservicerequest', async (c) => {
    const customer = own(c);
    // The body is a list; Object.values gives its entries.
    const wanted = Object.values(await bodyOf(c)) as ServiceRequest[];
    const numbers = policiesOf(world, customer.cnic).map((one) => one.number);
    if (!wanted.length) return c.json(refuse('Nothing was asked for.'));
    // An empty entry already fails the first comparison, so `policyNo` is not read from it. This
    // check must therefore come before the next one, which reads `requestName` without such care.
    if (wanted.some((one) => one?.nphCode !== customer.nphCode || !numbers.includes(String(one.policyNo))))
      return c.json(notYours);
    if (wanted.some((one) => ![101, 102, 103, 104].includes(one.requestName)))
      return c.json(refuse('This cannot be asked for.'));
    // Reached only when each entry has passed, so a list is taken whole or not at all.
    world.serviceRequests.push(...wanted);
    return c.json({ status: 'Y' });
  });

  return app;
}
