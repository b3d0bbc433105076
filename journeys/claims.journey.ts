/*
 * Takes claims, service requests and reports through the app while the test server refuses, delays
 * or loses chosen answers. The claim helpers build on each other: a claim is described, saved,
 * given a first paper and then submitted, and each journey leaves that path at the point it is
 * about. Older claims take their papers directly on their own page. Results are checked on the
 * page and in the server's state, where repeated requests and stored files can be counted. A
 * switch has to be set after the requests it must not touch and before the one it is meant for.
 */
import { deepEqual, equal, ok } from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import { pdf } from '../sandbox/pdf';
import {
  ENTER,
  openSignIn,
  PASSWORD,
  signInAgain,
  signOut,
  startInFamily,
  startSignedIn,
  submitSignIn,
} from './support/app';
import { field, pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot, type Tools } from './support/journey';

/**
 * Builds a real PDF in memory, in the form that Playwright takes for a chosen file, so no files
 * are needed on disk.
 */
const paper = (name: string) => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from(pdf(name, [{ text: 'A paper' }])),
});
// A picture of one grey point.
const picture = (name: string) => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNoAAAAggCBd81ytgAAAABJRU5ErkJggg==',
    'base64',
  ),
});

/**
 * The waiting starts before the press and is awaited after it. The other way round, the chooser
 * could open before anybody listens, and the journey would hang until its timeout.
 */
async function choose(page: Page, source: string, files: ReturnType<typeof paper>[]) {
  const chooser = page.waitForEvent('filechooser');
  await press(page, source);
  await (await chooser).setFiles(files);
}

/**
 * The link decides what lies beneath the claim: `user-claims` goes through the list and its
 * button, while `claim-lodge` opens the riders at once. Two riders are chosen and one is removed
 * again, so the claim goes on with Hospital Cash alone.
 */
async function describeClaim({ page, deepLink }: Tools, link = 'user-claims') {
  await deepLink(`varnellife://${link}`);
  if (link === 'user-claims') await press(page, 'Lodge New Claim');
  await press(page, 'Accidental Death');
  await press(page, 'Hospital Cash');
  await press(page, 'Next');
  await press(page, 'Remove Accidental Death');
  await describeOccurrence(page, 'Dengue fever', 'Four days in hospital');
}

/**
 * Confirm takes the date that the picker offers by itself. The texts replace what the fields held,
 * so this also serves for writing a second claim over a first.
 */
async function describeOccurrence(page: Page, cause: string, description: string) {
  await press(page, 'Date of Occurrence Event');
  await press(page, 'Confirm');
  await fill(page, 'Cause of Disability / illness', cause);
  await fill(page, 'Brief Description of Event / Disability / Illness', description);
}

type Papers = { number: string; papers: { title: string; files: number }[] }[];
/**
 * Gives undefined when the claim or the paper isn't there, and 0 when the paper is there without
 * files. A strict comparison with 0 therefore also proves that the entry exists.
 */
const filesOf = async ({ server }: Tools, number: string, title: string) =>
  ((await server.state()).claims as Papers)
    .find((one) => one.number === number)
    ?.papers.find((one) => one.title === title)?.files;

journey('a claim from the riders to the list, with every sending refused once', async (tools) => {
  const { page, server } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  // One refusal for each kind of sending, so every step below has to be done twice. The `$` keeps
  // the first switch to paths that end in `/save`.
  await server.switches(
    { path: '/save$', mode: 'no', times: 1, message: 'Please wait a moment.' },
    { path: 'upload-documents', mode: 'fail', times: 1 },
    { path: 'submit-confirmation', mode: 'no', times: 1, message: 'Our office is closed.' },
  );
  await describeClaim(tools);
  await press(page, 'Upload Documents');
  await see(page, 'Please wait a moment.');
  await press(page, 'Upload Documents');

  await press(page, 'Select Document Type');
  await press(page, 'Discharge Summary');
  await press(page, 'Upload Docs');
  await choose(page, 'Take Photo', [picture('page 1.png')]);
  await press(page, 'Use Photo');
  await see(page, '1 /1');
  await press(page, 'Done');
  await see(page, 'Please Try Again. Something went wrong.');
  // The photo isn't taken again: the app must still hold the file whose upload failed.
  await press(page, 'Try again');
  await see(page, 'Uploaded Documents');

  await press(page, 'Submit');
  await see(page, 'Please Try Again. Our office is closed.');
  await press(page, 'Submit');
  await see(page, 'Thank You');
  await see(page, 'Contact Claim Team'); // this page opens by itself
  await see(page, 'Submitted');

  const { requests } = await server.state();
  // Refused requests are recorded too, so each sending is expected twice: once refused and once
  // accepted. A 3 would mean that something was sent again unasked.
  const count = (end: string) => requests.filter((one) => one.path.endsWith(end)).length;
  deepEqual([count('/save'), count('/upload-documents'), count('/submit-confirmation')], [2, 2, 2]);
});

