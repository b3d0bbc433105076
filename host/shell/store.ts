import { combineSlices, createRegisteredStore, type Reducers, type StoreState } from '../../platform/store';

/** The root reducer over the registered domains. */
const createReducer = (reducers: Reducers = {}) => combineSlices({ defaultReducer: () => null, ...reducers });

export const configureAppStore = (initialState: StoreState = {}) => createRegisteredStore(createReducer, initialState);
