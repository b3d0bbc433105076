/*
 * Lays out four key facts of a car variant as tiles that slide in one after another. The list of
 * field names drives everything: each name picks both the label from the messages and the value
 * from the car record.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { CarVariantRecord } from '../catalogue';

const messages = messagesOf('carFinance.screens.CarDetailScreen.MajorSpecs', {
  engineDisplacement: 'Engine',
  seatingCapacity: 'Seating Capacity',
  transmissionType: 'Transmission',
  fuelType: 'Fuel Type',
});

/**
 * The order here is the order of the tiles. A name added to this list needs a message under the
 * same key and a field in the car record; as const keeps the names literal so that the compiler
 * can check both.
 */
const fields = ['engineDisplacement', 'seatingCapacity', 'transmissionType', 'fuelType'] as const;

/** What most people ask first. */
export function MajorSpecs({ car }: { car: CarVariantRecord }) {
  const styles = useStyles();
  // The delays are 0, 250, 500 and 750 ms. A dash replaces null or undefined only, so a 0 or an
  // empty text would be shown as it is.
  return (
    <View style={styles.tiles}>
      {fields.map((field, index) => (
        <Appear key={field} from="right" duration={500} delay={250 * index} style={styles.place}>
          <View style={styles.tile}>
            <FormattedMessage {...messages[field]} numberOfLines={1} style={styles.label} />
            <Text numberOfLines={1} style={styles.value}>
              {car[field] ?? '–'}
            </Text>
          </View>
        </Appear>
      ))}
    </View>
  );
}

/**
 * Two places of 45% fit in a row and a third does not, so four tiles make two rows; flexGrow then
 * spreads each pair over the remaining width.
 */
const useStyles = themed((colors) => ({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space1x, paddingHorizontal: Metrics.space2x },
  place: { flexGrow: 1, flexBasis: '45%' },
  tile: {
    minHeight: 60,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.translucentBlack,
  },
  label: { fontSize: textSize.caption, letterSpacing: 0.3, color: colors.white },
  value: { fontSize: textSize.text, fontWeight: '500', color: colors.white },
}));
