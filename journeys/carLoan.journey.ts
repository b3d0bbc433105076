/*
 * Takes a car loan from the first question to the application the server receives, including
 * refusals, lost or late answers, and offers or terms that change on the way. A journey opens a
 * car, chooses financing and insurance, answers the questions on income, adjusts the plan, then
 * reviews and confirms it; the helpers cover the stretches that repeat. Terms that are out of date
 * are staged with switches that hold for one request: the app builds its plan on that answer, and
 * what it asks for later brings the usual one. The applications are then compared in the order
 * they were sent.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { variants } from '../sandbox/deals/carFinance/catalogue';
import { insurancePlans, products, terms } from '../sandbox/deals/data/financing';
import { answerWithIncome, chooseFinancing, openCars, typeValue } from './support/cars';
import { pressable, text } from './support/find';
import { fill, journey, press, see, seeNot, type Tools } from './support/journey';

const NEW_CAR = 'brisko://car/101/1012'; // for 3,000,000 rupees
/**
 * Lists the loan applications that reached the server, the refused and the unanswered ones
 * included, so its length tells how often the app really sent something.
 */
const sent = async ({ server }: Pick<Tools, 'server'>) =>
  (await server.state()).requests
    .filter(({ name }) => name === 'cars/apply')
    .map(({ body }) => (body as { loanApplication: Record<string, unknown> }).loanApplication);

/** From the plan that has been made to the button that sends it. */
async function reviewApplication(page: Page) {
  await press(page, 'This looks good');
  // Part of a name is enough for the search, and the city has to be chosen before its branches can
  // be.
  await fill(page, 'Search your city', 'laho');
  await press(page, 'Lahore');
  await press(page, 'Gulberg');
  await press(page, 'Next');
  await see(page, 'Review Request');
}

/**
 * Ends on the plan for a loan of 5 years, with its figures still open to change. It needs car
 * finance to be opened already, and waits for its first page so that the deep link meets an app
 * that has started.
 */
async function planNewCar({ page, deepLink }: Pick<Tools, 'page' | 'deepLink'>) {
  await see(page, 'I want a new car');
  await deepLink(NEW_CAR);
  await press(page, 'Start Payment Plan');
  await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
  await answerWithIncome(page, 200_000);
  await typeValue(page, 'Loan period', 5);
  await press(page, 'Next'); // at once: what was typed counts all the same
}

journey('a new car, its plan, the application with the same figures, and its way', async ({ page, ...tools }) => {
  await openCars(page);
  await planNewCar({ page, ...tools });
  // On 3,000,000 a deposit of 33.33% is 1,000,000, which leaves a loan of 2,000,000.
  await see(page, /Customer Deposit -\W+33\.33%/);
  // At 5 years the installment is a fortieth of the loan, as with 50,000 for 2,000,000. Typing
  // 39,175 therefore brings the loan to 39,175 × 40 = 1,567,000 and raises the deposit to
  // 1,433,000, which is 47.77% of the price. The insurance of 60,000 is 2% of the price.
  await typeValue(page, 'Monthly Installment', 39175);
  await press(page, 'Review');
  for (const figure of [
    'PKR 1,567,000',
    '5 Year(s)',
    'PKR 1,500,000',
    'PKR 1,433,000 (47.77%)',
    'PKR 60,000',
    'PKR 39,175',
  ])
    await see(page, figure);
  await reviewApplication(page);
  await see(page, 'PKR 39,175');
  // Two quick presses must send one application; the list of others below has to be empty.
  await pressable(page, 'Confirm').dblclick();
  await see(page, 'We have successfully received your request');
  const [application, ...others] = await sent(tools);
  deepEqual(others, []);
  // The customerDeposit that is sent is the 1,500,000 of the review, not the 1,433,000 that is
  // paid towards the car itself.
  const { carCompleteName, carPrice, tenure, customerDeposit, monthlyInstallment, branch } = application ?? {};
  deepEqual(
    { carCompleteName, carPrice, tenure, customerDeposit, monthlyInstallment, branch },
    {
      carCompleteName: 'Orvane Lume 1.2 Comfort',
      carPrice: 3_000_000,
      tenure: 5,
      customerDeposit: 1_500_000,
      monthlyInstallment: 39_175,
      branch: 'Gulberg',
    },
  );

  const { requests } = await tools.server.state();
  const places = requests.find(({ name }) => name === 'locator/cities');
  deepEqual(places?.body, { limit: '1000', offset: '0', language: 'en', country: 'Pakistan' });

  // After a fresh start the application is found again with the installment that was typed, not
  // with the 50,000 first proposed.
  await openCars(page);
  await press(page, 'Track Your Applications');
  await text(page, 'View Details').click();
  await see(page, 'PKR 39,175');
});

