import type { Socket } from 'node:net';
import { type HttpBindings, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { createDeals } from './deals/app';
import { createInsurer } from './insurer/app';
import { createServer } from './server';
import { brokenHeader } from './switches';
import { webFiles } from './webFiles';

const port = Number(process.env.PORT || 8090);
const hostname = process.env.HOST || '127.0.0.1';

const standIn = createServer([createInsurer, createDeals]);
const web = webFiles(process.env.WEB_ROOT ?? process.argv[2] ?? 'dist/web');

const app = new Hono<{ Bindings: HttpBindings }>();
app.use(async (c, next) => {
  if (!standIn.serves(c.req.path)) return web(c, next);
  const response = await standIn.app.fetch(c.req.raw, c.env);
  // Browsers silently repeat a request whose connection just closes; an unreadable answer fails at once.
  if (response.headers.has(brokenHeader)) (c.env.incoming.socket as Socket).end('broken\r\n\r\n');
  return response;
});

const server = serve({ fetch: app.fetch, hostname, port }, (info) =>
  console.log(`Quillo with sample data: http://${hostname}:${info.port}  (messages and PINs: /sandbox)`),
);

server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another: PORT=8091` : error.message);
  process.exit(1);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
