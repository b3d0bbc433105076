/*
 * Shows an on/off tile for each refine key that the caller lists. A tile reads its state from
 * value, and a press sends setFilter that single key inverted: an unset filter becomes true, a
 * true one false. Nothing is remembered here, so a tile changes only when the parent passes the
 * new value.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import { FilterIcons, type RefineKey } from './FilterIcons';
import { FilterSection } from './FilterSection';
import { OptionButton } from './OptionButton';
import type { Filters } from './query';

/**
 * Apart from heading, these names must equal the refine keys, since a tile finds its label under
 * the same key as its icon.
 */
const messages = messagesOf('app.components.Filters.RefineResults', {
  heading: 'Refine Results',
  myWishlist: 'Favorites',
  myAssociatedEntities: 'Your wallet',
  selfDeal: 'Brand Offers',
  openNow: 'Open Now',
  redeemableOffers: 'Redeemable Offers',
  redeemableEntities: 'My Redeemable Entities',
});

type Props = {
  /** In the order in which they are offered. */
  fields: RefineKey[];
  value: Pick<Filters, RefineKey>;
  setFilter: (changes: Filters) => void;
};

/** Filters that are on or off. */
export const RefineResults = memo(function RefineResults({ fields, value, setFilter }: Props) {
  const styles = useStyles();
  return (
    <FilterSection heading={messages.heading}>
      <View style={styles.row}>
        {fields.map((key) => (
          <OptionButton
            key={key}
            label={messages[key]}
            icon={FilterIcons.refine[key]}
            active={Boolean(value[key])}
            onPress={() => setFilter({ [key]: !value[key] })}
            style={styles.button}
          />
        ))}
      </View>
    </FilterSection>
  );
}, equal);

/**
 * A basis of 30% lets at most three tiles share a row, as four would need 120%; flexGrow stretches
 * a shorter last row to the full width.
 */
const useStyles = themed(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space1x, paddingHorizontal: Metrics.space2x },
  button: { flexGrow: 1, flexBasis: '30%' },
}));
