/*
 * Lists the reports that a customer may ask for and writes one as a PDF on request. The PDF is
 * stored with the claim papers, and the answer holds its address instead of its content, so it
 * opens without a token.
 */
import { Hono } from 'hono';
import { bodyOf } from '../bench';
import { pdf } from '../pdf';
import type { Claims } from './claims';
import { addressOf, keep } from './claimsFiles';
import type { Letter } from './data/customers';
import { productNames } from './data/products';
import { reports } from './data/reports';
import { calendarDay } from './dates';
import { type ClientEnv, type Policies, policiesOf, signedIn } from './policies';
import { type People, refuse } from './sessions';

/**
 * Groups the digits in the English way: 1500000 becomes 'Rs. 1,500,000'.
 */
const rupees = (amount: number) => `Rs. ${amount.toLocaleString('en')}`;

/** Reports and certificates, written on request. */
export function reportRoutes(world: People & Policies & Claims) {
  const app = new Hono<ClientEnv>();
  app.use('/GetReports/*', signedIn(world));
  app.use('/DownloadReport', signedIn(world));

  app.get('/GetReports/:letter{[CT]}/:isMember{true|false}', (c) => {
    const isMember = c.req.param('isMember') === 'true';
    // Members are offered everything, others only what is not marked for members. The mark itself
    // is removed from the answer.
    const offered = reports.filter((one) => isMember || !one.members);
    return c.json({ status: 'Y', reports: offered.map(({ members: _, ...report }) => report) });
  });

  app.post('/DownloadReport', async (c) => {
    const { customer } = c.get('session');
    const { policyNo, requestName, nphCode, params } = await bodyOf(c);
    const report = reports.find((one) => one.code === requestName);
    // The search covers only the customer's own policies, so a foreign number is refused just like
    // an unknown one.
    const policy = policiesOf(world, customer.cnic).find((one) => one.number === String(policyNo));
    if (!report || !policy || nphCode !== customer.nphCode) return c.json(refuse('This is not among your records.'));
    // Without `params` every required field counts as missing, and so does one sent as empty text.
    const values = (params ?? {}) as Record<string, string>;
    if (report.fields.some((one) => one.isRequired && !values[one.key])) return c.json(refuse('Something is missing.'));

    // Typed by Letter, so a new letter will not compile until it has a name here.
    const family: Record<Letter, string> = { C: 'Varnel Life', T: 'Sorvani Takaful' };
    // The policy's own facts come first, followed by those report fields that were filled in;
    // optional ones left empty get no row.
    const document = pdf(report.title, [
      {
        rows: [
          ['Name', customer.name],
          ['Policy No.', policy.number],
          ['Product', productNames.get(policy.product) ?? policy.product],
          ['Status', policy.status],
          ['Sum Assured', rupees(policy.sum)],
          ['Premium', `${rupees(policy.premium)} ${policy.mode.toLowerCase()}`],
          ...report.fields
            .filter((one) => values[one.key])
            .map((one): [string, string] => [one.title, String(values[one.key])]),
        ],
      },
      { text: `Issued by ${family[policy.letter]} on ${calendarDay(0)}. Sample document of the stand-in server.` },
    ]);
    // Every call stores another file under a new name, even for the same report.
    return c.json({ status: 'Y', path: addressOf(keep(world.files, 'application/pdf', document), c.req.url) });
  });

  return app;
}
