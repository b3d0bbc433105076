import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { FormattedMessage, type Message, type MessageValues } from './FormattedMessage';
import { Icon, type IconName } from './Icon';
import { Text, type TextProps } from './Text';

export type LabelProps = Omit<TextProps, 'id' | 'children' | 'style'> & { style?: StyleProp<TextStyle> };

/**
 * A text that a piece of the kit draws in its own style: as it stands, as a message, or by a function of the style. An
 * element keeps a style of its own.
 */
export type LabelText =
  string | (Message & { values?: MessageValues }) | ((props: LabelProps) => ReactNode) | ReactElement;

export function Label({ text, ...props }: LabelProps & { text?: LabelText }) {
  if (!text) return null;
  if (typeof text === 'function') return text(props);
  if (isValidElement(text)) return text;
  if (typeof text === 'string') return <Text {...props}>{text}</Text>;
  return <FormattedMessage {...text} {...props} />;
}

/** A glyph that a piece of the kit draws in its own style: by name, or by a function of the style. */
export type GlyphName = IconName | ((props: { style?: StyleProp<TextStyle> }) => ReactNode);

export function Glyph({ name, style }: { name: GlyphName | undefined; style?: StyleProp<TextStyle> }) {
  if (!name) return null;
  return typeof name === 'function' ? name({ style }) : <Icon name={name} style={style} />;
}
