import { RequestFailure } from '../../../../platform/faults';
import { createEntries, renderProp } from '../../../../platform/store';
import { getDefaultParams, locationParams } from '../../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../../shell/location';
import { request } from '../../../shell/request';
import { type EntityRecord, readEntity } from '../record';

export type { EntityRecord } from '../record';

type Params = {
  entityId: number | string;
  entityName?: string;
  currentLocation: CurrentLocation;
  /** Where the visit came from. */
  launcher?: string;
};

export const EntityApi = {
  async fetch({ entityId, entityName = '', currentLocation, launcher = 'normal' }: Params): Promise<EntityRecord> {
    const answer = await request<unknown>({
      url: 'mklasjnkjsandnkajsdujasnd5',
      method: 'POST',
      headers: { launcher },
      body: {
        ...getDefaultParams(),
        ...locationParams(currentLocation),
        entity: entityName,
        limit: 1,
        offset: 0,
        category: 'All',
        entityId,
      },
    });
    const entity = readEntity(answer);
    if (!entity) throw new RequestFailure('unreadable');
    return entity;
  },
};

/** The places that were opened in the current city. */
export const entity = createEntries<Params, EntityRecord | undefined>({
  name: 'Entity',
  empty: undefined,
  endsOn: RESET,
  keyOf: ({ entityId }) => String(entityId),
  load: EntityApi.fetch,
});

/** One place; nothing is asked for without an id. Its `data` is missing until it is loaded. */
export const useEntity = ({ entityId, ...params }: Partial<Params> & Pick<Params, 'currentLocation'>) =>
  entity.useEntry(entityId ? { ...params, entityId } : null);
export const Entity = renderProp(useEntity);
