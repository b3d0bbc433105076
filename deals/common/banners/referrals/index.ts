import { record, text } from '../../../../platform/read';
import { rowsOf } from '../../../shell/answers';
import { createCityEntries, post } from '../../../shell/domain';
import { getReferralsPlatform } from '../../../shell/notificationAuth';
import { type CardLook, readCardLook } from '../cardLook';

/** A card that leads elsewhere, placed by the service in a slot of a screen. */
export type ReferralBanner = CardLook & { entityWidgetId: string; url?: string };

function readBanner(value: unknown): ReferralBanner | undefined {
  const row = record(value);
  const entityWidgetId = text(row.entityWidgetId);
  return entityWidgetId ? { ...readCardLook(row), entityWidgetId, url: text(row.url) } : undefined;
}

/** Where on which screen the cards stand. */
export type Slot = {
  screen: 'home' | 'entityDetail' | 'branchDetail';
  name?: string;
  entityId?: number | string;
  branchId?: number | string;
};

export const referrals = createCityEntries<Slot, ReferralBanner[]>({
  name: 'Referrals',
  empty: [],
  keyOf: ({ screen, entityId, branchId, name }) => [screen, entityId, branchId, name].join('|'),
  isNeeded: (entry) => !entry, // cards that failed to load aren't asked for again until the city changes
  load: async ({ place, screen, entityId, branchId, name }) => {
    const answer = await post('cnjdrtysjwneucppjashiamchia6', {
      ...place,
      platform: getReferralsPlatform(),
      screen,
      limit: 100,
      offset: 0,
      ...(entityId && { entityId }),
      ...(branchId && { branchId }),
      ...(name && { name }),
    });
    return rowsOf(record(answer).data, readBanner);
  },
});

export const useReferrals = referrals.useEntry;
