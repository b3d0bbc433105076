/*
 * Goes through a fixed list of links and draws a button for each one that the place has and the
 * device can use. A press opens the website in the browser with details of the place, and hands
 * the others over to be launched as addresses. The whole section can be switched off by
 * configuration.
 */
import { Platform, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import type { EntityRecord } from '../../common/entities/record';
import { Appear } from '../../kit/Appear';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import { Communications, openBrowser } from '../../shell/communications';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { SocialButton, type SocialId } from './SocialButton';

const messages = messagesOf('app.components.SocialLinksWidget', { socialLinksHeading: 'Connect with {name}' });

/**
 * The two keys differ because a button is named after the store and the record's field after the
 * system: playStore reads android, itunes reads ios. Without an os the link fits every device.
 */
type Link = { buttonKey: SocialId; entityKey: 'facebook' | 'twitter' | 'website' | 'android' | 'ios'; os?: string };

/**
 * The order here is the order on the screen and also sets the delays.
 */
const socialLinks: Link[] = [
  { buttonKey: 'facebook', entityKey: 'facebook' },
  { buttonKey: 'twitter', entityKey: 'twitter' },
  { buttonKey: 'website', entityKey: 'website' },
  { buttonKey: 'playStore', entityKey: 'android', os: 'android' },
  { buttonKey: 'itunes', entityKey: 'ios', os: 'ios' },
];

/** Links to the place's website, social media and app. The app is offered only from the device's own store. */
export function SocialLinksWidget({ entity }: { entity: EntityRecord }) {
  const styles = useStyles();
  // Stands after the hook, which must run on every render.
  if (isDisabledFeature(WidgetIds.SOCIAL_MEDIA_LINK)) return null;
  const { name, entityId } = entity;
  const open = (key: Link['entityKey']) => {
    // The fallback below only satisfies the type, as a button isn't drawn for a missing address.
    if (key === 'website') void openBrowser(entity.website, { value: key, entityName: name, entityId });
    else void Communications.LaunchURL(entity[key] ?? '');
  };
  // The delay follows the position in the full list, not among the buttons drawn: facebook comes
  // at 300, website at 900. If twitter is missing, website still waits until 900.
  return (
    <WidgetSection heading={{ ...messages.socialLinksHeading, values: { name } }}>
      <View style={styles.row}>
        {socialLinks.map(({ buttonKey, entityKey, os }, place) =>
          entity[entityKey] && (!os || os === Platform.OS) ? (
            <Appear key={buttonKey} from="right" delay={300 * (place + 1)} style={styles.button}>
              <SocialButton socialId={buttonKey} onPress={() => open(entityKey)} />
            </Appear>
          ) : null,
        )}
      </View>
    </WidgetSection>
  );
}

const useStyles = themed(() => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x,
  },
  button: { flex: 1 },
}));
