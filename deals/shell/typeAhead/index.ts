import { createAction } from '@reduxjs/toolkit';
import { useEffect, useMemo, useRef } from 'react';
import { type Fields, list, record } from '../../../platform/read';
import { createDomain, entryOutcome, every, fetchActions, patch, useOperations } from '../../../platform/store';
import { useLatest } from '../../../platform/useLatest';
import { getDefaultParams, locationParams } from '../defaultParams';
import type { CurrentLocation } from '../location';
import { request } from '../request';

export const BRANCHES = 'BRANCHES';
export const ENTITIES = 'ENTITIES';
export const LOCATIONS = 'LOCATIONS';
export type TypeAheadKind = typeof BRANCHES | typeof ENTITIES | typeof LOCATIONS;

const BRANCHES_URL = 'xnvvujnkdeiixrloy6fqpv3k32obkay7bjd';
const ENTITIES_URL = '/api/entity/typeahead';
const LOCATIONS_URL = '/api/v5/locations';

const PAUSE_MS = 800;

type Search = Partial<CurrentLocation> & {
  query?: string;
  limit?: number;
  offset?: number;
  entityId?: string | number | null;
  entityName?: string | null;
};

export type TypeAheadEntry<T = Fields> = { fetching: boolean; data: T[]; error: unknown; query?: string };

const post = (url: string, body: object) => request<unknown>({ url, method: 'POST', body });
const rows = (value: unknown) => list(value, (row) => (row ? record(row) : undefined));
const page = ({ limit, offset }: Search, most: number) => ({ limit: limit || most, offset: offset || 0 });

/** One search for each kind of result. */
export const TypeAheadApi: Record<TypeAheadKind, (search: Search) => Promise<Fields[]>> = {
  async [BRANCHES]({ query, entityId, entityName, ...search }) {
    const wanted = { query, entityId, entityName, ...getDefaultParams(), ...locationParams(search) };
    return rows(record(await post(BRANCHES_URL, { ...wanted, ...page(search, 5) })).branches);
  },
  async [ENTITIES]({ query, ...search }) {
    const wanted = { ...getDefaultParams(), ...locationParams(search) };
    return rows(await post(ENTITIES_URL, { ...wanted, ...page(search, 100), query }));
  },
  async [LOCATIONS]({ query, ...search }) {
    const answer = await post(LOCATIONS_URL, { ...getDefaultParams(), query, ...page(search, 100) });
    return rows(record(answer).locations);
  },
};

type Kind = { type: TypeAheadKind };
const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  Kind & Search,
  Kind & { data: Fields[] },
  Kind & { error: unknown }
>('TypeAhead');
const reset = createAction<Kind>('app/TypeAhead/RESET');

const search = entryOutcome<Kind & Search, Fields[]>(
  ({ type, ...params }) => TypeAheadApi[type](params),
  ({ key, data }) => fetchSuccess({ type: key as TypeAheadKind, data }),
  ({ key, error }) => fetchFailure({ type: key as TypeAheadKind, error }),
);

const idle: TypeAheadEntry = { fetching: false, data: [], error: false };

/** The results of the last search of each kind. */
export const typeAhead = createDomain<Record<TypeAheadKind, TypeAheadEntry>>({
  key: 'typeAhead',
  initialState: { [BRANCHES]: idle, [ENTITIES]: idle, [LOCATIONS]: idle },
  effects: [
    every(fetch, function* fetchSaga(payload) {
      if (payload.query) yield* search({ ...payload, key: payload.type });
    }),
  ],
  reducer: (builder) => {
    builder
      .addCase(reset, (state, { payload }) => ({ ...state, [payload.type]: idle }))
      .addCase(fetch, (state, { payload: { type, query } }) => ({
        ...state,
        [type]: { ...idle, fetching: Boolean(query), query },
      }))
      .addCase(fetchSuccess, (state, { payload: { type, data } }) => {
        // The customer may have emptied the field meanwhile: no results may appear then.
        if (state[type].fetching) patch(state[type], { fetching: false, data });
      })
      .addCase(fetchFailure, (state, { payload: { type, error } }) => {
        if (state[type].fetching) patch(state[type], { fetching: false, error });
      });
  },
});

type Params = {
  type: TypeAheadKind;
  limit?: number;
  entityId?: string | number | null;
  entityName?: string | null;
  currentLocation?: CurrentLocation | null;
};

/** Searches on the server, once for each pause in typing. */
export function useTypeAhead(params: Params) {
  const entry = typeAhead.useSlice()[params.type];
  const dispatched = useOperations({ fetch, reset });
  const latest = useLatest(params);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      // The next search field of this kind may belong to another place, and must not show these results.
      dispatched.reset({ type: latest.current.type });
    },
    [dispatched],
  );

  const operations = useMemo(
    () => ({
      getData: (typed: string) => {
        const query = typed.trim();
        clearTimeout(timer.current);
        timer.current = setTimeout(() => {
          const { currentLocation, limit = 5, ...search } = latest.current;
          dispatched.fetch({ ...currentLocation, ...search, limit, query });
        }, PAUSE_MS);
      },
      reset: () => dispatched.reset({ type: latest.current.type }),
    }),
    [dispatched],
  );
  return { ...entry, ...operations };
}
