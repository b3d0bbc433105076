import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { debounce } from '../../../platform/debounce';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { SearchField } from '../kit/SearchField';
import { noCar, OTHER_ID, type UsedCarRecord, useUsedCarSearch } from '../usedCars';

const messages = messagesOf('carFinance.screens.UsedCarDetailsScreen', {
  carNameLabel: 'Name of your car',
  carNamePlaceholder: 'for e.g: Suzuki WagonR',
  otherItemLabel: 'Other',
});

const whenPaused = debounce(500);
const CHOICE_MS = 2000;

type Props = { selectedItem: UsedCarRecord; onSelect: (car: UsedCarRecord) => void; error?: LabelText };

/** Finds the name of a used car while it is typed; the only one that fits is chosen after a while. */
export function UsedCarSelect({ selectedItem, onSelect, error }: Props) {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const chosenName = selectedItem.completeName;
  const [typed, setTyped] = useState(chosenName);
  const [query, setQuery] = useState(chosenName);
  const { data, fetching } = useUsedCarSearch({ queryCompleteName: query });
  const other = { id: OTHER_ID, completeName: useFormattedMessage(messages.otherItemLabel) };
  const wanted = typed.trim();

  // A choice writes its name into the field.
  useEffect(() => {
    if (!chosenName) return;
    setTyped(chosenName);
    setQuery(chosenName);
  }, [chosenName]);

  useEffect(() => {
    whenPaused(() => setQuery(wanted));
  }, [wanted]);

  const type = (text: string) => {
    setTyped(text);
    if (chosenName && chosenName !== text.trim()) onSelect(noCar); // without the pause, for "Next" may follow
  };
  const only = !fetching && data.length === 1 && query && query === wanted ? data[0] : undefined;
  const awaited = isFocused && only?.id !== selectedItem.id ? only : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: typing, choosing and leaving end the wait
  useEffect(() => {
    if (!awaited) return;
    const timer = setTimeout(() => onSelect(awaited), CHOICE_MS);
    return () => clearTimeout(timer);
  }, [awaited, typed, selectedItem.id]);

  return (
    <View>
      <SearchField
        label={messages.carNameLabel}
        placeholder={messages.carNamePlaceholder}
        value={typed}
        onChangeText={type}
        isLoading={fetching}
        error={error}
      />
      {query !== chosenName && (
        <View style={styles.list}>
          {[other, ...data].map((car, index) => (
            <Appear key={car.id} from="right" duration={300} delay={150 * index}>
              <Touchable onPress={() => onSelect(car)} style={styles.row}>
                <Text style={styles.name}>{car.completeName}</Text>
              </Touchable>
            </Appear>
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = themed((colors) => ({
  list: { marginTop: Metrics.space1x, borderRadius: Metrics.radius4x, backgroundColor: colors.white },
  row: { minHeight: 46, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: Metrics.space2x },
  name: { fontSize: textSize.text, lineHeight: 22, color: colors.textBlack },
}));
