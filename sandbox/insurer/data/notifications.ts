/**
 * Keeps one list of sample messages and derives the inbox of several subscribers from it. The
 * entry helper fills in defaults, so a message states only what differs from a read piece of news
 * of today. The inboxes select by position in the list but set the read mark by comparing ids, so
 * both the order and the numbering of messages carry meaning. A call to sampleInboxes returns a
 * new map that can be changed without touching the module's own list or the result of another
 * call.
 */
export interface InboxEntry {
  id: number;
  title: string;
  message: string;
  shareText: string;
  /**
   * An age and not a date, so the messages stay equally recent whenever the samples are used.
   */
  daysAgo: number;
  read: boolean;
  /**
   * The values are also the keys of the signs in pictures.ts, where a name without a sign gets no
   * such drawing.
   */
  picture: 'premium' | 'health' | 'document' | 'deals' | 'news';
  detail: string;
  /** A web address, a screen of the app, the deals area or nothing. */
  action: string;
  actionParams: Record<string, unknown>;
}

/**
 * Because more is spread last, a message becomes unread only by passing read as false.
 */
const entry = (id: number, title: string, message: string, more: Partial<InboxEntry> = {}): InboxEntry => ({
  id,
  title,
  message,
  shareText: '',
  daysAgo: 0,
  read: true,
  picture: 'news',
  detail: '',
  action: '',
  actionParams: {},
  ...more,
});

/**
 * Markdown, in which the blank lines separate the paragraphs from the list. It contains a mail
 * link, a telephone link and a web link, so it exercises all three in the detail view of message
 * 9003.
 */
const yearBook = `Thank you for another year of trust. Here is what changed for policy holders:

- **Claims** are answered within *seven* working days.
- Policy documents arrive by courier; follow them in the app.
- Our branches open on Saturdays until 2 pm.

Questions? Write to [customer service](mailto:service@example.com), call [our team](tel:02100001101)
or read [the whole report](https://www.example.com/report).`;

/**
 * Newest first. Subscriber 50121 gets the list as it stands, with 9001 to 9003 unread; for 50122
 * only 9001 is unread. Cutting one entry leaves 50123 with 9002 to 9010, the first two unread, and
 * cutting four leaves 50126 with 9005 to 9010. A message inserted at the top shifts these
 * selections.
 */
const all: InboxEntry[] = [
  entry(9001, 'Your premium is due soon', 'Pay online in two minutes, without a queue.', {
    read: false,
    picture: 'premium',
    detail: 'Your next premium is due within a few days. **Pay from the app** by wallet, bank or voucher.',
    action: 'payment',
  }),
  entry(9002, 'This week’s deals', 'Up to 40% off at restaurants near you.', {
    daysAgo: 1,
    read: false,
    picture: 'deals',
    shareText: 'Look at the restaurant deals of this week!',
    detail: 'Members save at more than a hundred restaurants. Show your card before you order.',
    action: 'brisko',
  }),
  entry(9003, 'Your year with us', 'What changed, and what is new in the coming year.', {
    daysAgo: 4,
    read: false,
    detail: yearBook,
    action: 'https://www.example.com/report',
  }),
  entry(9004, 'New branch in Mirpur Khas', 'Come and say hello: tea is on us.', {
    daysAgo: 9,
    detail: 'Our new branch stands on Hyderabad Road. It opens from Monday to Saturday.',
    action: 'locatorListing',
    actionParams: { city: 'Mirpur Khas' },
  }),
  entry(9005, 'Five minutes for your heart', 'Small habits that our doctors recommend.', {
    daysAgo: 15,
    picture: 'health',
    detail: '1. Walk after dinner.\n2. Take the stairs.\n3. Sleep seven hours.\n4. Drink water first.\n5. Laugh.',
  }),
  entry(9006, 'Policy document sent', 'Your document is on its way to you.', {
    daysAgo: 21,
    picture: 'document',
    detail: 'Follow the courier in the shipment tracker.',
    action: 'shipmentTracker',
  }),
  entry(9007, 'Keep your contact details up to date', 'So that nothing important gets lost on its way to you.', {
    daysAgo: 34,
    shareText: 'A good reminder to update your contact details.',
  }),
  entry(9008, 'Tax season', 'See how much your premium saves you.', {
    daysAgo: 48,
    picture: 'premium',
    detail: 'Premiums can lower your income tax. The calculator shows how much.',
    action: 'taxCalculatorEmploymentStatus',
  }),
  entry(9009, 'Beware of false calls', 'We never ask for your PIN or password.', {
    daysAgo: 60,
    detail: 'If somebody asks for your **PIN** or **password**, hang up and call us.',
    action: 'contactUs',
  }),
  entry(9010, 'Welcome', 'Your policies are now always with you.', { daysAgo: 90 }),
];

/** By subscriber number; who is not named here has an empty inbox. */
const inboxes: Record<string, InboxEntry[]> = {
  '50121': all,
  '50122': all.map((one) => ({ ...one, read: one.id !== 9001 })),
  '50123': all.slice(1).map((one) => ({ ...one, read: one.id > 9003 })),
  '50126': all.slice(4),
};

export const sampleInboxes = () => new Map(Object.entries(structuredClone(inboxes)));
