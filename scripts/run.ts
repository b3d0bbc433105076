import { type ChildProcess, spawn } from 'node:child_process';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

export const ROOT = join(__dirname, '..');

const running = new Set<ChildProcess>();

function send(signal: 'SIGTERM' | 'SIGKILL', child: ChildProcess) {
  try {
    // The whole group: the tools below start workers of their own.
    if (child.pid && process.platform !== 'win32') process.kill(-child.pid, signal);
    else child.kill(signal);
  } catch {
    // has ended by itself
  }
}

const PATIENCE_MS = 5000;

/** A script among them has to end what it runs itself, which is a group of its own; what hangs is killed. */
function end(child: ChildProcess) {
  send('SIGTERM', child);
  setTimeout(() => running.has(child) && send('SIGKILL', child), PATIENCE_MS).unref();
}

// Here nobody can wait any more.
process.on('exit', () => {
  for (const child of running) send('SIGTERM', child);
});

/** What this process ends with, once a signal has told it to end. */
let endingWith: number | undefined;

/** For a script that runs others: they end with it. */
export function endOnSignal() {
  for (const [signal, code] of [['SIGINT', 130] as const, ['SIGTERM', 143] as const]) {
    process.once(signal, () => {
      if (!running.size) process.exit(code);
      endingWith = code;
      running.forEach(end);
      setTimeout(process.exit, PATIENCE_MS + 1000, code);
    });
  }
}

/** A JavaScript program (a path in node_modules, say) that ends with this one at the latest. */
export function start(args: string[], env?: NodeJS.ProcessEnv) {
  const child = spawn(process.execPath, args, {
    cwd: ROOT,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: process.platform !== 'win32',
  });
  running.add(child);
  child.on('close', () => {
    running.delete(child);
    if (endingWith !== undefined && !running.size) process.exit(endingWith);
  });
  return child;
}

/** Slow work goes on; what hangs is ended. */
export const SILENT_MINUTES = 10;

export type Result = { ok: boolean; output: string };

/** Runs a program to its end and keeps what it prints. */
export function run(args: string[], options: { env?: NodeJS.ProcessEnv } = {}): Promise<Result> {
  const { env } = options;
  return new Promise((resolve) => {
    const child = start(args, env);
    let output = '';
    let timer: NodeJS.Timeout;
    const watch = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        output += `\nStopped: it has said nothing for ${SILENT_MINUTES} minutes.\n`;
        end(child);
      }, SILENT_MINUTES * 60_000);
    };
    watch();
    const add = (data: string) => {
      output += data;
      watch();
    };
    child.stdout.setEncoding('utf8').on('data', add);
    child.stderr.setEncoding('utf8').on('data', add);
    const done = (ok: boolean) => {
      clearTimeout(timer);
      if (endingWith !== undefined) return; // nobody is to go on
      resolve({ ok, output: stripVTControlCharacters(output) });
    };
    child.on('error', (error) => {
      output += error.message;
      done(false);
    });
    child.on('close', (code) => done(code === 0));
  });
}
