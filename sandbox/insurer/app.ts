import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { accountRoutes } from './accounts';
import { picture } from './data/pictures';
import { deskRoutes } from './desk';
import { gatewayRoutes } from './gateways';
import { informationRoutes } from './information';
import { paymentRoutes } from './payments';
import { policiesOf, policyRoutes, proposalsOf } from './policies';
import { brochure, productRoutes } from './products';
import { obeySwitches, type Switch } from './switches';
import { bodyOf, createWorld, refuse, sessionOf, type World } from './world';

export const basePath = '/qv2api';

export interface InsurerOptions {
  /** State to start from and to look into; a fresh one by default. */
  world?: World;
}

export function createInsurer({ world = createWorld() }: InsurerOptions = {}) {
  const app = new Hono();
  const api = new Hono();
  let switches: Switch[] = [];

  api.use(cors()); // the development server of the app has a port of its own
  api.use(async (c, next) => {
    const seen = {
      method: c.req.method,
      path: c.req.path.slice(basePath.length),
      query: c.req.query(),
      body: c.req.header('Content-Type')?.includes('json') ? await bodyOf(c) : null,
      signedIn: Boolean(sessionOf(world, c)),
      status: 0,
    };
    world.requests.push(seen);
    if (world.requests.length > 500) world.requests.shift();
    await next();
    seen.status = c.res.status;
  });
  api.use(
    obeySwitches(
      () => switches,
      (c) => c.req.path.slice(basePath.length),
    ),
  );

  api.route(
    '/public/qv2',
    accountRoutes(world, ({ cnic, subscriberId }) => ({
      conventionalPolicies: policiesOf(world, cnic, 'C').length,
      takafulPolicies: policiesOf(world, cnic, 'T').length,
      conventionalProposals: proposalsOf(cnic, 'C').length,
      takafulProposals: proposalsOf(cnic, 'T').length,
      unread: world.inboxes.get(subscriberId)?.filter((one) => !one.read).length ?? 0,
    })),
  );
  api.route('/public', informationRoutes(world));
  api.route('/public', productRoutes());
  api.route('/public/client', policyRoutes(world));
  api.route('/public/client', paymentRoutes(world));

  api.post('/public/notification/token', async (c) => {
    const session = sessionOf(world, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    const body = await bodyOf(c);
    const { subscriberId } = session.customer;
    const deviceId = String(body.notificationDeviceId ?? '');
    world.pushTokens = world.pushTokens.filter((one) => one.deviceId !== deviceId);
    world.pushTokens.push({ subscriberId, deviceId, token: String(body.notificationFireBaseToken ?? '') });
    return c.json({ status: 'Y', message: 'Token Stored' });
  });

  app.route(basePath, api);

  app.route(
    '/sandbox',
    deskRoutes(world, {
      switches: () => switches,
      reset: () => {
        switches = [];
        Object.assign(world, createWorld());
      },
    }),
  );
  app.route('/', gatewayRoutes(world));
  app.get('/media/:name{[a-z-]+\\.svg}', (c) => {
    const drawing = picture(c.req.param('name').slice(0, -4));
    return drawing ? c.body(drawing, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  });

  app.get('/media/:code{[a-z]+\\.pdf}', (c) => {
    const file = brochure(c.req.param('code').slice(0, -4));
    return file ? c.body(file, 200, { 'Content-Type': 'application/pdf' }) : c.notFound();
  });

  app.notFound((c) => c.json(refuse(`${c.req.method} ${c.req.path} is not served here`), 404));
  app.onError((error, c) => {
    console.error(error);
    return c.json(refuse('Internal server error'), 500);
  });
  return app;
}
