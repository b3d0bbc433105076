/*
 * Stores files in memory under random names, checks uploads and serves files by name without a
 * sign-in. Uploaded papers, written reports and sample papers all go through `keep`, and
 * `addressOf` turns the name it returns into a link. The map belongs to the caller, who passes it
 * in.
 */
import { randomBytes } from 'node:crypto';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { pdf } from '../pdf';

/**
 * `type` is sent back as the Content-Type when the file is served, so it decides how a browser
 * treats it.
 */
export interface StoredFile {
  type: string;
  data: Uint8Array<ArrayBuffer>;
}
export type Files = Map<string, StoredFile>;

/**
 * Applies to each file on its own; exactly 10,000,000 bytes still pass.
 */
const MAX_BYTES = 10_000_000;

/** Keeps a file under a name that nobody can guess: it is all that protects what it holds. */
export function keep(files: Files, type: string, data: Uint8Array): string {
  // 24 random bytes make 48 hex digits. Everything but a PDF ends in .jpg, even the SVG samples;
  // serving goes by the stored type and not by this ending.
  const name = `${randomBytes(24).toString('hex')}.${type === 'application/pdf' ? 'pdf' : 'jpg'}`;
  // Stores a copy, so later changes to the caller's bytes do not reach the file.
  files.set(name, { type, data: new Uint8Array(data) });
  return name;
}

/**
 * The path starts with a slash, so only the origin of `url` is kept; its own path and query are
 * dropped.
 */
export const addressOf = (name: string, url: string) => new URL(`/media/papers/${name}`, url).href;

/**
 * Looks anywhere in the first 1024 bytes, so a few bytes before the marker do no harm.
 */
const hasStart = (data: Uint8Array, start: string) => Buffer.from(data.subarray(0, 1024)).includes(start);

/** What is wrong with an uploaded file, or nothing. */
export function fileFault({ type, data }: StoredFile): string | undefined {
  if (data.length > MAX_BYTES) return 'One of your files is larger than 10 MB. Please send smaller ones.';
  const isReadable =
    type === 'application/pdf' ? hasStart(data, '%PDF-') : type.startsWith('image/') && data.length > 0;
  if (!isReadable) return 'One of your files is neither a picture nor a PDF.';
}

export function fileRoutes(files: () => Files) {
  const app = new Hono();
  app.use(cors());
  app.get('/media/papers/:name', (c) => {
    // Asks for the map on every request, because a reset replaces it.
    const file = files().get(c.req.param('name'));
    if (!file) return c.notFound();
    return c.body(file.data, 200, {
      'Content-Type': file.type,
      'Cache-Control': 'private, no-store',
      'X-Content-Type-Options': 'nosniff',
    });
  });
  return app;
}

/** Stands for a photographed paper. */
const photo = (claim: string, title: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 1500" width="1200" height="1500">
<rect width="1200" height="1500" fill="#7a6a58"/><g transform="rotate(-2 600 750)"><rect x="130" y="110" width="940" height="1280" fill="#fdfcf7"/>
<g font-family="sans-serif" fill="#33424a"><text x="200" y="240" font-size="54" font-weight="700">${title.slice(0, 28)}</text><text x="200" y="320" font-size="38">Claim ${claim}</text></g>
<path d="M200 420h800M200 500h800M200 580h620M200 700h800M200 780h740M200 860h800M200 940h420" stroke="#9aa7ad" stroke-width="14"/>
<circle cx="860" cy="1180" r="110" fill="none" stroke="#3a5ba0" stroke-width="12"/><path d="M250 1230c60-90 90 60 150-20s80 40 140-10" fill="none" stroke="#223" stroke-width="8"/></g></svg>`;

/** The files of a sample paper: the document itself, and a photo of its second page. */
export const samplePaper = (files: Files) => (claim: string, title: string) => [
  keep(
    files,
    'application/pdf',
    pdf(title, [{ text: `Received for claim ${claim}. This is a sample document of the stand-in server.` }]),
  ),
  keep(files, 'image/svg+xml', Buffer.from(photo(claim, title))),
];
