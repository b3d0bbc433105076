/*
 * Draws text in the app's font from either a message or ordinary React content. A message goes
 * through a small component that formats it; anything else is passed on as it is.
 */
import type { ReactNode, Ref } from 'react';
import { Animated, Text as NativeText, type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { fontFamily } from '../../platform/fonts';
import { type Message, type MessageValues, useFormattedMessage } from '../../platform/formattedMessage';
import { colors } from './colors';

type FilledMessage = Message & { values?: MessageValues };

/** What a text says: a message, with its values if it has any, or anything else that can be drawn. */
export type Words = FilledMessage | ReactNode;

/**
 * The `id` key tells a message from a React element, which has none at its top level. Null has to
 * be ruled out first, because its type is 'object' too and `in` would throw on it.
 */
export const isMessage = (words: Words): words is FilledMessage =>
  typeof words === 'object' && words !== null && 'id' in words;

export type Props = Omit<TextProps, 'style' | 'children'> & {
  children?: Words;
  /** The style may hold animated values. */
  animated?: boolean;
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  ref?: Ref<NativeText>;
};

export function Text({ animated = false, style, children, ...props }: Props) {
  const content = isMessage(children) ? <Written {...children} /> : children;
  if (animated)
    return (
      <Animated.Text {...props} style={[styles.text, style]}>
        {content}
      </Animated.Text>
    );
  // The cast holds only if callers set `animated` whenever their style contains animated values.
  return (
    <NativeText {...props} style={[styles.text, style as StyleProp<TextStyle>]}>
      {content}
    </NativeText>
  );
}

/**
 * A component of its own, because a hook can't be called conditionally and the same text may get a
 * message in one render and a plain string in the next.
 */
const Written = (message: FilledMessage) => useFormattedMessage(message);

const styles = StyleSheet.create({
  text: { fontFamily, backgroundColor: colors.transparent },
});
