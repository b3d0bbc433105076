/*
 * Draws a sideways scrolling row of chips: first the current order, then one chip for each
 * amenity, and last a retry if the caller offers one. It keeps no selection of its own. Presses go
 * to the caller, which passes the new order or the active ids back in.
 */
import { ScrollView } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import type { AmenityRecord } from '../../common/amenities/entityAmenities';
import { FilterIcons } from '../../common/filters/FilterIcons';
import { AnimatedChip } from '../../common/filters/filterBar/AnimatedChip';
import { useChipRow } from '../../common/filters/filterBar/FilterBar';
import type { SORT_ALPHABETICAL, SORT_DISTANCE } from '../../common/filters/query';
import { valuesOf } from '../../kit/FormattedMessage';
import type { LabelText } from '../../kit/Label';
import { failures } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';

/**
 * The text is nothing but a placeholder, filled with the amenity's own name from the values of its
 * record.
 */
const messages = messagesOf('app.components.FilterBar', { amenityFilterLabel: '{amenityName}' });

/** The orders in which the places can stand. */
export type Order = typeof SORT_DISTANCE | typeof SORT_ALPHABETICAL;

type Props = {
  order: Order;
  orderLabel: LabelText;
  /**
   * Only reports the press; choosing another order is up to the caller.
   */
  onOrderPress: () => void;
  chips: AmenityRecord[];
  /**
   * The ids of the selected amenities, matched by strict equality, so an id given as a string
   * would never select its chip.
   */
  active: number[];
  onToggle: (id: number) => void;
  /** Asks for the facilities again that could not be loaded. */
  onRetry?: () => void;
};

/** The order of a list, and the facilities that its places may be asked to have. */
export function Chips({ order, orderLabel, onOrderPress, chips, active, onToggle, onRetry }: Props) {
  const styles = useStyles();
  // Gets the ids in the order of the chips, as strings, and returns the ref that the scroll view
  // needs.
  const row = useChipRow(chips.map(({ amenityId }) => String(amenityId)));
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.band}
      contentContainerStyle={styles.row}
    >
      <AnimatedChip
        selected
        label={orderLabel}
        icon={FilterIcons.sort[order]}
        after="chevron-down"
        onPress={onOrderPress}
      />
      {chips.map((amenity) => (
        <AnimatedChip
          key={amenity.amenityId}
          label={{ ...messages.amenityFilterLabel, values: valuesOf(amenity) }}
          image={amenity.image}
          selected={active.includes(amenity.amenityId)}
          onPress={() => onToggle(amenity.amenityId)}
        />
      ))}
      {onRetry && <AnimatedChip label={failures.tryAgain} icon={{ icon: 'refresh-cw' }} onPress={onRetry} />}
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default. Without these zeros the band would take spare height
 * in a column, or be squeezed by the list beside it.
 */
const useStyles = themed(() => ({
  band: { flexGrow: 0, flexShrink: 0 },
  row: { paddingHorizontal: Metrics.space2x },
}));
