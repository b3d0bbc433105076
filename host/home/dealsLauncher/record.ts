import type { CurrentUser } from '../../account/authentication/types';
import { config } from '../../shell/config';
import { type AppType, tierOf } from '../../shell/preferences';

/** What the deals area is started with; the names are an agreement between the two apps. */
export type BriskoConnectConfig = {
  environment: 'production';
  brkc: string;
  country: string;
  fontFamily: string;
  initialRoute: string;
  enableRedemption: boolean;
  vouch365Token: string;
  type: 'deals' | 'locator';
  theme: { accentColor: string; accentColorDark: string };
  /** Whoever is signed in. */
  user?: { id: string };
  /** The same id, for a member who may redeem deals. */
  userId?: string;
  associations?: string;
  showAllAssociatedDeals?: boolean;
  partnerUserId?: string;
  redemptionButton?: { buttonLabel: string; alertMessage: string };
};

/** What the deals area hands back when it closes. */
export type BriskoConnectResult = { type?: 'REDEMPTION' | 'LOGIN' | 'ASSOCIATION_APPLY' };

export type DealsUserStatus = 'NON_LOGIN' | 'NON_VANTOR' | 'INACTIVE_VANTOR' | 'ACTIVE_VANTOR';

/** The customer as the stored preferences and the sign-in know them. */
export type DealsCustomer = {
  user: Partial<CurrentUser>;
  appType?: AppType;
  isVantor?: boolean;
  isActiveVantor?: boolean;
};

const { VANTOR_HOTLINE, VANTOR_HOTLINE_CALL } = config;

export const defaults = {
  environment: 'production',
  brkc: config.BRISKO_CLIENT_ID,
  country: 'Pakistan',
  fontFamily: 'Roboto',
  initialRoute: '/',
  enableRedemption: true,
  vouch365Token: config.VOUCH365_TOKEN,
} as const;

/** Who is signed in, so that what they keep there is theirs alone, and what lets a member redeem deals. */
export function customerFields(customer: DealsCustomer): Partial<BriskoConnectConfig> {
  const { user, appType, isVantor, isActiveVantor } = customer;
  if (!user.userId) return {};
  const id = `${user.userId}-${appType}`;
  const tier = Number(tierOf(user, appType)); // the server may send it as text
  if (!isVantor || !isActiveVantor || !tier) return { user: { id } };
  return {
    user: { id },
    enableRedemption: true,
    userId: id,
    ...([1, 2, 3, 4].includes(tier) && { associations: String(tier) }),
    showAllAssociatedDeals: true,
    partnerUserId: user.subscriberId,
  };
}

function statusOf({ user, appType, isVantor, isActiveVantor }: DealsCustomer): DealsUserStatus {
  if (!appType) return 'ACTIVE_VANTOR';
  if (!user.userId) return 'NON_LOGIN';
  if (!isVantor) return 'NON_VANTOR';
  return isActiveVantor ? 'ACTIVE_VANTOR' : 'INACTIVE_VANTOR';
}

/** Why a customer can't redeem a deal, and the link that leads on from there. */
export function gateOf(customer: DealsCustomer) {
  const status = statusOf(customer);
  const isTakaful = customer.appType === 'islamic';
  const members = `This offer is only valid for Varnel Life VANTOR ${isTakaful ? 'participants' : 'clients'}.`;
  const upgrade = 'Please upgrade your policy(s) to';
  const details = `For details, call: ${VANTOR_HOTLINE}`;
  const messages: Record<DealsUserStatus, string> = {
    NON_LOGIN: `${members} Please "Sign-in" to avail this offer.`,
    NON_VANTOR: `${members} ${upgrade} become VANTOR. ${details}`,
    INACTIVE_VANTOR: `Your VANTOR policy status is inactive. To avail this offer, please activate your Policy(s). ${details}`,
    ACTIVE_VANTOR: `This offer is not applicable on your ${isTakaful ? 'contribution' : 'premium'} slab. ${upgrade} avail this offer. ${details}`,
  };
  return {
    status,
    alertMessage: messages[status],
    nextRoute: status === 'NON_LOGIN' ? 'varnellife://signIn' : `tel:${VANTOR_HOTLINE_CALL}`,
  };
}
