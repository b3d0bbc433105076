import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { latePiece, useLatePiece } from '../lateCode/latePiece';
import type { MarkdownProps } from './MarkdownRenderer';
import { plainText } from './plainText';

// The renderer is large. This is the one place that asks for it: a second one would move it into the app's first load.
const renderer = latePiece(async () => (await import('./MarkdownRenderer')).MarkdownRenderer);

/** A formatted text; a plain one until the renderer is there. */
export function Markdown(props: MarkdownProps) {
  const { value: Renderer } = useLatePiece(renderer);
  if (Renderer) return <Renderer {...props} />;
  const { body, text } = (props.style ?? {}) as Record<string, TextStyle>;
  return (
    <View style={styles.paragraph}>
      <Text style={[body, text]}>{plainText(props.children)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ paragraph: { marginVertical: 10 } });
