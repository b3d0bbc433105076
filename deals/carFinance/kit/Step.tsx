import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../kit/Icon';
import type { LabelText } from '../../kit/Label';
import { FullScreenLoader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { Navigation } from '../../shell/navigation/types';
import { CarFinanceFooterButton } from './CarFinanceFooterButton';
import { ExitButtons } from './ExitButtons';

export type StepProps = {
  testID: string;
  navigation: Navigation;
  onBackPress?: () => void;
  title: LabelText;
  heading?: LabelText;
  description?: LabelText;
  /** The button that leads on. It is missing as long as the customer can't go on. */
  next?: { label: LabelText; icon?: IconName; onPress: () => void } | false;
  /** The step is waiting for something, and nothing can be touched meanwhile. */
  isBusy?: boolean;
  /** The ways out of car finance at the top. */
  hasExits?: boolean;
  /** How far the keyboard lets the content scroll. */
  keyboardInset?: number;
  /** Stands above the rest, from edge to edge. */
  banner?: ReactNode;
  children?: ReactNode;
};

/** One of the steps on the way to a loan. */
export function Step({
  title,
  heading = title,
  description,
  next,
  isBusy,
  hasExits = true,
  keyboardInset,
  banner,
  children,
  ...props
}: StepProps) {
  return (
    <Screen
      {...props}
      title={title}
      screenHeading={heading}
      screenDescription={description}
      headerThreshold={50}
      bottomInsetOnKeyboardVisible={keyboardInset}
      overlay={
        <>
          {isBusy && <FullScreenLoader />}
          {hasExits && <ExitButtons />}
        </>
      }
      footer={next && <CarFinanceFooterButton icon="chevron-right" {...next} />}
    >
      {banner}
      <View style={styles.content}>{children}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { gap: Metrics.space3x, marginHorizontal: Metrics.space2x } });
