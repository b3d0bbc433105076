/** The card-programme part of the customer's record. A tier of 0 means none; the server may send it as text. */
type VantorStatus = {
  active: { islamic: boolean; conventional: boolean };
  islamic: boolean;
  conventional: boolean;
  islamicTier: number | string;
  conventionalTier: number | string;
};

type CustomerStatus = {
  /** NaN where the server sent no count: that is neither 0 nor more. */
  conventionalCount: number;
  islamicCount: number;
  conventionalProposalCount: number;
  islamicProposalCount: number;
  vantor: VantorStatus;
};

/** The signed-in customer, with the server's values as they came (texts as a rule). */
export type CurrentUser = {
  userId: string;
  subscriberId: string;
  name: string;
  email: string;
  phone: string;
  cnic: string;
  dob: string;
  gender: string;
  city: string;
  nphCode: string;
  loginType: string;
  memberShipType: string;
  isProtected: string;
  isThumbImpr: string;
  isVerified: string;
  profileUrl: string;
  notificationsCount: number | string;
  status: CustomerStatus;
};

export type SignInCredentials = {
  id?: string;
  userId?: string;
  password?: string;
  provider?: string;
  keepLoggedIn?: boolean;
  isFingerPrintLogin?: boolean;
};

export type SignOutPayload = { id: string; facebook?: boolean; google?: boolean };

/** What fingerprint sign-in keeps in the device's credential store. */
export type StoredCredentials = { username: string; password: string; loginType: string };
