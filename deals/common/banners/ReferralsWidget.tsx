/*
 * Shows the referral banners for one place in the app as link cards, unless the feature is
 * switched off. The place decides which banners useReferrals delivers, and a tap opens a banner's
 * address either in the browser or as a screen of the app.
 */
import { messagesOf } from '../../../platform/messages';
import type { WidgetProps } from '../../kit/widget';
import { openBrowser } from '../../shell/communications';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { urlExtractor } from '../../shell/navigation/deepLinks';
import type { DealsRouteName as RouteName } from '../../shell/navigation/types';
import { goTo } from '../../shell/navigation/types';
import { LinkCard } from './LinkCard';
import { type ReferralBanner, type Slot, useReferrals } from './referrals';

/**
 * Each message is a bare placeholder, so texts from the service go in as values and any braces in
 * them aren't parsed as message syntax.
 */
const messages = messagesOf('app.components.ReferralsWidget', {
  header: '{heading}',
  description: '{description}',
  label: '{label}',
});

type Props = WidgetProps & Slot & { entityName?: string; branchName?: string };

/** What the service promotes in this place, if anything. */
export function ReferralsWidget(props: Props) {
  // The check sits outside Banners so that useReferrals doesn't run at all when the feature is
  // off, without calling a hook conditionally.
  return isDisabledFeature(WidgetIds.REFERRALS) ? null : <Banners {...props} />;
}

/**
 * The two names are taken out here, so they aren't passed to useReferrals; they only go along to
 * the browser.
 */
function Banners({ navigation, entityName, branchName, ...slot }: Props) {
  const { data } = useReferrals(slot);
  const open = ({ url, entityWidgetId }: ReferralBanner) => {
    if (!url) return;
    if (url.includes('https://')) {
      const { entityId, branchId } = slot;
      const place = { entityId, entityName, branchId, branchName };
      void openBrowser(url, { value: 'website', type: 'referrals', ...place, entityWidgetId });
      return;
    }
    // Other addresses are resolved to a route of the app, and a tap does nothing if there is none.
    const target = urlExtractor(url);
    if (!target) return;
    // The city is dropped and the rest passed on: { city: 'a', id: '5' } opens the screen with {
    // id: '5' }.
    const { city: _, ...params } = target.params;
    goTo(navigation, target.routeName as RouteName, params);
  };
  return data.map((banner) => {
    const { title: heading, description, actionLabel: label } = banner;
    // An empty or missing text becomes undefined, so the card gets no message for it instead of a
    // blank one.
    return (
      <LinkCard
        key={banner.entityWidgetId}
        look={banner}
        isSmall={slot.screen === 'home'}
        heading={heading ? { ...messages.header, values: { heading } } : undefined}
        description={description ? { ...messages.description, values: { description } } : undefined}
        actionLabel={label ? { ...messages.label, values: { label } } : undefined}
        onPress={() => open(banner)}
      />
    );
  });
}
