import { renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { OWNER_KEY } from '../../sandbox/deals/service';
import { startDeals } from '../../sandbox/deals/testing';
import { location } from './location';
import { setCitySuccess } from './location/domain';
import { setAuthenticationHeader, setDomain, setOwnerKey } from './request';
import { configureStore } from './store';

export const karachi = { city: 'Karachi', country: 'Pakistan', cityUrl: 'karachi', latLng: [24.86, 67] };

export function storeInKarachi() {
  const store = configureStore();
  location.register(store);
  store.dispatch(setCitySuccess(karachi));
  return store;
}

/**
 * Starts a server for one test, with a signed-in member who holds the card of type 4, and a store. `use` runs a hook
 * with both.
 */
export async function startDetail() {
  const server = startDeals();
  global.fetch = server.fetch as typeof global.fetch;
  setDomain('http://localhost/brisko/main/');
  setOwnerKey(OWNER_KEY);
  const response = await server.fetch('http://localhost/brisko/main/auth-api/v1/connect/signin', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ownerKey: OWNER_KEY },
    body: JSON.stringify({ userId: 'new-member', userIdentifier: 'new-member', memberships: [{ cardId: '4' }] }),
  });
  const { data } = (await response.json()) as { data: { token: string } };
  setAuthenticationHeader(data.token);
  const store = storeInKarachi();
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  const use = <P extends object, R>(useHook: (props: P) => R, props: P) =>
    renderHook(useHook, { wrapper, initialProps: props });
  return { ...server, store, wrapper, use };
}
