import { Hono } from 'hono';
import type { Bench, Service } from '../bench';
import { open, startEndpoints } from './main';
import { mapRoutes } from './maps';
import { notificationEndpoints } from './notification';
import { picture } from './pictures';
import { createService } from './service';

/** The services of the deals SDK. */
export function createDeals(bench: Bench): Service {
  const app = new Hono();
  const mount = (name: string, endpoints: Parameters<typeof createService>[1]['endpoints'], more = {}) =>
    app.route(`/brisko/${name}`, createService(bench, { base: `/brisko/${name}`, endpoints, ...more }));

  mount('main', startEndpoints, { open });
  mount('notification', notificationEndpoints);
  app.route('/brisko/maps', mapRoutes(bench, '/brisko/maps'));
  app.get('/brisko/media/:name{[a-z\\d-]+\\.svg}', (c) => {
    const drawing = picture(c.req.param('name').slice(0, -4));
    return drawing ? c.body(drawing, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  });
  return { paths: /^\/brisko\//, app, reset: () => {} };
}
