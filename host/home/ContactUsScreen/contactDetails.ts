/*
 * Builds two lists of contact rows, one per product family, from the app's configuration. Small
 * factories bind a device action and an event name, so that a table entry has to give just the
 * key, picture, target and label. Nothing is called or opened while the lists are built; that
 * waits for a row's `onPress`. The address row has no `onPress` and carries a route instead.
 */
import type { ImageTitle } from '../../images';
import type { IconName } from '../../kit/Icon';
import { config } from '../../shell/config';
import { call, email, launchURL, sms } from '../../shell/deviceActions';
import type { RouteName } from '../../shell/navigation/routes';
import { logEvent } from '../../shell/telemetry';
import { headOffice } from '../branches';

/**
 * The rows built here have either `route` or `onPress`, and either `image` or `icon`, so a reader
 * must handle both forms.
 */
export type ContactRow = {
  key: string;
  image?: { title: ImageTitle };
  icon?: IconName;
  label: string;
  /** A round button under the card. */
  footer?: boolean;
  /** Only behind a button of its own. */
  hideFromCard?: boolean;
  route?: { routeName: RouteName; params: object };
  onPress?: () => void;
};

type Action = (target: string) => Promise<void>;

/**
 * The first call fixes the action, the event and the placement; the second makes the row. The
 * label falls back to the target, as for e-mail, while a phone row passes both, so the number
 * called can differ from the text shown.
 */
const contact =
  (act: Action, event: string, place: Pick<ContactRow, 'footer' | 'hideFromCard'> = {}) =>
  (key: string, picture: ImageTitle | { icon: IconName }, target: string, label = target): ContactRow => ({
    key,
    ...(typeof picture === 'string' ? { image: { title: picture } } : picture),
    label,
    ...place,
    // The action is not awaited: the event records the press, not its success.
    onPress: () => {
      void act(target);
      logEvent(event, { url: target });
    },
  });

const page = (key: string, event: string, picture: ImageTitle | { icon: IconName }, address: string) =>
  contact(launchURL, event, { footer: true })(key, picture, address, address.replace(/^https:\/\//, ''));

const address = (phone: string, phoneCall: string): ContactRow => ({
  key: 'ADDRESS',
  image: { title: 'web' },
  label: config.ADDRESS,
  route: {
    routeName: 'locatorListing',
    params: { heading: config.HEAD_OFFICE_NAME, branch: [headOffice(phone, phoneCall)] },
  },
});

const phone = contact(call, 'CALL');
const mail = contact(email, 'EMAIL');
const message = contact((number) => sms(number), 'SMS', { hideFromCard: true });

export const contactDetailsConventional: ContactRow[] = [
  address(config.PHONE, config.PHONE_CALL),
  phone('phone', 'phone', config.PHONE_CALL, config.PHONE),
  mail('email', 'contactEmail', config.EMAIL),
  page('facebook', 'FB_VISIT', 'facebookIcon', config.FACEBOOK_PAGE),
  page('youTube', 'YOUTUBE_VISIT', 'youTubeIcon', config.YOUTUBE_PAGE),
  page('insta', 'INSTA_VISIT', 'instaIcon', config.INSTA_PAGE),
  page('twitter', 'TWITTER_VISIT', 'twitterIcon', config.TWITTER_PAGE),
  page('web', 'WEBSITE_VISIT', { icon: 'globe' }, config.WEBSITE),
  message('sms', 'sms', config.SMS_NUMBER, config.SMS_NUMBER_LABEL),
];

/**
 * Has no `youTube` or `insta` row, unlike the conventional list.
 */
export const contactDetailsIslamic: ContactRow[] = [
  address(config.ISLAMIC_PHONE, config.ISLAMIC_PHONE_CALL),
  phone('phone', 'phone', config.ISLAMIC_PHONE_CALL, config.ISLAMIC_PHONE),
  mail('email', 'contactEmail', config.ISLAMIC_EMAIL),
  page('facebook', 'FB_VISIT', 'facebookIcon', config.ISLAMIC_FACEBOOK_PAGE),
  page('twitter', 'TWITTER_VISIT', 'twitterIcon', config.ISLAMIC_TWITTER_PAGE),
  page('web', 'WEBSITE_VISIT', { icon: 'globe' }, config.ISLAMIC_WEBSITE),
  message('sms', 'sms', config.ISLAMIC_SMS_NUMBER, config.ISLAMIC_SMS_NUMBER_LABEL),
];
