import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from './colors';
import { elevation } from './elevation';
import { Icon } from './Icon';
import { Image } from './Image';
import { metrics } from './metrics';
import { OutlineButton, type OutlineButtonProps } from './OutlineButton';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

type CardItem = {
  label: Words;
  heading?: Words;
  icon?: string;
  image?: { title?: string; uri?: string };
  onPress?: () => void;
  key?: string | number;
  id?: string | number;
};

type Props = {
  heading?: Words;
  description?: Words;
  headerRight?: ReactNode;
  children?: ReactNode;
  items?: CardItem[];
  actions?: (OutlineButtonProps & { key?: string | number })[];
  footer?: ReactNode;
  withElevation?: boolean;
};

export function Card({
  heading,
  description,
  headerRight,
  children,
  items,
  actions,
  footer,
  withElevation = true,
}: Props) {
  return (
    <View style={[styles.card, withElevation && elevation(2)]}>
      {heading ? (
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.heading}>
            {heading}
          </Text>
          {headerRight}
        </View>
      ) : null}
      {description ? <Text style={styles.description}>{description}</Text> : null}
      {children}
      {items?.map(({ key, id, ...item }, index) => (
        <Item key={key ?? id ?? index} {...item} />
      ))}
      {actions && actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map(({ key, ...action }, index) => (
            <OutlineButton key={key ?? index} {...action} />
          ))}
        </View>
      )}
      {footer}
    </View>
  );
}

function Item({ label, heading, icon, image, onPress }: CardItem) {
  return (
    <Touchable
      onPress={onPress}
      {...(!onPress && { accessibilityRole: 'none', tabIndex: -1 })}
      style={[styles.item, !onPress && styles.still]}
    >
      {icon && <Icon name={icon} style={styles.icon} />}
      {image && <Image {...image} style={styles.picture} />}
      {heading ? <Text style={styles.itemHeading}>{heading}</Text> : null}
      <Text style={styles.itemLabel}>{label}</Text>
    </Touchable>
  );
}

/** For the second part of a heading in two parts. */
export const { secondaryHeadingStyle } = StyleSheet.create({ secondaryHeadingStyle: { color: colors.accentColor } });

const styles = StyleSheet.create({
  card: {
    margin: metrics.space2x,
    padding: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
  },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: metrics.space2x },
  heading: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 150,
    minWidth: 0,
    fontSize: 20,
    fontWeight: '500',
    color: colors.textBlack,
  },
  description: {
    marginVertical: metrics.space1x,
    fontSize: 14,
    lineHeight: 25,
    color: colors.textGrey,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 44,
    paddingVertical: metrics.space1x,
  },
  still: { cursor: 'auto' },
  icon: { fontSize: 18, color: colors.accentColor },
  picture: { width: 32, height: 32 },
  itemHeading: { maxWidth: '55%', fontSize: 14, fontWeight: '700', color: colors.textBlack },
  itemLabel: { flex: 1, minWidth: 0, fontSize: 12, color: colors.textGrey },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: metrics.space2x, marginTop: metrics.space2x },
});