journey('a claim given up leaves nothing to the next one', async (tools) => {
  const { page, server, deepLink } = tools;
  await saveClaim(tools);
  await pressable(page, 'Upload Docs').waitFor();
  // Two steps back lead from the papers over the description to the choice of riders.
  await page.goBack();
  await page.goBack();
  await press(page, 'Next');
  await describeOccurrence(page, 'Another illness', 'Two days at home');
  await press(page, 'Upload Documents');
  await pressable(page, 'Upload Docs').waitFor();
  const requests = (await server.state()).requests as { path: string; body: { claimId?: number } | null }[];
  const saves = requests.filter((one) => one.path.endsWith('/save'));
  // Neither save may name a claim. If the second one carried the number that the first was given,
  // the new text would land in the claim that was given up.
  deepEqual(
    saves.map((one) => one.body?.claimId),
    [undefined, undefined],
  );

  await press(page, 'Select Document Type');
  await press(page, 'Discharge Summary');
  await press(page, 'Upload Docs');
  await choose(page, 'Select Image', [picture('letter.png')]);
  await press(page, 'Done');
  await see(page, 'Uploaded Documents');
  // The delay keeps the answer open long enough for the link to leave the page first.
  await server.switches({ path: 'submit-confirmation', mode: 'slow', ms: 1500 });
  await press(page, 'Submit');
  await deepLink('varnellife://user-claims');
  await see(page, 'Thank you for submitting your claim.'); // the answer came after its page was left
  await press(page, 'Ok');
  await see(page, 'C-20533');
  await see(page, 'Submitted');
});

/** A new claim up to the page that takes its papers. */
async function saveClaim(tools: Tools, link?: string) {
  await startSignedIn(tools.page, 'Ayesha@example.com');
  await describeClaim(tools, link);
  await press(tools.page, 'Upload Documents');
}

/** A described claim with its first paper, ready to be submitted. */
async function prepareClaim(tools: Tools, link?: string) {
  const { page } = tools;
  await saveClaim(tools, link);
  await addPaper(page, 'Discharge Summary');
  await see(page, 'Uploaded Documents');
}

/**
 * Returns without waiting for the upload to end. The journeys need that to look at a failed or a
 * slow upload, and have to wait for the outcome themselves.
 */
async function addPaper(page: Page, title: string) {
  await press(page, 'Select Document Type');
  await press(page, title);
  await press(page, 'Upload Docs');
  await choose(page, 'Select Image', [picture('letter.png')]);
  await press(page, 'Done');
}

journey('a paper that did not arrive for a new claim is still offered once another one has', async (tools) => {
  const { page, server } = tools;
  await saveClaim(tools);
  // Set after the claim was saved, so that the first paper meets the failure and the second one
  // gets through.
  await server.switches({ path: 'upload-documents', mode: 'http500', times: 1 });
  await addPaper(page, 'Discharge Summary');
  await see(page, 'Please Try Again. Something went wrong.');
  await addPaper(page, 'Copy of CNIC');
  // The success of the second paper must not wipe out the failure of the first, which is named by
  // its title so that the customer knows which one is meant.
  await see(page, 'Discharge Summary: Your documents could not be uploaded.');
  await press(page, 'Try again');
  await pressable(page, 'Remove Discharge Summary').waitFor();
  await seeNot(page, 'Discharge Summary: Your documents could not be uploaded.');
});

