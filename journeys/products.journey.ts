/*
 * Walks through what a visitor can do without signing in: look at products, ask for an advisor,
 * work out needs and tax, and send feedback. The journeys fill in the forms by their labels, then
 * compare the page, and often the bodies that the server has recorded, with what was typed.
 * Failures are set up with server.switches before the step that meets them; times limits how many
 * requests they hit, so one journey can go from a refusal to a success. Recorded requests pile up
 * during a journey, refused ones included, so their position in the list matters.
 */
import { deepEqual, equal, match, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { chooseFamily, startHome } from './support/app';
import { field, pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

/** What the app has sent to a path, in order. */
async function sent(server: Server, path: string) {
  const requests = (await server.state()).requests as { path: string; body?: Record<string, unknown> }[];
  // Keeps the order of arrival and counts refused requests too, so callers pick by position: after
  // one refusal, the successful request is at index 1. A request without a body becomes an empty
  // object.
  return requests.filter((one) => one.path === `/public${path}`).map(({ body }) => body ?? {});
}

/**
 * The number is typed with a hyphen on purpose: the requests are expected to carry 03001234567.
 */
async function fillContact(page: Page, name: string) {
  await fill(page, 'Name *', name);
  await fill(page, 'Email Address *', 'nadia@example.com');
  await fill(page, 'Mobile Number *', '0300-1234567');
}

async function pickBirthday(page: Page) {
  await press(page, 'Date of Birth *');
  // The form and the dialog both have a field with this label, so the search is limited to the
  // dialog.
  await page.getByRole('dialog').getByLabel('Date of Birth *').fill('1990-05-02');
  await press(page, 'Confirm');
}

journey('from the products tab into a plan and to an advisor for it', async ({ page, server }) => {
  await startHome(page);
  await press(page, 'Products');
  await pressable(page, 'Education Plans').dblclick(); // the second press chooses nothing from the list that opens
  await press(page, 'Bright Future');
  await see(page, 'University, whatever happens');
  await see(page, 'Product Features');
  // Starts listening before the press and is awaited after it; a listener set up later could miss
  // the new tab.
  const brochure = page.context().waitForEvent('page');
  await press(page, 'Download');
  match((await brochure).url(), /\/media\/ved\.pdf$/);

  await press(page, 'Send an Advisor');
  await fillContact(page, 'Nadia Baig');
  await pickBirthday(page);
  await fill(page, 'Enter City *', 'Quetta');
  // Refuses the first request alone. The second press of Submit then has to succeed with the form
  // as it was, without anything typed again.
  await server.switches({ path: '/public/contactus/sendadvisor', mode: 'no', times: 1 });
  await press(page, 'Submit');
  await see(page, 'Your request could not be confirmed.');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  const requests = await sent(server, '/contactus/sendadvisor');
  equal(requests.length, 2);
  deepEqual(requests[1], {
    plan: 'VED',
    planName: 'Bright Future',
    userName: 'Nadia Baig',
    dob: '1990-05-02',
    contactNo: '03001234567',
    userEmail: 'nadia@example.com',
    city: 'Quetta',
  });
  await press(page, 'Home');
  await see(page, /^Need advice on which/); // the tab from which the customer had set out
});

journey('the takaful family has products of its own, which a link finds', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page, 'takaful');
  await press(page, 'Products');
  await press(page, 'Protection Takaful');
  await see(page, 'Hifazat Cover');
  await press(page, 'Close');
  equal(await text(page, 'Marriage').count(), 0);
  await page.goto('/products/SIL');
  await see(page, 'Knowledge is a right');
  // The first journey reaches this plan from its own list, but for the takaful family the link has
  // to end in a message.
  await page.goto('/products/VED');
  await see(page, 'This product is not on offer.');
});

journey('products that were seen once show without the server', async ({ page, server }) => {
  await server.switches({ path: '/public/products', mode: 'http500', times: 1 });
  await openApp(page);
  await chooseFamily(page);
  await press(page, 'Products');
  await press(page, 'Try again');
  await pressable(page, 'Savings Plans').waitFor();
  // Without times the failure lasts. As goto also loads the app afresh, the list below can come
  // from nothing but what the device has kept.
  await server.switches({ path: '/public/products', mode: 'fail' });
  await page.goto('/products');
  await pressable(page, 'Savings Plans').waitFor();
});

