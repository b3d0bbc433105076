import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { Icon } from './Icon';
import { Image } from './Image';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

export type DropdownListItemProps = {
  data?: { label: Words; icon?: string; image?: { title?: string; uri?: string } };
  onSelect: (props: DropdownListItemProps) => void;
  isLast?: boolean;
};

export function DropdownListItem(props: DropdownListItemProps) {
  const { data, onSelect, isLast } = props;
  if (!data) return null;
  return (
    <Touchable onPress={() => onSelect(props)} style={[styles.row, !isLast && styles.divided]}>
      {(data.image?.uri || data.image?.title) && <Image {...data.image} style={styles.picture} />}
      {data.icon && <Icon name={data.icon} style={styles.icon} />}
      <Text style={styles.label}>{data.label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 48,
    paddingVertical: metrics.space1x,
    paddingHorizontal: metrics.space2x,
  },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.primary2Color },
  picture: { width: 26, height: 26, borderRadius: 13 },
  icon: { fontSize: 18, color: colors.labelColor },
  label: { flex: 1, fontSize: metrics.fontInput, color: colors.textBlack },
});
