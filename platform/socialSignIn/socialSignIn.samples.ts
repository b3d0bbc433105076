import type { SocialAccount } from './types';

/**
 * The people who can sign in where there is no provider. The stand-in server knows the first of Facebook; the others
 * are new to it.
 */
export const sampleAccounts: Record<'facebook' | 'google' | 'apple', SocialAccount[]> = {
  facebook: [
    { id: 'fb-1001', name: 'Bilal Ahmed', email: 'bilal@example.com' },
    { id: 'fb-2001', name: 'Faisal Mirza', email: 'faisal@example.com' },
    { id: 'fb-2002', name: 'Mariam Yousuf' },
  ],
  google: [
    { id: 'g-1001', name: 'Sana Malik', email: 'sana@example.com' },
    { id: 'g-2001', name: 'Faisal Mirza', email: 'faisal@example.com' },
  ],
  apple: [
    {
      id: 'a-3001',
      name: 'Faisal Mirza',
      givenName: 'Faisal',
      familyName: 'Mirza',
      email: 'faisal@example.com',
    },
    { id: 'a-3002' },
  ],
};
