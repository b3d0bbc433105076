import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { config } from '../shell/config';
import { colors } from './colors';
import { DropdownListItem } from './DropdownListItem';
import { DropdownOptionModal, type Option, optionKey } from './DropdownOptionModal';
import { elevation } from './elevation';
import { FadeIn } from './FadeIn';
import { FieldBox } from './FieldBox';
import { FittedText } from './FittedText';
import { Icon } from './Icon';
import { useLabelText } from './labelText';
import { metrics } from './metrics';
import type { Words } from './Text';
import { Touchable } from './Touchable';

type Props<O extends Option> = {
  data?: O[];
  label: Words;
  onSelect: (option: O) => void;
  onChangeState?: (isOpen: boolean) => void;
  disabled?: boolean;
  /** The text shown as the current choice. */
  selectedValue?: Words;
  /** The option's field that `selectedValue` is compared with, to mark the chosen row. */
  selectionProperty?: keyof O | (string & {});
  title?: Words;
  /** More options than this open as a list of their own instead of below the field. */
  limit?: number;
  error?: Words;
  testID?: string;
};

export function Dropdown<O extends Option>({
  data = [],
  label,
  onSelect,
  onChangeState,
  disabled = false,
  selectedValue,
  selectionProperty,
  title,
  limit = config.DROPDOWN_LIMIT,
  error,
  testID,
}: Props<O>) {
  const [isOpen, setIsOpen] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells of changes alone
  useEffect(() => onChangeState?.(isOpen), [isOpen]);
  const labelText = useLabelText(label);
  const valueText = useLabelText(selectedValue);
  const hasValue = selectedValue !== undefined && selectedValue !== null && selectedValue !== '';

  const close = () => setIsOpen(false);
  const choose = (option: O) => {
    onSelect(option);
    close();
  };
  return (
    <>
      <FieldBox label={label} isFloated={hasValue} isFocused={isOpen} error={error}>
        {(paddingTop) => (
          <Touchable
            testID={testID}
            accessibilityRole="combobox"
            accessibilityLabel={labelText}
            accessibilityValue={{ text: valueText }}
            aria-expanded={isOpen}
            disabled={disabled}
            onPress={() => setIsOpen(!isOpen)}
            style={[styles.field, { paddingTop: paddingTop + 2 }, disabled && styles.disabled]}
          >
            {hasValue && (
              <FadeIn key={valueText} style={styles.value}>
                <FittedText style={styles.valueText}>{selectedValue}</FittedText>
              </FadeIn>
            )}
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} style={styles.chevron} />
          </Touchable>
        )}
      </FieldBox>
      {data.length > limit ? (
        <DropdownOptionModal
          visible={isOpen}
          onRequestClose={close}
          title={title}
          data={data}
          selectedValue={selectedValue}
          selectionProperty={selectionProperty}
          onSelect={choose}
        />
      ) : (
        isOpen && data.length > 0 && <InlineList data={data} onSelect={choose} />
      )}
    </>
  );
}

function InlineList<O extends Option>({ data, onSelect }: { data: O[]; onSelect: (option: O) => void }) {
  return (
    <FadeIn duration={1000} style={styles.list}>
      <ScrollView nestedScrollEnabled bounces={false} keyboardShouldPersistTaps="handled">
        {data.map((option, index) => (
          <DropdownListItem
            key={optionKey(option)}
            data={{ label: option.label, icon: option.icon, image: { uri: option.image ?? '' } }}
            isLast={index === data.length - 1}
            onSelect={() => onSelect(option)}
          />
        ))}
      </ScrollView>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    minHeight: metrics.inputHeight - 2,
    paddingLeft: metrics.space2x,
    paddingRight: 44,
    paddingBottom: 8,
    borderRadius: metrics.radius3x,
  },
  disabled: { opacity: 0.5 },
  value: { flexDirection: 'row' },
  valueText: { flexShrink: 1, fontSize: metrics.fontInput, color: colors.textBlack },
  chevron: { position: 'absolute', right: metrics.space2x, top: 17, fontSize: 20, color: colors.labelColor },
  list: {
    maxHeight: 260,
    marginTop: 4,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
});
