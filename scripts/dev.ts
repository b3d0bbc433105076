// The app as its developers see it: every change of the source shows at once, and the stand-in answers.
import { connect } from 'node:net';
import { proxy } from 'hono/proxy';
import { serveAll } from '../sandbox/serve';
import { AT_HOME, WEB_SETTINGS } from './build';
import { endOnSignal, start } from './run';

/**
 * An empty PORT counts as unset here, because || also passes over the empty string.
 */
const port = Number(process.env.PORT || 8090);
/**
 * Sits 1000 above the port people open: 8090 gives 9090.
 */
const bundler = { host: '127.0.0.1', port: port + 1000 };
const address = `${bundler.host}:${bundler.port}`;

async function main() {
  endOnSignal();
  const { url, server } = await serveAll({
    hostname: '127.0.0.1',
    port,
    // The bundler must not learn that it is asked from another port.
    web: async ({ req }) => {
      const { pathname, search } = new URL(req.url);
      // The undefined entries take origin and referer out of the forwarded request; both would
      // name the outer port.
      const headers = { ...req.header(), host: address, origin: undefined, referer: undefined };
      return proxy(`http://${address}${pathname}${search}`, { method: req.method, headers }).catch(
        () => new Response('The bundler is still starting. Reload in a moment.', { status: 503 }),
      );
    },
  });
  // Word of changes comes over sockets.
  server.on('upgrade', ({ url: path, headers }, socket, head) => {
    // The handshake is written by hand on a plain TCP connection. After it the two sockets are
    // only piped into each other, so the answer to the upgrade comes from the bundler itself.
    const onward = connect(bundler, () => {
      const lines = Object.entries({ ...headers, host: address, origin: `http://${address}` });
      onward.write(`GET ${path} HTTP/1.1\r\n${lines.map(([name, value]) => `${name}: ${value}\r\n`).join('')}\r\n`);
      // Bytes that arrived together with the upgrade request have already been read off the
      // socket, so they must go ahead of the pipe.
      onward.write(head);
      socket.pipe(onward).pipe(socket);
    });
    // Each side takes the other down. Without a listener, an 'error' event on a socket would end
    // the whole process.
    onward.on('error', () => socket.destroy());
    socket.on('error', () => onward.destroy());
  });

  const env = {
    NODE_ENV: 'development' as const,
    ...AT_HOME,
    ...WEB_SETTINGS,
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    BROWSER: 'none',
  };
  const expo = start(['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(bundler.port)], env);
  expo.stdout.pipe(process.stdout);
  expo.stderr.pipe(process.stderr);
  // The code is null when a signal ended the child, which counts as a failure here.
  expo.on('close', (code) => process.exit(code ?? 1));
  console.log(`\n${url} shows every change at once (messages and PINs: /sandbox)\n`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
