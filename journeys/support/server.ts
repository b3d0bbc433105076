import type { SeenRequest } from '../../sandbox/bench';
import { type Serving, serveAll } from '../../sandbox/serve';
import type { Switch } from '../../sandbox/switches';
import type { webFiles } from '../../sandbox/webFiles';

type Message = { to: string; pin?: string };
type State = { outbox: Message[]; requests: SeenRequest[] } & Record<string, unknown>;

const PIN_MS = 30_000;

export class Server {
  /** Once the journey has asked for faults, failed requests are no fault of the app. */
  faulty = false;

  private constructor(private readonly serving: Serving) {}

  /** The web build and a stand-in server with data of its own, on a free port. */
  static async start(web: ReturnType<typeof webFiles>): Promise<Server> {
    return new Server(await serveAll({ web, hostname: '127.0.0.1', port: 0 }));
  }

  get url(): string {
    return this.serving.url;
  }

  stop() {
    this.serving.close();
  }

  private async ask(path: string, body?: object) {
    const init = body && {
      method: 'POST',
      body: JSON.stringify(body),
      headers: { 'Content-Type': 'application/json' },
    };
    const response = await fetch(`${this.url}/sandbox/${path}`, init);
    if (!response.ok) throw new Error(`/sandbox/${path}: ${await response.text()}`);
    return response.json();
  }

  /** Makes the server slow, failing or refusing; see sandbox/switches.ts. */
  async switches(...wanted: Switch[]): Promise<void> {
    this.faulty = true;
    for (const one of wanted) await this.ask('switches', one);
  }

  /** Ends every sign-in, as time would. */
  async expire(): Promise<void> {
    this.faulty = true;
    await this.ask('expire', {});
  }

  state(): Promise<State> {
    return this.ask('state') as Promise<State>;
  }

  /** The PIN last sent to an id, once so many were: the screen that asks for it shows before it is sent. */
  async pin(to: string, count = 1): Promise<string> {
    for (const end = Date.now() + PIN_MS; Date.now() < end; await new Promise((next) => setTimeout(next, 50))) {
      const sent = (await this.state()).outbox.filter((one) => one.to.toLowerCase() === to.toLowerCase());
      if (sent.length >= count && sent[0]?.pin) return sent[0].pin;
    }
    throw new Error(`Fewer than ${count} PINs were sent to ${to}.`);
  }
}
