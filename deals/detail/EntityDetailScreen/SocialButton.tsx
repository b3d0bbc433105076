/*
 * Draws a white pill with the sign of a service, bordered in that service's colour. The table of
 * looks is the single source: it supplies the allowed ids, the spoken name, the colour and the
 * picture or icon.
 */
import type { ImageTitle } from '../../images';
import { elevation } from '../../kit/elevation';
import { Icon, type IconName } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { type ColorName, themed, usePalette } from '../../kit/theme';

/**
 * A look has either a bundled picture or a font icon, and the button tells them apart by whether
 * the icon key is there.
 */
type Look = { name: string; color: ColorName } & ({ title: ImageTitle } | { icon: IconName });

/**
 * Checked with satisfies rather than annotated, so that the keys stay literal; an annotation would
 * widen them to string and the id type below would accept anything. A new service needs only an
 * entry here.
 */
const looks = {
  facebook: { name: 'Facebook', title: 'facebookIcon', color: 'facebook' },
  twitter: { name: 'Twitter', title: 'twitterIcon', color: 'twitter' },
  website: { name: 'Website', icon: 'globe', color: 'accentColor' },
  playStore: { name: 'Play Store', title: 'playStoreIcon', color: 'playStore' },
  itunes: { name: 'App Store', title: 'itunesIcon', color: 'itunes' },
  google: { name: 'Google', title: 'googleIcon', color: 'google' },
  phone: { name: 'Phone', title: 'phoneIcon', color: 'accentColor' },
  instagram: { name: 'Instagram', title: 'instagramIcon', color: 'instagram' },
} satisfies Record<string, Look>;

export type SocialId = keyof typeof looks;

type Props = { socialId: SocialId; onPress: () => void; flex?: boolean };

export function SocialButton({ socialId, onPress, flex = false }: Props) {
  const styles = useStyles();
  const colors = usePalette();
  // Widened to the union on purpose, so that the test for the icon key narrows it to one of the
  // two forms.
  const look: Look = looks[socialId];
  const color = colors[look.color];
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={look.name}
      onPress={onPress}
      style={[styles.button, flex && styles.flex, { borderColor: color }]}
    >
      {'icon' in look ? (
        <Icon name={look.icon} size={18} color={color} />
      ) : (
        <Image title={look.title} style={styles.picture} />
      )}
    </Touchable>
  );
}

/**
 * A radius of 22 is half the height of 44, which makes the ends round.
 */
const useStyles = themed((colors) => ({
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.space2x,
    borderWidth: 2,
    borderRadius: 22,
    backgroundColor: colors.white,
    ...elevation(),
  },
  flex: { flex: 1 },
  picture: { width: 18, height: 18 },
}));
