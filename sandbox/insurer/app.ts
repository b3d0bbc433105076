/*
 * Assembles the insurer's sandbox service from the route groups of its parts and gives them one
 * world object as their shared memory. Requests under the base path pass through CORS and the
 * bench's observer before they reach a group; gateways, papers and media are served outside it.
 * The returned service also carries the controls that end sessions, reset the world, report its
 * state and draw the panel.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { type Bench, observe, type Service } from '../bench';
import { accountRoutes, createProofs } from './accounts';
import { claimRoutes, claimState, createClaims } from './claims';
import { fileRoutes } from './claimsFiles';
import { reportRoutes } from './claimsReports';
import { picture } from './data/pictures';
import { gatewayRoutes } from './gateways';
import { createNotices, informationRoutes } from './information';
import { panel } from './panel';
import { createOrders, paymentRoutes } from './payments';
import { createPolicies, policiesOf, policyRoutes, proposalsOf } from './policies';
import { brochure, productRoutes } from './products';
import { createPeople } from './sessions';

const basePath = '/qv2api';

/** Everything the insurer remembers while it runs. */
export const createWorld = () => ({
  ...createPeople(),
  ...createProofs(),
  ...createPolicies(),
  ...createNotices(),
  ...createOrders(),
  ...createClaims(),
});

/**
 * The route groups hold on to this very `world` object, so it must be changed in place and not
 * replaced.
 */
export function createInsurer(bench: Bench, world = createWorld()): Service {
  const app = new Hono();
  const api = new Hono();

  api.use(cors()); // the development server of the app has a port of its own
  // Comes after CORS, which answers preflight requests itself, so those are not observed. The base
  // path is cut off: /qv2api/public/qv2/login is recorded as /public/qv2/login.
  api.use(observe(bench, { path: (c) => c.req.path.slice(basePath.length) }));
  // The counts are worked out on each call, and a customer without an inbox has 0 unread.
  api.route(
    '/public/qv2',
    accountRoutes(world, bench, ({ cnic, subscriberId }) => ({
      conventionalPolicies: policiesOf(world, cnic, 'C').length,
      takafulPolicies: policiesOf(world, cnic, 'T').length,
      conventionalProposals: proposalsOf(cnic, 'C').length,
      takafulProposals: proposalsOf(cnic, 'T').length,
      unread: world.inboxes.get(subscriberId)?.filter((one) => !one.read).length ?? 0,
    })),
  );
  api.route('/public', informationRoutes(world));
  api.route('/public', productRoutes());
  api.route('/public/client', claimRoutes(world));
  api.route('/public/client', reportRoutes(world));
  api.route('/public/client', policyRoutes(world));
  api.route('/public/client', paymentRoutes(world));

  app.route(basePath, api);
  app.route('/', gatewayRoutes(world));
  // Passed as a function because a reset puts a new map in `world.files`; a map handed over here
  // would go on serving the old files.
  app.route(
    '/',
    fileRoutes(() => world.files),
  );
  // The pattern allows lowercase letters and hyphens only, and the slice drops the four characters
  // of '.svg' to get the picture's name.
  app.get('/media/:name{[a-z-]+\\.svg}', (c) => {
    const drawing = picture(c.req.param('name').slice(0, -4));
    return drawing ? c.body(drawing, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  });

  app.get('/media/:code{[a-z]+\\.pdf}', (c) => {
    const file = brochure(c.req.param('code').slice(0, -4));
    return file ? c.body(file, 200, { 'Content-Type': 'application/pdf' }) : c.notFound();
  });

  return {
    paths: /^\/(qv2api|portal|gateway|media)(\/|$)/,
    app,
    // Ends all sign-ins but keeps customers and their changes.
    expire: () => world.sessions.clear(),
    // Overwrites each part inside the same object, so routes built earlier see the fresh data.
    reset: () => Object.assign(world, createWorld()),
    state: () => ({
      pushTokens: world.pushTokens,
      payments: world.orders.map(({ items, gatewayData: _, ...order }) => ({
        ...order,
        policies: items.map((one) => one.policy.number),
      })),
      claims: claimState(world),
    }),
    panel: () => panel(world.customers),
  };
}
