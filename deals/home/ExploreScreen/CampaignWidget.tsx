/*
 * Shows a card for each voucher campaign of the current user. A campaign not yet redeemed offers
 * its description and leads to the camera screen; a redeemed one shows the voucher code and the
 * dates and can't be pressed. Without a user, or with the feature disabled, nothing is rendered
 * and no campaigns are asked for.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { LinkCard } from '../../common/banners/LinkCard';
import { DealDate } from '../../kit/DealDate';
import { useFormattedDate } from '../../kit/dates';
import { FormattedMessage } from '../../kit/FormattedMessage';
import type { LabelProps } from '../../kit/Label';
import type { WidgetProps } from '../../kit/widget';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { getUserId } from '../../shell/initialProps';
import { goTo } from '../../shell/navigation/types';
import { type CampaignRecord, isRedeemed, useCampaigns } from '../campaigns';

/**
 * Three of these are bare slots, because their text comes with the campaign: a name such as 'Tea'
 * fills {heading} and is the whole heading.
 */
const messages = messagesOf('app.components.CampaignWidget', {
  header: '{heading}',
  description: '{description}',
  usedDescription: 'Your voucher {voucherCode} ',
  label: '{label}',
});

/** The voucher campaigns that a known customer can take part in, or has. */
export function CampaignWidget(props: WidgetProps) {
  const userId = getUserId();
  return userId && !isDisabledFeature(WidgetIds.CAMPAIGNS) ? <Campaigns {...props} userId={userId} /> : null;
}

/**
 * A component of its own, since a hook can't be called under a condition. It is mounted only for a
 * known user, so useCampaigns never runs without one.
 */
function Campaigns({ navigation, userId }: WidgetProps & { userId: string }) {
  const { data } = useCampaigns({ userId });
  return data.map((campaign) => {
    const { campaignId, name, metaData } = campaign;
    // Decides over the whole card: the description, the label and the press all depend on it.
    const isOpen = !isRedeemed(campaign);
    // The name steps in only for an undefined title. An empty title stays empty, and the card then
    // has no heading.
    const { description, actionLabel: label, title: heading = name } = metaData;
    const offer = description ? { ...messages.description, values: { description } } : undefined;
    return (
      <LinkCard
        key={campaignId}
        look={{ ...metaData, backgroundImage: undefined }}
        type="secondary"
        isSmall
        heading={heading ? { ...messages.header, values: { heading } } : undefined}
        description={isOpen ? offer : (props) => <Voucher campaign={campaign} {...props} />}
        actionLabel={isOpen && label ? { ...messages.label, values: { label } } : undefined}
        onPress={isOpen ? () => goTo(navigation, 'cameraRedemption', { campaignId, userId }) : undefined}
      />
    );
  });
}

/** The code of the customer's voucher, if they hold one, and the dates of the campaign. */
function Voucher({ campaign, ...props }: LabelProps & { campaign: CampaignRecord }) {
  // The other props are those that LinkCard gives to its description; they go to both the message
  // and the dates, so the two look alike.
  const { voucherCode, startDate, endDate } = campaign;
  const date = useFormattedDate(endDate);
  return (
    <View>
      {voucherCode ? (
        <FormattedMessage {...messages.usedDescription} values={{ voucherCode, endDate: date }} {...props} />
      ) : null}
      <DealDate startDate={startDate} endDate={endDate} {...props} />
    </View>
  );
}
