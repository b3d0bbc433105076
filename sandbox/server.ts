/*
 * Builds one bench, hands it to each service maker in turn and joins the resulting apps with the
 * desk under /sandbox in a single Hono app, so that all of them share the same state.
 */
import { Hono } from 'hono';
import { type Bench, createBench, type Service } from './bench';
import { deskRoutes } from './desk';

export type ServiceMaker = (bench: Bench) => Service;

/** Services on one address, with the desk that looks behind them. */
export function createServer(makers: ServiceMaker[]) {
  const bench = createBench();
  const services = makers.map((make) => make(bench));
  const app = new Hono();
  app.route('/sandbox', deskRoutes(bench, services));
  for (const service of services) app.route('/', service.app);
  app.notFound((c) => c.json({ status: 'N', message: `${c.req.method} ${c.req.path} is not served here` }, 404));
  app.onError((error, c) => {
    console.error(error);
    return c.json({ status: 'N', message: 'Internal server error' }, 500);
  });
  // /sandbox/reset counts as the desk's, /sandboxes does not, unless a service claims it.
  const serves = (path: string) => /^\/sandbox(\/|$)/.test(path) || services.some((one) => one.paths.test(path));
  return { app, bench, serves };
}
