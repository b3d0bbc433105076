/*
 * Draws a question as a card with a button for each option, and hands the whole option to onSelect
 * when its button is pressed. It keeps no choice of its own: the button that stands out follows
 * from `value`, so the caller has to pass the new value back.
 */
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { elevation } from '../../kit/elevation';
import { Label, type LabelText } from '../../kit/Label';
import { useLabelText } from '../../kit/labelText';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

type Value = number | string | boolean;
type Props<O> = {
  label?: LabelText;
  options: readonly O[];
  /** The value of the option that stands out. */
  value?: Value;
  onSelect: (option: O) => void;
  /** Follows each label, such as a unit. */
  optionSuffix?: string;
};

/** A question with its answers, one of which may stand out. */
export function OptionList<O extends { label: LabelText; value: Value }>({
  label,
  options,
  value,
  onSelect,
  optionSuffix = '',
}: Props<O>) {
  const styles = useStyles();
  // The label as plain text, which the group needs as its accessible name.
  const question = useLabelText(label);
  // Options are matched by strict equality, so the value '3' doesn't mark the option 3. Their keys
  // are the values as text, so 3 and '3' in one list would clash. The suffix is joined to string
  // labels alone: '3' with ' years' gives '3 years', while any other label is passed on as it is.
  return (
    <View style={styles.card} role="group" aria-label={question}>
      <Label text={label} style={styles.label} />
      <View style={styles.options}>
        {options.map((option) => (
          <Button
            key={String(option.value)}
            label={typeof option.label === 'string' ? `${option.label}${optionSuffix}` : option.label}
            onPress={() => onSelect(option)}
            primary
            secondary={option.value === value}
            aria-pressed={option.value === value}
            elevated={false}
          />
        ))}
      </View>
    </View>
  );
}

const useStyles = themed((colors) => ({
  card: { borderRadius: Metrics.radius5x, backgroundColor: colors.overlayWhite, ...elevation() },
  label: {
    padding: Metrics.space2x,
    fontSize: textSize.heading,
    fontWeight: '600',
    textAlign: 'left',
    color: colors.textBlack,
  },
  options: {
    gap: Metrics.space1x,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
  },
}));
