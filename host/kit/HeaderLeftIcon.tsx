/*
 * Chooses the picture or glyph at the left of a header from the icon type, and the glyph's colour
 * from the theme or from what lies behind it.
 */
import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { Icon, type IconName } from './Icon';
import { Image } from './Image';
import { useAccentForegroundColor } from './theme';

export type HeaderIconType = 'back' | 'menu' | 'home';

export function HeaderLeftIcon({
  iconType = 'back',
  backIcon = 'arrow-left',
  isOnPicture = false,
}: {
  iconType?: HeaderIconType;
  backIcon?: IconName;
  /** Without the bar's colour behind it. */
  isOnPicture?: boolean;
}) {
  // Called before the early returns, because a hook must run on every render, even when a picture
  // is drawn instead.
  const glyph = useAccentForegroundColor(styles.glyph);
  if (iconType === 'menu') return <Image title="menuIcon" style={styles.picture} />;
  if (iconType === 'home') return <Image title="homeWhite" style={styles.picture} />;
  // The dark style comes last in the array, so its colour wins over the theme's.
  return <Icon name={backIcon} style={[glyph, isOnPicture && styles.dark]} />;
}

const styles = StyleSheet.create({
  picture: { width: 28, height: 28 },
  glyph: { fontSize: 22 },
  dark: { color: colors.textBlack }, // the pictures behind it are light
});
