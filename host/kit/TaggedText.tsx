import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

type Props = ComponentProps<typeof Text> & { text: string };

/** A server's text with bold parts and line breaks. What is no such tag is shown as it was written. */
export function TaggedText({ text, ...props }: Props) {
  const pieces = text.replace(/<br\/>|<\/br>|<br> /g, '\n').split(/(<b>[^>]*<\/b>)/);
  return (
    <Text {...props}>
      {pieces.map((piece, index) =>
        piece.startsWith('<b>') ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no other identity
          <Text key={index} style={styles.bold}>
            {piece.replace(/<\/?b>/g, '')}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ bold: { fontWeight: '700' } });
