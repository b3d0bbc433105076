/*
 * Answers the requests around the home screen: settings, inbox, push tokens and branches. The
 * inbox and token routes find the customer through `sessionOf` and then work on `world`, where
 * `book` in payments.ts also puts its receipts. Settings and inbox entries leave through
 * `withAddresses`, so stored pictures stay independent of the host.
 */
import { Hono } from 'hono';
import { bodyOf } from '../bench';
import { branches } from './data/branches';
import { sampleInboxes } from './data/notifications';
import { appSettings } from './data/settings';
import { calendarDay } from './dates';
import { type People, refuse, sessionOf } from './sessions';

interface PushToken {
  subscriberId: string;
  token: string;
  deviceId: string;
}

export const createNotices = () => ({ inboxes: sampleInboxes(), pushTokens: [] as PushToken[] });

/**
 * Derived from the function above, so a field added there reaches every user of the type.
 */
export type Notices = ReturnType<typeof createNotices>;

/** A copy in which every path of a picture is a whole address. */
export function withAddresses<T>(value: T, url: string): T {
  return JSON.parse(JSON.stringify(value), (_key, part) =>
    typeof part === 'string' && part.startsWith('/media/') ? new URL(part, url).href : part,
  );
}

/** Settings, inbox and branches: what the home and its neighbours show. */
export function informationRoutes(world: People & Notices) {
  const app = new Hono();

  app.post('/qv2/appsetting', (c) => c.json({ status: 'Y', response: withAddresses(appSettings, c.req.url) }));

  app.get('/notification', (c) => {
    const session = sessionOf(world, c);
    // Without a session the inbox is empty, not refused, unless a `Token` header came along: then
    // the app believes it is signed in and must hear a 401.
    if (!session && c.req.header('Token')) return c.json(refuse('Not authorized'), 401);
    const entries = (session && world.inboxes.get(session.customer.subscriberId)) ?? [];
    // Dates count back from the day of the request, so an entry with `daysAgo` 1 is always
    // yesterday's.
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
    // The query holds text, so the id is made text too before the strict comparison.
    const entry = entries?.find((one) => String(one.id) === c.req.query('notId'));
    if (!entry) return c.json(refuse('No such notification'));
    entry.read = true;
    return c.json({ status: 'Y' });
  });

  app.post('/notification/token', async (c) => {
    const session = sessionOf(world, c);
    if (!session) return c.json(refuse('Not authorized'), 401);
    const body = await bodyOf(c);
    const { subscriberId } = session.customer;
    const deviceId = String(body.notificationDeviceId ?? '');
    // Removing the device's earlier entry first keeps one token per device, also when another
    // customer signs in on it.
    world.pushTokens = world.pushTokens.filter((one) => one.deviceId !== deviceId);
    world.pushTokens.push({ subscriberId, deviceId, token: String(body.notificationFireBaseToken ?? '') });
    return c.json({ status: 'Y', message: 'Token Stored' });
  });

  app.get('/branches', (c) => c.json({ status: 'Y', branches }));

  return app;
}
