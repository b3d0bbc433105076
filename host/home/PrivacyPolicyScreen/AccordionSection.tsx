import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { Icon } from '../../kit/Icon';
import { metrics } from '../../kit/metrics';
import { Text, type Words } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';

export function AccordionSection({ title, data }: { title: Words; data: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} style={styles.icon} />
      </Touchable>
      <View style={styles.spacer} />
      {isOpen && data}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 56,
    paddingHorizontal: metrics.space2x,
    paddingVertical: metrics.space1x,
    backgroundColor: colors.AccordionHeader,
  },
  title: { flex: 1, fontWeight: '700' },
  icon: { fontSize: 20, color: colors.textGrey },
  spacer: { height: 1 },
});
