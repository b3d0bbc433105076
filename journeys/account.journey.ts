import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { openSignIn, PASSWORD, signIn, signOut, startHome, startSignedIn, submitSignIn } from './support/app';
import { fill, journey, press, see, seeNot, telemetry } from './support/journey';

/** Types as a person does: over what stands there, each digit moving on to the next cell. */
async function typePin(page: Page, pin: string) {
  await page.getByLabel('Enter 6 digit pin code 1').click();
  await page.keyboard.type(pin, { delay: 20 });
  await press(page, 'Submit');
}

const signedIn = (page: Page) => see(page, 'Your Policies');

journey('somebody with a policy registers', async ({ page, server, storage, deepLink }) => {
  const id = 'Faisal@example.com';
  const password = 'blue-Harbour-77';
  await startHome(page);
  await deepLink('varnellife://register');
  await fill(page, 'Email Address / Mobile Number', id);
  await page.keyboard.press('Enter');

  await see(page, 'Please provide your detail');
  // By keyboard alone: Enter leads from field to field and at last sends the form.
  for (const [label, entry] of [
    ['Name *', 'Faisal Mirza'],
    ['Email Address *', ''], // filled in already
    ['Mobile Number *', '03001112233'],
    ['CNIC/Policy *', '42101-0000000-0'],
    ['Set your new Password *', password],
  ] as const) {
    await page.getByLabel(label, { exact: true }).and(page.locator(':focus')).waitFor();
    await page.keyboard.type(entry);
    await page.keyboard.press('Enter');
  }
  await see(page, 'Policy does not exist');

  // What was entered is still there.
  await fill(page, 'CNIC/Policy *', '42101–0000008 9 ');
  await server.switches({ path: '/public/qv2/checkcnic', mode: 'fail', times: 1 });
  await press(page, 'Next');
  await see(page, /^We could not reach our server/);
  await press(page, 'Next');
  await see(page, 'Security Pin');
  await typePin(page, '000000');
  await see(page, 'Pin Code invalid, kindly re-generate pin');
  await typePin(page, await server.pin(id));
  await signedIn(page);

  const kept = JSON.stringify([await storage(), await telemetry(page)]);
  if (!kept.includes('Faisal Mirza')) throw new Error('The details are not remembered for the next form.');
  if (kept.includes(password)) throw new Error('The password was stored or reported.');
});

journey('a card that already has an account leads nowhere in a circle', async ({ page, server, deepLink }) => {
  const known = /This identity number already has an account/;
  await startHome(page);
  await deepLink('varnellife://register');
  await fill(page, 'Email Address / Mobile Number', '03001112233');
  await press(page, 'Submit');
  await fill(page, 'Name *', 'Ayesha Siddiqui');
  await fill(page, 'Email Address *', 'ayesha@example.com');
  await fill(page, 'CNIC/Policy *', '42101-0000001-1');
  await fill(page, 'Set your new Password *', 'blue-Harbour-77');
  await press(page, 'Next');
  await see(page, known);
  const answer = { status: 'N', message: 'UX', subLoginType: null, subId: null };
  const path = '/public/qv2/checkcnic';
  await server.switches({ path, mode: 'slow', ms: 500, times: 1 }, { path, mode: 'answer', answer, times: 1 });
  await press(page, 'Next');
  await seeNot(page, known);
  await see(page, known);

  // An account that still waits for its PIN: who owns it is led on to the sign-in.
  await fill(page, 'CNIC/Policy *', '42101 0000008 9');
  const cnic = '42101-0000008-9';
  await server.switches({ path, mode: 'answer', answer: { status: 'Y', cnic, subscriberTkfCon: 'C' }, times: 1 });
  await press(page, 'Next');
  await see(page, 'Security Pin');
  const requests = (await server.state()).requests as { path: string; body?: { subcriberPolicyNic?: string } }[];
  const sent = requests.findLast((one) => one.path.endsWith('/public/qv2'))?.body?.subcriberPolicyNic;
  equal(sent, cnic, 'the insurer gets its own number back as it is');
  for (const [field, corrected, answer, told] of [
    ['Mobile Number *', '0300 1112234', 'No', 'You are registered. Please sign in.'],
    ['Set your new Password *', 'blue-Harbour-77', '', 'You are registered. Please sign in.'],
    ['Set your new Password *', 'blue-Harbour-78', '', /^You are registered with your first password/],
    ['Mobile Number *', '03001112235', 'Yes', /^You are registered with 03001112233/],
  ] as const) {
    await press(page, 'Back');
    await fill(page, field, corrected);
    await press(page, 'Next');
    if (answer) await press(page, answer);
    await see(page, told);
    await press(page, 'Ok');
    await see(page, 'Keep me logged in');
  }
});

