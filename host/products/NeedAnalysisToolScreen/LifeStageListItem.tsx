/*
 * Draws one choice of a radio group as a row with an optional picture, an optional icon, a title
 * and a check box. The whole row is the control; the owner decides whether it is active and is
 * told of a press.
 */
import { StyleSheet, View } from 'react-native';
import { offLimits } from '../../../platform/screen/outOfReach';
import { CheckBox } from '../../kit/CheckBox';
import { colors } from '../../kit/colors';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';

type Props = {
  /**
   * Picture and icon are independent of each other: a row may have either, both or neither.
   */
  data?: { title: string; image?: { title?: string; uri?: string }; icon?: string };
  active?: boolean;
  onSelect: () => void;
};

export function LifeStageListItem({ data, active = false, onSelect }: Props) {
  // Without data there is no row at all, not an empty one.
  if (!data) return null;
  const { title, image, icon } = data;
  // The check box only displays the state. With pointerEvents 'none' it takes no touches itself,
  // so a tap on it reaches the row. styles.active comes after styles.row because the later border
  // colour wins.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={title}
      aria-checked={active}
      onPress={onSelect}
      style={[styles.row, active && styles.active]}
    >
      {image && <Image {...image} style={styles.picture} />}
      {icon && <Icon name={icon} style={styles.icon} />}
      <Text style={styles.title}>{title}</Text>
      <View pointerEvents="none" {...offLimits(true)}>
        <CheckBox active={active} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    paddingVertical: metrics.space1x,
    paddingLeft: metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary1Color,
    borderRadius: metrics.radius3x,
  },
  active: { borderColor: colors.accentColor, backgroundColor: colors.inputBackground },
  picture: { width: 56, height: 56 },
  icon: { fontSize: 24, color: colors.accentColor },
  title: { flex: 1, fontSize: metrics.fontInput, color: colors.textBlack },
});
