import { Platform, type ViewStyle } from 'react-native';

/** A style that lifts a view. `border` stands in for the shadow on Android versions that draw none. */
export function elevation(level = 1, border = true): ViewStyle {
  if (Platform.OS === 'android') {
    if (Number(Platform.Version) >= 21) return { elevation: 2 * level, overflow: 'hidden' };
    return border ? { borderWidth: 1, borderColor: '#CECECF' } : {};
  }
  if (Platform.OS === 'ios')
    return {
      shadowColor: '#000000',
      shadowOpacity: 0.08 * level,
      shadowRadius: 2 * level,
      shadowOffset: { width: 0, height: 2 * level },
      overflow: 'visible',
    };
  if (level === 0) return {};
  return { boxShadow: `0 ${level}px ${4 * level}px rgba(20, 40, 60, 0.14), 0 0 1px rgba(20, 40, 60, 0.2)` };
}
