import type { ComponentProps } from 'react';
import MarkdownDisplay from 'react-native-markdown-display';

export type MarkdownProps = {
  children: string;
  /** A link never opens by itself. */
  onLinkPress: (url: string) => void;
  style?: ComponentProps<typeof MarkdownDisplay>['style'];
};

/** HTML within the text is shown as it is written. */
export const MarkdownRenderer = ({ children, onLinkPress, style }: MarkdownProps) => (
  <MarkdownDisplay
    // In browsers a long address would otherwise run off the page.
    style={{ ...style, textgroup: { minWidth: 0 } }}
    onLinkPress={(url) => {
      onLinkPress(url);
      return false;
    }}
  >
    {children}
  </MarkdownDisplay>
);
