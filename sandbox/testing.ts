import { createInsurer } from './insurer/app';
import { brokenHeader, type Switch } from './insurer/switches';
import { createWorld, idKey } from './insurer/world';

/** An insurer of one's own, in process: `global.fetch = startInsurer().fetch` and the app talks to it. */
export function startInsurer() {
  const world = createWorld();
  const app = createInsurer({ world });
  const control = (path: string, body: object) =>
    app.request(path, { method: 'POST', body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } });

  const underWay = new Set<Promise<unknown>>();
  const track = <T>(work: Promise<T>): Promise<T> => {
    const done = () => underWay.delete(work);
    underWay.add(work);
    work.then(done, done);
    return work;
  };
  const answer = async (url: string | URL | Request, init?: RequestInit): Promise<Response> => {
    const response = await app.request(url instanceof URL ? url.href : url, init);
    if (response.headers.has(brokenHeader)) throw new TypeError('Network request failed');
    const json = response.json.bind(response);
    return Object.assign(response, { json: () => track(json()) });
  };
  const fetch = (url: string | URL | Request, init?: RequestInit) => track(answer(url, init));

  return {
    fetch,
    insurer: {
      world,
      /** The requests seen so far whose path begins with `path`. */
      requests: (path = '') => world.requests.filter((one) => one.path.startsWith(path)),
      /** The PIN last sent to an id. */
      pin: (id: string) => world.outbox.find((one) => idKey(one.to) === idKey(id))?.pin,
      switch: async (wanted: Switch) => {
        const response = await control('/sandbox/switches', wanted);
        if (!response.ok) throw new Error(await response.text());
      },
      /** Waits until every request is answered, read, and whatever the app makes of it is done. */
      async settled() {
        do {
          await Promise.allSettled(underWay);
          await new Promise((resolve) => setTimeout(resolve));
        } while (underWay.size);
      },
      reset: () => control('/sandbox/reset', {}),
    },
  };
}