journey('a family with children learns what education will cost', async ({ page, server }) => {
  await startHome(page);
  await press(page, 'Menu');
  await press(page, 'menu-needAnalysis');
  await press(page, 'Married with Kids');
  await press(page, 'Define Your Need');
  await press(page, 'Child Education Plan');
  await press(page, 'Next');
  await press(page, 'Next');
  await fillContact(page, 'Nadia Baig');
  await pressable(page, 'Back').last().click(); // a look back costs nothing that was typed

  const years = page.getByRole('slider', { name: 'After how many years?' });
  equal(await years.getAttribute('aria-valuetext'), '10 Years');
  await years.press('ArrowRight');
  await years.press('ArrowRight');
  equal(await years.getAttribute('aria-valuetext'), '12 Years');
  const fees = page.getByRole('slider', { name: /^Current fees per annum/ });
  // boundingBox gives null for an element that isn't visible, so this is checked before the drag
  // is worked out from it.
  const box = await fees.boundingBox();
  ok(box);
  // Drags from near the left end to the middle, which makes the fees 550,000. The moves in between
  // let the slider follow the pointer as it would a hand.
  await page.mouse.move(box.x + 9, box.y + box.height / 2);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2, { steps: 5 });
  await page.mouse.up();
  await see(page, '550,000');

  await press(page, 'Next');
  equal(await field(page, 'Name *').inputValue(), 'Nadia Baig');
  await pickBirthday(page);
  await press(page, 'Gender *');
  await press(page, 'Female');
  await fill(page, 'Enter City *', 'Quetta');
  // Used up in this order: the first request gets no answer and shows the app's own message, the
  // second is refused with the server's words, and the third goes through.
  await server.switches(
    { path: '/public/needanalysis', mode: 'lost', times: 1 },
    { path: '/public/needanalysis', mode: 'no', times: 1, message: 'We have no such plan there.' },
  );
  await press(page, 'Result');
  await see(page, 'We could not work out your result. Please try again.');
  await fill(page, 'Enter City *', 'Karachi');
  await press(page, 'Result');
  await see(page, 'We have no such plan there.');
  await page.evaluate(() => window.history.back()); // one step, as the page's own Back
  // Going back from here puts the sliders at their starting values, 100,000 and 10 years, while
  // the city that was typed stays. The last of the three requests below shows both.
  await see(page, '100,000');
  await press(page, 'Next');
  await press(page, 'Result');
  await see(page, 'Dear Nadia Baig,');
  await see(page, /^PKR [\d,]+ \/ Annually$/);
  deepEqual(
    (await sent(server, '/needanalysis')).map(({ amount, year, rcity }) => [amount, year, rcity]),
    [
      [550_000, 12, 'Quetta'],
      [550_000, 12, 'Karachi'],
      [100_000, 10, 'Karachi'],
    ],
  );

  await press(page, 'Send an Advisor');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  // The form was sent without typing, so the contact details came over from the analysis. The plan
  // is named by its code, with no planName.
  const [request] = await sent(server, '/contactus/sendadvisor');
  deepEqual([request?.plan, request?.planName], ['EP', undefined]);

  await pressable(page, 'Menu').waitFor(); // the app returns home by itself
  await press(page, 'Products');
  await press(page, 'Send an Advisor');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  // Skips the request for the education plan, which is still first in the list. The plan must not
  // cling to a request made from the products tab.
  const [, general] = await sent(server, '/contactus/sendadvisor');
  deepEqual([general?.plan, general?.planName], [undefined, undefined], 'a general request is for no plan');
});

journey('a swipe back through the categories stays with them', async ({ page, context }) => {
  await startHome(page);
  await press(page, 'Products');
  await see(page, 'Savings Plans');
  await page.waitForTimeout(600); // the tab comes to rest
  // Sends raw touch events through the browser's DevTools protocol, because the mouse would not
  // make a swipe. The list of points must be empty when the finger lifts.
  const finger = await context.newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 300 }] });
  // Each stroke covers 270 pixels in ten moves. The first goes from 330 to 60 and turns to the
  // next category, the second comes back, and the third swipes once more at the first category,
  // where it must not leave the list.
  for (const [from, way] of [
    [330, -27],
    [60, 27],
    [60, 27],
  ] as const) {
    await touch('touchStart', from);
    for (let step = 1; step <= 10; step++) await touch('touchMove', from + step * way);
    await touch('touchEnd');
    await page.waitForTimeout(900);
  }
  const first = await text(page, 'Savings Plans').boundingBox();
  ok(first && first.x > 0 && first.x < 100, 'the first category is in view');
});

