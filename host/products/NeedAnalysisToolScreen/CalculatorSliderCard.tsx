/*
 * Frames a slider in a card, with its heading above and the current number in a box below. All
 * props go on to the slider, which uses the heading as its label.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { FormattedNumber } from '../../kit/FormattedNumber';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { CalculatorSlider, type CalculatorSliderProps } from './CalculatorSlider';

/**
 * At 0 the box is left out altogether, so the card grows when the slider leaves 0. The box shows
 * the number without its unit.
 */
export const CalculatorSliderCard = (props: CalculatorSliderProps) => (
  <View style={styles.card}>
    <Text style={styles.heading}>{props.heading}</Text>
    <CalculatorSlider {...props} />
    {props.value !== 0 && (
      <View style={styles.box}>
        <FormattedNumber value={props.value} style={styles.value} />
      </View>
    )}
  </View>
);

/**
 * The box's minWidth keeps its width steady while short numbers change during a slide.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: metrics.space2x,
    marginBottom: metrics.space2x,
    padding: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  heading: { fontSize: metrics.fontInput, lineHeight: 22, color: colors.textBlack },
  box: {
    alignSelf: 'center',
    minWidth: 120,
    marginTop: metrics.space1x,
    paddingVertical: metrics.space1x,
    paddingHorizontal: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.inputBackground,
  },
  value: { fontSize: metrics.fontHeading, fontWeight: '500', textAlign: 'center', color: colors.textBlack },
});
