import { act, waitFor } from '@testing-library/react-native';
import { useBranchAmenities } from '../common/branches/branchAmenities';
import { useBranchDetail } from '../common/branches/branchDetail';
import type { BranchRecord } from '../common/branches/record';
import { RESET } from '../shell/location';
import { startDetail } from '../shell/testing';
import { readQuery } from './BranchListingScreen/useBranchListing';
import { useBranches } from './branchList';

const chain = { entityId: 2007, entityName: 'Meetha Ghar' };
const usual = readQuery({});

test('a link’s parameters make a query that the list can have', () => {
  const link = { sortType: 'trending', openNow: 'true', activeAmenityIds: '3', offset: 40, entityId: 7 };
  expect(readQuery(link)).toEqual({ sortType: 'alphabetical', sortOrder: 'asc', openNow: true, activeAmenityIds: [] });
});

test('the list asks anew for each change of its query, and goes on where it failed', async () => {
  const { use, requests, switch: turn } = await startDetail();
  const sent = () => requests('deals/branches').map(({ body }) => body as Record<string, unknown>);
  const { result, rerender } = use(useBranches, { ...chain, query: usual });
  await waitFor(() => expect(result.current.data).toHaveLength(10));
  expect(sent()[0]).toMatchObject({ entityId: '2007', entity: 'Meetha Ghar', limit: '10', openNow: false });
  expect(sent()[0]).not.toHaveProperty('amenityIds');

  await turn({ path: 'deals/branches', mode: 'http500', times: 1 });
  act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.error).not.toBe(false));
  act(() => result.current.fetchMore()); // the end of the list is still in view
  expect(result.current.data).toHaveLength(10);
  act(() => result.current.retry());
  await waitFor(() => expect(result.current.data).toHaveLength(20));

  rerender({ ...chain, query: { ...usual, activeAmenityIds: [1, 2] } });
  await waitFor(() => expect(result.current.fetching).toBe(false));
  expect(sent().at(-1)).toMatchObject({ amenityIds: [1, 2], offset: '0' });
  rerender({ ...chain, query: { ...usual } });
  await waitFor(() => expect(sent()).toHaveLength(5));
  await waitFor(() => expect(result.current.data).toHaveLength(10));
});

test('a branch comes from the list that holds it, another place’s of the same id doesn’t', async () => {
  const { use, requests, switch: turn } = await startDetail();
  const initialData = { id: 3, name: 'From the list', amenities: {} } as BranchRecord;
  const { result } = use(useBranchDetail, { ...chain, branchId: 3, initialData });
  expect(result.current.data?.name).toBe('From the list');
  const again = use(useBranchDetail, { ...chain, branchId: '3' }).result;
  expect(again.current.data?.name).toBe('From the list');
  expect(requests('deals/branch')).toHaveLength(0);

  await turn({ path: 'deals/branch', mode: 'http500', times: 1 });
  const other = use(useBranchDetail, { entityId: 8002, entityName: 'Vital Lab', branchId: 3 }).result;
  await waitFor(() => expect(other.current.error).not.toBe(false));
  act(() => other.current.reload());
  await waitFor(() => expect(other.current.data?.id).toBe(3));
  expect(other.current.data?.name).not.toBe('From the list');

  const unknown = use(useBranchDetail, { ...chain, branchId: 'any' }).result;
  expect(unknown.current).toMatchObject({ fetching: false, data: undefined, error: false });
});

test('facilities begin with those of the record and grow by a page, until the city changes', async () => {
  const { use, store, requests } = await startDetail();
  const record = { 'Prayer Room': { value: 'Old' }, Garden: {} };
  const { result } = use(useBranchAmenities, { ...chain, id: 2, totalCount: 6, initialData: record });
  expect(result.current.data.map(({ key }) => key)).toEqual(['Prayer Room', 'Garden']);
  expect(requests('deals/branchFacilities')).toHaveLength(0);
  act(() => result.current.fetchMore());
  await waitFor(() => expect(result.current.data.length).toBeGreaterThan(2));
  act(() => void store.dispatch({ type: RESET }));
  await waitFor(() => expect(result.current.data).toHaveLength(5)); // those of the server alone
});
