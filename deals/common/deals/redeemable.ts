import { enableRedemption } from '../../shell/initialProps';

type Counts = { redeemableCount?: number; redeemedCount?: number };

/**
 * Whether a signed-in customer may still use a deal; undefined where uses aren't counted or nothing can be redeemed.
 */
export function redeemable({ redeemableCount: total, redeemedCount: used }: Counts) {
  if (!enableRedemption() || !total || used === undefined) return;
  if (total < 0) return { kind: 'always', left: Number.POSITIVE_INFINITY } as const;
  const left = total - used;
  return { kind: left < 1 ? 'used' : 'left', left } as const;
}
