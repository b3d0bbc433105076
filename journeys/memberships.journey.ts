/*
 * Takes a membership card into the wallet and out again, and sends an application for one. In both
 * journeys the server fails a single request, so the same button is pressed twice: the first press
 * must show the failure, the second must succeed. The outbox then tells what was really sent.
 */
import { equal, match } from 'node:assert/strict';
import { openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { fill, journey, press, see } from './support/journey';

journey('a card from the list to all it brings, into the wallet and out of it', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/membership/me/all');
  await text(page, 'Dovrin Signature').click();
  await see(page, /^Show your Dovrin Signature card/);
  await press(page, 'Features');
  await see(page, 'Airport Lounges');
  await text(page, 'Airport Lounges').hover();
  const last = text(page, 'Birthday Gift');
  // Scrolls at most 20 times and stops once the last feature exists; the wait below fails if it
  // never appears.
  for (let turn = 0; turn < 20 && !(await last.count()); turn += 1) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(150);
  }
  await last.waitFor();
  equal(await text(page, 'Source URL').count(), 0);

  await press(page, 'Add to Wallet');
  await pressable(page, 'Remove').waitFor();
  // After the failed removal the card still counts as in the wallet, so Remove must stay on offer.
  await server.switches({ path: 'notification/deleteCard', mode: 'http500', times: 1 });
  await press(page, 'Remove');
  await see(page, /^Your wallet could not be changed/);
  await press(page, 'Remove');
  await pressable(page, 'Add to Wallet').waitFor();
});

journey('an application is refused, then sent once', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/membership/me/all/7/any');
  await press(page, 'Apply');
  // Has to arrive as Sara bKhan: the angle brackets go and the space at the end is trimmed.
  await fill(page, 'Your Good Name:', 'Sara <b>Khan ');
  await fill(page, 'Your Email Address:', 'sara@uno.pk');
  await fill(page, 'Your Contact Number:', '03001234567');
  await page.keyboard.press('Tab');
  await server.switches({ path: 'deals/mail', mode: 'http400', times: 1 });
  await press(page, 'Send Application');
  await see(page, 'Your application could not be sent. Please try again.');
  await press(page, 'Send Application');
  await pressable(page, 'Apply').waitFor();
  const { outbox } = await server.state();
  // The refused try must leave nothing behind, so two presses make one mail.
  equal(outbox.length, 1);
  const [mail] = outbox as unknown as { to: string; subject: string; text: string }[];
  equal(mail?.to, 'care@deals.example');
  equal(mail?.subject, 'Association Application by Sara bKhan');
  match(mail?.text ?? '', /<b>Name<\/b>: Sara bKhan <br/); // exactly as it was entered
  match(mail?.text ?? '', /<b>Contact Number<\/b>: 0300-1234567/);
});
