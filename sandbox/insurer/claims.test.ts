/*
 * Checks through real requests that a signed-in customer can reach only their own claims, policies
 * and files, and that faulty uploads and empty requests are refused. Each test signs in first and
 * then uses the returned function, which carries the token along.
 */
import { startInsurer } from '../testing';

const { fetch } = startInsurer();

/**
 * `token` is empty for the login call itself; the closure reads it afresh on each call, so later
 * requests carry the one received.
 */
async function signIn(id: string) {
  let token = '';
  const api = async (path: string, body?: object) => {
    // A form must go without a Content-Type of its own, because fetch adds the one that names the
    // boundary between parts.
    const isForm = body instanceof FormData;
    const response = await fetch(`http://localhost/qv2api/public${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { Token: token, channelcode: 'QV2', ...(!isForm && { 'Content-Type': 'application/json' }) },
      ...(body && { body: isForm ? body : JSON.stringify(body) }),
    });
    return response.json();
  };
  const login = { subscriberUserId: id, subscriberLoginType: 'D', subscriberPassword: 'quillo123' };
  token = (await api('/qv2/login', login)).token;
  return api;
}

/**
 * These values fit sample claim 5006: its only paper has id 600, and as it already has a number
 * its stage is 'old'.
 */
const form = (type: string, content: string) => {
  const made = new FormData();
  made.append('documents[]', new Blob([content], { type }), 'a');
  made.append('documentType', '600');
  made.append('claimType', 'old');
  return made;
};
/**
 * Enough to pass as a PDF, since the upload check looks for '%PDF-' near the start.
 */
const pdf = '%PDF-1.4';
const upload = '/client/claim/5006/nph_code/NPH0004101/upload-documents';
const item = { requestName: 101, nphCode: 'NPH0004101', policyNo: '6100417' };
const report = { policyNo: '6100417', requestName: 'FUND_STATEMENT', nphCode: 'NPH0004101', params: {} };

// Bodies are functions so that each is made when its test runs, including the one of 10,000,001
// characters, a single byte over the limit. A row without a body is sent as GET. The mixed list of
// requests shows that one foreign policy refuses the whole list.
test.each<[string, string, (() => object) | undefined]>([
  ['the papers of another’s claim', '/client/claim/5001/requirements', undefined],
  ['their removal', '/client/claim/5001/delete-document', () => ({ documentType: 100 })],
  ['an upload for it', '/client/claim/5001/nph_code/NPH0004101/upload-documents', () => form('application/pdf', pdf)],
  ['an upload in another’s name', upload.replace('101/', '102/'), () => form('application/pdf', pdf)],
  ['a file that only says it is a PDF', upload, () => form('application/pdf', 'nonsense')],
  ['a file that is too big', upload, () => form('image/jpeg', 'x'.repeat(10_000_001))],
  ['a claim without papers', '/client/claim/5006/submit-confirmation', () => ({})],
  ['a request for another’s policy', '/client/initiateservicerequest', () => [item, { ...item, policyNo: '5200114' }]],
  ['a request for nothing', '/client/initiateservicerequest', () => []],
  ['a report on another’s policy', '/client/DownloadReport', () => ({ ...report, policyNo: '5200114' })],
])('refuses %s', async (_, path, body) => {
  const ayesha = await signIn('Ayesha@example.com');
  expect(await ayesha(path, body?.())).toMatchObject({ status: 'N' });
});

test('what is one’s own goes through, under an address that needs no sign-in', async () => {
  const ayesha = await signIn('Ayesha@example.com');
  const uploaded = await ayesha(upload, form('application/pdf', pdf));
  const written = await ayesha('/client/DownloadReport', report);
  // Fetched directly and not through `ayesha`, so no token goes along.
  for (const address of [uploaded.data[0], written.path]) {
    const file = await fetch(address);
    expect(file.headers.get('Content-Type')).toBe('application/pdf');
    expect(await file.text()).toContain('%PDF-1.4');
  }
  expect(await ayesha('/client/initiateservicerequest', [item])).toEqual({ status: 'Y' });
});
