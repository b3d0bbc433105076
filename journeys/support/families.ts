import type { Page } from 'playwright-core';
import { chooseFamily, openSignIn, submitSignIn } from './app';
import { pressable } from './find';
import { openApp, see } from './journey';

/** The home of a customer with policies in both families, who is asked for one after the sign-in. */
export async function startInFamily(page: Page, family: 'conventional' | 'takaful'): Promise<void> {
  await openApp(page);
  await chooseFamily(page);
  await openSignIn(page);
  await submitSignIn(page, 'rehman@example.com');
  await see(page, 'Please select your preference');
  await pressable(page, 'Enter')
    .nth(family === 'conventional' ? 0 : 1)
    .click();
  await pressable(page, 'Menu').waitFor();
}
