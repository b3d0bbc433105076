import { createContext, type ReactNode, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from './colors';

export const themes = { VANTOR: 'vantor', DEFAULT: 'default' } as const;
export type Theme = (typeof themes)[keyof typeof themes];
export type ButtonType = 'primary' | 'secondary' | 'tertiary' | 'grey';

const ThemeContext = createContext<Theme>(themes.DEFAULT);
const DispatchContext = createContext<((theme: Theme) => void) | null>(null);

export function ThemeProvider({ children }: { children?: ReactNode }) {
  const [theme, setTheme] = useState<Theme>(themes.DEFAULT);
  return (
    <DispatchContext.Provider value={setTheme}>
      <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
    </DispatchContext.Provider>
  );
}

const useTheme = (): Theme => useContext(ThemeContext);

export function useThemeDispatch(): (theme: Theme) => void {
  const dispatch = useContext(DispatchContext);
  if (!dispatch) throw new Error('useThemeDispatch must be used within a ThemeProvider');
  return dispatch;
}

/** The colours that follow the theme; all others are read from `colors` by name. */
const usePalette = () => (useTheme() === themes.VANTOR ? colors.vantor : colors);

export function useAccentBackgroundColor<S extends ViewStyle = ViewStyle>(
  style?: StyleProp<S>,
  { addForegroundColor = false }: { addForegroundColor?: boolean } = {},
): S {
  const { accentColor, accentColorReverse } = usePalette();
  return {
    ...StyleSheet.flatten(style),
    backgroundColor: accentColor,
    ...(addForegroundColor && { color: accentColorReverse }),
  } as S;
}

export function useAccentForegroundColor(style?: StyleProp<TextStyle>): TextStyle {
  return { ...StyleSheet.flatten(style), color: usePalette().accentColorReverse };
}

export function useButtonBackground({ styles, type }: { styles?: StyleProp<ViewStyle>; type?: ButtonType }): ViewStyle {
  const { buttonPrimary } = usePalette();
  return { ...StyleSheet.flatten(styles), ...(type === 'primary' && { backgroundColor: buttonPrimary }) };
}

/** The track of a switch that is on. */
export const useSwitchBackground = (): string =>
  useTheme() === themes.VANTOR ? colors.vantor.buttonPrimary : colors.accentColor;

/** The accent colours that the deals SDK is started with. */
export function useBriskoTheme(): { accentColor: string; accentColorDark: string } {
  const { accentColor, accentColorDark } = usePalette();
  return { accentColor, accentColorDark };
}
