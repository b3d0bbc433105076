/*
 * Answers GET and HEAD from one folder and passes other methods on. A request's path becomes a
 * file, which comes through a cache that lives as long as the handler; the client's
 * Accept-Encoding then decides between its gzipped and plain bytes. A file is read and packed
 * again only when its modification time has changed.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { MiddlewareHandler } from 'hono';
import { getMimeType } from 'hono/utils/mime';

interface Entry {
  changed: number;
  plain: Uint8Array<ArrayBuffer>;
  packed?: Uint8Array<ArrayBuffer>;
}

const packable = /^(text\/|application\/(json|javascript)|image\/svg)|font\/(ttf|otf)/;

/** Serves the built web app: hashed files for ever, the start page for every address without a dot. */
export function webFiles(folder: string): MiddlewareHandler {
  const root = resolve(folder);
  const kept = new Map<string, Entry>();

  async function load(path: string, type: string) {
    const file = resolve(root, `.${path}`);
    // A decoded path may contain `..`, which resolve follows. The separator matters too: without
    // it, a sibling folder `web-old` would pass for `web`.
    if (!file.startsWith(root + sep)) return;
    const info = await stat(file).catch(() => null);
    if (!info?.isFile()) return;
    const known = kept.get(file);
    if (known?.changed === info.mtimeMs) return known;
    const plain = new Uint8Array(await readFile(file));
    const packed = packable.test(type) ? new Uint8Array(await promisify(gzip)(plain, { level: 9 })) : undefined;
    const entry: Entry = { changed: info.mtimeMs, plain, packed };
    kept.set(file, entry);
    return entry;
  }

  return async (c, next) => {
    if (c.req.method !== 'GET' && c.req.method !== 'HEAD') return next();
    let path: string;
    try {
      path = decodeURIComponent(c.req.path);
    } catch {
      return c.text('Unreadable address', 400);
    }
    // Only the last segment counts: /v1.2/deals gets the start page, while a missing /main.js ends
    // in a 404 instead of HTML.
    const isPage = !extname(path);
    if (isPage) path = '/index.html';
    const type = getMimeType(path) ?? 'application/octet-stream';
    const entry = await load(path, type);
    if (!entry) {
      return isPage ? c.text('The web app is not built yet. Run: npm start', 503) : c.text('Not found', 404);
    }
    const packed = entry.packed && /\bgzip\b/.test(c.req.header('Accept-Encoding') ?? '') ? entry.packed : undefined;
    c.header('Content-Type', type);
    // Sent with plain answers too, so that a cache keeps the two encodings apart.
    c.header('Vary', 'Accept-Encoding');
    c.header('Cache-Control', /^\/(_expo|assets)\//.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (packed) c.header('Content-Encoding', 'gzip');
    return c.body(packed ?? entry.plain);
  };
}
