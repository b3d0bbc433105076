/*
 * Drives the rewards and the instalment catalogue in a browser and checks both what the customer
 * sees and what the server was sent. A journey tells the server through `switches` how to treat
 * coming requests, acts by the labels on the page, and then reads the recorded requests back with
 * `bodies`. A switch has to be set before the step that sends its request, and the requests are
 * read after the page has shown an outcome, or the counts would depend on timing.
 */
import { deepEqual, equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { member, openDealsAt } from './support/deals';
import { field, pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

/**
 * `type` stands after the spread so that it wins over a type that `member` may carry.
 */
const openRewards = (page: Page) => openDealsAt(page, '/', { ...member, type: 'rewards' });
const openInstalments = (page: Page) => openDealsAt(page, '/', { ...member, type: 'instalment' });

/**
 * Gives what was recorded up to this call, in the server's order. Refused and unanswered requests
 * count as well, so a journey with one refusal and one success expects two bodies.
 */
async function bodies(server: Server, name: string) {
  const { requests } = await server.state();
  return requests.filter((one) => one.name === name).map(({ body }) => body as Record<string, unknown>);
}

journey('both catalogues open from the sandbox', async ({ page }) => {
  for (const [link, sight] of [
    ['Rewards catalogue', 'Featured Products'],
    ['Instalment catalogue', 'See All Products'],
  ] as const) {
    // Each round starts at the sandbox page again, because pressing the link has led away from it.
    await openApp(page, '/sandbox');
    await press(page, link);
    await see(page, sight);
  }
});

journey('what points buy: a category, the fewest points first, then one card’s products', async ({ page, server }) => {
  await openRewards(page);
  await press(page, 'Kitchen');
  // `and` asks for both conditions on the same element: the one labelled Kitchen must itself be
  // the selected one, not merely be on the page.
  await pressable(page, 'Kitchen').and(page.locator('[aria-selected=true]')).waitFor();
  await press(page, 'Trending');
  await press(page, 'Min');
  await press(page, 'Apply Filter');
  await see(page, 'Min');
  await press(page, 'Filters');
  await press(page, 'Marvi Platinum');
  await press(page, 'Apply Filter');
  await press(page, 'Filter Products');
  await press(page, 'Remove Marvi Platinum');
  await press(page, 'Apply Filter');
  // Waiting for this button lets the removal of the card take effect before the requests are read.
  await pressable(page, 'Filters').waitFor();
  // Lists asked for outside category 1 are dropped, so only the choices made within it are
  // compared.
  const asked = (await bodies(server, 'rewards/products')).filter(({ categoryId }) => categoryId === 1);
  // Order matters here: the category opens as trending, Min turns that into points ascending, and
  // the card adds [9]. Taking the card off again adds no fourth entry to the expected list.
  deepEqual(
    asked.map(({ sortBy, sortOrder, cardIds }) => [sortBy, sortOrder, cardIds]),
    [
      ['trending', 'asc', null],
      ['points', 'asc', null],
      ['points', 'asc', [9]],
    ],
  );
});

/**
 * The field has to be clicked first, since the card names are pressed in the list that it opens.
 * Calling this again replaces the earlier choice, which the journey with the refused card relies
 * on.
 */
async function chooseCard(page: Page, name: string): Promise<void> {
  await field(page, 'Search Cards').click();
  await press(page, name);
}

/**
 * Leaves the form filled but not sent, so that a journey can set its own conditions for Submit.
 * The default card is the one that arrives as `cardId` 8.
 */
async function fillRedemption(page: Page, card = 'Marvi Debit'): Promise<void> {
  await fill(page, 'Enter name', 'Sana Malik');
  await fill(page, 'Enter email', 'sana@example.com');
  await fill(page, 'Enter contact number', '03001234567');
  await chooseCard(page, card);
}

journey('points are redeemed once, after a refusal; the sent form doesn’t come back', async ({ page, server }) => {
  const cards = [{ id: 99, name: 'Marvi Classic' }]; // which the bank gives up before the request arrives
  // Only the first loading of the cards gets this answer. A later loading brings the server's own
  // list, which is where Marvi Debit comes from after the refusal.
  await server.switches({ path: 'rewards/cards', mode: 'answer', answer: { data: { cards } }, times: 1 });
  await openRewards(page);
  await press(page, 'Kitchen');
  await text(page, 'Kelvi Swift Kettle').click();
  await press(page, 'Apply');
  await fillRedemption(page, 'Marvi Classic');
  await press(page, 'Submit');
  await see(page, 'Error while submitting form');
  // The name, email and number aren't entered again: they must outlive the refusal, as the
  // comparison of the second body shows.
  await chooseCard(page, 'Marvi Debit');
  // Two quick clicks must make a single request. With the refused one before it that gives two
  // bodies; a third would mean that the points were redeemed twice.
  await pressable(page, 'Submit').dblclick();
  await see(page, 'Your request has been sent.');
  await pressable(page, 'Kitchen').and(page.locator('[aria-selected=true]')).waitFor();
  // Back must lead to the catalogue and not to the form that was just sent.
  await press(page, 'Back');
  await see(page, 'Featured Products');
  const sent = await bodies(server, 'rewards/redeem');
  equal(sent.length, 2);
  deepEqual(sent[1], {
    ...{ name: 'Sana Malik', email: 'sana@example.com', phone: '03001234567' },
    ...{ cardId: 8, productIds: [7001] },
  });
});

journey('a redemption without an answer is sent again only when the customer says so', async ({ page, server }) => {
  // The request is recorded although the page gets no answer, so the count is already 1 when the
  // customer is told that the outcome is unknown.
  await server.switches({ path: 'rewards/redeem', mode: 'lost', times: 1 });
  await openRewards(page);
  await text(page, 'Noorsa Cabin Case').click();
  await press(page, 'Apply');
  await fillRedemption(page);
  await press(page, 'Submit');
  await see(page, 'No answer came, so we can’t tell whether your request has arrived.');
  await press(page, 'Back');
  await press(page, 'Apply');
  // The form is opened and filled anew, yet Submit still asks before sending. The doubt about the
  // first request therefore has to outlive the form in which it arose.
  await fillRedemption(page);
  await press(page, 'Submit');
  await press(page, 'Cancel');
  // Cancel must send nothing: the one request is still the unanswered one. Only Send Again raises
  // the count to 2.
  equal((await bodies(server, 'rewards/redeem')).length, 1);
  await press(page, 'Submit');
  await press(page, 'Send Again');
  await seeNot(page, 'Redeem Points');
  equal((await bodies(server, 'rewards/redeem')).length, 2);
});

journey('a phone in instalments: found by a search and filters, applied for with its plan', async (tools) => {
  const { page, server } = tools;
  await server.switches({ path: 'instalments/apply', mode: 'http400', times: 1 });
  await openInstalments(page);
  await press(page, 'Search');
  await fill(page, 'Search for product here', 'phone');
  await field(page, 'Search for product here').press('Enter');
  await see(page, 'Tabaan Lite');
  await press(page, 'Trending');
  await press(page, 'Dovrin Gold Credit');
  await press(page, 'Tabaan');
  await press(page, 'Apply Filter');
  // The absence of this phone shows that the filters have taken effect, so the next click doesn't
  // land in the old list.
  await seeNot(page, 'Indigo Works Mira 5');
  await text(page, 'Tabaan Two').click();
  await see(page, 'Plans');
  // Playwright refuses to click a locator that matches several elements, and this term may stand
  // on the page more than once.
  await text(page, '12 Months').first().click();
  await pressable(page, 'Dovrin Classic Debit').waitFor();
  await fill(page, 'Your Good Name:', 'Sana Malik');
  await fill(page, 'Your Email Address:', 'sana@example.com');
  await fill(page, 'Your Contact Number:', '03001234567');
  await fill(page, 'Your CNIC Number:', '4210100000089');
  await press(page, 'Send Application');
  await see(page, 'Your application could not be sent. Please try again.');
  // Nothing is filled in between the two presses, so what was written has to survive the refusal.
  await press(page, 'Send Application');
  await see(page, 'Plans');
  const sent = await bodies(server, 'instalments/apply');
  equal(sent.length, 2);
  // The number entered as 03001234567 is sent here as 0300-1234567, unlike in a redemption, where
  // the digits go out as they were typed. The CNIC stays without hyphens.
  deepEqual(sent[1]?.user, {
    ...{ name: 'Sana Malik', email: 'sana@example.com', phone: '0300-1234567', cnic: '4210100000089' },
  });
});

journey('after a refusal the form shows today’s cards and plans, and what is gone can’t be sent', async (tools) => {
  const { page, server } = tools;
  // The plan comes under `cardId` -1 and is still offered for card 99, as the first pair sent,
  // [99, 10], shows.
  const plans = [{ id: 1, months: 10, interest: 0, monthlyPayment: 4000 }];
  const cards = [{ id: 99, name: 'Dovrin Classic' }];
  // Each switch serves one loading. The lists loaded after the refusal are then the server's own,
  // without card 99 and without the plan of 10 months.
  await server.switches(
    { path: 'instalments/plans', mode: 'answer', answer: { data: [{ cardId: -1, plans }] }, times: 1 },
    { path: 'instalments/cards', mode: 'answer', answer: { data: { cards } }, times: 1 },
  );
  await openInstalments(page);
  await press(page, 'See All Products');
  await text(page, 'Luma Vista 55').click();
  await press(page, 'Apply Now');
  await press(page, 'Dovrin Classic');
  await text(page, '10 Months').click();
  await fill(page, 'Your Good Name:', 'Sana Malik');
  await fill(page, 'Your Email Address:', 'sana@example.com');
  await fill(page, 'Your Contact Number:', '03001234567');
  await fill(page, 'Your CNIC Number:', '4210100000089');
  await press(page, 'Send Application');
  await see(page, 'Your application could not be sent. Please try again.');
  // The chosen card and plan are gone by now, so there must be nothing to send until both are
  // chosen again.
  await pressable(page, 'Send Application').waitFor({ state: 'hidden' });
  await press(page, 'Dovrin Gold Credit');
  await text(page, '12 Months').click();
  // `count` looks once and doesn't wait. It means something here because the new plans are known
  // to be on the page already.
  equal(await text(page, '10 Months').count(), 0);
  await press(page, 'Send Application');
  await see(page, 'Your message was sent');
  deepEqual(
    (await bodies(server, 'instalments/apply')).map(({ cardId, tenure }) => [cardId, tenure]),
    [
      [99, 10],
      [6, 12],
    ],
  );
});

journey('a card without plans for a product says so', async ({ page }) => {
  await openInstalments(page);
  await press(page, 'See All Products');
  await press(page, 'Kitchen');
  await text(page, 'Kelvi Polar 340 Fridge').click();
  await press(page, 'Apply Now');
  await press(page, 'Dovrin Signature');
  await see(page, 'There are no plans for this card. Please choose another one.');
  await fill(page, 'Your Good Name:', 'Sana Malik');
  await fill(page, 'Your Email Address:', 'sana@example.com');
  await fill(page, 'Your Contact Number:', '03001234567');
  await fill(page, 'Your CNIC Number:', '4210100000089');
  // All the text fields are filled, so the missing plan is the only thing left that can hold the
  // button back.
  equal(await pressable(page, 'Send Application').count(), 0);
  await press(page, 'Dovrin Gold Credit');
  await text(page, '12 Months').click();
  await pressable(page, 'Send Application').waitFor();
});

journey('nobody applies with a card that isn’t shown', async ({ page, server }) => {
  // Both failures are used up before Try Again, since pressing it once is enough to bring the
  // cards.
  await server.switches({ path: 'instalments/cards', mode: 'http500', times: 2 });
  await openInstalments(page);
  await press(page, 'See All Products');
  await text(page, 'Indigo Works Mira 5').first().click();
  await text(page, '6 Months').first().click();
  await see(page, 'The cards could not be loaded.');
  await fill(page, 'Your Good Name:', 'Sana Malik');
  await fill(page, 'Your Email Address:', 'sana@example.com');
  await fill(page, 'Your Contact Number:', '03001234567');
  await fill(page, 'Your CNIC Number:', '4210100000089');
  // A plan is chosen and the fields are filled, but without a visible card there must be no button
  // to send with.
  equal(await pressable(page, 'Send Application').count(), 0);
  await press(page, 'Try Again');
  await pressable(page, 'Send Application').waitFor();
});

journey('the same search again, after its chip was taken off', async ({ page }) => {
  // Both rounds check a hit and a miss: the missing phone shows that the list was really narrowed
  // and not just left as it was.
  const search = async () => {
    await press(page, 'Search');
    await fill(page, 'Search for product here', 'fridge');
    await field(page, 'Search for product here').press('Enter');
    await see(page, 'Kelvi Polar Mini');
    await seeNot(page, 'Tabaan Lite');
  };
  await openInstalments(page);
  await press(page, 'See All Products');
  await search();
  await press(page, 'Remove Searching:fridge');
  // The full list must be back before the second search; otherwise the old result could pass for
  // the new one.
  await see(page, 'Indigo Works Mira 5');
  await search();
});

journey('a first page that failed is asked for again', async ({ page, server }) => {
  await server.switches({ path: 'instalments/products', mode: 'http500', times: 1 });
  await openInstalments(page);
  await press(page, 'See All Products');
  await see(page, 'Seems like something went wrong, please try again');
  await press(page, 'Try Again');
  await see(page, 'Indigo Works Mira 5');
});
