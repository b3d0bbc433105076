/*
 * Draws Markdown in the theme's colours and hands a pressed link to `Communications.LaunchURL`
 * without waiting for the outcome.
 */
import { Markdown } from '../../platform/Markdown';
import { Communications } from '../shell/communications';
import { getFont, textSize } from './Text';
import { themed } from './theme';

/** A formatted text of the service, with its links. */
export function MarkdownText({ children = '' }: { children?: string }) {
  const styles = useMarkdownStyles();
  return (
    <Markdown style={styles} onLinkPress={(url) => void Communications.LaunchURL(url)}>
      {children}
    </Markdown>
  );
}

/**
 * The keys are the renderer's names for kinds of nodes. In `bullet_list_icon` a radius of 3 rounds
 * the 6 by 6 box fully, and the transparent colour hides the dot's own character.
 */
const useMarkdownStyles = themed((colors) => ({
  body: { ...getFont(), fontSize: textSize.text, lineHeight: 24, color: colors.textBlack },
  heading1: { color: colors.textBlack },
  link: { color: colors.accentColor },
  bullet_list: { marginLeft: 0 },
  list_item: { marginLeft: 10, marginBottom: 10 },
  // A hollow circle in the place of the renderer's dot.
  bullet_list_icon: {
    width: 6,
    height: 6,
    marginTop: 9,
    marginLeft: 0,
    marginRight: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.textBlack,
    borderRadius: 3,
    color: colors.transparent,
  },
}));
