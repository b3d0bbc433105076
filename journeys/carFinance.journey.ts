/*
 * Goes through the ways to a car in car finance: the catalogue, filters and a typed name, a photo,
 * or a description of a used car, up to the choice of financing. Two further journeys cover a
 * start without the server and the ways to begin again or leave. What the screens show is checked
 * along with the requests the server recorded, which hold everything sent since the journey began,
 * so a check either counts them or picks the last one. Server failures are switched on just before
 * the step that should meet them.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { filmPaper } from './support/camera';
import { openCars } from './support/cars';
import { pressable, text } from './support/find';
import { fill, journey, press, see, seeNot } from './support/journey';

const OFFLINE = 'Oops, your connection seems off...';

journey('a new car is chosen, looked at from all sides and taken to its payment plan', async ({ page, server }) => {
  await openCars(page);
  await press(page, 'I want a new car');
  await press(page, 'Orvane');
  await press(page, 'Lume');
  await press(page, '1.2 Start');
  await press(page, '1.2 Comfort');
  await text(page, '3,000,000 PKR').click();

  await see(page, 'Orvane Lume 1.2 Comfort');
  await see(page, 'Anar Red');
  await see(page, 'Lane assistant');
  const { requests } = await server.state();
  equal(requests.filter(({ name }) => name === 'cars/richContent').length, 1); // one request for the whole page

  await press(page, 'Indus Blue');
  await press(page, 'Exterior 360'); // while the picture still moves
  await press(page, 'Turn left'); // once all its sides have loaded
  await press(page, 'Back');
  await press(page, 'Interior 360');
  await text(page, 'Tap Anywhere To Continue').click();
  // These are the class names of the Pannellum viewer; its canvas is there once the panorama has
  // been drawn.
  await page.locator('.pnlm-render-container canvas').waitFor();
  await press(page, 'Back');
  await press(page, 'Photo 2');
  // The viewer opens at the photo that was pressed, not at the first of the twelve.
  await see(page, '2 / 12');
  await press(page, 'Back');

  // The colour was chosen before the three viewers were opened, and has to outlast them.
  await see(page, 'Indus Blue');
  await press(page, 'Start Payment Plan');
  await see(page, 'Conventional Financing');
});

journey('cars are found by filters, and by a name that is typed', async ({ page, server }) => {
  await openCars(page);
  await press(page, 'Help me find my dream car');
  await press(page, 'Use Filters');
  await press(page, 'manual');
  await press(page, 'Check Recommendations');
  await see(page, 'Sarwan Mela 800 Base');
  await seeNot(page, 'Nuriq Halo 50 kWh');
  // The wait is set up before the typing, or the request could pass unseen. It looks for the whole
  // word, so a search sent for the first letters does not end it.
  const typed = page.waitForRequest((request) => Boolean(request.postData()?.includes('ridge')));
  await fill(page, 'Search by name e.g Honda', 'ridge');
  await typed;
  await seeNot(page, 'Sarwan Mela 800 Base');
  await see(page, 'Talwind Ridge 2.4 Trail');
  const { requests } = await server.state();
  const search = requests.findLast(({ name }) => name === 'cars/search');
  // The price and engine limits were not touched in this journey, yet they are sent with their
  // full range. A filter beyond these six would fail the comparison.
  deepEqual((search?.body as { filters?: object } | undefined)?.filters, {
    ltePrice: 10_000_000,
    gtePrice: 1_000_000,
    lteEngineDisplacement: 3000,
    gteEngineDisplacement: 600,
    transmissionType: 'manual',
    queryCompleteName: 'ridge',
  });
  await press(page, 'Use Filters');
  await press(page, 'manual');
  await press(page, 'Check Recommendations');
  await see(page, 'Sarwan Mela 800 Base'); // the name typed before no longer counts
  await text(page, 'Talwind Ridge 2.4 Trail').click();
  await see(page, 'Start Payment Plan');
});

journey('a photo leads to a car, to one that is in no catalogue, or to another try', async ({ page, server }) => {
  await filmPaper(page);
  // The first photo fails once, so the second snap goes through without a change of the switches.
  await server.switches({ path: 'cars/recognition', mode: 'http500', times: 1 });
  await openCars(page);
  await press(page, 'Help me find my dream car');
  await press(page, 'Image Search');
  await press(page, 'Take a snap');
  await see(page, 'The photo could not be sent. Please try again.');

  await press(page, 'Take a snap');
  await press(page, 'Nuriq Halo');
  await see(page, 'Nuriq Halo 50 kWh'); // the model's usual variant
  await press(page, 'Select Variant');
  await press(page, '70 kWh Long Range PKR 7,100,000');
  await see(page, 'Nuriq Halo 70 kWh Long Range');
  await see(page, 'Start Payment Plan');
  await press(page, 'Back');

  await press(page, 'Velmora GT 1998'); // the photo is still there
  // Several screens may hold a field with this label; the last is the one opened latest. It
  // arrives already filled with the name from the photo.
  equal(await page.getByLabel('Name of your car').last().inputValue(), 'Velmora GT 1998');
  const { requests } = await server.state();
  // Each choice made from the photo is reported, in order and in the recogniser's form: Velmora GT
  // 1998 becomes velmora_gt, without its year.
  deepEqual(
    requests
      .filter(({ name }) => name === 'cars/feedback')
      .map(({ body }) => (body as Record<string, string>).userFeedback),
    ['nuriq_halo', 'velmora_gt'],
  );
});

journey('a used car is described: with fields missing, then whole', async ({ page }) => {
  await openCars(page);
  await press(page, 'I want a used car');
  await press(page, 'Next');
  await see(page, 'Name of car is required.');
  await see(page, /Year of manufacture should be between/);
  await see(page, 'Minimum price needs to be PKR 100,000');
  // With errors on the form Next can no longer be pressed. count() does not wait, so it comes
  // after the messages.
  equal(await pressable(page, 'Next').count(), 0);

  await fill(page, 'Name of your car', 'sella');
  await press(page, 'Orvane Sella GT');
  await seeNot(page, 'Name of car is required.');
  // Reckoned from today, so the year stays within the allowed span as time passes.
  await fill(page, 'Year of manufacture', String(new Date().getFullYear() - 2));
  await fill(page, 'This car costs', '1500000');
  await press(page, 'Next');
  await see(page, 'Conventional Financing');
});

journey('a start that reaches no server goes on with what was stored', async ({ page, server, offline }) => {
  await openCars(page);
  await see(page, 'Get your dream car');
  // The first start has stored the configuration. This switch has no limit of times, so from here
  // on the request keeps failing, even after the connection is back.
  await server.switches({ path: 'deals/configuration', mode: 'fail' });
  await openCars(page);
  await see(page, 'Get your dream car');
  await offline();
  await see(page, OFFLINE);
  await offline(false);
  await seeNot(page, OFFLINE);
  await press(page, 'I want a new car');
  await press(page, 'Kestova');
  await see(page, 'Nimo');
});

journey('who starts again comes home, and who closes car finance leaves it', async ({ page }) => {
  await openCars(page);
  await press(page, 'Can I get a car loan?');
  await press(page, 'I am a salaried individual');
  await see(page, 'Your monthly income is PKR 35,000 or more.');
  await press(page, 'Yes');
  await press(page, 'OK');
  await press(page, 'New');
  await press(page, 'Next');
  await see(page, 'Select Your Dream Car');
  await press(page, 'Start again');
  // No must leave everything in place, which the second press of the same button shows.
  await press(page, 'No');
  await press(page, 'Start again');
  await press(page, 'Yes');
  await see(page, 'Get your dream car');
  equal(await pressable(page, 'Start again').count(), 0);
  await press(page, 'Close car finance');
  await press(page, 'Yes');
  await seeNot(page, 'Get your dream car');
});
