import type { AddressBar } from './types';

export const addressBar: AddressBar = ({ toPath, fromPath }) => ({
  prefixes: [],
  getPathFromState(state) {
    const route = state.routes[state.index ?? state.routes.length - 1];
    return route ? toPath(route) : '/';
  },
  // Asked when the browser goes to an address that the navigator has no record of.
  getStateFromPath(path) {
    const route = fromPath(path);
    return route ? { routes: [route] } : undefined;
  },
});
