import { RequestFailure } from '../../../../platform/faults';
import { renderProp } from '../../../../platform/store';
import { createCityEntries, post } from '../../../shell/domain';
import { type EntityRecord, readEntity } from '../record';

export type { EntityRecord } from '../record';

type Params = {
  entityId: number | string;
  entityName?: string;
  /** Where the visit came from. */
  launcher?: string;
};

const EntityApi = {
  async fetch({ entityId, entityName = '', place, launcher = 'normal' }: Params & { place: object }) {
    const body = { ...place, entity: entityName, limit: 1, offset: 0, category: 'All', entityId };
    const answer = await post('mklasjnkjsandnkajsdujasnd5', body, { headers: { launcher } });
    const entity = readEntity(answer);
    if (!entity) throw new RequestFailure('unreadable');
    return entity;
  },
};

/** The places that were opened in the current city. */
export const entity = createCityEntries<Params, EntityRecord | undefined>({
  name: 'Entity',
  renews: true,
  empty: undefined,
  keyOf: ({ entityId }) => String(entityId),
  load: EntityApi.fetch,
});

/** One place; nothing is asked for without an id. Its `data` is missing until it is loaded. */
export const useEntity = ({ entityId, ...params }: Partial<Params>) =>
  entity.useEntry(entityId ? { ...params, entityId } : null);
/** @public */
export const Entity = renderProp(useEntity);
