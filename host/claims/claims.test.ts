import { discardFiles } from '../../platform/device/pickedFiles';
import type { RegisteredStore } from '../../platform/store';
import { startSession, until } from '../policies/testing';
import * as documents from './userClaimDocuments';
import { api as documentsApi } from './userClaimDocuments/api';
import * as lodge from './userClaimLodge';
import { claimOccurrence, describeOccurrence, forgetOccurrence } from './userClaimLodge/occurrence';
import * as claims from './userClaims';
import * as reports from './userReports';

const occurrence = {
  dateOfOccurrence: '2020-02-29',
  cause: 'Fever',
  description: 'In hospital',
  riders: [{ id: 303 }],
  policyType: 'C' as const,
  policyId: '5200114',
};

async function start(...domains: { register(store: RegisteredStore): void }[]) {
  const session = await startSession();
  const store = session.store as unknown as RegisteredStore;
  for (const domain of domains) domain.register(store);
  return { ...session, store };
}

test('the answer for a claim that was given up is dropped; saved again, a claim stays the same one', async () => {
  const { store, insurer } = await start(lodge.userClaimLodge);
  const state = () => lodge.selectUserClaimLodgeDomain(store.getState());
  store.dispatch(lodge.submit(occurrence));
  store.dispatch(lodge.reset());
  await insurer.settled();
  expect(state()).toEqual(lodge.userClaimLodge.initialState);

  store.dispatch(lodge.submit(occurrence));
  const claimId = await until(() => state().data?.claimId);
  store.dispatch(lodge.submit({ ...occurrence, cause: 'Dengue fever', claimId }));
  await insurer.settled();
  expect(state()).toMatchObject({ success: true, data: { claimId } });
});

test('a submitted claim joins the list, also when its page was left; no answer of the other family gets in', async () => {
  const { store, insurer, user } = await start(lodge.userClaimLodge, claims.userClaims, documents.userClaimDocuments);
  const listed = () => claims.selectUserClaimsDomain(store.getState()).data?.map((one) => one.policyNumber);
  await insurer.switch({ path: '/public/client/claim/T/list', mode: 'slow', ms: 40 });
  store.dispatch(claims.fetch({ appType: 'T' }));
  store.dispatch(claims.fetch({ appType: 'C' }));
  await insurer.settled();
  const before = listed()?.length ?? 0;
  expect(listed()?.every((number) => number === '5200114')).toBe(true);

  store.dispatch(lodge.submit(occurrence));
  const claimId = await until(() => lodge.selectUserClaimLodgeDomain(store.getState()).data?.claimId);
  const key = `claimId:${claimId}`;
  store.dispatch(documents.fetch({ key, claimId }));
  const requirement = await until(() => documents.selectUserClaimDocumentsKey(key)(store.getState())?.data?.[0]);
  const file = new Blob(['%PDF-1.4'], { type: 'application/pdf' });
  const pdf = { uri: 'blob:1', type: 'application/pdf', name: 'a.pdf', file };
  store.dispatch(
    documents.submit({
      key,
      claimId,
      documentId: requirement.id,
      documents: [pdf],
      nphCode: user.nphCode,
      claimType: 'new',
    }),
  );
  const now = () => documents.selectUserClaimDocumentsKey(key)(store.getState())?.data?.[0];
  await until(() => !now()?.submitting);
  expect(now()).toMatchObject({ success: true, error: false, documents: [expect.stringMatching(/\.pdf$/)] });

  store.dispatch(lodge.publishClaim({ claimId, policyType: 'C' }));
  store.dispatch(lodge.reset());
  await until(() => listed()?.length === before + 1);
  expect(lodge.selectPublication(store.getState())).toMatchObject({ submitting: false, success: true });
});

