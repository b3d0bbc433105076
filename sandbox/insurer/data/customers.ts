// People, identity numbers and addresses are invented. Every password is the same, so that it is easy to remember.
export const samplePassword = 'quillo123';

/** F Facebook, G Google, D an e-mail address, a mobile number or an Apple account. */
export type LoginType = 'F' | 'G' | 'D';
/**
 * Chooses the product family: C for the conventional plans, T for takaful. The catalogue in
 * products.ts is a record over both letters, so a further letter would not compile until it has a
 * list of its own there.
 */
export type Letter = 'C' | 'T';

/**
 * One way into an account. The id need not be the customer's e-mail address: Imran signs in with
 * his mobile number and Bilal with fb-1001, so look a person up by the login's id and not by the
 * email field.
 */
export interface Login {
  id: string;
  type: LoginType;
  password: string;
  verified: boolean;
  earlierPasswords: string[];
}

/**
 * Having a card and having an active one are different things: Imran keeps tier 1 with active
 * false, while Ayesha has no card field at all. Code that wants active members must test both.
 */
interface CardMembership {
  letter: Letter;
  tier: number;
  active: boolean;
}

export interface Customer {
  subscriberId: string;
  /**
   * Ties the customer to policies and proposals, which name their holder by this number alone. The
   * constants in policies.ts repeat these values, so a change has to be made in both places.
   */
  cnic: string;
  nphCode: string;
  name: string;
  email: string;
  phone: string;
  dob: string;
  gender: string;
  city: string;
  /**
   * Empty, or a path whose bare name, such as portrait-sana, is one that picture() in pictures.ts
   * can draw.
   */
  picture: string;
  card?: CardMembership;
  logins: Login[];
}

/** Somebody the insurer holds a policy for, with or without an account. */
export interface PolicyHolder {
  cnic: string;
  nphCode: string;
  name: string;
  /**
   * Agrees with the letter of the policy that samplePolicies lists under the same cnic.
   */
  letter: Letter;
  /** When kept on record, a registration must name the same number. */
  mobile?: string;
  /** The record lacks what a registration needs. */
  incomplete?: boolean;
}

/**
 * Fields in more are spread last and so replace the defaults: Hina's login differs in verified
 * alone. The list of earlier passwords is created anew on each call, so two logins do not share
 * one.
 */
const login = (id: string, more: Partial<Login> = {}): Login => ({
  id,
  type: 'D',
  password: samplePassword,
  verified: true,
  earlierPasswords: [],
  ...more,
});

/**
 * A function and not a constant, so that each call builds new customers, cards and logins; changes
 * made to one result do not reach the next.
 */
export const sampleCustomers = (): (Customer & { note: string })[] => [
  {
    note: 'conventional only: 2 policies, 2 proposals, 3 unread notifications; capitals in the id',
    subscriberId: '50121',
    cnic: '4210100000011',
    nphCode: 'NPH0004101',
    name: 'Ayesha Siddiqui',
    email: 'Ayesha@example.com',
    phone: '03000000011',
    dob: '1988-04-17',
    gender: 'F',
    city: 'Karachi',
    picture: '',
    logins: [login('Ayesha@example.com')],
  },
  {
    note: 'both families: every policy status, credit, payments of every kind; a long name',
    subscriberId: '50122',
    cnic: '3520200000023',
    nphCode: 'NPH0004102',
    name: 'Muhammad Abdul Rehman Farooqi Chaudhry',
    email: 'rehman@example.com',
    phone: '03000000012',
    dob: '1975-11-02',
    gender: 'M',
    city: 'Lahore',
    picture: '',
    logins: [login('rehman@example.com')],
  },
  {
    note: 'active card member of tier 3',
    subscriberId: '50123',
    cnic: '4210100000038',
    nphCode: 'NPH0004103',
    name: 'Sana Malik',
    email: 'sana@example.com',
    phone: '03000000013',
    dob: '1991-07-30',
    gender: 'F',
    city: 'Karachi',
    picture: '/media/portrait-sana.svg',
    card: { letter: 'C', tier: 3, active: true },
    logins: [login('sana@example.com')],
  },
  {
    note: 'inactive card member; signs in by mobile number; empty inbox',
    subscriberId: '50124',
    cnic: '4410300000041',
    nphCode: 'NPH0004104',
    name: 'Imran Qureshi',
    email: 'imran@example.com',
    phone: '03000000014',
    dob: '1969-01-25',
    gender: 'M',
    city: 'Mirpur Khas',
    picture: '',
    card: { letter: 'C', tier: 1, active: false },
    logins: [login('03000000014')],
  },
  {
    note: 'account not verified: the sign-in asks for a PIN',
    subscriberId: '50125',
    cnic: '3520200000054',
    nphCode: 'NPH0004105',
    name: 'Hina Baig',
    email: 'hina@example.com',
    phone: '03000000015',
    dob: '1996-09-09',
    gender: 'F',
    city: 'Lahore',
    picture: '',
    logins: [login('hina@example.com', { verified: false })],
  },
  {
    note: 'takaful only; signs in with Facebook',
    subscriberId: '50126',
    cnic: '4210100000062',
    nphCode: 'NPH0004106',
    name: 'Bilal Ahmed',
    email: 'bilal@example.com',
    phone: '03000000016',
    dob: '1984-12-12',
    gender: 'M',
    city: 'Karachi',
    picture: '/media/portrait-bilal.svg',
    logins: [login('fb-1001', { type: 'F', password: '' })],
  },
  {
    note: 'no policy any more, one open proposal',
    subscriberId: '50127',
    cnic: '3520200000076',
    nphCode: 'NPH0004107',
    name: 'Nadia Rauf',
    email: 'nadia@example.com',
    phone: '03000000017',
    dob: '1979-03-03',
    gender: 'F',
    city: 'Lahore',
    picture: '',
    logins: [login('nadia@example.com')],
  },
];

/**
 * A single array for the life of the module, unlike sampleCustomers: a caller that alters a holder
 * alters it for everyone who imports the list.
 */
export const policyHolders: (PolicyHolder & { note: string })[] = [
  {
    note: 'has a policy and no account yet: registers with any name and number',
    cnic: '4210100000089',
    nphCode: 'NPH0004108',
    name: 'Faisal Mirza',
    letter: 'C',
  },
  {
    note: 'the same in the takaful family',
    cnic: '4210100000097',
    nphCode: 'NPH0004109',
    name: 'Mariam Yousuf',
    letter: 'T',
  },
  {
    note: 'registration refused: the record is incomplete',
    cnic: '4210100000105',
    nphCode: 'NPH0004110',
    name: 'Tariq Mehmood',
    letter: 'C',
    incomplete: true,
  },
  {
    note: 'registration refused unless the mobile number is 03000000021',
    cnic: '4210100000113',
    nphCode: 'NPH0004111',
    name: 'Rabia Anwar',
    letter: 'C',
    mobile: '03000000021',
  },
];
