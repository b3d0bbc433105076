/** What a provider tells of the customer who signed in. Apple gives name and address at the first sign-in only. */
export type SocialAccount = {
  id: string;
  name?: string;
  givenName?: string;
  familyName?: string;
  email?: string;
  picture?: string;
};