test('files whose upload got no answer are not sent twice when they have arrived; others never count as these', async () => {
  const { store, insurer, user } = await start(lodge.userClaimLodge, documents.userClaimDocuments);
  store.dispatch(lodge.submit(occurrence));
  const claimId = await until(() => lodge.selectUserClaimLodgeDomain(store.getState()).data?.claimId);
  const key = `claimId:${claimId}`;
  const asked = () => documents.selectUserClaimDocumentsKey(key)(store.getState())?.data?.[0];
  store.dispatch(documents.fetch({ key, claimId }));
  const { id } = await until(asked);
  const paper = () => [{ uri: 'blob:1', type: 'application/pdf', name: 'a.pdf', file: new Blob(['%PDF-1.4']) }];
  const claim = { claimId, documentId: id, nphCode: user.nphCode, claimType: 'new' as const };
  const held = () => insurer.world.claims.find((one) => one.id === Number(claimId))?.requirements[0]?.documents.length;
  const send = async (files: ReturnType<typeof paper>, underWay = async () => {}) => {
    store.dispatch(documents.submit({ key, ...claim, documents: files }));
    await underWay();
    await until(() => !asked()?.submitting);
    return [asked()?.success, held()];
  };

  await insurer.switch({ path: 'upload-documents', mode: 'lost', times: 1 });
  expect(await send(paper())).toEqual([true, 1]); // the server was asked

  await documentsApi.submit({ ...claim, documents: paper() }); // by another device
  await insurer.switch({ path: 'upload-documents', mode: 'fail', times: 1 });
  const files = paper();
  jest.mocked(discardFiles).mockClear();
  expect(await send(files)).toEqual([false, 2]);
  expect(discardFiles).not.toHaveBeenCalled(); // they are needed once more
  expect(await send(files)).toEqual([true, 3]);
  expect(discardFiles).toHaveBeenCalledWith(files);

  await insurer.switch({ path: 'upload-documents', mode: 'slow', ms: 50, times: 1 });
  await insurer.switch({ path: 'upload-documents', mode: 'lost', times: 1 });
  const more = paper();
  const uploads = () => insurer.requests().filter((one) => one.path.endsWith('upload-documents')).length;
  const before = uploads();
  const nobodyCanTell = async () => {
    await until(() => uploads() > before);
    await insurer.switch({ path: '/requirements$', mode: 'fail', times: 1 });
  };
  expect(await send(more, nobodyCanTell)).toEqual([false, 4]);
  expect(await send(more)).toEqual([true, 5]); // twice is better than never

  const remove = async () => {
    store.dispatch(documents.remove({ key, claimId, documentId: id }));
    await until(() => !asked()?.removing);
    return asked()?.documents.length;
  };
  await insurer.switch({ path: 'delete-document', mode: 'fail', times: 1 });
  expect(await remove()).toBeGreaterThan(0);
  await insurer.switch({ path: 'delete-document', mode: 'lost', times: 1 });
  expect(await remove()).toBe(0);
});

test('a submission without an answer is told by the list of claims, and never repeated unseen', async () => {
  const { store, insurer, user } = await start(lodge.userClaimLodge, claims.userClaims);
  const state = () => lodge.selectPublication(store.getState());
  const saved = async () => {
    store.dispatch(lodge.reset());
    store.dispatch(lodge.submit(occurrence));
    const claimId = await until(() => lodge.selectUserClaimLodgeDomain(store.getState()).data?.claimId);
    const { requirements = [] } = insurer.world.claims.find((one) => one.id === claimId) ?? {};
    const documents = [{ uri: 'blob:1', type: 'application/pdf', name: 'a', file: new Blob(['%PDF-1.4']) }];
    const documentId = requirements[0]?.id ?? 0;
    await documentsApi.submit({ claimId, documentId, documents, nphCode: user.nphCode, claimType: 'new' });
    return claimId;
  };
  const publish = async (claimId: lodge.ClaimId) => {
    store.dispatch(lodge.publishClaim({ claimId, policyType: 'C' }));
    await until(() => !state().submitting);
    return state().success || state().error;
  };
  const path = 'submit-confirmation';
  const sent = () => insurer.requests().filter((one) => one.path.endsWith(path)).length;

  await insurer.switch({ path, mode: 'lost', times: 1 });
  expect(await publish(await saved())).toBe(true);

  await insurer.switch({ path, mode: 'http400', times: 1 });
  const second = await saved();
  expect(await publish(second)).toBe('Your claim has not arrived.');
  await insurer.switch({ path, mode: 'fail', times: 1 });
  expect(await publish(second)).toBe('We could not find out whether your claim has arrived.'); // it may be booked later
  expect(await publish(second)).toBe(true);

  await insurer.switch({ path, mode: 'lost', times: 1 });
  await insurer.switch({ path: '/C/list', mode: 'fail', times: 1 });
  const third = await saved();
  expect(await publish(third)).toBe('We could not find out whether your claim has arrived.');
  await insurer.settled();
  store.dispatch(lodge.submit({ ...occurrence, claimId: third }));
  await insurer.settled();
  expect(lodge.selectUserClaimLodgeDomain(store.getState()).error).toMatch('Your claim has arrived.');
  const before = sent();
  expect(await publish(third)).toBe(true);
  expect(sent()).toBe(before);
});

test('a failed save of the next claim says nothing of the one being submitted', () => {
  const { key, reducer } = lodge.userClaimLodge;
  const state = [
    lodge.publishClaim({ claimId: 1, policyType: 'C' }),
    lodge.submit(occurrence),
    lodge.submitFailure({ error: 'No' }),
    lodge.publishClaimSuccess({ data: { claimId: 1 } }),
  ].reduce<ReturnType<typeof reducer> | undefined>(reducer, undefined);
  expect(lodge.selectPublication({ [key]: state })).toEqual({ submitting: false, success: true, error: false });
});

