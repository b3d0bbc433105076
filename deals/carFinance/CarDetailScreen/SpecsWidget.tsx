/*
 * Loads a car's specifications and shows each group as a titled section with rows of name and
 * value. The caller can leave out whole groups by name, for instance those it presents elsewhere.
 * Values pass through a small helper that turns a yes or a dash into an icon and leaves other
 * values as text.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import { type CarId, useCarSpecs } from '../catalogue';

/**
 * The two '{name}' patterns pass the text of the specification through unchanged; they hold no
 * wording of their own.
 */
const messages = messagesOf('app.screens.CarDetailScreen.SpecsWidget', {
  itemKey: '{name}',
  itemValue: '{name}',
  failed: 'The specifications could not be loaded.',
  yes: 'Yes',
  no: 'No',
});

/** Everything there is to know of a car, group by group. */
export function SpecsWidget({ excludeKeys, ...car }: CarId & { excludeKeys: string[] }) {
  const styles = useStyles();
  const { data, error, fetching, reload } = useCarSpecs(car);
  // The failure takes the place of the list only when there is nothing to show. Groups already
  // loaded stay on screen after a failed reload, and during a retry the failure disappears because
  // fetching is true again. A first load renders nothing until groups arrive.
  if (error && !fetching && !data.length) return <LoadFailure message={messages.failed} onRetry={reload} />;
  // The comparison is exact, so a key that differs from the group's name in case leaves the group
  // in.
  return data
    .filter(({ name }) => !excludeKeys.includes(name))
    .map((group) => (
      <WidgetSection key={group.name} heading={group.name}>
        <View style={styles.group}>
          {group.items.map(({ id, name, value }, index) => (
            <View key={id ?? name} style={[styles.row, index > 0 && styles.line]}>
              <FormattedMessage {...messages.itemKey} values={{ name }} style={styles.name} />
              <Value value={value} />
            </View>
          ))}
        </View>
      </WidgetSection>
    ));
}

/**
 * A yes in any case becomes a check and a lone '-' becomes a cross. 'Yes' gives 'YES' and matches,
 * while 'No' matches neither test and is printed as text. A missing value becomes an empty text
 * and takes the text path too.
 */
function Value({ value = '' }: { value?: string }) {
  const styles = useStyles();
  // Both labels are fetched before the early return below, because hooks must run in the same
  // order on each render. They give the icon a spoken text, which it would lack otherwise.
  const [yes, no] = [useFormattedMessage(messages.yes), useFormattedMessage(messages.no)];
  const isYes = value.toUpperCase() === 'YES';
  if (!isYes && value !== '-')
    return <FormattedMessage {...messages.itemValue} values={{ name: value }} style={styles.value} />;
  return (
    <View style={styles.value} accessible accessibilityRole="image" accessibilityLabel={isYes ? yes : no}>
      <View style={[styles.disc, isYes ? styles.has : styles.lacks]}>
        <Icon name={isYes ? 'check' : 'x'} size={13} style={isYes ? styles.hasIcon : styles.lacksIcon} />
      </View>
    </View>
  );
}

const useStyles = themed((colors) => ({
  group: {
    marginHorizontal: Metrics.space2x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x, minHeight: 44, paddingVertical: 8 },
  line: { borderTopWidth: 1, borderTopColor: colors.primary1Color },
  name: { flex: 1, fontSize: textSize.body, lineHeight: 20, color: colors.textGrey },
  value: { flex: 1, fontSize: textSize.body, lineHeight: 20, fontWeight: '500', color: colors.textBlack },
  disc: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
  has: { backgroundColor: colors.successBackground },
  hasIcon: { color: colors.successForeground },
  lacks: { backgroundColor: colors.errorBackground },
  lacksIcon: { color: colors.errorForeground },
}));