journey('a claim whose answer was lost is found in the list, and not lodged anew', async (tools) => {
  const { page, server } = tools;
  await prepareClaim(tools);
  // First the answer to the submission is lost, then the reading of the list fails as well. The
  // app can't tell what became of the claim and has to say so.
  await server.switches(
    { path: 'submit-confirmation', mode: 'lost', times: 1 },
    { path: '/C/list$', mode: 'fail', times: 1 },
  );
  await press(page, 'Submit');
  await see(page, 'We could not find out whether your claim has arrived.');
  // This press must look in the list again and find the claim there instead of submitting it. That
  // is why the count below stays at 1.
  await press(page, 'Submit');
  await see(page, 'Thank You');
  await see(page, 'Contact Claim Team');
  await see(page, 'Submitted');
  const { requests } = await server.state();
  equal(requests.filter((one) => one.path.endsWith('/submit-confirmation')).length, 1);
});

journey('a claim stays in the family in which it was begun', async (tools) => {
  const { page, server } = tools;
  await startInFamily(page, 'conventional');
  await describeClaim(tools);
  await press(page, 'Insurance type');
  await press(page, ENTER.takaful);
  await pressable(page, 'Menu').waitFor();
  // Walks forward through what is left of the history to the pages of the claim in the other
  // family. Playwright lets a step pass quietly when there is nothing ahead, so three steps are no
  // risk.
  for (let steps = 0; steps < 3; steps += 1) await page.goForward();
  await see(page, 'T-7300225');
  equal(await pressable(page, 'Upload Documents').count(), 0);
  // The text was written but never saved, so the change of family must not have sent it either.
  equal((await server.state()).requests.filter((one) => one.path.endsWith('/save')).length, 0);
});

journey('a claim waits for the papers under way, and its outcome is told after Back', async (tools) => {
  const { page, server } = tools;
  await prepareClaim(tools);
  // Three seconds leave room to go back and return while the second paper is still under way.
  await server.switches({ path: 'upload-documents', mode: 'slow', ms: 3000, times: 1 });
  await addPaper(page, 'Copy of CNIC');
  await page.goBack();
  await press(page, 'Upload Documents');
  await see(page, 'Uploaded Documents');
  // The attribute is read once, without waiting, and so has to be read while the slow upload is
  // still running.
  equal(await pressable(page, 'Submit').getAttribute('aria-disabled'), 'true');
  await see(page, 'Copy of CNIC');

  await server.switches({ path: 'submit-confirmation', mode: 'slow', ms: 1500, times: 1 });
  await press(page, 'Submit');
  await page.goBack();
  // Covered meanwhile: a claim that is being submitted takes no more changes.
  await pressable(page, 'Upload Documents')
    .click({ timeout: 700 })
    .catch(() => {});
  await see(page, 'Thank you for submitting your claim.');
  await press(page, 'Ok');
  await see(page, 'Contact Claim Team');
  // The pages of the submitted claim may still lie ahead in the history. Going forward must end at
  // the claim itself and never at a form that could be sent again.
  for (let steps = 0; steps < 3; steps += 1) await page.goForward();
  await see(page, 'Contact Claim Team');
  equal(await pressable(page, 'Submit').count(), 0, 'a submitted claim takes no more papers');
  const { requests } = await server.state();
  const count = (end: string) => requests.filter((one) => one.path.endsWith(end)).length;
  // The two saves are the one at the start and the one after going back to the description. The
  // click on the covered button must not add a third, nor a second submission.
  deepEqual([count('/save'), count('/upload-documents'), count('/submit-confirmation')], [2, 2, 1]);
});

journey('a claim begun while the last one is being submitted keeps its text', async (tools) => {
  const { page } = tools;
  await prepareClaim(tools);
  let isDescribed = false;
  // Holds the submission back until the next claim is written. A fixed delay could run out too
  // early or too late, while the flag makes the order certain.
  await page.route('**/submit-confirmation', async (route) => {
    while (!isDescribed) await page.waitForTimeout(50);
    await route.continue();
  });
  await press(page, 'Submit');
  await page.goBack();
  await page.goBack();
  await press(page, 'Accidental Death');
  await press(page, 'Next');
  await describeOccurrence(page, 'A fall', 'From a ladder');
  // Lets the held request go on, so the success of the first claim arrives when the text of the
  // second already stands in the form.
  isDescribed = true;
  await see(page, 'Thank you for submitting your claim.');
  await press(page, 'Ok');
  await pressable(page, 'Back').last().click();
  await press(page, 'Next');
  // Finishing the first claim has to clear only its own text. If it cleared whatever the form
  // holds, the fall would be gone.
  equal(await field(page, 'Cause of Disability / illness').inputValue(), 'A fall');
  await press(page, 'Upload Documents');
  await pressable(page, 'Upload Docs').waitFor();
});

