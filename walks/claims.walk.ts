/*
 * Walks a signed-in customer through claims and a report, with the date picker, the camera and the
 * document picker answered by the imitated phone. The walks steer that phone through device and
 * press what a customer would. What was uploaded is checked at the server, once the pages have
 * shown that the claim went through.
 */
import { deepEqual, equal } from 'node:assert/strict';
import { device, isIos } from './phone/device';
import { fill, openLink, press, see } from './support/app';
import { startSignedIn } from './support/customer';
import { requestsTo } from './support/server';
import { walk } from './support/walk';

async function choosePaper(title: string, source: string) {
  await press('Select Document Type');
  await press(title);
  await press('Upload Docs');
  await press(source);
}

walk('a date picker goes with the page that opened it', async () => {
  await startSignedIn('Ayesha@example.com');
  await openLink('varnellife://user-claims');
  await press('Lodge New Claim');
  await press('Hospital Cash');
  await press('Next');
  // Android's picker now stays open after the press below, until something dismisses it.
  device.isUndecided = true;
  await press('Date of Occurrence Event');
  await openLink('varnellife://notifications');
  await see('Your premium is due soon');
  // Dismissing the picker is what empties this field, so one left open would still have its
  // function here.
  equal(device.closePicker, undefined);
});

walk('a date confirmed as the picker shows it lies within its limits', async () => {
  await startSignedIn('Ayesha@example.com');
  await openLink('varnellife://report-selection');
  await press('Premium Statement');
  await press('Next');
  await press('6100417');
  await press('From');
  // Android's imitated picker confirms by itself, with the very date that the app gave it, so
  // there is no button to press.
  if (isIos) await press('Confirm');
  await see('01/01/2010');
});

walk('a claim is lodged with a photo and a document', async () => {
  await startSignedIn('Ayesha@example.com');
  await openLink('varnellife://user-claims');
  await press('Lodge New Claim');
  await press('Hospital Cash');
  await press('Next');
  await press('Date of Occurrence Event');
  if (isIos) await press('Confirm');
  await fill('Cause of Disability / illness', 'Dengue fever');
  await fill('Brief Description of Event / Disability / Illness', 'Four days in hospital');
  await press('Upload Documents');

  await choosePaper('Discharge Summary', 'Take Photo');
  await see('1 /1');
  await press('Done');
  await see('Uploaded Documents');
  await choosePaper('Copy of CNIC', 'Select PDF');
  await press('Done');
  await press('Submit');
  await see('Contact Claim Team'); // this page opens by itself
  await see('Submitted');

  const uploads = await requestsTo('/upload-documents');
  // Only the first part of each form is compared, but the number and order of uploads count: the
  // photo, then the PDF.
  deepEqual(
    uploads.map(({ body }) => (body as string[][])[0]),
    [
      ['documents[]', 'photo0.jpg (image/jpeg)'],
      ['documents[]', 'file0.pdf (application/pdf)'],
    ],
  );
});
