import { type ChildProcess, spawn } from 'node:child_process';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

export const ROOT = join(__dirname, '..');

const running = new Set<ChildProcess>();

function end(child: ChildProcess) {
  try {
    // The whole group: the tools below start workers of their own.
    if (child.pid && process.platform !== 'win32') process.kill(-child.pid, 'SIGKILL');
    else child.kill('SIGKILL');
  } catch {
    // has ended by itself
  }
}

process.on('exit', () => running.forEach(end));

/** For a script that runs others: they end with it. */
export function endOnSignal() {
  for (const [signal, code] of [['SIGINT', 130] as const, ['SIGTERM', 143] as const]) {
    process.once(signal, () => process.exit(code));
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
  child.on('close', () => running.delete(child));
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
      resolve({ ok, output: stripVTControlCharacters(output) });
    };
    child.on('error', (error) => {
      output += error.message;
      done(false);
    });
    child.on('close', (code) => done(code === 0));
  });
}
