import { exitRoot } from '../../platform/roots';
import { Warn } from './log';

/** What the host gets when the SDK closes. Its `type` tells what the customer wants next; an empty one, nothing. */
export type ExitPayload =
  | { type?: undefined }
  | { type: 'LOGIN' | 'REDEMPTION' }
  | ({ type: 'ASSOCIATION_APPLY' } & Record<string, unknown>)
  | { type: 'LEAD_GENERATION'; payload: unknown };

const DISMISS = 'DISMISS';

export function exitToHost(payload: ExitPayload = {}, reason: string = DISMISS): void {
  Warn('EXITING', payload?.type, reason); // the rest of the payload is the customer's own data
  exitRoot(payload ?? {}, reason || DISMISS);
}

export const exitToLogin = (reason?: string): void => exitToHost({ type: 'LOGIN' }, reason);
export const exitToRedemption = (reason?: string): void => exitToHost({ type: 'REDEMPTION' }, reason);
export const exitToAssociationApply = (association: object = {}, reason?: string): void =>
  exitToHost({ type: 'ASSOCIATION_APPLY', ...association }, reason);
