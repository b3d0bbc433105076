/*
 * Lays a loader or a voice button over the right end of a text input. Typed and spoken text reach
 * the parent through the same onChangeText, but only speech is put in lower case. The loader takes
 * the button's place while isLoading is set, so no voice search can be started then.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { TextInput } from '../../kit/TextInput';
import { useTemplate } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import { VoiceSearchButton } from '../../kit/VoiceSearchButton';

type Props = {
  label: LabelText;
  value: string;
  onChangeText: (text: string) => void;
  isLoading: boolean;
  error?: LabelText;
  placeholder?: LabelText;
  /**
   * Goes to the outer wrapper and not to the input, so the overlay moves along with the field.
   */
  style?: StyleProp<ViewStyle>;
};

/** A text to search by, typed or spoken. */
export function SearchField({ isLoading, onChangeText, style, ...props }: Props) {
  const styles = useStyles();
  const isDovrin = useTemplate('screen') === 'dovrin';
  return (
    <View style={style}>
      <TextInput
        {...props}
        onChangeText={onChangeText}
        returnKeyType="done"
        clearButtonMode="never"
        autoCorrect={false}
        inputStyle={styles.input}
      />
      <View pointerEvents="box-none" style={[styles.end, !isDovrin && styles.underLabel]}>
        {isLoading ? <Loader /> : <VoiceSearchButton onSearch={([said = '']) => onChangeText(said.toLowerCase())} />}
      </View>
    </View>
  );
}

/**
 * The right padding keeps long text from running under the loader or the voice button.
 */
const useStyles = themed(() => ({
  input: { paddingRight: 56 },
  end: { position: 'absolute', top: 0, right: 4, height: Metrics.inputHeight + 10, justifyContent: 'center' },
  // In other templates than "dovrin" the label stands above the field.
  underLabel: { top: 25, height: Metrics.inputHeight },
}));
