/*
 * Follows a member from a deal to its use: with the staff's code and a bill, with a sheet read by
 * the camera, with a promo code, or on a partner's pages. Two more journeys cover corrections to a
 * listing and the wish for notifications. Each opens the app at a link as the same newcomer and,
 * where the place matters, sets the position first. Many then count the requests at the server,
 * because the page alone can't show that a redemption was sent once and not twice.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { BrowserContext, Page } from 'playwright-core';
import { BRANCH_CODE, BRANCH_QR } from '../sandbox/deals/redemption';
import { filmPaper } from './support/camera';
import { member, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see } from './support/journey';
import type { Server } from './support/server';

/**
 * Serves both as the path for which server.switches sets an outcome and as the name under which
 * asked finds the requests.
 */
const REDEEM = 'redemption/redeem';
const CARD_DEALS = /ksbolruuahrndcjchshjhejgjhasdo787kjieo767kjsgeskoyfgwwhkl6/;
/** A member who has not used any deal yet. */
const newcomer = { ...member, userId: 'new-member', vouch365Token: 'sandbox' };

async function stand(context: BrowserContext, latitude: number, longitude: number): Promise<void> {
  // The page gets no position without the permission. Both settings belong to the whole context,
  // so a later call moves the customer in the middle of a journey.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude, longitude });
}
/** A position in Karachi that isn't the city's centre. */
const HERE = [24.82, 67.03] as const;
const inKarachi = (context: BrowserContext) => stand(context, ...HERE);

async function asked(server: Server, name: string) {
  const { requests } = await server.state();
  // Refused and unanswered requests count as well, so the length tells how often the app has
  // tried.
  return requests.filter((one) => one.name === name);
}

/** Types the staff's four characters, one after the other. */
async function typeCode(page: Page, code: string): Promise<void> {
  // Only the first box is clicked. The keyboard types into whatever has the focus, so this relies
  // on the page moving on to the next box after each character.
  await field(page, 'pin_0').click();
  await page.keyboard.type(code);
}

/** Types the staff's code and sends the bill, without waiting for the answer. */
async function pay(page: Page, code: string, bill: string): Promise<void> {
  await typeCode(page, code);
  await press(page, 'Saddar');
  await fill(page, 'Enter bill amount', bill);
  await press(page, 'Verify Now');
}

journey('a bill is paid with a deal, after a wrong code, and the way goes on', async ({ page, context, server }) => {
  await inKarachi(context);
  await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan', newcomer);
  await text(page, '30% off the whole bill').click();
  await press(page, 'Avail Now');
  await see(page, "Hand over your phone to Saffron Angan's representative for coupon validation");
  server.faulty = true; // the refusal is no fault of the app
  await typeCode(page, '1111');
  await press(page, 'Saddar');
  // The bill with a comma must not be sent. Just two requests are expected further down: the one
  // with the wrong code and the one that was paid.
  await fill(page, 'Enter bill amount', '2,000');
  await field(page, 'Enter bill amount').press('Enter');
  await fill(page, 'Enter bill amount', '2000');
  await field(page, 'Enter bill amount').press('Enter');
  await see(page, 'Error: This code is not valid at this branch');

  await pay(page, BRANCH_CODE, '2000');
  await see(page, 'Deal redeemed successfully, have a good time!');
  await see(page, /^VR-\d+$/);
  // 30% of 2,000 is 600, which leaves 1,400 to pay.
  await see(page, 'PKR 600');
  await see(page, 'PKR 1,400');
  const sent = (await asked(server, REDEEM)).map(({ body }) => body as { latitude: number; longitude: number });
  // Each attempt, the refused one too, has to carry the position of the device and not that of the
  // city's centre.
  deepEqual(
    sent.map(({ latitude, longitude }) => [latitude, longitude]),
    [HERE, HERE],
  );

  await press(page, 'Enjoy More Deals');
  await text(page, /^Restaurants$/).click();
  await see(page, 'Burger Yard');
  await press(page, 'Back');
  await text(page, 'Redeemed Deals').click();
  await see(page, '30% off the whole bill');
  await see(page, 'Savings');
  await see(page, 'PKR 600');
});

