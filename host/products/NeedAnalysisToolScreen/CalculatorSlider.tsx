/*
 * Puts a labelled slider above the two ends of its range, with numbers formatted and given the
 * unit of their type. The limits, step, value and callbacks pass unchanged to the platform's
 * slider, and the value's owner is further up.
 */
import { StyleSheet, View } from 'react-native';
import { Slider, type SliderProps } from '../../../platform/Slider';
import { colors } from '../../kit/colors';
import { useFormattedNumber } from '../../kit/FormattedNumber';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { useSwitchBackground } from '../../kit/theme';
import type { SliderType } from '../needAnalysisConfigs';

export type CalculatorSliderProps = Pick<
  SliderProps,
  'min' | 'max' | 'step' | 'value' | 'onValueChange' | 'onSlidingComplete'
> & { heading: string; type: SliderType };

/**
 * Appended as they stand, blank included: 20 becomes '20 Years' or '20%'. For a currency only a
 * blank follows, which valueText trims off.
 */
const units: Record<SliderType, string> = { currency: ' ', year: ' Years', percent: '%' };

export function CalculatorSlider({ heading, type, ...slider }: CalculatorSliderProps) {
  const withUnit = (text: string) => text + units[type];
  // The formatter is a hook, so these three calls must stay unconditional and in the same order.
  const least = withUnit(useFormattedNumber(slider.min));
  const most = withUnit(useFormattedNumber(slider.max));
  const valueText = withUnit(useFormattedNumber(slider.value)).trim();
  return (
    <View style={styles.slider}>
      <Slider
        {...slider}
        label={heading}
        valueText={valueText}
        color={useSwitchBackground()}
        trackColor={colors.primary2Color}
      />
      <View style={styles.ends}>
        <Text style={styles.end}>{least}</Text>
        <Text style={styles.end}>{most}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { marginTop: metrics.space1x },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  end: { fontSize: 12, color: colors.textGrey },
});
