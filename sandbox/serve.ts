import type { Socket } from 'node:net';
import { type HttpBindings, type ServerType, serve } from '@hono/node-server';
import { Hono, type MiddlewareHandler } from 'hono';
import { createDeals } from './deals/app';
import { createInsurer } from './insurer/app';
import { createServer } from './server';
import { brokenHeader } from './switches';

type Options = { web: MiddlewareHandler; hostname: string; port: number };
export type Serving = { url: string; server: ServerType; close: () => void };

/** Serves the web app and a stand-in with data of its own on one address. */
export function serveAll({ web, hostname, port }: Options): Promise<Serving> {
  const standIn = createServer([createInsurer, createDeals]);
  const app = new Hono<{ Bindings: HttpBindings }>();
  app.use(async (c, next) => {
    if (!standIn.serves(c.req.path)) return web(c, next);
    const response = await standIn.app.fetch(c.req.raw, c.env);
    // Browsers silently repeat a request whose connection just closes; an unreadable answer fails at once.
    if (response.headers.has(brokenHeader)) (c.env.incoming.socket as Socket).end('broken\r\n\r\n');
    return response;
  });
  return new Promise((resolve, reject) => {
    const server = serve({ fetch: app.fetch, hostname, port }, (info) =>
      resolve({
        server,
        url: `http://${hostname}:${info.port}`,
        close: () => {
          server.close();
          if ('closeAllConnections' in server) server.closeAllConnections();
        },
      }),
    );
    server.on('error', reject);
  });
}
