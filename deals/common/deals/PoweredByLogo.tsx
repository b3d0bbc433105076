/*
 * Decides whether a deal names a card network and draws the logo for it.
 */
import { Image } from '../../kit/Image';
import type { DealRecord } from './record';

/**
 * Missing, empty and `NONE` all mean no network. The deal detail asks this too, to leave out its
 * caption.
 */
export const hasNetwork = ({ poweredBy }: Pick<DealRecord, 'poweredBy'>) => Boolean(poweredBy && poweredBy !== 'NONE');

/** The card network behind a deal. */
export const PoweredByLogo = ({ deal }: { deal: Pick<DealRecord, 'poweredBy'> }) =>
  hasNetwork(deal) ? (
    <Image
      title={deal.poweredBy?.toLowerCase() === 'visa' ? 'visa' : 'masterCard'}
      accessibilityLabel={deal.poweredBy?.toLowerCase() === 'visa' ? 'Visa' : 'Mastercard'}
      style={{ width: 36, height: 18 }}
    />
  ) : null;
