/*
 * Sets up the shared Screen for content that fills it: scrolling and the animated view are
 * switched off, and the exit buttons lie on top. The dark flag reaches both the screen's colours
 * and those buttons, so the two can't differ.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { usePalette } from '../../kit/theme';
import type { Navigation } from '../../shell/navigation/types';
import { ExitButtons } from './ExitButtons';

type Props = {
  testID: string;
  navigation: Navigation;
  title: LabelText;
  onBackPress?: () => void;
  /** White on black. */
  dark?: boolean;
  children: ReactNode;
};

/** Something to look at, from the header to the foot of the screen. */
export function MediaScreen({ dark = false, ...props }: Props) {
  const { white, black } = usePalette();
  return (
    <Screen
      {...props}
      colors={dark ? { foreground: white, background: black } : undefined}
      useScroll={false}
      disableAnimatableView
      contentContainerStyle={styles.body}
      overlay={<ExitButtons dark={dark} />}
    />
  );
}

/**
 * The content begins one header height down, and no space is kept at the foot.
 */
const styles = StyleSheet.create({ body: { paddingTop: Metrics.headerHeight, paddingBottom: 0 } });
