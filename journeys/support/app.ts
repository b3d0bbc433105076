import type { Page } from 'playwright-core';
import { pressable } from './find';
import { fill, openApp, press, see } from './journey';

export const PASSWORD = 'quillo123';

export type Family = 'conventional' | 'takaful';

export const ENTER: Record<Family, string> = {
  conventional: 'Enter Varnel Life',
  takaful: 'Enter Sorvani Takaful',
};

/** Answers the question of a first start. */
export async function chooseFamily(page: Page, family: Family = 'conventional'): Promise<void> {
  await press(page, ENTER[family]);
  await see(page, 'Get Started');
}

/** From the home through the menu to the form of the sign-in by e-mail address. */
export async function openSignIn(page: Page): Promise<void> {
  await press(page, 'Menu');
  await press(page, 'menu-signIn');
  await press(page, 'Email or Mobile Number');
}

export async function submitSignIn(page: Page, id: string, password = PASSWORD): Promise<void> {
  await fill(page, 'Email Address / Phone Number:', id);
  await fill(page, 'Enter Password', password);
  await press(page, 'Sign In');
}

export async function signIn(page: Page, id: string, password?: string): Promise<void> {
  await openSignIn(page);
  await submitSignIn(page, id, password);
}

/** On a page that asks for the sign-in which the server has ended. */
export async function signInAgain(page: Page, id: string): Promise<void> {
  await see(page, 'Please sign in again.');
  await press(page, 'Sign In');
  await press(page, 'Email or Mobile Number');
  await submitSignIn(page, id);
}

export async function signOut(page: Page): Promise<void> {
  await press(page, 'Menu');
  await press(page, 'menu-signOut');
  await see(page, 'Get Started');
}

/** A first start up to the home. */
export async function startHome(page: Page): Promise<void> {
  await openApp(page);
  await chooseFamily(page);
}

/** A first start up to the home of a signed-in customer. */
export async function startSignedIn(page: Page, id: string, options: { keep?: boolean } = {}): Promise<void> {
  await startHome(page);
  await openSignIn(page);
  if (options.keep) await press(page, 'Keep me logged in');
  await submitSignIn(page, id);
  await see(page, 'We care for');
}

/** The home of a customer with policies in both families, who is asked for one after the sign-in. */
export async function startInFamily(page: Page, family: Family): Promise<void> {
  await openApp(page);
  await chooseFamily(page);
  await openSignIn(page);
  await submitSignIn(page, 'rehman@example.com');
  await press(page, ENTER[family]);
  await pressable(page, 'Menu').waitFor();
}