journey('who corrects their address among the details registers with that one', async ({ page, server, deepLink }) => {
  await startHome(page);
  await deepLink('varnellife://register');
  await fill(page, 'Email Address / Mobile Number', 'faisal@exmple.com');
  await press(page, 'Submit');
  await fill(page, 'Name *', 'Faisal Mirza');
  await fill(page, 'Email Address *', 'ayesha@example.com');
  await fill(page, 'Mobile Number *', '03001112233');
  await fill(page, 'CNIC/Policy *', '42101-0000008-9');
  await fill(page, 'Set your new Password *', 'blue-Harbour-77');
  await press(page, 'Next');
  await press(page, 'Yes');
  await see(page, 'User Already Exists!');
  await press(page, 'No');
  await fill(page, 'Email Address *', 'faisal@example.com');
  await press(page, 'Next');
  await see(page, 'Do you want to sign in with faisal@example.com instead of faisal@exmple.com?');
  await press(page, 'Yes');
  await see(page, 'Security Pin');
  await typePin(page, await server.pin('faisal@example.com'));
  await signedIn(page);
});

journey('a forgotten password is replaced', async ({ page, server }) => {
  const id = 'ayesha@example.com';
  await startHome(page);
  await openSignIn(page);
  await press(page, 'Forgot Password');
  await fill(page, 'Email Address / Mobile Number', ` ${id} `);
  await press(page, 'Reset Password');
  await see(page, 'Security Pin');
  await typePin(page, await server.pin(id));
  await see(page, 'Set New Password');
  await fill(page, 'Enter New Password', 'new-secret');
  await press(page, 'Submit');
  await see(page, 'Your new password has been successfully updated');
  await see(page, 'Get Started'); // this page opens by itself, without another PIN screen

  await signIn(page, id);
  await see(page, 'Please enter valid password.');
  await submitSignIn(page, id, 'new-secret');
  await signedIn(page);
});

journey('who has forgotten the password of an expired sign-in still finds their page', async (tools) => {
  const { page, server, deepLink } = tools;
  const id = 'ayesha@example.com';
  await startSignedIn(page, id);
  await deepLink('varnellife://user-proposals');
  await see(page, 'P-88431');
  await server.expire();
  await deepLink('varnellife://notifications');
  await see(page, 'Please sign in again.');
  await press(page, 'Sign In');
  await press(page, 'Email or Mobile Number');
  await press(page, 'Forgot Password');
  await fill(page, 'Email Address / Mobile Number', id);
  await press(page, 'Reset Password');
  await see(page, 'Security Pin');
  await typePin(page, await server.pin(id));
  await fill(page, 'Enter New Password', 'new-secret');
  await press(page, 'Submit');
  await see(page, 'Your new password has been successfully updated');
  await submitSignIn(page, id, 'new-secret'); // this page opens by itself
  await see(page, 'Your premium is due soon');
  await press(page, 'Back');
  await see(page, 'P-88431');
});

journey('a password forgotten for an unknown id: no mail is said to be sent', async ({ page }) => {
  await startHome(page);
  await openSignIn(page);
  await press(page, 'Forgot Password');
  await fill(page, 'Email Address / Mobile Number', 'ayesha@example.com');
  await press(page, 'Reset Password');
  await see(page, 'Security Pin');
  await press(page, 'Back');
  await see(page, /has been sent to your email address/);
  await fill(page, 'Email Address / Mobile Number', 'nobody@example.com');
  await press(page, 'Reset Password');
  await see(page, /^We could not send the email/);
  await seeNot(page, /has been sent to your email address/);
});