journey('an application that was refused, then one without an answer, is never sent by itself', async (tools) => {
  const { page, server } = tools;
  await openCars(page);
  await planNewCar(tools);
  await press(page, 'Review');
  await reviewApplication(page);
  // A refusal is a clear answer, so the customer may confirm again without being asked anything.
  await server.switches({ path: 'cars/apply', mode: 'answer', status: 409, answer: {}, times: 1 });
  await press(page, 'Confirm');
  await see(page, /was not taken/);

  // Here the request arrives but its answer does not, so the app cannot know the outcome. The next
  // Confirm must ask before it sends, and Cancel leaves the count at two.
  await server.switches({ path: 'cars/apply', mode: 'lost', times: 1 });
  await press(page, 'Confirm');
  await see(page, /can’t tell whether/);
  await press(page, 'Confirm');
  await see(page, /would be a second one/);
  await press(page, 'Cancel');
  equal((await sent(tools)).length, 2);
  await press(page, 'Track Your Applications');
  await see(page, 'View Details'); // the application without an answer had arrived
});

journey('a plan by terms that have changed is refused, then shown by today’s and taken', async (tools) => {
  const { page, server } = tools;
  // The later spread wins, so these are the usual terms with a lower rate and a larger loan. The
  // formula is a plain number here, equal to maxLoanAmount.
  const configuration = {
    ...{ id: 1, name: 'Conventional Financing', ...terms },
    ...{ interestRate: 8, maxLoanAmount: 2_400_000, maxEligibleLoanFormula: '2400000' },
  };
  const insurance = [{ id: 11, name: 'Kohsar General Insurance', insuranceRate: 3 }];
  // Both are set before the app opens, so that the plan is made with them. After the refusal the
  // app asks again and gets the usual terms.
  await server.switches(
    { path: 'cars/configuration', mode: 'answer', answer: { configuration }, times: 1 },
    { path: 'cars/insurance', mode: 'answer', answer: insurance, times: 1 },
  );
  await openCars(page);
  await planNewCar(tools);
  await press(page, 'Review');
  await reviewApplication(page);
  // The loan is the full 2,400,000: over 60 months that is 40,000 a month, and 8% a year adds
  // 192,000 / 12 = 16,000.
  await see(page, 'PKR 56,000');
  await press(page, 'Confirm');
  await see(page, /was not taken/);
  await see(page, 'PKR 50,000'); // the deposit is larger, since so large a loan is no longer given
  // The refusal has to stay in view beside the new figures, or the customer would confirm a
  // changed plan without knowing why.
  await see(page, /was not taken/);
  await press(page, 'Confirm');
  await see(page, 'We have successfully received your request');
  deepEqual(
    (await sent(tools)).map(({ monthlyInstallment, insuranceRate }) => [monthlyInstallment, insuranceRate]),
    [
      [56_000, 3],
      [50_000, 2],
    ],
  );
});

journey('a used car’s loan for longer than the bank gives any more is taken with the longest period', async (tools) => {
  const { page, server, deepLink } = tools;
  // Nine years hold for the first request; the answer after that allows seven.
  const configuration = { id: 1, name: 'Conventional Financing', ...terms, maxTenure: 9 };
  await server.switches({ path: 'cars/configuration', mode: 'answer', answer: { configuration }, times: 1 });
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink('brisko://used-car-details');
  await fill(page, 'Name of your car', 'Orvane Lume 1.0');
  await text(page, 'Orvane Lume 1.0').click();
  await fill(page, 'Year of manufacture', String(new Date().getFullYear() - 1));
  await fill(page, 'This car costs', '2000000');
  await press(page, 'Next');
  await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
  await answerWithIncome(page, 200_000);
  await typeValue(page, 'Loan period', 9);
  await press(page, 'Next');
  await press(page, 'Review');
  await reviewApplication(page);
  await see(page, '9 Years');
  await press(page, 'Confirm');
  await see(page, /was not taken/);
  // The period is cut to the longest one still given, and the customer confirms it without going
  // through the questions again.
  await see(page, '7 Years');
  await press(page, 'Confirm');
  await see(page, 'We have successfully received your request');
  deepEqual(
    (await sent(tools)).map(({ tenure }) => tenure),
    [9, 7],
  );
});

