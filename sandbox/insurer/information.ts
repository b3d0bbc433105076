import { Hono } from 'hono';
import { branches } from './data/branches';
import { appSettings } from './data/settings';
import { calendarDay } from './dates';
import { refuse, sessionOf, type World } from './world';

/** A copy in which every path of a picture is a whole address. */
export function withAddresses<T>(value: T, url: string): T {
  return JSON.parse(JSON.stringify(value), (_key, part) =>
    typeof part === 'string' && part.startsWith('/media/') ? new URL(part, url).href : part,
  );
}

/** Settings, inbox and branches: what the home and its neighbours show. */
export function informationRoutes(world: World) {
  const app = new Hono();

  app.post('/qv2/appsetting', (c) => c.json({ status: 'Y', response: withAddresses(appSettings, c.req.url) }));

  app.get('/notification', (c) => {
    const session = sessionOf(world, c);
    if (!session && c.req.header('Token')) return c.json(refuse('Not authorized'), 401);
    const entries = (session && world.inboxes.get(session.customer.subscriberId)) ?? [];
    const notification = entries.map((one) => ({
      not_id: one.id,
      not_title: one.title,
      not_message: one.message,
      not_share_text: one.shareText,
      not_send_date: `${calendarDay(-one.daysAgo)} 09:30`,
      readStatus: one.read ? 1 : 0,
      iconUrl: `/media/icon-${one.picture}.svg`,
      imageUrl: `/media/header-${one.picture}.svg`,
      detailDescription: one.detail,
      actionUrl: one.action,
      actionParams: one.actionParams,
    }));
    return c.json(withAddresses({ status: 'Y', notification }, c.req.url));
  });

  app.get('/notification/update/status', (c) => {
    const session = sessionOf(world, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    const entries = world.inboxes.get(session.customer.subscriberId);
    const entry = entries?.find((one) => String(one.id) === c.req.query('notId'));
    if (!entry) return c.json(refuse('No such notification'));
    entry.read = true;
    return c.json({ status: 'Y' });
  });

  app.get('/branches', (c) => c.json({ status: 'Y', branches }));

  return app;
}
