export * from './actions';
export * from './domain';
export * from './entries';
export * from './pages';
export * from './record';
export * from './registry';
export * from './storedRecord';
export * from './submission';
