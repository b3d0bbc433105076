/*
 * Checks the mail built from a report: first the whole result for a plain one, then single
 * additions to it. Both tests share one base report and a mocked device, so the expected text
 * depends on no real hardware. The exact match also fixes the order of the sections.
 */
import { setConfigs } from '../../shell/configs';
import { type EmailContentInput, generateEmailContent } from './email';

// The ampersand shows that values are escaped, and the empty id that empty details get no line.
jest.mock('../../shell/communications', () => ({
  Communications: { deviceInfo: () => ({ brand: 'B&O', id: '', country: 'PK' }) },
}));

/**
 * The false address and the name among the improvements must both stay out of the mail.
 */
const report: EmailContentInput = {
  entityId: 7,
  entityName: 'Cafe Uno',
  improvements: { number: true, address: false, name: 'Sara', menu: true },
  userInfo: { name: 'Sara' },
  currentLocation: { city: 'Karachi', country: 'Pakistan', latLng: [] },
};

test('the mail tells what is wrong, where, and who says so', () => {
  // An empty cc must come out as undefined, not as an empty string.
  setConfigs({ to: 'care@deals.example', cc: '' });
  expect(generateEmailContent(report)).toEqual({
    message: [
      'No message<br /><br /><br />Improvement number: true',
      'Improvement menu: true',
      '<br /><br /><b>Device Information</b>',
      'Device brand: B&amp;O',
      'Device country: PK',
      '<br /><br /><b>User Information</b>',
      'User name: Sara',
      'User email: N/A',
      'User contactNumber: N/A',
      '<br /><br /><b>Location Information</b>',
      'Location country: Pakistan',
      'Location city: Karachi',
      '<br /><br /><b>Entity:</b><br />',
      'Entity id: 7',
      'Entity name: Cafe Uno<br /><br />',
    ].join('<br />'),
    subject: '[UPDATE-REQUEST] Feedback received by Sara on Cafe Uno',
    name: 'Sara',
    from: undefined,
    to: 'care@deals.example',
    cc: undefined,
    country: 'Pakistan',
  });
});

// Each row gives a change to the report, the end of the subject and a piece of the body. Markup in
// a name is escaped in the body only.
test.each([
  [{ branchId: 3, branchName: 'Main Boulevard' }, 'on Main Boulevard, Cafe Uno', 'Branch id: 3'],
  [{ dealId: 5, dealTitle: '20% off' }, 'on Cafe Uno about 20% off', 'Deal title: 20% off'],
  [{ entityName: '<img src=x>' }, 'on <img src=x>', 'Entity name: &lt;img src=x&gt;'],
  [{ message: 'a<b & "c"\n\nd' }, 'on Cafe Uno', 'a&lt;b &amp; &quot;c&quot;<br /><br />d<br />'],
  [{ carrier: 'Ravi Mobile' }, 'on Cafe Uno', 'Device carrier: Ravi Mobile'],
  [{ entityName: undefined }, 'on 7', 'Entity name: <br />'],
])('%j stands in the mail', (more, subject, line) => {
  // The change is spread last, so an explicit undefined removes the entity's name and the subject
  // falls back to its id, 7.
  const mail = generateEmailContent({ ...report, ...more });
  expect(mail.subject).toBe(`[UPDATE-REQUEST] Feedback received by Sara ${subject}`);
  expect(mail.message).toContain(line);
});
