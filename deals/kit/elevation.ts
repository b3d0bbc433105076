import { Platform, type ViewStyle } from 'react-native';

/** A style that lifts a view. `border` stands in for the shadow on Android versions that draw none. */
export function elevation(level = 1, border = true): ViewStyle {
  if (Platform.OS === 'android') {
    if (Number(Platform.Version) >= 21) return { elevation: 6 * level };
    return border ? { borderWidth: 1, borderColor: '#CECECF', overflow: 'hidden' } : {};
  }
  if (Platform.OS === 'ios')
    return {
      shadowColor: 'rgb(0,0,0)',
      shadowOpacity: 0.06 * level,
      shadowRadius: 17 * level,
      shadowOffset: { width: 0, height: 4 * level },
      overflow: 'visible',
    };
  if (level === 0) return { boxShadow: 'none' };
  return { boxShadow: `0 ${3 * level}px ${12 * level}px rgba(0, 0, 0, ${0.05 * level}), 0 0 1px rgba(0, 0, 0, 0.2)` };
}