journey('a claim that a link has begun leaves the way to the next one, and home', async (tools) => {
  const { page } = tools;
  // Begun by this link, the claim has no list of claims beneath it, so the app itself has to
  // provide the way back.
  await prepareClaim(tools, 'claim-lodge');
  await press(page, 'Submit');
  await see(page, 'Contact Claim Team');
  await press(page, 'Lodge New Claim');
  await see(page, 'Accidental Death');
  await press(page, 'Back');
  await see(page, 'Contact Claim Team');
  // From the list, Back must lead home and not into the claim that was submitted.
  await press(page, 'Back');
  await see(page, 'We care for');
});

journey('another rider costs no word of what was written, and a removed one takes its papers along', async (tools) => {
  const { page } = tools;
  await saveClaim(tools);
  // Opens the list to see that the papers for Hospital Cash are asked for. This is the state that
  // the end of the journey is compared with, and Escape closes the list again.
  await press(page, 'Select Document Type');
  await see(page, 'Discharge Summary');
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.goBack();
  await press(page, 'Accidental Death'); // this rider was removed on the next page
  await press(page, 'Next');
  equal(await field(page, 'Cause of Disability / illness').inputValue(), 'Dengue fever');
  await press(page, 'Upload Documents');
  await pressable(page, 'Upload Docs').waitFor();
  await page.goBack();
  await press(page, 'Remove Hospital Cash');
  await press(page, 'Upload Documents');
  await press(page, 'Select Document Type');
  // Police Report shows that the list for the remaining rider has been loaded. Without this wait
  // the count of 0 below could be read from an empty list.
  await see(page, 'Police Report');
  equal(await text(page, 'Discharge Summary').count(), 0);
});

/** Opens an older claim that still lacks papers. */
async function openOlderClaim({ page, deepLink }: Tools) {
  // The older claim belongs to the customer of this family, whose account `sendElsewhere` also
  // uses.
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-claims');
  await text(page, 'C-20418').click();
  await see(page, 'Hospital Bills and Receipts');
}

/**
 * Takes the button instead of a title, since the page of a claim can have several with the same
 * label. All the names go into one choosing, and the outcome is left to the caller to wait for.
 */
async function sendPapers(upload: Locator, ...names: string[]) {
  const page = upload.page();
  await upload.click();
  await choose(page, 'Select PDF', names.map(paper));
  await press(page, 'Done');
}

/** The same account on another device sends a paper for an older claim. */
async function sendElsewhere({ server }: Tools, claimId: number, documentType: number) {
  // Talks to the server directly, past the page, so the app can't know of this paper.
  const api = `${server.url}/qv2api/public`;
  const login = await fetch(`${api}/qv2/login`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      subscriberUserId: 'rehman@example.com',
      subscriberLoginType: 'D',
      subscriberPassword: PASSWORD,
    }),
  });
  const { token } = (await login.json()) as { token: string };
  // The code of the customer is part of the upload's address and has to be fetched with the new
  // token first.
  const detail = await fetch(`${api}/qv2/detail`, { headers: { Token: token } });
  const { response } = (await detail.json()) as { response: { nph_code: string } };
  const form = new FormData();
  form.append('documents[]', new Blob([pdf('Bill', [{ text: 'A paper' }])], { type: 'application/pdf' }), 'bill.pdf');
  form.append('documentType', String(documentType));
  form.append('claimType', 'old');
  const url = `${api}/client/claim/${claimId}/nph_code/${response.nph_code}/upload-documents`;
  // No Content-Type is given: `fetch` sets it for a form by itself, together with the boundary
  // that separates the parts.
  const answer = await fetch(url, { method: 'POST', headers: { Token: token, channelcode: 'QV2' }, body: form });
  // A refusal may come in the body too, so the status there is checked. Otherwise the journey
  // would go on without the paper it depends on.
  equal(((await answer.json()) as { status: string }).status, 'Y');
}

