import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { config } from '../shell/config';
import { useFamily } from '../shell/preferences';
import { FormattedMessage } from './FormattedMessage';
import { metrics } from './metrics';
import { useAccentBackgroundColor, useAccentForegroundColor } from './theme';
import { useIsKeyboardShown } from './useIsKeyboardShown';

export const messages = messagesOf('app.components.Screen', {
  copyrights: '© {year} Varnel Life',
  version: 'Version {version}',
});

/** The legal line at the foot of a screen; what it is given stands between its texts. */
export function Footer({ children }: { children?: ReactNode }) {
  const { type: appType } = useFamily();
  const bar = useAccentBackgroundColor(styles.bar);
  const text = useAccentForegroundColor(styles.text);
  if (useIsKeyboardShown()) return null;
  return (
    <View style={bar}>
      {appType && (
        <FormattedMessage {...messages.copyrights} values={{ year: String(new Date().getFullYear()) }} style={text} />
      )}
      {children ? <View style={styles.middle}>{children}</View> : null}
      <FormattedMessage {...messages.version} values={{ version: config.VERSION }} style={[text, styles.version]} />
    </View>
  );
}

const FOOT = Math.max(metrics.space2x, metrics.bottomSpacing + 4);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    columnGap: metrics.space2x,
    paddingTop: metrics.space2x,
    paddingHorizontal: metrics.space2x,
    paddingBottom: FOOT,
  },
  // As high as the bar, which it must not make higher.
  middle: { alignSelf: 'stretch', marginHorizontal: 'auto', marginTop: -metrics.space2x, marginBottom: -FOOT },
  text: { fontSize: 10 },
  version: { marginLeft: 'auto' },
});
