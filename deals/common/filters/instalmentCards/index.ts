/*
 * Asks the service for the cards with an empty request, reads the rows under `data.cards` with
 * `readLookup`, and keeps them in one record that starts empty. The hook reads that record, and
 * the component hands the same value to a render prop.
 */
import { record } from '../../../../platform/read';
import { createRecord, renderProp } from '../../../../platform/store';
import { rowsOf } from '../../../shell/answers';
import { post } from '../../../shell/domain';
import { type LookupRecord, readLookup } from '../lookups';

export type InstalmentCardRecord = LookupRecord;

/** The cards that pay by instalments. */
const instalmentCards = createRecord<InstalmentCardRecord[]>({
  name: 'InstalmentCards',
  empty: [],
  load: async () => {
    const answer = await post('installment-api/v1/partner/card/_all', {}, { shouldTransformBody: false });
    return rowsOf(record(record(answer).data).cards, readLookup);
  },
});

export const useInstalmentCards = () => instalmentCards.useRecord();
export const InstalmentCards = renderProp(useInstalmentCards);
