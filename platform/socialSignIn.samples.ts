import type { SocialAccount } from './socialSignIn.types';

/** The people who can sign in where there is no provider; the stand-in server knows some of them. */
export const sampleAccounts: Record<'facebook' | 'google' | 'apple', SocialAccount[]> = {
  facebook: [
    { id: 'fb-1001', name: 'Ayesha Siddiqui', email: 'ayesha.siddiqui@example.com' },
    { id: 'fb-1002', name: 'Bilal Anwar', email: 'bilal.anwar@example.com' },
    { id: 'fb-1003', name: 'Sana Mirza' },
  ],
  google: [
    { id: 'g-2001', name: 'Ayesha Siddiqui', email: 'ayesha.siddiqui@example.com' },
    { id: 'g-2002', name: 'Hamza Qureshi', email: 'hamza.qureshi@example.com' },
  ],
  apple: [
    {
      id: 'a-3001',
      name: 'Ayesha Siddiqui',
      givenName: 'Ayesha',
      familyName: 'Siddiqui',
      email: 'ayesha.siddiqui@example.com',
    },
    { id: 'a-3002' },
  ],
};