journey('an application answered late leaves the next one alone', async (tools) => {
  const { page, server, deepLink } = tools;
  await openCars(page);
  await planNewCar(tools);
  await press(page, 'Review');
  await reviewApplication(page);
  // The delay has to outlast the steps up to the second car's insurance, so that the answer to the
  // first application falls among the questions for the second.
  await server.switches({ path: 'cars/apply', mode: 'slow', ms: 8000, times: 1 });
  await press(page, 'Confirm');
  await press(page, 'Back');
  await deepLink('brisko://car/102/1022');
  await press(page, 'Start Payment Plan');
  await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
  await see(page, 'Your request has arrived.');
  await press(page, 'OK');
  // The late success must not clear the second car's answers or close its questions: they go on to
  // a plan that can be reviewed.
  await answerWithIncome(page, 200_000);
  await press(page, 'Next');
  await see(page, 'Loan Terms');
  await press(page, 'Review');
  await see(page, 'This looks good');
});

journey('the host takes the application of its own customer', async (tools) => {
  const { page } = tools;
  // With this setting the application is handed to the host, which shows the message it was given,
  // and the server must receive none.
  await openCars(page, { leadGenerationMethod: 'EXIT', navigationExitType: 'CARS' });
  await planNewCar(tools);
  await press(page, 'Review');
  await reviewApplication(page);
  await press(page, 'Confirm');
  await see(page, /LEAD_GENERATION/);
  // innerText is read once, so it follows the wait for the message.
  match(await page.locator('body').innerText(), /CARS/);
  deepEqual(await sent(tools), []);
});

journey('who is refused calculates anew, and answers what the bank still asks', async (tools) => {
  const { page, deepLink } = tools;
  // Without a customer from the host the app has to ask for name, CNIC and contact details itself,
  // which the second half of this journey fills in.
  await openCars(page, { user: undefined });
  await press(page, 'I want a used car');
  await fill(page, 'Name of your car', 'old horse');
  await press(page, 'Other');
  // Choosing Other opens a second field with the same name, and the last one is meant.
  await page.getByRole('textbox', { name: 'Name of your car' }).last().fill('Old Horse 1.3');
  await fill(page, 'Year of manufacture', String(new Date().getFullYear() - 2));
  await fill(page, 'This car costs', '1500000');
  await press(page, 'Next');
  await chooseFinancing(page, 'Islamic Financing', 'Amanat Car Takaful');
  await answerWithIncome(page, 66_000);
  await see(page, 'Sorry');
  // The questions may have a Yes of their own, so the button is looked for inside the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Yes' }).click();
  await answerWithIncome(page, 77_000);

  await fill(page, 'How much have you saved?', '400000');
  await press(page, 'Next');
  await press(page, '1300 cc');
  await see(page, 'Prepare Payment Plan');
  // Back goes through the questions one at a time and keeps what was answered: the savings are not
  // typed again before Next, while the engine can be changed from 1300 to 1000 cc.
  await press(page, 'Back');
  await see(page, 'How large is the engine?');
  await press(page, 'Back');
  await see(page, 'How much have you saved?');
  await press(page, 'Next');
  await press(page, '1000 cc');
  await see(page, 'Old Horse 1.3');
  await press(page, 'Next');
  await see(page, 'Loan Terms');

  await deepLink(NEW_CAR);
  await press(page, 'Start Payment Plan');
  await chooseFinancing(page, 'Conventional Financing', 'Safe Road Comprehensive');
  await answerWithIncome(page, 90_000);
  await press(page, 'Next');
  await press(page, 'Review');
  await press(page, 'This looks good');
  await press(page, 'Next');
  await see(page, 'Name is required.');
  // An empty email passes, since the field is not required; a missing name does not.
  await seeNot(page, 'Email is invalid.');
  await fill(page, 'Your Name*', 'Bilal Khan');
  await fill(page, 'Your CNIC*', '4220112345673');
  await fill(page, 'Your Phone Number*', '+92 321 1234567');
  await fill(page, 'Your Email', 'bilal@shop.online');
  await press(page, 'Next');
  await press(page, 'Karachi');
  await press(page, 'Clifton');
  await press(page, 'Next');
  await press(page, 'Confirm');
  await see(page, 'We have successfully received your request');
  // The used car's plan was left before it was confirmed, so the first application sent is the one
  // for the new car.
  const [application] = await sent(tools);
  match(String(application?.carCompleteName), /^Orvane Lume/);
  // The spaces typed in the number are taken out before it is sent.
  equal(application?.userContactNo, '+923211234567');
  equal(application?.userEmail, 'bilal@shop.online');
});

