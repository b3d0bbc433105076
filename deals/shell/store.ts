import { combineSlices, createRegisteredStore, type Reducers, type StoreState } from '../../platform/store';

const buildRootReducer = (reducers: Reducers = {}) => combineSlices({ defaultReducer: () => null, ...reducers });

/** The store of one root; whoever makes it stops it when the root closes. */
export const configureStore = (initialState: StoreState = {}) => createRegisteredStore(buildRootReducer, initialState);
