/*
 * Keeps the cards for paying by instalments in a shared record, and offers them through a hook and
 * a render-prop component.
 */
import { createRecord, renderProp } from '../../../../platform/store';
import { post } from '../../../shell/domain';
import { type LookupRecord, readLookups } from '../../filters/lookups';

export type InstalmentCardRecord = LookupRecord;

/** The cards that pay by instalments. */
const instalmentCards = createRecord<InstalmentCardRecord[]>({
  name: 'InstalmentCards',
  empty: [],
  // No place goes into the request, unlike that for the programmes of a city.
  load: async () => {
    const answer = await post('installment-api/v1/partner/card/_all', {}, { shouldTransformBody: false });
    return readLookups(answer, 'cards');
  },
});

export const useInstalmentCards = () => instalmentCards.useRecord();
/** @public */
export const InstalmentCards = renderProp(useInstalmentCards);
