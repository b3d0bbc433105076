/*
 * Starts the sandbox server and prints its address. Settings come from the environment, with
 * defaults; the web folder can also be the first argument. A failed start ends the process with
 * code 1.
 */
import { serveAll } from './serve';
import { webFiles } from './webFiles';

const port = Number(process.env.PORT || 8090);
const hostname = process.env.HOST || '127.0.0.1';
const web = webFiles(process.env.WEB_ROOT ?? process.argv[2] ?? 'dist/web');

serveAll({ web, hostname, port }).then(
  ({ url }) => console.log(`Quillo with sample data: ${url}  (messages and PINs: /sandbox)`),
  (error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken. Choose another: PORT=8091` : error.message);
    process.exit(1);
  },
);

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
