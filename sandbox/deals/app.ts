/*
 * Puts the endpoint groups and route sets of the deals services together into one Hono app under
 * /brisko/. The groups that keep data receive the same world object, so what one of them changes
 * the others see. The bench is shared in the same way and belongs to the caller, which also gets
 * the functions that reset the world and end sign-ins.
 */
import { Hono } from 'hono';
import type { Bench, Service } from '../bench';
import { analyticsEndpoints } from './analytics';
import { branchEndpoints } from './branches';
import { carMediaRoutes, catalogueEndpoints, recognitionRoutes, suggestionEndpoints } from './carFinance';
import { entityEndpoints } from './entities';
import { homeEndpoints } from './home';
import { instalmentEndpoints } from './instalments';
import { loanEndpoints } from './loans';
import { open, startEndpoints } from './main';
import { mapRoutes } from './maps';
import { notificationEndpoints } from './notification';
import { panel } from './panel';
import { picture } from './pictures';
import { partnerRoutes, promoEndpoints, redemptionEndpoints } from './redemption';
import { rewardsEndpoints } from './rewards';
import { rideRoutes } from './rides';
import { createService, type Endpoint } from './service';
import { createWorld } from './state';

/** The services of the deals SDK. */
export function createDeals(bench: Bench): Service {
  const world = createWorld();
  const app = new Hono();
  // The base given to the service has to equal the path it is mounted on, so both are built from
  // the same name.
  const mount = (name: string, endpoints: Endpoint[], openPaths?: string[]) =>
    app.route(`/brisko/${name}`, createService(bench, { base: `/brisko/${name}`, endpoints, open: openPaths }));

  const main = [
    startEndpoints,
    homeEndpoints(world),
    entityEndpoints(world),
    branchEndpoints,
    redemptionEndpoints(world, bench),
    instalmentEndpoints(bench),
  ];
  // Only this group is given a list of open paths.
  mount('main', main.flat(), open);
  mount('notification', notificationEndpoints(world));
  mount('rewards', rewardsEndpoints(bench));
  mount('analytics', analyticsEndpoints);
  mount('promo', promoEndpoints(world));
  mount('cars', [...catalogueEndpoints, ...suggestionEndpoints, ...loanEndpoints(world)]);
  app.route('/brisko/car-media', carMediaRoutes);
  app.route('/brisko/recognition', recognitionRoutes(bench, '/brisko/recognition'));
  app.route('/brisko/partner', partnerRoutes(bench, '/brisko/partner'));
  app.route('/brisko/rides', rideRoutes(bench, '/brisko/rides'));
  app.route('/brisko/maps', mapRoutes(bench, '/brisko/maps'));
  // The pattern lets through small letters, digits and hyphens before .svg; cutting four
  // characters turns logo-12.svg into logo-12.
  app.get('/brisko/media/:name{[a-z\\d-]+\\.svg}', (c) => {
    const drawing = picture(c.req.param('name').slice(0, -4));
    if (!drawing) return c.notFound();
    return c.body(drawing, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });
  });
  // The new fields are copied into the old object, because the endpoints hold on to that object
  // and would not notice a new one.
  const reset = () => Object.assign(world, createWorld());
  const expire = () => {
    bench.expirations += 1;
  };
  return { paths: /^\/brisko\//, app, reset, expire, panel };
}
