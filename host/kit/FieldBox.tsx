import { type ReactNode, useId, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { colors } from './colors';
import { metrics } from './metrics';
import { Text, type Words } from './Text';

const FLOATED_SIZE = 12;
const INSET = 8;

type Props = {
  label?: Words;
  labelSize?: number;
  /** The label gives way to a value. */
  isFloated: boolean;
  isFocused?: boolean;
  error?: Words;
  style?: StyleProp<ViewStyle>;
  /** Gets the room that the floated label takes at the top, and the id of the error text. */
  children: (paddingTop: number, errorId?: string) => ReactNode;
};

/** The box shared by all form fields, with its label and its error text. */
export function FieldBox({
  label,
  labelSize = metrics.fontInput,
  isFloated,
  isFocused,
  error,
  style,
  children,
}: Props) {
  const errorId = useId();
  // Long labels and large system fonts make the box grow. It never shrinks: a raised label may need fewer lines, but what
  // lies below must not move while a press on it takes the focus away.
  const [labelHeight, setLabelHeight] = useState(labelSize * 1.2);
  const position = useAnimated(isFloated ? 1 : 0, 300);
  const scale = FLOATED_SIZE / labelSize;
  const restingTop = Math.max(INSET, (metrics.inputHeight - labelHeight) / 2);
  const transform = [
    { translateY: position.interpolate({ inputRange: [0, 1], outputRange: [restingTop, INSET] }) },
    { scale: position.interpolate({ inputRange: [0, 1], outputRange: [1, scale] }) },
  ];
  const hasErrorText = Boolean(error) && error !== true;
  return (
    <View>
      <View style={[styles.box, isFocused && styles.focused, Boolean(error) && styles.wrong, style]}>
        {children(label ? INSET + labelHeight * scale + 2 : INSET, hasErrorText ? errorId : undefined)}
        {label ? (
          <View pointerEvents="none" style={styles.labelRoom}>
            <Animated.View
              aria-hidden // the control says it
              onLayout={({ nativeEvent }) => setLabelHeight(Math.max(labelHeight, nativeEvent.layout.height))}
              style={[
                styles.label,
                // Its small letters fill the same room.
                { width: `${isFloated ? 100 / scale : 100}%`, minHeight: labelHeight, transform },
              ]}
            >
              <Text
                numberOfLines={2}
                style={[styles.labelText, { fontSize: labelSize }, isFocused && styles.labelFocused]}
              >
                {label}
              </Text>
            </Animated.View>
          </View>
        ) : null}
      </View>
      {hasErrorText && (
        <Text nativeID={errorId} accessibilityLiveRegion="polite" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: metrics.inputHeight,
    borderWidth: 1,
    borderColor: colors.inputBorder,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.inputBackground,
  },
  focused: { borderColor: colors.accentColor },
  wrong: { borderBottomWidth: 2, borderBottomColor: colors.errorBackground },
  labelRoom: { position: 'absolute', top: 0, bottom: 0, left: metrics.space2x, right: 52, overflow: 'hidden' },
  label: { justifyContent: 'flex-end', transformOrigin: 'top left' },
  labelText: { color: colors.labelColor },
  labelFocused: { color: colors.buttonPrimary },
  error: { marginTop: 4, marginHorizontal: metrics.space2x, fontSize: 12, color: colors.errorBackground },
});
