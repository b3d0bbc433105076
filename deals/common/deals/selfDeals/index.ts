import { pageRows } from '../../../shell/answers';
import { createCityPages, post } from '../../../shell/domain';
import { ALL, type DealRecord, readDeal } from '../record';

type Params = {
  entityId: number | string;
  entityName?: string;
  branchId: number | string;
  launcher?: string;
  limit?: number;
};

/** The offers that places make to everybody, by branch. */
export const selfDeals = createCityPages<Params, DealRecord>({
  name: 'SelfDeals',
  renews: true,
  limit: 100,
  keyOf: ({ entityId, branchId }) => `${entityId}|${branchId}`,
  idOf: ({ dealId }) => dealId,
  load: async ({ entityId, entityName, branchId, place, launcher = 'normal', limit, offset }) => {
    const body = {
      ...place,
      entity: entityName || 'N/A',
      targetEntityId: entityId,
      targetBranchId: branchId,
      limit,
      offset,
      associatedDeals: false,
    };
    const answer = await post('odsejiadomllahjlyajgkiblruahsndcjhshtjhjg5', body, { headers: { launcher } });
    return pageRows(answer, readDeal);
  },
});

type Options = Partial<Params> & {
  /** The offer in view: it is given apart from the others, and a list without it is loaded anew. */
  dealId?: number | string;
};

/** The brand offers of a place; nothing is asked for without its id. */
export function useSelfDeals({ entityId, branchId = ALL, dealId = ALL, limit, ...params }: Options) {
  const wanted = Number.parseInt(String(dealId), 10);
  const isWanted = (deal: DealRecord) => deal.dealId === wanted;
  const { data: all, ...state } = selfDeals.usePages(
    entityId ? { ...params, entityId, branchId, limit: limit || undefined } : null,
    Number.isNaN(wanted) ? undefined : (data) => !data.some(isWanted),
  );
  const data = Number.isNaN(wanted) ? all : all.filter((deal) => !isWanted(deal));
  return { ...state, data, detailItem: all.find(isWanted) };
}
