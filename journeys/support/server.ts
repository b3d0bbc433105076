import { type ChildProcess, spawn } from 'node:child_process';
import { join } from 'node:path';
import type { SeenRequest } from '../../sandbox/bench';
import type { Switch } from '../../sandbox/switches';

type Message = { to: string; pin?: string };
type State = { outbox: Message[]; requests: SeenRequest[] } & Record<string, unknown>;

const ROOT = join(__dirname, '..', '..');
const START_MS = 30_000;
const PIN_MS = 10_000;

const running = new Set<ChildProcess>();
process.on('exit', () => {
  for (const child of running) child.kill('SIGKILL');
});

export class Server {
  /** Once the journey has asked for faults, failed requests are no fault of the app. */
  faulty = false;

  private constructor(
    readonly url: string,
    private readonly child: ChildProcess,
  ) {}

  /** The web build and the stand-in server with data of its own, on a free port. */
  static start(folder: string): Promise<Server> {
    const child = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
      cwd: ROOT,
      env: { ...process.env, PORT: '0', HOST: '127.0.0.1', WEB_ROOT: folder },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    running.add(child);
    child.on('exit', () => running.delete(child));
    return new Promise((resolve, reject) => {
      let output = '';
      const fail = (why: string) => {
        child.kill('SIGKILL');
        reject(new Error(`The stand-in server ${why}.\n${output}`));
      };
      const timer = setTimeout(() => fail('did not start in time'), START_MS);
      const listen = (data: Buffer) => {
        output += data;
        const url = /http:\/\/127\.0\.0\.1:\d+/.exec(output)?.[0];
        if (!url) return;
        clearTimeout(timer);
        resolve(new Server(url, child));
      };
      child.stdout.on('data', listen);
      child.stderr.on('data', listen);
      child.on('error', (error) => fail(`cannot be started: ${error.message}`));
      child.on('exit', () => fail('ended by itself'));
    });
  }

  stop() {
    this.child.kill('SIGKILL');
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