journey('a paper that never arrived is not taken for one sent from elsewhere', async (tools) => {
  const { page, server } = tools;
  await openOlderClaim(tools);
  // Sent after the claim was opened, so the page still shows the state before it.
  await sendElsewhere(tools, 5001, 100);
  await server.switches({ path: 'upload-documents', mode: 'fail', times: 1 });
  await sendPapers(pressable(page, 'Upload Documents').first(), 'bill.pdf');
  // The server now holds one file for this paper, but not the one sent here. The app must not take
  // the grown number for its own success.
  await see(page, 'Something went wrong. Please Try Again');
  await press(page, 'Try again');
  await see(page, 'File(s) uploaded successfully');
  await press(page, 'Ok');
  // One file from the other device and one from Try again.
  equal(await filesOf(tools, 'C-20418', 'Hospital Bills and Receipts'), 2);
  await page.goForward(); // to the review that is done
  await see(page, 'Claim Detail');
  equal(await pressable(page, 'Done').count(), 0);
});

journey('a paper sent as the sign-in expires is offered again', async (tools) => {
  const { page, server } = tools;
  await openOlderClaim(tools);
  const upload = pressable(page, 'Upload Documents').first();
  await sendPapers(upload, 'bill.pdf');
  await see(page, 'File(s) uploaded successfully');
  await press(page, 'Ok');
  await upload.click();
  // The file is chosen while the sign-in still holds and sent after it has ended, so the app has
  // to keep it over the new sign-in.
  await choose(page, 'Select PDF', [paper('receipt.pdf')]);
  await server.expire();
  await press(page, 'Done');
  await signInAgain(page, 'rehman@example.com');
  await see(page, 'Your documents could not be uploaded.');
  await press(page, 'Try again');
  await see(page, 'File(s) uploaded successfully');
  // The paper sent before the expiry and the one sent again, each stored once.
  equal(await filesOf(tools, 'C-20418', 'Hospital Bills and Receipts'), 2);
});

journey('a missing paper of an older claim is added as three files, after a first try that failed', async (tools) => {
  const { page, server, deepLink } = tools;
  await openOlderClaim(tools);
  await server.switches({ path: 'upload-documents', mode: 'http500', times: 1 });
  await sendPapers(pressable(page, 'Upload Documents').first(), 'bill.pdf', 'my receipt.pdf', 'other receipt.pdf');
  await see(page, 'Something went wrong. Please Try Again');
  // Makes sure that the failed try stored nothing, so the 3 below comes from the second try alone.
  deepEqual(await filesOf(tools, 'C-20418', 'Hospital Bills and Receipts'), 0);
  await press(page, 'Try again');
  await see(page, 'File(s) uploaded successfully');
  await press(page, 'Ok');
  deepEqual(await filesOf(tools, 'C-20418', 'Hospital Bills and Receipts'), 3);
  await press(page, 'Back');
  await text(page, 'C-20418').click();
  await see(page, 'Hospital Bills and Receipts');
  deepEqual(await text(page, 'Document verification in progress.').count(), 2);

  // The same app is handed to another customer, to see that nothing of the first one's claims is
  // left in it.
  await deepLink('varnellife://home');
  await signOut(page);
  await openSignIn(page);
  await submitSignIn(page, 'Ayesha@example.com');
  await see(page, 'We care for');
  await deepLink('varnellife://user-claims');
  // Her own claim has to be visible first; only then does the count of 0 speak about a loaded
  // list.
  await see(page, 'C-20533');
  deepEqual(await text(page, 'C-20418').count(), 0, 'another customer sees none of it');
});

journey('the reason of a refused paper is told, and the claim read anew', async (tools) => {
  const { page, server, deepLink } = tools;
  await openOlderClaim(tools);
  const message = 'This claim takes no more papers.';
  await server.switches({ path: 'upload-documents', mode: 'no', times: 1, message });
  const answer = { status: 'Y', data: [{ claimId: 5001, claimNumber: 'C-20418', status: 'Approved' }] };
  // Set after the claim was opened, or the opening of the list would already have used it up. The
  // status Approved can then only come from reading the claim again after the refusal.
  await server.switches({ path: '/C/list$', mode: 'answer', answer, times: 1 });
  await sendPapers(pressable(page, 'Upload Documents').first(), 'bill.pdf');
  await see(page, 'Approved');
  await see(page, message);

  await deepLink('varnellife://user-claims');
  await text(page, 'C-20418').click();
  // The claim is already open when the list turns empty. With the switch set earlier there would
  // be no claim to click on.
  await server.switches(
    { path: 'upload-documents', mode: 'no', times: 1, message },
    { path: '/C/list$', mode: 'answer', answer: { status: 'Y', data: [] } },
  );
  await sendPapers(pressable(page, 'Upload Documents').first(), 'bill.pdf');
  await see(page, 'This claim is not among');
  // The reason must still be told when the claim itself has vanished from the list.
  await see(page, message);
});

