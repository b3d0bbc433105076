import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { type Bench, observe } from '../bench';
import { cities, distance, nearest } from './data/cities';

/** What the sample configuration gives the app to ask the ride partner with. */
export const RIDE_TOKEN = 'sandbox-rides';

const SERVED = ['Karachi', 'Lahore', 'Islamabad', 'Rawalpindi'];

const products: [id: string, name: string, base: number, perKilometre: number, surge: number][] = [
  ['moto', 'Moto', 60, 22, 1],
  ['go', 'UberGO', 110, 38, 1],
  ['mini', 'UberMini', 130, 45, 1.5],
  ['x', 'UberX', 170, 58, 1],
];

/** The ride partner's estimates. It has a token of its own, and drives in the big cities alone. */
export function rideRoutes(bench: Bench, base: string) {
  const app = new Hono();
  app.use(cors());
  app.use(observe(bench, { path: (c) => c.req.path, name: (c) => `rides${c.req.path.slice(base.length)}` }));
  app.use(async (c, next) => {
    if (c.req.header('Authorization') === `TOKEN ${RIDE_TOKEN}`) return next();
    return c.json({ message: 'Invalid OAuth 2.0 credentials provided.', code: 'unauthorized' }, 401);
  });
  app.get('/v1.2/estimates/:what{price|time}', (c) => {
    const read = (name: string) => Number(c.req.query(name) ?? Number.NaN);
    const from = { latitude: read('start_latitude'), longitude: read('start_longitude') };
    if (Number.isNaN(from.latitude + from.longitude))
      return c.json({ message: 'A start is needed.', code: 'validation_failed' }, 422);
    const isServed = SERVED.includes(nearest(cities, from.latitude, from.longitude)?.city ?? '');
    if (c.req.param('what') === 'time') {
      const times = products.map(([product_id, localized_display_name], index) => ({
        product_id,
        localized_display_name,
        estimate: 120 + 90 * index,
      }));
      return c.json({ times: isServed ? times : [] });
    }
    const way = distance(from.latitude, from.longitude, {
      latitude: read('end_latitude'),
      longitude: read('end_longitude'),
    });
    if (!(way < 160))
      return c.json({ message: 'Distance between two points exceeds 100 miles.', code: 'distance_exceeded' }, 422);
    const prices = products.map(([product_id, localized_display_name, start, perKilometre, surge_multiplier]) => {
      const low = Math.round(((start + perKilometre * way * 1.3) * surge_multiplier) / 10) * 10;
      return {
        product_id,
        localized_display_name,
        currency_code: 'PKR',
        low_estimate: low,
        high_estimate: Math.round(low * 0.13) * 10,
        surge_multiplier,
      };
    });
    return c.json({ prices: isServed ? prices : [] });
  });
  return app;
}
