import { startInsurer } from '../testing';

interface Answer {
  token?: string;
  subId?: string;
  response?: object;
}

function client() {
  const { fetch, insurer } = startInsurer();
  const call = async (method: string, path: string, body?: object, token?: string) => {
    const response = await fetch(`http://localhost/qv2api/public${path}`, {
      method,
      headers: { 'Content-Type': 'application/json', ...(token && { Token: token }) },
      ...(body && { body: JSON.stringify(body) }),
    });
    return { http: response.status, ...((await response.json()) as Answer) };
  };
  const post = (path: string, body: object, token?: string) => call('POST', path, body, token);
  const get = (path: string, token?: string) => call('GET', path, undefined, token);
  const signIn = (id: string, password = 'quillo123', type = 'D') =>
    post('/qv2/login', { subscriberUserId: id, subscriberLoginType: type, subscriberPassword: password });
  const prove = (id: string, type = 'D') =>
    get(`/qv2/verifyemailtoken?emailtoken=${insurer.pin(id)}&userId=${encodeURIComponent(id)}&userType=${type}`);
  return { fetch, insurer, post, get, signIn, prove };
}

const registration = (more: object) => ({
  subcriberPolicyNic: '4210100000089',
  subscriberTkfCon: 'C',
  subscriberUserId: 'Faisal@Example.com',
  subscriberName: 'Faisal Mirza',
  subscriberEmail: 'Faisal@Example.com',
  subscriberMobile: '03001112222',
  subscriberPassword: 'first-one',
  subscriberRegisterType: 'D',
  subId: '',
  ...more,
});

test.each([
  ['/qv2/login', { subscriberUserId: 'nobody@example.com', subscriberPassword: 'x' }, 'N', 'U'],
  ['/qv2/login', { subscriberUserId: 'rehman@example.com', subscriberPassword: 'x' }, 'N', 'P'],
  ['/qv2/login', { subscriberUserId: 'rehman@example.com', subscriberPassword: '' }, 'N', 'P'],
  ['/qv2/login', { subscriberUserId: 'hina@example.com', subscriberPassword: 'quillo123' }, 'N', 'S'],
  ['/qv2/login', { subscriberUserId: 'fb-1001', subscriberLoginType: 'G', subscriberPassword: '' }, 'N', 'U'],
  ['/qv2/checkregisteruserid', { subscriberUserId: 'ayesha@example.com', subscriberRegisteredType: 'D' }, 'N', 'UX'],
  ['/qv2/checkregisteruserid', { subscriberUserId: 'a-3001', subscriberRegisteredType: 'A' }, 'Y', 'UN'],
  ['/qv2/forgotpassword', { userId: 'nobody@example.com' }, 'N', 'EF'],
  ['/qv2/checkcnic', { subcriberPolicyNic: '1234567890123' }, 'N', 'CDNE'],
  ['/qv2/checkcnic', { subcriberPolicyNic: '4210100000011' }, 'N', 'UX'],
  ['/qv2', registration({ subcriberPolicyNic: '1234567890123' }), 'N', 'CDNE'],
  ['/qv2', registration({ subcriberPolicyNic: '4210100000105' }), 'N', 'NA'],
  ['/qv2', registration({ subcriberPolicyNic: '4210100000113' }), 'N', 'DNM'],
])('%s answers %j with %s %s', async (path, body, status, message) => {
  expect(await client().post(path, body)).toMatchObject({ http: 200, status, message });
});

test('a token opens only its own session, until sign-out', async () => {
  const { get, post, signIn } = client();
  const { token } = await signIn(' aYesha@example.com ');
  expect(await get('/qv2/detail', token)).toMatchObject({
    status: 200,
    response: { sub_user_id: 'Ayesha@example.com', conv_policy: '2', cnv_proposals: '2', noti_unread_count: 3 },
  });
  for (const path of ['/qv2/detail', '/notification/update/status?notId=9001', '/client/NPH0004101/C/nphcode']) {
    expect(await get(path)).toMatchObject({ http: 401, status: 'N' });
    expect(await get(path, 'made-up')).toMatchObject({ http: 401, status: 'N' });
  }
  expect(await get('/client/NPH0004102/C/nphcode', token)).toMatchObject({ http: 403 });
  expect(await get('/client/3520200000023/C/policy', token)).toMatchObject({ http: 403 });

  await get('/notification/update/status?notId=9001', token);
  expect((await get('/qv2/detail', token)).response).toMatchObject({ noti_unread_count: 2 });

  await post('/qv2/logout', { subscriberUserId: 'Ayesha@example.com', subscriberLoginType: 'D' }, token);
  expect(await get('/qv2/detail', token)).toMatchObject({ http: 401 });
});

