/*
 * Renders markdown in the theme's colours and text sizes, or placeholder bars while the text is
 * still loading. A pressed link goes to Communications.LaunchURL, whose result is not awaited.
 */
import { Markdown } from '../../../platform/Markdown';
import { getFont, textSize } from '../../kit/Text';
import { usePalette } from '../../kit/theme';
import { Communications } from '../../shell/communications';
import { Bars } from './Bars';

/** A longer text with headings, lists and links. */
export function MarkdownView({ isLoading = false, children }: { isLoading?: boolean; children: string }) {
  const { textBlack, accent } = usePalette() as Record<string, string>;
  if (isLoading) return <Bars />;
  // Without an accent in the palette this stays empty, so that no undefined colour is passed on;
  // inline and block links share it.
  const link = accent ? { color: accent } : {};
  return (
    <Markdown
      onLinkPress={(url) => void Communications.LaunchURL(url)}
      style={{
        body: { width: '100%' },
        heading1: { color: textBlack },
        link,
        blocklink: link,
        text: { ...getFont(), fontSize: textSize.body, lineHeight: 22, color: textBlack },
        bullet_list: { marginLeft: 0 },
        bullet_list_icon: { marginLeft: 0, marginTop: 1, fontSize: 18, lineHeight: 22, color: textBlack },
        list_item: { marginBottom: 8 },
      }}
    >
      {children}
    </Markdown>
  );
}
