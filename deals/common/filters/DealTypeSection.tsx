/*
 * Offers the kinds of discount as radio buttons, with "Any Discount" first, and a percent range
 * under the chosen kind if that kind takes one. Both values belong to the parent: `df` is the
 * kind's id, or false for any, and `dv` is the range. A press sends only the field that it
 * changes, so a range stays in the filters when the kind is switched.
 */
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { RadioButton } from '../../kit/CheckBox';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { FilterSection } from './FilterSection';
import type { DiscountFlag, Filters } from './query';
import { RangeField, readRange } from './RangeField';

const messages = messagesOf('app.components.Filters.Deals', {
  heading: 'Filter Deals',
  ANY: 'Any Discount',
  invalidValues: '*Incorrect values',
  least: 'Lowest discount in percent',
  highest: 'Highest discount in percent',
});
/**
 * Keyed by the id of a discount flag. These are apart from the other texts so that an id is looked
 * up among the kinds alone.
 */
const flagMessages = messagesOf('app.components.Filters.Deals', {
  UPTO: 'Discount Range',
  BOGO: 'Buy One Get One Free',
  BUNDLED: 'With Bundled Deals',
  INSTALLMENT: 'With Installment Deals',
});

/**
 * Limits and step of the slider; its `max` is also the `most` of the range field.
 */
const PERCENT = { min: 0, max: 100, step: 1 };

type Props = {
  fields: DiscountFlag[];
  value: Pick<Filters, 'df' | 'dv'>;
  setFilter: (changes: Filters) => void;
};

/** The kind of discount, some with a range. */
export const DealTypeSection = memo(function DealTypeSection({ fields, value: { df, dv }, setFilter }: Props) {
  const styles = useStyles();
  // Read here only to compare the two ends: a range from 60 to 20 brings up the warning below the
  // field. The field itself gets `dv` as it stands.
  const [least, highest] = readRange(dv);
  return (
    <FilterSection heading={messages.heading}>
      <View accessibilityRole="radiogroup" style={styles.choices}>
        <RadioButton label={messages.ANY} active={!df} onPress={() => setFilter({ df: false })} />
        {fields.map(({ id, applyRange }) => {
          // A flag without a text of its own is labelled with its id, so new kinds can still be
          // chosen.
          const label = flagMessages[id as keyof typeof flagMessages];
          // Compared as text, because an id may be a number on one side and a string on the other.
          // With `df` false or missing, the text is "false" or "undefined", and "Any Discount" is
          // the active one.
          const active = String(id) === String(df);
          return (
            <View key={id}>
              <RadioButton label={label ?? String(id)} active={active} onPress={() => setFilter({ df: id })} />
              {active && applyRange && (
                <>
                  <RangeField
                    value={dv}
                    onChange={(range) => setFilter({ dv: range })}
                    slider={PERCENT}
                    most={PERCENT.max}
                    labels={[messages.least, messages.highest]}
                  />
                  {least > highest && (
                    <FormattedMessage
                      {...messages.invalidValues}
                      accessibilityLiveRegion="polite"
                      style={styles.wrong}
                    />
                  )}
                </>
              )}
            </View>
          );
        })}
      </View>
    </FilterSection>
  );
}, equal);

const useStyles = themed((colors) => ({
  choices: { paddingHorizontal: Metrics.space2x },
  wrong: {
    paddingHorizontal: Metrics.space2x,
    fontSize: textSize.body,
    fontWeight: '600',
    color: colors.errorBackground,
  },
}));
