import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { metrics } from './metrics';

/** The fields of a form, one below the other with the room they need. */
export const Form = ({ children }: { children: ReactNode }) => <View style={styles.form}>{children}</View>;

const styles = StyleSheet.create({ form: { gap: metrics.space2x, margin: metrics.space2x } });
