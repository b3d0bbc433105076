import { useEffect, useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { text } from '../../platform/read';
import { useWhenChanged } from '../../platform/useWhenChanged';
import { useFormattedMessage } from './FormattedMessage';
import { IconButton } from './IconButton';
import type { LabelText } from './Label';
import { Metrics } from './metrics';
import { TextInputDefault } from './TextInputDefault';
import { themed } from './theme';

const messages = messagesOf('app.components.SearchField', { clear: 'Clear the text' });

/**
 * The text of a search field, a function to change it, and the text to search for: without the blank that keyboards
 * leave after a word. `params` may bring a text whenever the screen is opened.
 */
export function useSearchText(params: { query?: unknown } | undefined) {
  const given = text(params?.query) ?? '';
  const [typed, setTyped] = useState(given);
  // When the screen is opened again, the field takes the text that it is opened with.
  useWhenChanged(params, () => setTyped(given));
  return [typed, setTyped, typed.trim()] as const;
}

type Props = { value: string; onChange: (query: string) => void; placeholder: LabelText; onSubmit?: () => void };

/** The field at the top of a search. */
export function SearchField({ value, onChange, placeholder, onSubmit }: Props) {
  const styles = useStyles();
  const field = useRef<TextInput>(null);
  useEffect(() => {
    // On a phone the keyboard stays away while the screen is still coming in.
    const timer = setTimeout(() => field.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, []);
  const clearLabel = useFormattedMessage(messages.clear);
  const clear = () => {
    field.current?.blur();
    onChange('');
  };
  return (
    <View style={styles.search}>
      <View style={styles.field}>
        <TextInputDefault
          innerRef={(input) => {
            field.current = input;
          }}
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          autoFocus
          autoCorrect={false}
          clearButtonMode="never"
          returnKeyType="search"
          onSubmitEditing={() => onSubmit?.()}
        />
      </View>
      {value ? (
        <IconButton icon="x" elevated={false} bordered={false} accessibilityLabel={clearLabel} onPress={clear} />
      ) : null}
    </View>
  );
}

const useStyles = themed(() => ({
  search: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: Metrics.space1x,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space1x,
  },
  field: { flex: 1 },
}));
