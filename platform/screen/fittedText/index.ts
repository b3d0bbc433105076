import type { TextProps } from 'react-native';

const fitted: TextProps = { numberOfLines: 1, adjustsFontSizeToFit: true, minimumFontScale: 0.7 };

/** Properties of a text that stays on one line and shrinks, within reason, before it is cut. */
export const useFittedText = (): TextProps => fitted;
