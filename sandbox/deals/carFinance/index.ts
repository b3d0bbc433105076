/*
 * Serves the cars' pictures from disk and draws their makers' marks on request, and gathers the
 * folder's other endpoints for import from one place.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { brands } from './data';
import { logo } from './logos';

export { catalogueEndpoints } from './catalogue';
export { recognitionRoutes } from './recognition';
export { suggestionEndpoints } from './suggestions';

/** The cars' pictures and their makers' marks. */
export const carMediaRoutes = new Hono()
  .use(cors())
  .get('/:name{[a-z\\d-]+\\.webp}', async (c) => {
    // A missing or unreadable picture becomes null here, so it ends as a 404 and not as an error.
    const file = await readFile(join(__dirname, 'pictures', c.req.param('name'))).catch(() => null);
    return file
      ? c.body(new Uint8Array(file), 200, { 'Content-Type': 'image/webp', 'Cache-Control': 'max-age=3600' })
      : c.notFound();
  })
  .get('/:name{logo-\\d+\\.svg}', (c) => {
    // The whole name is compared, so logo-01.svg does not find brand 1.
    const brand = brands.find(({ id }) => `logo-${id}.svg` === c.req.param('name'));
    return brand ? c.body(logo(brand), 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  });