journey('a deal chosen on the way asks for the bill that it needs', async ({ page, context }) => {
  await inKarachi(context);
  // The link names the place but no deal, and has a single slash after the scheme. So the code
  // comes first here, and the deal is chosen before branch and bill.
  await openDealsAt(page, 'brisko:/karachi/deal/redeem?entityId=1001&entityName=Saffron%20Angan', newcomer);
  await typeCode(page, BRANCH_CODE);
  await text(page, '30% off the whole bill').click();
  await press(page, 'Saddar');
  await fill(page, 'Enter bill amount', '2000');
  await press(page, 'Verify Now');
  await see(page, 'Deal redeemed successfully, have a good time!');
});

journey('a redemption without an answer is not offered again before a look at the list', async (tools) => {
  const { page, context, server } = tools;
  await inKarachi(context);
  // The redemption is booked at the server but its answer gets lost, so the app can't know whether
  // the deal was used.
  await server.switches({ path: REDEEM, mode: 'lost', times: 1 });
  await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off', newcomer);
  await press(page, 'Avail Now');
  await pay(page, BRANCH_CODE, '1000');
  // Expected three times: at once, after leaving and coming back, and after a reload. The doubt
  // therefore has to be kept on the device.
  const doubt = 'We could not confirm your redemption. Please check Your Redemptions before trying again.';
  await see(page, doubt);
  await press(page, 'Back');
  await press(page, 'Avail Now');
  await see(page, doubt);
  // Without the boxes for the code the customer can't send the redemption a second time.
  equal(await field(page, 'pin_0').count(), 0);
  await page.reload(); // as if the app had been ended
  await press(page, 'Avail Now');
  await see(page, doubt);

  // Moves the page's clock on by 80 seconds instead of waiting for them.
  await page.clock.setSystemTime(Date.now() + 80_000); // the service has had its time to book it
  await press(page, 'Your Redemptions');
  // The lost redemption did count: 30% of 1,000 is 300. Having seen the list, the member may type
  // a code again.
  await see(page, 'PKR 300');
  await press(page, 'Back');
  await field(page, 'pin_0').waitFor();
  equal((await asked(server, REDEEM)).length, 1);
});

journey("a code on the counter is read once, and a refused one isn't sent again", async ({ page, server }) => {
  const lay = await filmPaper(page);
  await server.switches({ path: REDEEM, mode: 'answer', answer: { msg: 'Closed today' }, times: 1 });
  await openDealsAt(page, 'brisko://karachi/card-deal/1004/10040/30-off', newcomer);
  await press(page, 'Avail Now');
  await see(page, "Snap the photo of QR code placed on vendor's billing counter");
  // A sheet with a foreign code must send nothing; the list of codes at the end has no entry for
  // it.
  await lay('https://menu.example');
  await lay(JSON.stringify({ code: BRANCH_QR }));
  await see(page, 'Error: Closed today');
  await lay(JSON.stringify({ code: BRANCH_QR })); // the camera still sees the same sheet, which isn't read again
  // The code stands here as a bare JSON string, before as a property of an object. Both forms must
  // lead to the same pin.
  await lay(JSON.stringify(BRANCH_QR)); // another sheet with the same code
  await see(page, 'Deal redeemed successfully, have a good time!');
  const codes = (await asked(server, REDEEM)).map(({ body }) => (body as { pin: string }).pin);
  deepEqual(codes, [BRANCH_QR, BRANCH_QR]);
});

journey('the code of an online deal goes to the clipboard, also offline', async ({ page, context, offline }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openDealsAt(page, 'brisko://karachi/card-deal/3006/30060/10-off', newcomer);
  await press(page, 'Avail Now');
  // The code has to be there before the connection goes, since it can't be fetched afterwards.
  await pressable(page, 'promoCode').waitFor();
  await offline();
  await page.waitForTimeout(1000); // a notice would lie over the code by now
  await press(page, 'promoCode');
  await see(page, 'Promo code copied');
  const code = await page.evaluate(() => navigator.clipboard.readText());
  // The code differs from run to run, so its form is checked, and then that the page shows the
  // very text that was copied.
  match(code, /^GO-\w{6}$/);
  await see(page, code);
});