journey('the tax that a premium saves, for salaried and other income', async ({ page, server }) => {
  await startHome(page);
  await press(page, 'Menu');
  await press(page, 'menu-taxSaving');
  await press(page, 'Salaried');
  await fill(page, 'Monthly Income', '250,000');
  // The premium is still empty, and the result needs both values.
  equal(await pressable(page, 'Result').isEnabled(), false);
  await fill(page, 'Annual Insurance Premium', '300,000');
  // A refusal and a failed request have different messages, so each is met once, in this order,
  // before the real answer.
  await server.switches(
    { path: '/public/taxcalculator', mode: 'no', times: 1 },
    { path: '/public/taxcalculator', mode: 'fail', times: 1 },
  );
  await press(page, 'Result');
  await see(page, 'Please Enter Correct Values!');
  await press(page, 'Result');
  await see(page, 'Something went wrong! try again later');
  await press(page, 'Result');
  await see(page, 'Total Tax Credit');
  await see(page, '30,000'); // a tenth, for 300,000 tax on an income of 3 million
  equal(await text(page, 'Annual Income').count(), 0);

  await press(page, 'Back');
  equal(await field(page, 'Monthly Income').inputValue(), '250,000');
  // The rate stays at a tenth, as the income is unchanged: 250,000 a month is 3 million a year,
  // and 100,000 of premium now saves 10,000.
  await fill(page, 'Annual Insurance Premium', '100000');
  await press(page, 'Result');
  await see(page, '10,000');
  await press(page, 'Important Details');
  await see(page, /resident in Pakistan/);
  await press(page, 'OK');
  await seeNot(page, /resident in Pakistan/);
  await press(page, 'Home');

  await page.goto('/tax-calculator/statement'); // nothing was worked out here
  await press(page, 'Non Salaried');
  await fill(page, 'Annual Income', '2000000');
  await fill(page, 'Annual Insurance Premium', '200000');
  await press(page, 'Result');
  // The percentage is rounded for display, the credit isn't: 23,500 of 200,000 is 11.75%, while a
  // full 12% would give 24,000.
  await see(page, '12%');
  await see(page, '23,500');
});

journey('feedback that failed says so until it was sent', async ({ page, server }) => {
  await startHome(page);
  await press(page, 'Contact Us');
  await press(page, 'Email Us');
  await fillContact(page, 'Nadia Baig');
  await fill(page, 'Feedback *', 'The app is quick.\nThank you!');
  await server.switches({ path: '/public/contactus/feedback', mode: 'no', times: 1 });
  await press(page, 'Submit');
  await see(page, 'Feedback form failed. Please try again later');
  await press(page, 'Back');
  await press(page, 'Email Us');
  // The failure outlives leaving the form, so that a customer who comes back doesn't take the
  // feedback for sent.
  await see(page, 'Feedback form failed. Please try again later');
  await fill(page, 'Feedback *', 'The app is quick.\nThank you!');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  const [, request] = await sent(server, '/contactus/feedback');
  deepEqual(request, {
    userEmail: 'nadia@example.com',
    contactNo: '03001234567',
    userName: 'Nadia Baig',
    feedback: 'The app is quick.\nThank you!',
  });

  await page.goBack(); // not to the form that was sent
  await press(page, 'Email Us');
  const name = field(page, 'Name *');
  // Waits until the name has the focus, a sign that the fresh form is ready. The contact details
  // are kept for the next feedback, the text that was sent is not.
  await name.and(page.locator(':focus')).waitFor();
  deepEqual([await name.inputValue(), await field(page, 'Feedback *').inputValue()], ['Nadia Baig', '']);

  // With the form as the first page there is no earlier page of the app to return to, yet Home has
  // to work, and the form must open again instead of the thanks.
  await openApp(page, '/feedback'); // the app starts there
  await fill(page, 'Feedback *', 'It also starts quickly.');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  await press(page, 'Home');
  await press(page, 'Contact Us');
  await press(page, 'Email Us');
  await field(page, 'Feedback *').waitFor();
});