journey('a failed check is tried again only with the answers that stand', async ({ page, server, deepLink }) => {
  // Gives the card limit of each check in the order they were sent, which tells apart a check that
  // was repeated from one made with new answers.
  const limits = async () =>
    (await server.state()).requests
      .filter(({ name }) => name === 'cars/eligibility')
      .map(({ body }) => (body as { creditCardLimit: number }).creditCardLimit);
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink(NEW_CAR);
  await press(page, 'Start Payment Plan');
  await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
  await server.switches({ path: 'cars/eligibility', mode: 'http500', times: 1 });
  await answerWithIncome(page, 200_000);
  await pressable(page, 'Try Again').waitFor();
  // A changed answer makes the failed check out of date, so its Try Again has to go; otherwise it
  // would repeat a check with answers that no longer stand.
  await press(page, 'Yes');
  await pressable(page, 'Try Again').waitFor({ state: 'hidden' });

  await fill(page, 'Your total credit card limit', '5000000');
  // Slow enough that the limit can be changed while the check is still under way. The late refusal
  // for 5,000,000 must not replace the result for 100,000.
  await server.switches({ path: 'cars/eligibility', mode: 'slow', ms: 1500, times: 1 });
  await press(page, 'Next');
  await fill(page, 'Your total credit card limit', '100000'); // the check under way would bring a refusal
  await press(page, 'Next');
  await see(page, 'Prepare Payment Plan');
  // One check for each set of answers: the failed one, with 0, was not sent a second time.
  deepEqual(await limits(), [0, 5_000_000, 100_000]);
});

journey('a car cheaper than the largest loan finds its plan', async ({ page, server }) => {
  const answer = { isEligible: true, minTenure: 1, maxTenure: 7 };
  // No limit of times is given, so every check in this journey gets this answer, which names
  // periods but no largest loan.
  await server.switches({ path: 'cars/eligibility', mode: 'answer', answer });
  await openCars(page);
  await press(page, 'I want a used car');
  await fill(page, 'Name of your car', 'sella');
  await press(page, 'Orvane Sella GT');
  await fill(page, 'Year of manufacture', String(new Date().getFullYear() - 2));
  // Urdu digits with separators and decimals, to be read as 500,000.
  await fill(page, 'This car costs', '۵۰۰,۰۰۰.۰۰');
  await press(page, 'Next');
  await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
  await answerWithIncome(page, 200_000);
  await press(page, 'Next');
  // The price lies below the largest loan, so the loan does not set the deposit; it stays at 20%,
  // here 100,000.
  await see(page, /Customer Deposit -\W+20%/);
  await press(page, 'Review');
  await reviewApplication(page);
  await press(page, 'Confirm');
  await see(page, 'We have successfully received your request');
});

journey('questions about another car lead back to that car', async ({ page, deepLink }) => {
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink('brisko://car/102/1022');
  await press(page, 'Start Payment Plan');
  await see(page, 'Conventional Financing');
  // The questions about the first car are left open. Back from the second car's questions has to
  // end at the second car, not at the one opened before.
  await deepLink(NEW_CAR);
  await see(page, 'Orvane Lume 1.2 Comfort');
  await press(page, 'Start Payment Plan');
  await press(page, 'Conventional Financing');
  await see(page, 'Kohsar General Insurance');
  await press(page, 'Back');
  await see(page, 'Conventional Financing');
  await press(page, 'Back');
  await see(page, 'Orvane Lume 1.2 Comfort');
});

journey('a budget leads to cars', async ({ page, deepLink }) => {
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink('brisko://recommend/budget');
  await answerWithIncome(page, 200_000);
  await fill(page, 'Down Payment', '1500000');
  await press(page, 'Next');
  await see(page, 'PKR 1,855,883');
  await typeValue(page, 'Loan period', 5);
  await typeValue(page, 'Monthly Installment', 50000);
  await press(page, 'Recommend Cars');
  await see(page, 'Orvane Lume 1.2 Start');
  await fill(page, 'Search a car', 'none like this');
  await see(page, /None of these cars/); // the budget pays for cars, but for none of this name
  await fill(page, 'Search a car', 'lume');
  await see(page, 'Orvane Lume 1.2 Start');
});