journey('a password is changed, but not to one used before', async ({ page, deepLink }) => {
  await startSignedIn(page, 'ayesha@example.com');
  await deepLink('varnellife://reset-password');
  await fill(page, 'Enter Current Password', 'mistyped');
  await fill(page, 'Enter New Password', PASSWORD);
  await fill(page, 'Confirm New Password', PASSWORD);
  await press(page, 'Submit');
  await see(page, 'Change Password Failed. Please check your current password.');
  await fill(page, 'Enter Current Password', PASSWORD);
  await press(page, 'Submit');
  await see(page, 'Please do not use previous password');
  await fill(page, 'Enter New Password', 'another one');
  await fill(page, 'Confirm New Password', 'another one');
  await press(page, 'Submit');
  await see(page, 'Your new password has been successfully updated');
  await press(page, 'Home');
  await signOut(page);
  await signIn(page, 'ayesha@example.com', 'another one');
  await signedIn(page);
});

journey('an account that was never verified signs in through its PIN', async ({ page, server }) => {
  await startHome(page);
  await signIn(page, 'hina@example.com');
  await see(page, 'Security Pin');
  await typePin(page, await server.pin('hina@example.com'));
  await seeNot(page, 'Security Pin');
  await see(page, /Get Started|Your Policies/);
  const { requests } = await server.state();
  const sent = requests.filter(({ path }) => path === '/public/qv2/regeneratetoken').length;
  if (sent !== 1) throw new Error(`${sent} PINs were sent.`);
});

journey('fingerprint sign-in is turned on and used twice', async ({ page, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://fingerprint');
  await press(page, 'Enable Fingerprint Sign In');
  await fill(page, 'Enter Password', PASSWORD);
  await press(page, 'Enable');
  await page.getByRole('switch', { name: 'Enable Fingerprint Sign In', checked: true }).waitFor();
  await press(page, 'Back');
  for (const _ of ['first', 'second']) {
    await signOut(page);
    await openSignIn(page);
    await press(page, 'Sign in with Fingerprint');
    await press(page, 'Finger recognised');
    await signedIn(page);
  }
});

journey('a known social account is signed in, a new one is led to registration', async ({ page, deepLink }) => {
  await startHome(page);
  await deepLink('varnellife://signIn');
  await press(page, 'Continue with Google');
  await press(page, 'Faisal Mirza');
  await see(page, 'User Does Not Exist!');
  await press(page, 'Yes');
  await see(page, 'Please provide your detail');
  await press(page, 'Back');
  await press(page, 'Continue with Facebook');
  await press(page, 'Bilal Ahmed');
  await signedIn(page);
});

journey('a social account whose PIN was never given signs in through it', async ({ page, server, deepLink }) => {
  await startHome(page);
  await deepLink('varnellife://register');
  await press(page, 'Continue with Google');
  await press(page, 'Faisal Mirza');
  await fill(page, 'Mobile Number *', '03001112233');
  await fill(page, 'CNIC/Policy *', '4210100000089');
  await fill(page, 'Set your new Password *', 'blue-Harbour-77');
  await press(page, 'Next');
  await see(page, 'Security Pin');
  await deepLink('varnellife://signIn');
  await press(page, 'Continue with Google');
  await press(page, 'Faisal Mirza');
  await see(page, 'Security Pin');
  await typePin(page, await server.pin('g-2001', 2)); // the second PIN replaces the first
  await signedIn(page);
});

journey('a link into the middle of a flow leads to its beginning', async ({ page, deepLink }) => {
  await startHome(page);
  for (const [link, beginning] of [
    ['pin-verification', 'Keep me logged in'],
    ['new-password', 'Forgot Password'],
    ['reset-password', 'Please sign in to see this page.'],
    ['fingerprint', 'Please sign in to see this page.'],
    ['confirmation', 'Get Started'],
  ] as const) {
    await deepLink(`varnellife://${link}`);
    await see(page, beginning);
  }
});
