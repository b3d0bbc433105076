/*
 * Walks through car finance from its first page to a recognised car, then checks the photo that
 * the server got.
 */
import { match } from 'node:assert/strict';
import { carBuyer } from '../sandbox/starts';
import { openApp, press, see } from './support/app';
import { requestsTo } from './support/server';
import { walk } from './support/walk';

walk('a car is recognised on a photo', async () => {
  await openApp('carFinance', carBuyer);
  await press('Help me find my dream car');
  await press('Image Search');
  await press('Take a snap');
  await press('Nuriq Halo');
  await see('Nuriq Halo 50 kWh');
  const [photo] = await requestsTo('/image/predict');
  // Any number will do in the file's name, but the form may have no second part.
  match(JSON.stringify(photo?.body), /^\[\["image","\d+\.jpg \(image\/jpg\)"\]\]$/);
});
