/*
 * Asks whether the car is to be used or new and goes on to the route for that answer. The button
 * to go on exists only once an option is chosen, so `goOn` is given a defined kind.
 */
import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import { useFlowContext } from '../kit/flow';
import { OptionSelect } from '../kit/OptionSelect';
import { Step } from '../kit/Step';
import { type NextRoutes, usualNext } from './nextRoutes';

const messages = messagesOf('carFinance.screens.EligibilityScreen', {
  carTypeSelectionTitle: 'Select Car Type',
  carTypeSelectionLabel: 'What kind of car do you want to buy?',
  usedLabel: 'Used',
  newLabel: 'New',
  nextLabel: 'Next',
});

const options = [
  { id: 'used', label: messages.usedLabel },
  { id: 'new', label: messages.newLabel },
] as const;

export function CarTypeSelection({ navigation }: ScreenProps) {
  const { nextRoute = usualNext } = useFlowContext<{ nextRoute: NextRoutes }>();
  const [type, setType] = useState<keyof NextRoutes>();
  const goOn = (chosen: keyof NextRoutes) => {
    // The default above covers a flow without `nextRoute`; this one covers a `nextRoute` that
    // lacks the chosen kind, such as one with only `used` when the customer picks new.
    const { name, params } = nextRoute[chosen] ?? usualNext[chosen];
    goTo(navigation, name, params);
  };
  return (
    <Step
      testID="carTypeSelection"
      navigation={navigation}
      title={messages.carTypeSelectionTitle}
      next={type && { label: messages.nextLabel, onPress: () => goOn(type) }}
    >
      <OptionSelect label={messages.carTypeSelectionLabel} options={options} value={type} setValue={setType} />
    </Step>
  );
}