journey('a paper that arrives is no longer asked for, and after a death nobody is congratulated', async (tools) => {
  const { page, deepLink } = tools;
  await startInFamily(page, 'takaful');
  await deepLink('varnellife://user-claims');
  await text(page, 'T-7715').click();
  await see(page, 'Please complete and submit the following documents');
  // The button is taken without `first`, which works only while a single one matches: this claim
  // lacks just one paper.
  await sendPapers(pressable(page, 'Upload Documents'), 'report.pdf');
  await see(page, 'Thank You');
  await press(page, 'Ok');
  await see(page, 'Document verification in progress.');
  await see(page, 'We confirm receiving your claim request.');
});

journey('a paper that was refused stays to be sent while another one arrives', async (tools) => {
  const { page, server } = tools;
  await openOlderClaim(tools);
  await server.switches({ path: 'upload-documents', mode: 'http500', times: 1 });
  await sendPapers(pressable(page, 'Upload Documents').first(), 'bill.pdf');
  await see(page, 'Something went wrong. Please Try Again');
  await sendPapers(pressable(page, 'Upload Documents').last(), 'bill.pdf');
  await see(page, 'File(s) uploaded successfully');
  await press(page, 'Ok');
  // Exactly one message is left: the success of the other paper neither removes it nor adds a
  // second.
  equal(await text(page, 'Something went wrong. Please Try Again').count(), 1);
  // Still 0, so the file sent for the last paper wasn't stored under the first one.
  equal(await filesOf(tools, 'C-20418', 'Hospital Bills and Receipts'), 0);
  await press(page, 'Try again');
  await see(page, 'File(s) uploaded successfully');
  await press(page, 'Ok');
  equal(await filesOf(tools, 'C-20418', 'Hospital Bills and Receipts'), 1);
  await seeNot(page, 'Something went wrong. Please Try Again');
});

journey('pictures chosen for one claim stay with it when another one gets its papers', async (tools) => {
  const { page, server, deepLink } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await deepLink('varnellife://claim-lodge');
  await press(page, 'Hospital Cash');
  await press(page, 'Next');
  await describeOccurrence(page, 'Dengue fever', 'Four days in hospital');
  await press(page, 'Upload Documents');
  await press(page, 'Select Document Type');
  await press(page, 'Discharge Summary');
  await press(page, 'Upload Docs');
  // Two pictures are chosen but not sent before the link leads away from the claim.
  await choose(page, 'Select Image', [picture('page 1.png'), picture('page 2.png')]);
  await see(page, '1 /2');
  await deepLink('varnellife://user-claims');
  await text(page, 'C-20533').click();
  await press(page, 'Upload Documents');
  await choose(page, 'Select Image', [picture('other.png')]);
  // 1 of 1 shows that the other claim starts with an empty choice. With the waiting pictures mixed
  // in it would be 1 of 3.
  await see(page, '1 /1');
  await press(page, 'Done');
  await see(page, 'File(s) uploaded successfully');
  await press(page, 'Ok');
  equal(await filesOf(tools, 'C-20533', 'Discharge Summary'), 1);

  await press(page, 'Back');
  await see(page, 'Contact Claim Team');
  await press(page, 'Back');
  // Both pictures are still there after the detour, without being chosen again.
  await see(page, '1 /2');
  await press(page, 'Done');
  await see(page, 'Uploaded Documents');
  const uploads = (await server.state()).requests.filter(({ path }) => path.endsWith('/upload-documents'));
  // One upload for each claim: the two pictures travel together in a single request.
  equal(uploads.length, 2);
});

journey('what a claim needs is asked for again once the connection is back', async (tools) => {
  const { page, server, offline } = tools;
  // Set before the claim is saved, because the requirements are asked for as soon as the page for
  // the papers opens.
  await server.switches({ path: '/requirements$', mode: 'fail', times: 1 });
  await saveClaim(tools);
  await see(page, 'Please Try Again. Something went wrong.');
  // Going offline and back is the only thing done here. Nobody presses Try again, so the return of
  // the connection has to start the loading.
  await offline();
  await offline(false);
  await press(page, 'Select Document Type');
  await see(page, 'Discharge Summary');
});

