import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '../../platform/device/clipboard';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { type Message, useFormattedMessage } from '../kit/FormattedMessage';
import { Icon } from '../kit/Icon';
import { metrics } from '../kit/metrics';
import { Text, type Words } from '../kit/Text';
import type { ToastHandle } from '../kit/Toast';
import { Touchable } from '../kit/Touchable';

const messages = messagesOf('app.components.CopyField', {
  copy: 'Copy {number}',
  none: 'N/A',
});

type Props = {
  label: Words;
  /** There may be none yet. */
  number?: string;
  /** Says that {number} was copied. */
  copied: Message;
  toast: RefObject<ToastHandle | null>;
};

/** A number that can be copied. */
export function CopyField({ label, number = '', copied, toast }: Props) {
  const name = useFormattedMessage({ ...messages.copy, values: { number } });
  const copy = () => {
    copyText(number).then(
      () => toast.current?.show({ ...copied, values: { number } }),
      () => {}, // a browser may refuse: then nothing was copied
    );
  };
  return (
    <View style={styles.bar}>
      <View style={styles.texts}>
        <Text style={styles.label}>{label}</Text>
        <Text selectable style={styles.number}>
          {number || messages.none}
        </Text>
      </View>
      {number ? (
        <Touchable accessibilityLabel={name} onPress={copy} style={styles.button}>
          <Icon name="copy" style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: metrics.space1x,
    paddingLeft: metrics.space2x,
    backgroundColor: colors.primaryColorDark,
  },
  texts: { flex: 1, gap: 2 },
  label: { fontSize: 12, color: colors.textGrey },
  number: { fontSize: metrics.fontInput, fontWeight: '600', color: colors.buttonPrimary },
  button: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: 20, color: colors.accentColor },
});
