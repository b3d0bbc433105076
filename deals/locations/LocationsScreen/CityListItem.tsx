/*
 * Draws one city as a row to press, with its name and the number of its places, and hands the
 * whole city back on a press.
 */
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { City } from '../../shell/cities';
import { type ChooseCity, messages } from './messages';

/**
 * A count that is missing or 0 leaves the second line out. The ternary matters: with `&&` a count
 * of 0 would itself be rendered, and React Native throws on a number outside a Text.
 */
export function CityListItem({ data, onPress }: { data: City; onPress: ChooseCity }) {
  const styles = useStyles();
  return (
    <Touchable onPress={() => onPress(data)} style={styles.row}>
      <Text style={styles.city}>{data.city}</Text>
      {data.entityCount ? (
        <FormattedMessage {...messages.places} values={{ count: data.entityCount }} style={styles.places} />
      ) : null}
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  row: {
    justifyContent: 'center',
    minHeight: 56,
    paddingVertical: Metrics.space2x,
    borderBottomWidth: 1,
    borderBottomColor: colors.background1Color,
  },
  city: { fontSize: textSize.heading },
  places: { marginTop: 2, fontSize: textSize.body, color: colors.textGrey },
}));
