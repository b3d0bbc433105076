/*
 * Shows the tutorial until a press stores carRecognition in the local configuration.
 */
import { LookAroundTutorial } from '../../kit/LookAroundTutorial';
import { useLocalConfiguration } from '../localConfiguration';

/** Explains once how to look around. */
export function PanoramaTutorial() {
  const { data, fetching, set } = useLocalConfiguration();
  // Nothing appears while fetching, so a customer who has already dismissed it sees no flash.
  if (fetching || data?.carRecognition) return null;
  return <LookAroundTutorial onPress={() => set({ carRecognition: true })} />;
}
