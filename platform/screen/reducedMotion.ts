import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const follow = (is: boolean) => {
  isReduced = is;
};
AccessibilityInfo.isReduceMotionEnabled().then(follow, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the customer asked their device for less movement. */
export const isMotionReduced = (): boolean => isReduced;
