import { randomId } from '../randomId';
import type { MessagingPermission } from './types';

export type { MessagingPermission };

// No push messages reach the browser; the token only lets the registration with the server run.
const TOKEN_KEY = 'messaging/token';

export const getPermission = async (): Promise<MessagingPermission> => 'authorized';
export const requestPermission = async (): Promise<MessagingPermission> => 'authorized';

export async function getToken(): Promise<string | null> {
  const stored = localStorage.getItem(TOKEN_KEY);
  if (stored) return stored;
  const token = `browser-${randomId()}`;
  localStorage.setItem(TOKEN_KEY, token);
  return token;
}

export const deleteToken = async (): Promise<void> => localStorage.removeItem(TOKEN_KEY);

export const getInitialNotificationData = async (): Promise<Record<string, string> | null> => null;
