import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { metrics } from './metrics';
import { Overlay } from './Overlay';
import { RadioOption } from './RadioOption';
import { Text, type Words } from './Text';

/** One choice. Callers add their own fields and get the record back whole. */
export type Option = {
  id?: string | number;
  key?: string | number;
  label?: Words;
  title?: Words;
  image?: string;
  icon?: string;
};

export const optionKey = ({ id, key, label }: Option) => String(id ?? key ?? label);

type Props<O extends Option> = {
  visible?: boolean;
  onRequestClose?: () => void;
  title?: Words;
  data?: O[];
  onSelect?: (option: O) => void;
  selectedValue?: unknown;
  /** The field compared with `selectedValue`. */
  selectionProperty?: keyof O | (string & {});
};

export function DropdownOptionModal<O extends Option>({
  visible = true,
  onRequestClose = () => {},
  title,
  data = [],
  onSelect,
  selectedValue = '',
  selectionProperty = '',
}: Props<O>) {
  const scroll = useRef<ScrollView>(null);
  const { width, height } = useWindowDimensions();
  const size = {
    width: width - 36,
    maxHeight: height - 36 - metrics.statusBarHeight - metrics.bottomSpacing,
  };
  return (
    <Overlay visible={visible} onRequestClose={onRequestClose} onBackdropPress={onRequestClose} style={size}>
      {title ? (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <ScrollView
        ref={scroll}
        accessibilityRole="radiogroup"
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        {data.map((option) => (
          <RadioOption
            key={optionKey(option)}
            scroll={scroll}
            label={option.label ?? option.title}
            active={Boolean(selectionProperty) && option[selectionProperty as keyof O] === selectedValue}
            onPress={() => {
              onRequestClose();
              onSelect?.(option);
            }}
          />
        ))}
      </ScrollView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  title: { padding: metrics.space3x, paddingBottom: metrics.space2x, fontSize: 20, fontWeight: '500' },
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingBottom: metrics.space2x },
});