test('registration, PIN, and the first sign-in', async () => {
  const { post, signIn, prove, get } = client();
  expect(await post('/qv2/checkcnic', { subcriberPolicyNic: '4210100000089' })).toMatchObject({
    subscriberTkfCon: 'C',
  });
  expect(await post('/qv2', registration({}))).toMatchObject({ status: 'Y' });
  expect(await signIn('faisal@example.com', 'first-one')).toMatchObject({ message: 'S' });
  await post('/qv2/regeneratetoken', { userId: 'Faisal@Example.com', loginType: 'D' });
  expect(await get('/qv2/verifyemailtoken?emailtoken=000000&userId=faisal@example.com&userType=D')).toMatchObject({
    status: 'N',
  });
  expect(await prove('faisal@example.com')).toMatchObject({ status: 'Y' });
  const { token } = await signIn('faisal@example.com', 'first-one');
  expect((await get('/qv2/detail', token)).response).toMatchObject({ conv_policy: '1', nph_code: 'NPH0004108' });
});

test('an account takes a second way to sign in', async () => {
  const { post, signIn, prove } = client();
  const check = await post('/qv2/checkcnic', { subcriberPolicyNic: '4210100000011' });
  expect(check).toMatchObject({ subLoginType: 'D' });
  const body = registration({
    subcriberPolicyNic: '42101-0000001-1',
    subscriberUserId: 'g-2001',
    subscriberRegisterType: 'G',
  });
  expect(await post('/qv2', body)).toMatchObject({ status: 'N' });
  expect(await post('/qv2', { ...body, subId: check.subId })).toMatchObject({ status: 'Y' });
  await post('/qv2/regeneratetoken', { userId: 'g-2001', loginType: 'G' });
  await prove('g-2001', 'G');
  expect(await signIn('g-2001', '', 'G')).toMatchObject({ status: 'Y' });
  expect(await signIn('ayesha@example.com')).toMatchObject({ status: 'Y' });
});

test('a password is set only after a fresh PIN, once, and never one used before', async () => {
  const { post, signIn, prove } = client();
  const id = 'rehman@example.com';
  const set = (subscriberPassword: string) => post('/qv2/setpassword', { subscriberPassword, subscriberUserId: id });
  expect(await set('second')).toMatchObject({ status: 'N', password: expect.any(String) });
  await post('/qv2/forgotpassword', { userId: id });
  expect(await set('second')).toMatchObject({ status: 'N' });
  await prove(id);
  expect(await set('quillo123')).toMatchObject({ status: 'N' });
  expect(await set('second')).toMatchObject({ status: 'Y' });
  expect(await set('third')).toMatchObject({ status: 'N' });
  expect(await signIn(id)).toMatchObject({ message: 'P' });

  const { token } = await signIn(id, 'second');
  const change = (subscriberCurrentPass: string, subscriberNewPassword: string) =>
    post('/qv2/changepassword', { subscriberCurrentPass, subscriberNewPassword }, token);
  expect(await change('wrong', 'third')).toMatchObject({ status: 'N', message: 'P' });
  expect(await change('second', 'quillo123')).toMatchObject({ status: 'N', message: 'NUPP' });
  expect(await change('second', 'third')).toMatchObject({ status: 'Y' });
});

test('switches act as often as asked and end with the reset', async () => {
  const { insurer, get } = client();
  await insurer.switch({ path: '/public/branches', mode: 'http500', times: 1 });
  await insurer.switch({ path: 'branches$', mode: 'fail' });
  expect(await get('/branches')).toMatchObject({ http: 500 });
  await expect(get('/branches')).rejects.toThrow('Network request failed');
  await insurer.reset();
  expect(await get('/branches')).toMatchObject({ http: 200, status: 'Y' });
  await expect(insurer.switch({ path: '(', mode: 'no' })).rejects.toThrow('pattern');
});