journey('who has chosen what the bank no longer offers is told so, and chooses anew', async (tools) => {
  const { page, server, deepLink } = tools;
  // A copy of a real product under another id and name. It is in the first list the app gets, but
  // the server does not know it when the terms are asked for.
  const easy = { ...products[0], id: 9, name: 'Easy Financing', isDefault: 0 };
  const cover = { id: 19, name: 'Easy Cover', insuranceRate: 2 };
  await server.switches(
    { path: 'cars/calculators', mode: 'answer', answer: [easy, ...products], times: 1 },
    { path: 'cars/insurance', mode: 'answer', answer: [cover, ...insurancePlans.CONVENTIONAL], times: 1 },
  );
  // Runs from the choice of financing to Confirm and leaves the outcome to the caller, since one
  // call ends in a refusal and the other in success.
  const applyWith = async (insurance: string) => {
    await chooseFinancing(page, 'Conventional Financing', insurance);
    await answerWithIncome(page, 200_000);
    await press(page, 'Next');
    await press(page, 'Review');
    await reviewApplication(page);
    await press(page, 'Confirm');
  };
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink(NEW_CAR);
  await press(page, 'Start Payment Plan');
  await chooseFinancing(page, 'Easy Financing', 'Easy Cover');
  await answerWithIncome(page, 200_000);
  await press(page, 'Try Again');
  await see(page, 'Your way of financing is no longer offered.');
  await press(page, 'Change your answers');
  // The financing is valid this time but the cover is not. It can still be chosen because the app
  // keeps the insurance list it loaded once, and it is turned down after Confirm.
  await applyWith('Easy Cover');
  await see(page, 'Your insurance is no longer offered for this loan.');
  await press(page, 'Change your answers');
  await applyWith('Kohsar General Insurance');
  await see(page, 'We have successfully received your request');
});

journey('the return key leads from one amount to the next', async ({ page, deepLink }) => {
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink('brisko://recommend/budget');
  await fill(page, 'Your monthly income', '200000');
  await press(page, 'Next');
  await see(page, /existing car loans/);
  await press(page, 'Yes');
  await fill(page, 'Your remaining loan amount', '500000');
  await page.keyboard.press('Enter');
  // The keys go to whatever holds the focus. If Enter had not moved it, 20000 would be added to
  // the first amount and the second would stay empty, so Next would not lead on.
  await page.keyboard.type('20000');
  await press(page, 'Next');
  await see(page, /existing other loans/);
});

journey('a plan waits for the periods of its car, and follows them after a refusal', async (tools) => {
  const { page, server, deepLink } = tools;
  await openCars(page);
  await see(page, 'I want a new car');
  await deepLink('brisko://car/401/4011');
  await press(page, 'Start Payment Plan');
  await chooseFinancing(page, 'Conventional Financing', 'Kohsar General Insurance');
  const path = 'cars/variants';
  // Set after the financing is chosen, so the failure meets the request made for the plan. No plan
  // may be shown without the car's own periods.
  await server.switches({ path, mode: 'http500', times: 1 });
  await answerWithIncome(page, 200_000);
  await see(page, 'The terms of the loan could not be loaded.');
  // The car's variants with one year more than the server allows, given once, so that a plan of 6
  // years can be made and then refused.
  const longer = variants.filter(({ carId }) => carId === 401).map((one) => ({ ...one, maxTenure: 6 }));
  await server.switches({ path, mode: 'answer', answer: longer, times: 1 });
  await press(page, 'Try Again');
  await see(page, '6 Year(s)'); // of the seven that the bank allows
  await typeValue(page, 'Loan period', 6);
  await press(page, 'Next');
  await press(page, 'Review');
  await reviewApplication(page);
  await press(page, 'Confirm');
  await see(page, /was not taken/);
  // After the refusal the periods are loaded again, and the plan falls from 6 years to the 5 that
  // the car now allows.
  await see(page, '5 Years');
  await press(page, 'Confirm');
  await see(page, 'We have successfully received your request');
  deepEqual(
    (await sent(tools)).map(({ tenure }) => tenure),
    [6, 5],
  );
});
