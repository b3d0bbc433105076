/*
 * Walks through the policies of a customer: the list of each family, a policy in detail with its
 * premium, and the links from notifications and payment groups. It checks that each page shows
 * what was asked for and nothing of another family, group or customer. Where the screen cannot
 * tell, the requests recorded by the server do; answers are changed or delayed on the way to bring
 * about the rarer cases.
 */
import { deepEqual, ok } from 'node:assert/strict';
import { openSignIn, startInFamily, startSignedIn, submitSignIn } from './support/app';
import { pressable, text } from './support/find';
import { journey, press, see } from './support/journey';

journey('the policies of both families, and the way from one to the other', async ({ page, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-policies');
  await see(page, '5200114');
  // Counted only after a policy of this family is seen, since a count does not wait and an
  // unloaded list would pass.
  deepEqual(await text(page, 'T-7300225').count(), 0);
  await press(page, 'Click here to view your Sorvani Takaful Policy(s)');
  await pressable(page, 'Menu').waitFor();
  await deepLink('varnellife://user-policies');
  await see(page, 'T-7300225');
  await see(page, 'Pay Contribution');
  deepEqual(await text(page, '5200114').count(), 0);
});

journey('a policy in detail, its premium, and the way to pay', async ({ page, deepLink, server }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-policies');
  await text(page, '5200398').click();
  await see(page, '2 of 9');
  await see(page, 'Savings Select');
  await press(page, 'Next policy');
  await see(page, 'Family Protector');
  await press(page, 'Previous policy');
  await press(page, 'Agent Details');
  await see(page, 'Kamran Sheikh');
  await press(page, 'OK');
  await press(page, 'Premium Details');
  await see(page, '26,000'); // 30,000 less a credit of 4,000
  await press(page, 'Pay Premium');
  await see(page, '331,600');

  await press(page, 'Premium Due'); // deselects this policy and one of 180,000
  // 331,600 - 26,000 - 180,000 = 125,600.
  await see(page, '125,600');
  await pressable(page, 'Back').first().click();
  await press(page, 'Premium Details');
  await press(page, 'Pay Premium');
  // Coming from the policy's own page selects that policy again, 125,600 + 26,000 = 151,600, while
  // the one of 180,000 stays deselected.
  await see(page, '151,600');
  const { requests } = await server.state();
  const details = requests
    .filter((one) => /policy\/\d+\/data$/.test(one.path))
    .map((one) => one.path.split('/').at(-2));
  deepEqual(details, ['5200398', '5200777'], 'only what was looked at is fetched, and once');
});

journey('a notification opens the policy that it names, and no other', async ({ page, deepLink }) => {
  // Takes a number or a string, because the first notification below names its policy by the one
  // and the second by the other.
  const named = (policyId: string | number) => ({ actionUrl: 'policyDetail', actionParams: { policyId } });
  await page.route('**/public/notification', async (route) => {
    const response = await route.fetch();
    const { notification, ...answer } = await response.json();
    const [first, second] = notification;
    const changed = [
      { ...first, ...named(5201401) },
      { ...second, ...named('T-7300225') }, // of the other family
    ];
    await route.fulfill({ response, json: { ...answer, notification: changed } });
  });
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://notifications/9001');
  await press(page, 'View Details');
  await see(page, '5201401');
  await deepLink('varnellife://notifications/9002');
  await press(page, 'View Details');
  await press(page, 'Click here to view your Sorvani Takaful Policy(s)');
});

journey('a link to another group of payments shows that one', async ({ page, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://payment-group/0');
  await see(page, '5200114');
  await deepLink('varnellife://payment-group/2');
  await see(page, '520013380');
  deepEqual(await text(page, '5200114').count(), 0);
});

journey('what arrives after the sign-out reaches no other customer', async ({ page, deepLink, server }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  const path = '/public/client/4210100000011/';
  const answer = { status: 'Y', policy: [{ policy_number: '6100417', fullname: 'Ayesha Siddiqui' }] };
  // The first customer's answer is fixed and comes after six seconds, which leaves time to sign
  // out and let the next customer in.
  await server.switches({ path, mode: 'slow', ms: 6000 }, { path, mode: 'answer', answer });
  // Listening starts before the link sends the request, or the answer could be missed. It is
  // awaited only once the next customer's policies are on the screen.
  const late = page.waitForResponse((response) => response.url().includes(path), { timeout: 30_000 });
  await deepLink('varnellife://user-policies');
  await see(page, 'Your Policies');
  await press(page, 'Back');
  await press(page, 'Menu');
  await press(page, 'menu-signOut');
  await see(page, 'Get Started');
  await openSignIn(page);
  await submitSignIn(page, 'sana@example.com');
  await see(page, 'We care for');
  await deepLink('varnellife://user-policies');
  await see(page, '6300208');
  ok((await (await late).text()).includes('6100417'), 'the late answer is of the customer who left');
  // Looked at again after the late answer has arrived: the list must still be the new customer's,
  // with neither the policy nor the name of the earlier one.
  await see(page, '6300208');
  deepEqual(await text(page, /6100417|Ayesha/).count(), 0);
});
