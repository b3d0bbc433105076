/*
 * Draws a centred row of round link buttons, one for each contact row it is given. It filters
 * nothing, so the caller decides which rows belong here. A row's key picks the border colour, and
 * its icon, or else its image, fills the button.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import type { ContactRow } from './contactDetails';

/**
 * Looked up by the `key` of a contact row. A key without an entry, such as 'web', falls back to
 * the accent colour.
 */
const borders: Record<string, string> = {
  facebook: colors.facebook,
  twitter: colors.twitter,
  youTube: colors.youTube,
  insta: colors.insta,
};

export const SocialLinks = ({ items }: { items: ContactRow[] }) => (
  <View style={styles.row}>
    {items.map(({ key, icon, image, label, onPress }) => (
      <Touchable
        key={key}
        accessibilityRole="link"
        accessibilityLabel={label}
        onPress={onPress}
        style={[styles.button, { borderColor: borders[key] ?? colors.accentColor }]}
      >
        {icon ? <Icon name={icon} style={styles.icon} /> : <Image {...image} style={styles.picture} />}
      </Touchable>
    ))}
  </View>
);

/**
 * The radius of 22 is half of the 44 side, which makes the button a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: metrics.space2x, marginTop: metrics.space2x },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  icon: { fontSize: 20, color: colors.accentColor },
  picture: { width: 22, height: 22 },
});
