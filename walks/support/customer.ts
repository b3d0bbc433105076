import { fill, openApp, press, see } from './app';

/** From the home. The customer stays signed in. */
export async function signIn(id: string): Promise<void> {
  await press('Menu');
  await press('menu-signIn');
  await press('Email or Mobile Number');
  await fill('Email Address / Phone Number:', id);
  await fill('Enter Password', 'quillo123');
  await press('Keep me logged in');
  await press('Sign In');
  await see('Your Policies');
}

/** A first start up to the home of a customer who stays signed in. */
export async function startSignedIn(id: string): Promise<void> {
  await openApp();
  await press('Enter Varnel Life');
  await signIn(id);
}
