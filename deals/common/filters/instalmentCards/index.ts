import { record } from '../../../../platform/read';
import { createRecord, renderProp } from '../../../../platform/store';
import { rowsOf } from '../../../shell/answers';
import { getDefaultParams } from '../../../shell/defaultParams';
import { request } from '../../../shell/request';
import { type LookupRecord, readLookup } from '../lookups';

export type InstalmentCardRecord = LookupRecord;

/** The cards that pay by instalments. */
const instalmentCards = createRecord<InstalmentCardRecord[]>({
  name: 'InstalmentCards',
  empty: [],
  load: async () => {
    const answer = await request<unknown>({
      url: 'installment-api/v1/partner/card/_all',
      method: 'POST',
      body: getDefaultParams(),
      shouldTransformBody: false,
    });
    return rowsOf(record(record(answer).data).cards, readLookup);
  },
});

export const useInstalmentCards = () => instalmentCards.useRecord();
export const InstalmentCards = renderProp(useInstalmentCards);
