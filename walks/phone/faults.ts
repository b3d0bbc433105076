import { format } from 'node:util';

const faults: string[] = [];

/** Notes something that no customer may meet. The walk then fails, whatever it looks at. */
export const noteFault = (...what: unknown[]): void => void faults.push(format(...what));

export const hasFaults = (): boolean => faults.length > 0;

/** What went wrong since the last call. */
export const takeFaults = (): string[] => faults.splice(0);

process.on('uncaughtException', (error) => noteFault('Nobody caught this:', error));
console.error = noteFault;
console.warn = () => {}; // the libraries' hints to developers