test('the answer for a submitted claim takes its own text away, not that of the next claim', () => {
  const text = { dateOfOccurrence: '2020-02-29', cause: 'Fever', description: 'In hospital' };
  const next = { ...text, cause: 'A fall' };
  const submitted = lodge.publishClaim({ claimId: 1, policyType: 'C' });
  const arrived = lodge.publishClaimSuccess({ data: { claimId: 1 } });
  const { reducer, initialState } = claimOccurrence;
  const writtenAfter = (...actions: Parameters<typeof reducer>[1][]) => actions.reduce(reducer, initialState).written;
  expect(writtenAfter(describeOccurrence(text), submitted, describeOccurrence({ ...text }), arrived).cause).toBe('');
  expect(
    writtenAfter(describeOccurrence(text), submitted, forgetOccurrence(), describeOccurrence(next), arrived),
  ).toEqual(next);
});

test('files go as parts in their order, named by their kind, with a type that the transport makes', async () => {
  let sent: RequestInit = {};
  global.fetch = async (_, init) => {
    sent = init ?? {};
    return new Response('{"status":"Y"}');
  };
  const blob = (type: string) => new Blob(['x'], { type });
  await documentsApi.submit({
    claimId: '5/7',
    documentId: 12,
    claimType: 'old',
    nphCode: 'N',
    documents: [
      { path: 'blob:1', mime: 'image/png', file: blob('image/png') },
      { uri: 'blob:2', type: 'application/pdf', name: 'my file.pdf', file: blob('application/pdf') },
    ],
  });
  const parts = [...(sent.body as FormData).entries()].map(([name, part]) =>
    typeof part === 'string' ? [name, part] : [name, part.name, part.type],
  );
  expect(parts).toEqual([
    ['documents[]', 'photo0.jpg', 'image/png'],
    ['documents[]', 'file1.pdf', 'application/pdf'],
    ['documentType', '12'],
    ['claimType', 'old'],
  ]);
  const headers = sent.headers as Record<string, string>;
  expect(headers.channelcode).toBe('QV2');
  expect(Object.keys(headers).map((name) => name.toLowerCase())).not.toContain('content-type');
});

test.each([
  [1, 7],
  [20, 30],
])('an upload of %i files has %i minutes', async (count, minutes) => {
  global.fetch = async () => new Response('{"status":"Y"}');
  const wait = jest.spyOn(global, 'setTimeout');
  const photo = { path: 'blob:1', mime: 'image/png', file: new Blob(['x'], { type: 'image/png' }) };
  await documentsApi.submit({ claimId: 5, documentId: 12, claimType: 'new', documents: Array(count).fill(photo) });
  expect(wait.mock.calls.map(([, time]) => time)).toContain(minutes * 60_000);
  wait.mockRestore();
});

test.each([
  ['a refusal', { status: 'N', msg: 'No' }],
  ['a success without a report', { status: 'Y' }],
])('%s is a failed report', async (_, answer) => {
  const { store, insurer } = await start(reports.userReportsDomain);
  await insurer.switch({ path: '/public/client/DownloadReport', mode: 'answer', answer });
  store.dispatch(
    reports.submit({ key: 'islamic', data: { policyNumber: 'T-7300225', requestName: 'FUND_STATEMENT', values: {} } }),
  );
  await insurer.settled();
  expect(reports.selectUserReportsDomain(store.getState()).islamic).toMatchObject({
    submitting: false,
    submitResponse: null,
    submitError: 'Something went wrong!',
  });
});

test('a report that comes after its page was left opens on no other one', async () => {
  const { store, insurer } = await start(reports.userReportsDomain);
  const data = { requestName: 'FUND_STATEMENT', policyNumber: '5200114', values: {} };
  store.dispatch(reports.submit({ key: 'conventional', data }));
  store.dispatch(reports.reset({ key: 'conventional' }));
  await insurer.settled();
  expect(insurer.requests('/public/client/DownloadReport')).toHaveLength(1);
  expect(reports.selectUserReportsDomain(store.getState()).conventional?.submitResponse).toBeNull();
});

test('a report is asked for without the fields that hold nothing', async () => {
  const { store, insurer } = await start(reports.userReportsDomain);
  const values = { since: '', until: undefined, note: ' ', kind: 0, to: 'The Manager' };
  store.dispatch(
    reports.submit({ key: 'islamic', data: { policyNumber: 'T-7300225', requestName: 'FUND_STATEMENT', values } }),
  );
  await insurer.settled();
  const [request] = insurer.requests('/public/client/DownloadReport');
  expect(request?.body).toHaveProperty('params', { kind: 0, to: 'The Manager' });
});
