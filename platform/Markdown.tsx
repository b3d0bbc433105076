import type { ComponentProps } from 'react';
import MarkdownDisplay from 'react-native-markdown-display';

type MarkdownProps = {
  children: string;
  /** A link never opens by itself. */
  onLinkPress: (url: string) => void;
  style?: ComponentProps<typeof MarkdownDisplay>['style'];
};

/** HTML within the text is shown as it is written. The renderer is large: screens that use it load late. */
export const Markdown = ({ children, onLinkPress, style }: MarkdownProps) => (
  <MarkdownDisplay
    style={style}
    onLinkPress={(url) => {
      onLinkPress(url);
      return false;
    }}
  >
    {children}
  </MarkdownDisplay>
);
