import { createContext, useContext } from 'react';
import { text } from '../../platform/read';

export const TYPE_DEALS = 'deals';
export const TYPE_STORES = 'stores';
export const TYPE_LOCATOR = 'locator';
export const TYPE_INSTALMENT = 'instalment';
export const TYPE_REWARDS = 'rewards';
export const TYPE_CAR_FINANCE = 'carFinance';
export const TYPE_TRANSACTIONS = 'transaction';
export const TYPE_FOOD_ORDERING = 'foodOrdering';
export const TYPE_MOVIE_TICKETS = 'movieTickets';
export const TYPE_HEALTH_BOOKING = 'healthBooking';
export const TYPE_HOTEL_BOOKING = 'hotelBooking';

const transactionTypes: unknown[] = [TYPE_FOOD_ORDERING, TYPE_MOVIE_TICKETS, TYPE_HEALTH_BOOKING, TYPE_HOTEL_BOOKING];
const locationBasedTypes: unknown[] = [TYPE_DEALS, TYPE_LOCATOR, TYPE_STORES, TYPE_TRANSACTIONS];

export type ParentType =
  | typeof TYPE_DEALS
  | typeof TYPE_STORES
  | typeof TYPE_LOCATOR
  | typeof TYPE_INSTALMENT
  | typeof TYPE_REWARDS
  | typeof TYPE_CAR_FINANCE
  | typeof TYPE_TRANSACTIONS;

/** What the SDK can be started as. */
export type SdkType =
  | ParentType
  | typeof TYPE_FOOD_ORDERING
  | typeof TYPE_MOVIE_TICKETS
  | typeof TYPE_HEALTH_BOOKING
  | typeof TYPE_HOTEL_BOOKING;

export type Environment = 'beta' | 'stage' | 'production';

/** What a host starts a root of the SDK with. It is read, never changed. */
export type InitialProps = {
  type?: SdkType;
  /** The host's client id. */
  brkc?: string;
  country?: string;
  environment?: Environment;
  /** A link to the first screen; "/" and an empty text mean none. */
  initialRoute?: string;
  /** The host's customer; without it there is no sign-in to the services and nothing can be redeemed. */
  userId?: string;
  enableRedemption?: boolean;
  /** Colours that win over those of the remote theme. */
  theme?: Record<string, string>;
  fontFamily?: string;
  /** Ids of the customer's card programmes, separated by commas. */
  associations?: string;
  showAllAssociatedDeals?: boolean;
  /** The customer's id at the partner that redeems some deals, and the token for it. */
  partnerUserId?: string;
  vouch365Token?: string;
  /** Takes the place of the redeem button for a customer who may not redeem. */
  redemptionButton?: { buttonLabel?: string; alertMessage?: string };
  /** The host's customer, also one who can't redeem. */
  user?: { id?: string | number; isRDA?: boolean } & Record<string, unknown>;
  /** Read by the car-finance screens alone. */
  options?: Record<string, unknown>;
  leadGenerationMethod?: string;
  navigationExitType?: string;
};

// --- For code outside the component tree: the props of the root that was started last ----------------------------------

let stored: InitialProps = {};

export function setInitialProps(props: InitialProps): void {
  stored = { ...props };
}
export const getInitialProps = <K extends keyof InitialProps>(key: K): InitialProps[K] => stored[key];

export const getType = (props = stored) => props.type;
export const getParentType = ({ type } = stored): ParentType | undefined =>
  transactionTypes.includes(type) ? TYPE_TRANSACTIONS : (type as ParentType);
export const isLocationBased = (parentType = getParentType()): boolean => locationBasedTypes.includes(parentType);

export const getUserId = () => stored.userId;
/** Whoever is signed in at the host, whether or not they may redeem. */
export const getCustomerId = () => text(stored.userId ?? stored.user?.id);
export const getEnvironment = () => stored.environment;
export const getFontFamily = () => stored.fontFamily;

/** Whether the host has named a customer and lets them redeem, whatever type was started. */
export const forceAuthentication = (): boolean => Boolean(stored.userId && stored.enableRedemption);
export const enableRedemption = (): boolean => stored.type === TYPE_DEALS && forceAuthentication();
export const enableTransaction = (): boolean => getParentType() === TYPE_TRANSACTIONS && Boolean(stored.userId);
export const enableAuthentication = (): boolean => enableRedemption() || enableTransaction();
/** Whether the customer could redeem deals after signing in at the host. */
export const showLogin = (): boolean =>
  stored.type === TYPE_DEALS && Boolean(stored.enableRedemption) && !stored.userId;

// --- For components: the props of their own root -----------------------------------------------------------------------

/** `id` is the client id under the name by which the services know it; car finance names its `module`. */
export type RootProps = InitialProps & { id?: string; module?: typeof TYPE_CAR_FINANCE };

export const InitialPropsContext = createContext<RootProps>({});
export const useInitialProps = (): RootProps => useContext(InitialPropsContext);

export const useInitialPropsUser = () => useInitialProps().user;
