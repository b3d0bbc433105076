import { LookAroundTutorial } from '../../../kit/LookAroundTutorial';
import { useLocalConfiguration } from '../../../shell/localConfiguration';
import { messages } from './messages';

/** Tells once how to look around. */
export function ZelmoEyesTutorial({ hasCompass }: { hasCompass: boolean }) {
  const { data, update } = useLocalConfiguration();
  if (!data || data.zelmoEyesTutorial) return null;
  return (
    <LookAroundTutorial
      swipe={hasCompass ? undefined : messages.hardwareError}
      onPress={() => update({ zelmoEyesTutorial: true })}
    />
  );
}
