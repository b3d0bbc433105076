import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../kit/Button';
import type { Message } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';

type Props = Omit<ComponentProps<typeof Button>, 'label'> & { label: Message };

/** What sends a form, below its fields. */
export const SubmitButton = ({ label, ...props }: Props) => (
  <View style={styles.row}>
    <Button {...props} label={label} />
  </View>
);

const styles = StyleSheet.create({ row: { marginHorizontal: metrics.space1x } });
