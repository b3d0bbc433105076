/*
 * Puts a signed-in customer through moments where something goes amiss: a link opened over the
 * thanks, an expired sign-in, a lost connection, a password change without an answer. The journeys
 * move by deep links and judge the outcome by what the screen shows. Where the server has to
 * misbehave, it is told so before the request concerned gets its answer, since a switch with a
 * count of one is meant for just that request.
 */
import { deepEqual, equal, notEqual } from 'node:assert/strict';
import type { Route } from 'playwright-core';
import { PASSWORD, signInAgain, startSignedIn, submitSignIn } from './support/app';
import { field } from './support/find';
import { fill, journey, press, see, seeNot } from './support/journey';

journey('a form opens anew by a link while the thanks for the last one still show', async ({ page, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://feedback');
  await fill(page, 'Feedback *', 'Quick and friendly.');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  await deepLink('varnellife://feedback');
  await field(page, 'Feedback *').waitFor();
  // Without this wait the check below could pass before a timer left from the first thanks had
  // fired.
  await page.waitForTimeout(6000); // the thanks would have led home by now
  deepEqual(await field(page, 'Feedback *').inputValue(), '');
  await press(page, 'Back');
  await see(page, 'We care for');
});

journey('a form left open over an expired sign-in is not the next customer’s', async ({ page, server, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://send-advisor');
  await fill(page, 'Enter City *', 'Lahore');
  // The form is half filled when the sign-in expires: the same customer must find Lahore in it
  // after Back, the next one must not.
  await server.expire();
  await deepLink('varnellife://user-claims');
  await see(page, 'Please sign in again.');
  await press(page, 'Back');
  deepEqual(await field(page, 'Enter City *').inputValue(), 'Lahore');
  await deepLink('varnellife://email-login');
  // The answer is held for 1500 ms so that going back happens while it is still pending.
  await server.switches({ path: '/public/qv2/login', mode: 'slow', ms: 1500, times: 1 });
  await submitSignIn(page, 'sana@example.com');
  await page.goBack(); // before the answer, which would lead home
  // The new customer's name shows that the sign-in has arrived; read any sooner, the city could
  // still come from the form's earlier state.
  await page.locator('input[value="Sana Malik"]').waitFor();
  notEqual(await field(page, 'Enter City *').inputValue(), 'Lahore');
});

journey('what failed without a connection is asked for again with it', async ({ page, deepLink, offline }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  for (const [link, failed, loaded] of [
    ['user-proposals', 'Your proposals could not be loaded.', 'Proposal No.'],
    ['user-claims', 'Something Went Wrong! Please Try Again Later.', 'Contact Claim Team'],
    ['notifications', 'This page could not be loaded.', 'Policy document sent'],
  ] as const) {
    await offline();
    await deepLink(`varnellife://${link}`);
    await see(page, failed);
    // Nothing is pressed after this: the returning connection alone must clear the failure and
    // bring the content.
    await offline(false);
    await seeNot(page, failed);
    await see(page, loaded);
  }
});

journey('a new password without an answer is told as what it is: not confirmed', async ({ page, server, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://reset-password');
  await fill(page, 'Enter Current Password', PASSWORD);
  await fill(page, 'Enter New Password', 'another123');
  await fill(page, 'Confirm New Password', 'another123');
  // Only the first submit goes unanswered. The second still gives the old password as the current
  // one and fails; the third gives another123 as both current and new and is refused as a reuse.
  // Both messages must still suggest signing in with the new password.
  await server.switches({ path: '/public/qv2/changepassword', mode: 'lost', times: 1 });
  await press(page, 'Submit');
  await see(page, 'We could not confirm your new password.');
  await press(page, 'Submit');
  await see(page, /^Change Password Failed.* try to sign in with it\.$/);
  await fill(page, 'Enter Current Password', 'another123');
  await press(page, 'Submit');
  await see(page, /^Please do not use previous password\. Your new password .* try to sign in with it\.$/);
});

journey('a dialog closes when the sign-in turns out to have expired', async ({ page, server, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  // Holds the request until the password dialog is open, then ends the sign-in before letting it
  // go on, so that the refusal meets an open dialog.
  const answerLate = async (route: Route) => {
    await field(page, 'Enter Password').waitFor();
    await server.expire();
    await route.continue();
  };
  await page.route('**/proposals', answerLate, { times: 1 });
  await deepLink('varnellife://user-proposals');
  await deepLink('varnellife://fingerprint');
  await press(page, 'Enable Fingerprint Sign In');
  await signInAgain(page, 'Ayesha@example.com');
  await see(page, 'One-time setup');
  equal(await field(page, 'Enter Password').count(), 0);
});