journey('two requests for two policies, refused once, are four records', async ({ page, server, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://request-selection');
  await press(page, 'Tax Certificate');
  await press(page, 'Payment Details');
  await press(page, 'Next');
  await text(page, '5200398').click();
  await text(page, '5200114').click();
  await server.switches({ path: '/public/client/initiateservicerequest', mode: 'no', times: 1, message: 'Not now.' });
  await press(page, 'Next');
  await see(page, 'Not now.');
  await press(page, 'Next');
  await see(page, 'Thank You');
  await pressable(page, 'Menu').waitFor(); // the app returns home by itself
  const requests = (await server.state()).requests as { path: string; body: Record<string, unknown>[] }[];
  const sent = requests.filter((one) => one.path.endsWith('/initiateservicerequest'));
  deepEqual(sent.length, 2);
  // `Object.values` makes a plain list of the records in the second request, the accepted one. Two
  // policies times two requests make four, with the policies in the order in which they were
  // clicked and both requests under each.
  deepEqual(
    Object.values(sent[1]?.body ?? []).map((one) => [one.policyNo, one.requestName]),
    [
      ['5200398', 104],
      ['5200398', 101],
      ['5200114', 104],
      ['5200114', 101],
    ],
  );
});

journey('a report is asked for, read, shared, and its form found as it was', async ({ page, server, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://report-selection');
  await press(page, 'Confirmation of Cover for a Bank, a Landlord or an Embassy');
  await press(page, 'Next');
  await text(page, '5200114').click();
  // A locator is looked up anew at each use, so this one serves before and after the fields are
  // filled.
  const next = pressable(page, 'Next');
  deepEqual(await next.getAttribute('aria-disabled'), 'true', 'a required field is empty');
  await fill(page, 'Addressed To', 'The Manager');
  await fill(page, 'CNIC to Be Named', '3520200000023');
  await server.switches({ path: '/public/client/DownloadReport', mode: 'http500', times: 1 });
  await next.click();
  await see(page, 'Something went wrong!');
  // The waiting begins before the click, as the document could otherwise arrive unnoticed.
  const report = page.waitForResponse((response) => response.url().endsWith('.pdf'));
  await next.click();
  await seeNot(page, 'Something went wrong!');
  const address = (await report).url();
  // The 13 digits entered appear in the report in groups of 5, 7 and 1: 3520200000023 becomes
  // 35202-0000002-3. The file is fetched by the journey itself, apart from the viewer in the page.
  ok((await (await fetch(address)).text()).includes('35202-0000002-3'), 'the report holds what was entered');
  await page.locator('iframe[title="PDF"]').waitFor();
  await press(page, 'Share');
  await see(page, address);
  await press(page, 'Close');
  await pressable(page, 'Back').last().click();
  await see(page, 'Select Policy(s)');
  deepEqual(await page.getByRole('textbox', { name: 'Addressed To' }).inputValue(), 'The Manager');
});

journey('a service request whose answer comes after Back is told, and not begun anew', async (tools) => {
  const { page, server, deepLink } = tools;
  await startInFamily(page, 'conventional');
  const choosePolicy = async () => {
    await deepLink('varnellife://request-selection');
    await press(page, 'Tax Certificate');
    await press(page, 'Next');
    await text(page, '5200114').click();
  };
  const path = '/public/client/initiateservicerequest';
  await choosePolicy();
  // The answer is held for 1.5 seconds so that Back comes before it.
  await server.switches({ path, mode: 'slow', ms: 1500, times: 1 });
  await press(page, 'Next');
  await page.goBack();
  await see(page, 'Your service request has been successfully submitted.');
  await press(page, 'Ok');
  await page.goForward();
  await see(page, 'We care for'); // the form was sent, so Forward leads home
  equal(await text(page, 'Select Policy(s)').count(), 0);

  // Both switches name the same path, and Next is pressed only once after them: the outcome has to
  // come late and be a refusal.
  await server.switches(
    { path, mode: 'slow', ms: 1500, times: 1 },
    { path, mode: 'no', times: 1, message: 'Not now.' },
  );
  await choosePolicy();
  await press(page, 'Next');
  await page.goBack();
  await see(page, 'Your service request could not be confirmed. Not now.');
});

journey('a service request that was under way when the app ended is told of once', async (tools) => {
  const { page, server, deepLink } = tools;
  // `keep` is needed because the app is opened anew below, and the customer has to be signed in
  // still.
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  const open = () => deepLink('varnellife://request-selection');
  const unknown = 'Your service request could not be confirmed.';
  await open();
  await press(page, 'Tax Certificate');
  await press(page, 'Next');
  await text(page, '6100417').click();
  await server.switches({ path: '/public/client/initiateservicerequest', mode: 'slow', ms: 5000, times: 1 });
  // Waits until the request has really left the page. Opening the app anew before that could end
  // it with nothing under way, and there would be nothing to tell.
  const sent = page.waitForRequest('**/initiateservicerequest');
  await press(page, 'Next');
  await sent;
  await openApp(page, '/home');
  await see(page, 'We care for');
  await open();
  await see(page, unknown);
  await press(page, 'Ok');
  await press(page, 'Back');
  await open();
  await see(page, 'Tax Certificate');
  // Gives a second message time to appear. Counting at once would find none even if one were about
  // to come.
  await page.waitForTimeout(500);
  equal(await text(page, unknown).count(), 0);
});

journey('a half-written claim outlives an expired Token for its customer, and for nobody else', async (tools) => {
  const { page, server } = tools;
  await saveClaim(tools);
  await press(page, 'Select Document Type');
  await press(page, 'Discharge Summary');
  await press(page, 'Upload Docs');
  await choose(page, 'Select Image', [picture('letter.png')]);
  await see(page, '1 /1');
  // The picture is chosen and the claim saved, so the expiry strikes the upload alone.
  await server.expire();
  await press(page, 'Done');
  await signInAgain(page, 'Ayesha@example.com');
  await see(page, 'Your documents could not be uploaded.');
  await press(page, 'Try again');
  await see(page, 'Uploaded Documents');

  await page.goBack();
  equal(await field(page, 'Cause of Disability / illness').inputValue(), 'Dengue fever');
  // This time another customer signs in after the expiry, and the kept text must not pass to her.
  await server.expire();
  await press(page, 'Upload Documents');
  await signInAgain(page, 'sana@example.com');
  await see(page, 'We care for');
  // Reads every field in the document, shown or not, since a page that is merely covered could
  // still hold the text. `evaluateAll` doesn't wait, hence the home page is awaited first.
  const written = await page
    .locator('input, textarea')
    .evaluateAll((fields) => fields.map((one) => (one as HTMLInputElement).value));
  ok(!written.includes('Dengue fever'));
});

journey('one document that cannot be read leaves the others', async (tools) => {
  const { page } = tools;
  await saveClaim(tools);
  await press(page, 'Select Document Type');
  await press(page, 'Discharge Summary');
  await press(page, 'Upload Docs');
  await choose(page, 'Select PDF', ['page 1.pdf', 'page 2.pdf'].map(paper));
  await press(page, 'Done');
  await see(page, 'Uploaded Documents');
  let isBroken = true;
  const seen = new Set<string>();
  // Counts different addresses, not requests: the first document may be loaded repeatedly and
  // still passes. When the second address comes up the size is 2 and a body that is no PDF is
  // given, until `isBroken` is taken back.
  await page.route('**/media/papers/*', (route) => {
    seen.add(route.request().url());
    return isBroken && seen.size === 2 ? route.fulfill({ body: 'no document' }) : route.continue();
  });
  await press(page, 'Discharge Summary');
  await page.locator('iframe[title="PDF"]').waitFor();
  await press(page, 'Next document');
  await see(page, 'This document could not be loaded.');
  equal(await text(page, 'Alert!').count(), 0, 'the customer can’t rename the insurer’s papers');
  isBroken = false;
  await press(page, 'Try again');
  await seeNot(page, 'This document could not be loaded.');
});

journey('the policy whose page led to a service request stays chosen', async ({ page, deepLink }) => {
  await startInFamily(page, 'conventional');
  await deepLink('varnellife://user-policies');
  // The number may stand on the page more than once, so the first match is taken.
  await text(page, '5200398').first().click();
  await press(page, 'Service Requests');
  await press(page, 'Tax Certificate');
  await press(page, 'Next');
  await see(page, 'Select Policy(s)');
  // Going back and forth once more must neither lose the chosen policy nor add another, so the
  // count below is exactly 1.
  await pressable(page, 'Back').last().click();
  await press(page, 'Next');
  await see(page, 'Select Policy(s)');
  const chosen = page.getByRole('checkbox', { checked: true });
  equal(await chosen.count(), 1);
  ok((await chosen.innerText()).includes('5200398'));
});
