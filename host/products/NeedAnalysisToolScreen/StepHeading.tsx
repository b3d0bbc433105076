/*
 * Shows a wizard step's title as large text that screen readers announce as a header, with the
 * same margin on all sides.
 */
import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { metrics } from '../../kit/metrics';
import { Text, type Words } from '../../kit/Text';

export const StepHeading = ({ children }: { children: Words }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: { margin: metrics.space2x, fontSize: 20, fontWeight: '500', color: colors.textBlack },
});
