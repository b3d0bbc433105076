/*
 * Plays a photo recognition service with a fixed answer: the picture's content is never looked at,
 * and the guesses come back in the same order each time. Feedback is checked against the labels of
 * those same guesses.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { type Bench, bodyOf, observe } from '../../bench';

/** What the service takes every photo for, the likeliest first. */
const guesses = [
  { id: 101, label: 'orvane_lume', name: 'Orvane Lume' },
  { id: -1, label: 'velmora_gt', name: 'Velmora GT 1998' },
  { id: 401, label: 'nuriq_halo', name: 'Nuriq Halo' },
  { id: 201, label: 'kestova_nimo', name: 'Kestova Nimo' },
  { id: 302, label: 'talwind_drover', name: 'Talwind Drover' },
  { id: 102, label: 'orvane_sella', name: 'Orvane Sella' },
];

/** Tells cars by a photo. */
export function recognitionRoutes(bench: Bench, base: string) {
  // The keys hold the base as well, because they are looked up by the request's full path.
  const names: Record<string, string> = {
    [`${base}/image/predict`]: 'cars/recognition',
    [`${base}/image/prediction/user/feedback/log`]: 'cars/feedback',
  };
  const app = new Hono();
  // Hono runs handlers in the order they are added, so this and the observer must precede the
  // routes.
  app.use(cors());
  app.use(observe(bench, { path: (c) => c.req.path, name: (c) => names[c.req.path] }));
  app.post('/image/predict', async (c) => {
    const { image } = await c.req.parseBody();
    // A text field of that name or a file of 0 bytes is refused too.
    if (!(image instanceof File) || !image.size) return c.json({ msg: 'There is no photo' }, 400);
    return c.json({ predictions: guesses, imageUrl: `https://photos.example/${image.size}.jpg` });
  });
  app.post('/image/prediction/user/feedback/log', async (c) => {
    const { userFeedback } = await bodyOf(c);
    return c.json({ saved: guesses.some(({ label }) => label === userFeedback) });
  });
  return app;
}
