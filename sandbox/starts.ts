/*
 * Renders a list of links and a form that open single roots of the app with chosen start
 * properties. The property sets grow by spreading: member and carBuyer build on guest, and rows of
 * the table replace single keys, the later key winning. Each link carries its set as URL-encoded
 * JSON in the `props` query, and the form has a field of the same name.
 */
import { html } from 'hono/html';
import { BANK_CLIENT } from './deals/data/configuration';

/** What the host starts the deals area with; see its launcher. */
const guest = {
  type: 'deals',
  brkc: 'sandbox',
  country: 'Pakistan',
  environment: 'production',
  initialRoute: '/',
  fontFamily: 'Roboto',
  enableRedemption: true,
  theme: { accentColor: '#007d8a', accentColorDark: '#005f69' },
};
/**
 * Replaces none of guest's keys, so a change to guest shows up here and in the rows built on this.
 */
const member = {
  ...guest,
  userId: '50123-conventional',
  associations: '3',
  showAllAssociatedDeals: true,
  partnerUserId: '50123',
};

/** A customer of a host that sells cars. */
export const carBuyer = {
  ...guest,
  type: 'carFinance',
  brkc: 'sandbox-cars',
  enableRedemption: undefined,
  user: {
    id: 'car-buyer',
    name: 'Sana Malik',
    email: 'sana@example.com',
    contactNumber: '03001234567',
    cnic: '42101-1234567-1',
    isRDA: false,
  },
};

/**
 * JSON.stringify leaves out undefined keys, so the car finance rows send no enableRedemption at
 * all, although guest sets it to true.
 */
const starts: [label: string, root: string, props: object][] = [
  ['Deals, as a guest', 'raradavad', guest],
  ['Deals, as a member', 'raradavad', member],
  ['Deals in Karachi, as a member', 'raradavad', { ...member, initialRoute: 'brisko://karachi' }],
  ['Deals as the partner bank shows them', 'raradavad', { ...member, brkc: BANK_CLIENT }],
  ['Stores', 'raradavad', { ...member, type: 'stores' }],
  ['Branch locator inside the deals area', 'raradavad', { ...guest, type: 'locator' }],
  ['Branch locator by itself', 'locator', { ...guest, type: 'locator', brkc: 'sandbox-locator' }],
  ['Rewards catalogue', 'raradavad', { ...member, type: 'rewards' }],
  ['Instalment catalogue', 'raradavad', { ...member, type: 'instalment' }],
  ['Car finance', 'carFinance', carBuyer],
  ['Car finance whose applications the host takes', 'carFinance', { ...carBuyer, leadGenerationMethod: 'EXIT' }],
];

/** Opens a root of the app by itself; the web build made for this server knows these addresses. */
const address = (root: string, props: object) => `/root/${root}?props=${encodeURIComponent(JSON.stringify(props))}`;

/**
 * The html helper escapes the JSON's quotes in the textarea, while the nested html items go in as
 * markup. The doubled backslash reaches the page as `\w+`.
 */
export const startsPanel = () => html`
  <h2>Open a part of the app by itself</h2>
  <ul>
    ${starts.map(([label, root, props]) => html`<li><a href="${address(root, props)}">${label}</a></li>`)}
  </ul>
  <form action="/root/raradavad" id="start" class="controls">
    <label>Root <input name="root" value="raradavad" required pattern="\\w+" /></label>
    <label class="wide">Start properties <textarea name="props" rows="3">${JSON.stringify(member)}</textarea></label>
    <button>Open</button>
  </form>`;
