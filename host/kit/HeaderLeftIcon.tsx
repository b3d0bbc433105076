import { StyleSheet } from 'react-native';
import { Icon, type IconName } from './Icon';
import { Image } from './Image';
import { useAccentForegroundColor } from './theme';

export type HeaderIconType = 'back' | 'menu' | 'home';

export function HeaderLeftIcon({
  iconType = 'back',
  backIcon = 'arrow-left',
}: {
  iconType?: HeaderIconType;
  backIcon?: IconName;
}) {
  const glyph = useAccentForegroundColor(styles.glyph);
  if (iconType === 'menu') return <Image title="menuIcon" style={styles.picture} />;
  if (iconType === 'home') return <Image title="homeWhite" style={styles.picture} />;
  return <Icon name={backIcon} style={glyph} />;
}

const styles = StyleSheet.create({
  picture: { width: 28, height: 28 },
  glyph: { fontSize: 22 },
});
