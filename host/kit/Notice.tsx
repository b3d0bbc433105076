import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import type { ImageTitle } from '../images';
import { Button } from './Button';
import { colors } from './colors';
import { FormattedMessage, type Message, type MessageValues } from './FormattedMessage';
import { Image } from './Image';
import { metrics } from './metrics';

const messages = messagesOf('app.components.Notice', {
  retry: 'Try again',
});

type Props = {
  /** By default the one of a page that failed. */
  picture?: ImageTitle;
  message: Message;
  values?: MessageValues;
  /** Names the way on; to try again by default. */
  label?: Message;
  onPress?: () => void;
  /** Further ways on. */
  children?: ReactNode;
};

/** Stands in the middle of a page that is empty or failed: a picture, why, and the way on if there is one. */
export function Notice({ picture = 'error', message, values, label = messages.retry, onPress, children }: Props) {
  return (
    <View style={styles.notice}>
      <Image title={picture} style={styles.picture} />
      <FormattedMessage {...message} values={values} style={styles.text} />
      {onPress && (
        <View style={styles.actions}>
          <Button label={label} onPress={onPress} />
          {children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, justifyContent: 'center', gap: metrics.space3x, padding: metrics.space4x },
  picture: { alignSelf: 'center', width: 96, height: 96 },
  text: { fontSize: metrics.fontInput, lineHeight: 24, textAlign: 'center', color: colors.textGrey },
  actions: { alignSelf: 'center', width: '100%', maxWidth: 320 },
});
