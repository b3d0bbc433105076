import { createHttpClient } from '../../../../platform/network/http';
import { Request, Response } from '../../../shell/log';
import { TIMEOUT_MS } from '../../../shell/request';
import type { UberPoint } from './links';

const DOMAIN = process.env.EXPO_PUBLIC_RIDES_DOMAIN || 'https://api.uber.com';

// A client of its own: the partner gets nothing that our services know a customer by, and the log gets no token.
const request = createHttpClient({
  baseDomain: () => DOMAIN,
  headers: () => ({ 'Content-Type': 'application/json' }),
  timeoutMs: TIMEOUT_MS,
  onRequest: Request,
  onResponse: Response,
});

export type Access = { serverToken: string; language: string };

/** What the ride partner asks for a trip. */
export const getPriceEstimate = (pickup: UberPoint, dropOff: UberPoint, { serverToken, language }: Access) =>
  request<unknown>({
    url: '/v1.2/estimates/price',
    params: {
      start_latitude: pickup.latitude,
      start_longitude: pickup.longitude,
      end_latitude: dropOff.latitude,
      end_longitude: dropOff.longitude,
    },
    headers: { Authorization: `TOKEN ${serverToken}`, 'Accept-Language': language },
    parseError: true, // a refusal's answer holds the reason, which the customer reads
  });
