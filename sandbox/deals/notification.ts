/*
 * Answers the calls by which a device registers, and keeps its card ids and preferences in the
 * maps of the shared `world`. Registering hands out a token; the other endpoints declare that they
 * need a device and use `call.device` as the key. Reading falls back to defaults without storing
 * them, so here an entry is written only by a save or a delete.
 */
import { type Call, type Endpoint, Refusal, text, tokenFor } from './service';
import type { World } from './state';

/** What the service knows of devices: their saved cards and their wishes. */
export function notificationEndpoints(world: World): Endpoint[] {
  const wallet = ({ device = '' }: Call) => world.cardsOf.get(device) ?? [];
  // Anything but an array counts as no cards. Number makes "7" and 7 the same id, which the Set
  // and `includes` below rely on, as both compare strictly.
  const given = ({ body }: Call) => (Array.isArray(body.cardIds) ? body.cardIds.map(Number) : []);
  // Replaces the device's whole list, so callers must pass the complete new one; it is also the
  // answer.
  const keep = (call: Call, cardIds: number[]) => {
    world.cardsOf.set(call.device ?? '', cardIds);
    return { data: { cardIds } };
  };
  const preferences = ({ device = '' }: Call) => world.preferences.get(device) ?? { allowNotification: 'true' };
  const listed = (record: Record<string, string>) => Object.entries(record).map(([key, value]) => ({ key, value }));

  return [
    {
      name: 'notification/register',
      path: 'api/v1/device/register',
      answer: (call) => {
        const { body } = call;
        const uuid = text(body.uuid);
        if (!uuid || !body.platform) throw new Refusal('The device does not name itself');
        return { data: { token: tokenFor(call, 'device', uuid) } };
      },
    },
    {
      name: 'notification/cards',
      path: 'api/v1/device/card/get',
      needs: 'device',
      answer: (call) => ({ data: { cardIds: wallet(call) } }),
    },
    {
      name: 'notification/saveCard',
      path: 'api/v1/device/card/save',
      needs: 'device',
      // Saved [1, 2] and given [2, 3] become [1, 2, 3]: the Set drops the repeat and keeps the
      // older cards first.
      answer: (call) => keep(call, [...new Set([...wallet(call), ...given(call)])]),
    },
    {
      name: 'notification/deleteCard',
      path: 'api/v1/device/card/delete',
      needs: 'device',
      answer: (call) => {
        const gone = given(call);
        return keep(
          call,
          wallet(call).filter((one) => !gone.includes(one)),
        );
      },
    },
    {
      name: 'notification/preferences',
      path: 'api/v1/device/preference/get',
      needs: 'device',
      answer: (call) => ({ data: listed(preferences(call)) }),
    },
    {
      name: 'notification/savePreferences',
      path: 'api/v1/device/preference/save',
      needs: 'device',
      answer: (call) => {
        const wanted = Array.isArray(call.body.preferences) ? call.body.preferences : [];
        const saved = Object.fromEntries(wanted.map((one) => [text(one?.key), text(one?.value)]));
        // New values win over older ones and keys that were not sent survive. The first save also
        // stores the default, while the answer lists just the pairs that were sent.
        world.preferences.set(call.device ?? '', { ...preferences(call), ...saved });
        return { data: listed(saved) };
      },
    },
  ];
}