journey('a promo code that is refused says why, and the deal is loaded anew', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/card-deal/3006/30060/10-off', newcomer);
  // Set without times, so a second request would be refused too; the count at the end shows that
  // there was none.
  await server.switches({ path: 'promo/assign', mode: 'answer', answer: { msg: 'Used up' } });
  await press(page, 'Avail Now');
  await see(page, 'Error: Used up');
  // Listens before Back is pressed, as the request could be over by the time a later listener
  // starts.
  const renewed = page.waitForRequest(CARD_DEALS);
  await press(page, 'Back');
  await renewed;
  await pressable(page, 'Avail Now').waitFor();
  equal((await asked(server, 'promo/assign')).length, 1);
});

journey('a deal for one city alone asks where the customer is', async ({ page, context }) => {
  // A position outside the city, with the permission given, so that the place itself is the reason
  // for the message.
  await stand(context, 31.5, 74.34);
  await openDealsAt(page, 'brisko://karachi/card-deal/3001/30010/15-off', newcomer);
  await press(page, 'Avail Now');
  await see(page, 'This deal is only available for users in Karachi.');
  await inKarachi(context);
  // Has to read the position again; the one from the first attempt would be refused once more.
  await press(page, 'Try Again');
  await see(page, 'RANG15');
});

journey("the partner's pages open after a failed log-in, and Back goes through them", async ({ page, server }) => {
  await server.switches({ path: 'partner/user/pt_sdk_login', mode: 'http500', times: 1 });
  await openDealsAt(page, 'brisko://karachi/card-deal/5001/50010/tickets', newcomer);
  await press(page, 'Avail Now');
  await see(page, 'There is some trouble reaching out to Vouch365');
  await press(page, 'Retry');
  // The locator looks for the frame each time it is used, so it can be made before the frame is
  // there and still works after the frame has changed its page.
  const frame = page.frameLocator('iframe');
  await frame.getByText('Vouchers in karachi').waitFor();
  // The use of the deal is logged once, although the log-in took two attempts.
  equal((await asked(server, 'promo/log')).length, 1);
  const [login] = await asked(server, 'partner/user/pt_sdk_login');
  // The result is undefined when neither header is on the request.
  equal(login?.headers.authorization ?? login?.headers.ownerkey, undefined);

  await frame.getByRole('link', { name: 'Roshni Cinemas' }).click();
  await frame.getByText('Show this page at the counter.').waitFor();
  // The first Back stays inside the frame and returns to its list; the second leaves the partner's
  // pages for the deal.
  await press(page, 'Back');
  await frame.getByText('Vouchers in karachi').waitFor();
  await press(page, 'Back');
  await pressable(page, 'Avail Now').waitFor();
});

journey('a correction reaches those who keep the data', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/detail/1003/The-Brass-Handi', newcomer);
  await text(page, 'Help Now').click();
  await fill(page, 'Enter name', 'Sara Khan');
  await fill(page, 'Enter email', 'sara@uno.pk');
  await fill(page, 'Enter phone number', '03001234567');
  await press(page, 'Branch Timings');
  // A ticked topic isn't enough: the button is missing until there is a text as well.
  equal(await pressable(page, 'Send Message').count(), 0);
  await fill(page, 'Any more information you would like to add?', 'Closed on Mondays');
  await press(page, 'Send Message');
  await see(page, 'Help Now');
  const { outbox } = await server.state();
  const [mail] = outbox as unknown as { subject: string; text: string }[];
  // The subject joins the name typed in the form, the member's userId and the name of the place.
  equal(mail?.subject, '[UPDATE-REQUEST] Feedback received by Sara Khan new-member on The Brass Handi');
  match(mail?.text ?? '', /^Closed on Mondays<br \/><br \/><br \/>Improvement timings: true<br \/>/);
});

journey('the wish for notifications is kept by the device', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://user/preferences', newcomer);
  const wish = page.getByRole('switch', { name: 'Enable Notification' });
  await wish.and(page.locator(':checked')).waitFor();
  // A clear failure puts the switch back and says so. Without an answer, as in the second attempt,
  // the new choice stands without a message and outlasts the reload.
  await server.switches({ path: 'notification/savePreferences', mode: 'http500', times: 1 });
  await wish.click();
  await see(page, 'Your choice could not be saved.');
  await wish.and(page.locator(':checked')).waitFor();
  await server.switches({ path: 'notification/savePreferences', mode: 'lost', times: 1 });
  await wish.click();
  await wish.and(page.locator(':not(:checked)')).waitFor();
  equal(await text(page, 'Your choice could not be saved.').count(), 0);
  await page.reload();
  await wish.and(page.locator(':not(:checked)')).waitFor();
});
