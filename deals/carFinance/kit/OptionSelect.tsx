/*
 * Shows a labelled card with a row of radio buttons of equal width. It holds no state of its own:
 * a press hands the option's id to setValue, and the mark moves only when the parent passes that
 * id back as value.
 */
import { View } from 'react-native';
import { RadioButton } from '../../kit/CheckBox';
import { elevation } from '../../kit/elevation';
import { Label, type LabelText } from '../../kit/Label';
import { useLabelText } from '../../kit/labelText';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

type Props<Id extends string> = {
  label: LabelText;
  /**
   * Ids must differ within one list, since they are the React keys and decide which button is
   * active.
   */
  options: readonly { id: Id; label: LabelText }[];
  /**
   * While this is undefined no button is marked, as no id equals it.
   */
  value?: Id;
  setValue: (id: Id) => void;
};

/** A question with answers side by side, of which one counts. */
export function OptionSelect<Id extends string>({ label, options, value, setValue }: Props<Id>) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={useLabelText(label)} style={styles.group}>
      <Label text={label} style={styles.label} />
      <View style={styles.row}>
        {options.map((option) => (
          <View key={option.id} style={styles.cell}>
            <RadioButton active={option.id === value} label={option.label} onPress={() => setValue(option.id)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const useStyles = themed((colors) => ({
  group: {
    gap: Metrics.space2x,
    padding: Metrics.space3x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  label: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '600', color: colors.textBlack },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
}));
