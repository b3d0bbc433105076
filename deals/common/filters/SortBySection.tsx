/*
 * Shows the sort orders as a group of radio tiles, with the one equal to active checked. A press
 * passes the tile's key to setFilter, and the mark moves once the parent passes that key back as
 * active.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { View } from 'react-native';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import { FilterIcons, SortByMessages } from './FilterIcons';
import { FilterSection } from './FilterSection';
import { OptionButton } from './OptionButton';
import type { SortKey } from './query';

type Props = {
  /** In the order in which they are offered. */
  fields: SortKey[];
  /**
   * Undefined, or a key that isn't among fields, leaves no tile checked.
   */
  active?: SortKey;
  setFilter: (key: SortKey) => void;
  /**
   * Disables the whole group at once, the active tile included.
   */
  disable?: boolean;
};

/** The order of a list. */
export const SortBySection = memo(function SortBySection({ fields, active, setFilter, disable }: Props) {
  const styles = useStyles();
  return (
    <FilterSection heading={SortByMessages.heading}>
      <View accessibilityRole="radiogroup" style={styles.row}>
        {fields.map((key) => (
          <OptionButton
            key={key}
            isRadio
            label={SortByMessages[key]}
            icon={FilterIcons.sort[key]}
            active={key === active}
            disabled={disable}
            onPress={() => setFilter(key)}
            style={fields.length === 4 ? styles.half : styles.third}
          />
        ))}
      </View>
    </FilterSection>
  );
}, equal);

/**
 * Four tiles take the 45% basis and form two rows of two, where 30% would leave the fourth alone;
 * other counts go up to three in a row.
 */
const useStyles = themed(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space1x, paddingHorizontal: Metrics.space2x },
  half: { flexGrow: 1, flexBasis: '45%' },
  third: { flexGrow: 1, flexBasis: '30%', minWidth: 100 },
}));
