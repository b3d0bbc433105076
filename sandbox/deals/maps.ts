/*
 * Builds a Hono app that answers geocoding, autocomplete and place details from one list in
 * memory. The list is put together when the module loads, and the three routes only read it.
 * Autocomplete hands out ids that the details route looks up again. Failures are told in the
 * `status` field of the JSON, not by an HTTP error status.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { type Bench, observe } from '../bench';
import { cities, nearest, places } from './data/cities';

/**
 * Ids follow the position in the joined list, cities first, so one more city shifts the id of each
 * place after it. The Set drops repeated parts of an address: a city, whose name and city are
 * equal, is named once.
 */
const known = [
  ...cities.map(({ city, ...rest }) => ({ ...rest, name: city, city })),
  ...places.map(([name, city, country, latitude, longitude]) => ({ name, city, country, latitude, longitude })),
].map((one, index) => ({
  ...one,
  id: `place-${index + 1}`,
  address: [...new Set([one.name, one.city, one.country])].join(', '),
}));

const component = (long_name: string, ...types: string[]) => ({ long_name, short_name: long_name, types });

/** The map provider's web services, as far as the app uses them. */
export function mapRoutes(bench: Bench, base: string) {
  const app = new Hono();
  app.use(cors());
  app.use(observe(bench, { path: (c) => c.req.path, name: (c) => `maps${c.req.path.slice(base.length)}` }));

  app.get('/geocode/json', (c) => {
    // Without `latlng` the split gives one empty string, which Number turns into 0; it is the
    // missing longitude, left at NaN, that makes the sum below NaN and the request invalid.
    const [latitude = Number.NaN, longitude = Number.NaN] = (c.req.query('latlng') ?? '').split(',').map(Number);
    if (Number.isNaN(latitude + longitude)) return c.json({ status: 'INVALID_REQUEST', results: [] });
    const found = nearest(known, latitude, longitude);
    if (!found) return c.json({ status: 'ZERO_RESULTS', results: [] });
    const address_components = [
      component(found.name, 'sublocality', 'political'),
      component(found.city, 'locality', 'political'),
      component(`${found.city} District`, 'administrative_area_level_2', 'political'),
      component(found.country, 'country', 'political'),
    ];
    return c.json({ status: 'OK', results: [{ address_components, formatted_address: found.address }] });
  });

  app.get('/place/autocomplete/json', (c) => {
    const input = (c.req.query('input') ?? '').trim().toLowerCase();
    const [latitude = 0, longitude = 0] = (c.req.query('location') ?? '').split(',').map(Number);
    // Asked about one entry at a time, `nearest` serves as a yes-or-no filter. No location gives
    // latitude 0, which is falsy, and then the whole list is searched.
    const near = latitude ? known.filter((one) => nearest([one], latitude, longitude)) : known;
    // The test of `input` comes first because every address includes the empty string; without it
    // a blank search would offer the first five entries.
    const predictions = near
      .filter((one) => input && one.address.toLowerCase().includes(input))
      .slice(0, 5)
      .map(({ id, address }) => ({ id, place_id: id, description: address }));
    return c.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
  });

  app.get('/place/details/json', (c) => {
    const found = known.find((one) => one.id === c.req.query('placeid'));
    if (!found) return c.json({ status: 'NOT_FOUND' });
    const { id, name, address, latitude, longitude } = found;
    const location = { lat: latitude, lng: longitude };
    return c.json({
      status: 'OK',
      result: { place_id: id, name, formatted_address: address, geometry: { location } },
    });
  });

  return app;
}
