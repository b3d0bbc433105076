import { createInsurer, createWorld } from './insurer/app';
import { createServer, type ServiceMaker } from './server';
import { brokenHeader, type Switch } from './switches';

const sameId = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

/** Services of one's own, in process: `global.fetch = startServices(…).fetch` and the app talks to them. */
export function startServices(makers: ServiceMaker[]) {
  const { app, bench } = createServer(makers);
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

  return {
    fetch: (url: string | URL | Request, init?: RequestInit) => track(answer(url, init)),
    /** The requests seen so far whose path or name begins with `path`. */
    requests: (path = '') =>
      bench.requests.filter((one) => one.path.startsWith(path) || (one.name ?? '').startsWith(path)),
    /** The PIN last sent to an id. */
    pin: (id: string) => bench.outbox.find((one) => sameId(one.to, id))?.pin,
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
    expire: () => control('/sandbox/expire', {}),
    reset: () => control('/sandbox/reset', {}),
  };
}

export function startInsurer() {
  const world = createWorld();
  const { fetch, ...desk } = startServices([(bench) => createInsurer(bench, world)]);
  return { fetch, insurer: { ...desk, world } };
}
