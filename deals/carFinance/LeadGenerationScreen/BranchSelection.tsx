/*
 * Asks for a city and then for a branch in it, and passes both on to Review together with the
 * applicant. The cities come from one record and are narrowed to those with the configured
 * amenity; the branches are an entry of their own for the chosen city. NameSelect draws both lists
 * and reports a name, or undefined when the choice is cleared. Both choices are held in
 * BranchSelection, and the next button exists only while both are set.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { list, number } from '../../../platform/read';
import { ChosenItem } from '../../common/filters/ListItem';
import { LoadedSection } from '../../common/filters/LoadedSection';
import { matching } from '../../common/filters/SearchableInput';
import { SelectableList } from '../../common/filters/SelectableList';
import { Appear } from '../../kit/Appear';
import type { Message } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { getConfigs } from '../../shell/configs';
import { useInitialPropsUser } from '../../shell/initialProps';
import type { ScreenProps } from '../../shell/navigation/types';
import type { Applicant } from '../applications/loanApplication';
import { goToStep } from '../goToStep';
import { Step } from '../kit/Step';
import { branches, cities } from './branches';

const messages = messagesOf('carFinance.screens.LeadGenerationScreen.dovrin.BranchSelection', {
  title: 'Select Branch',
  heading: 'Looks like we are almost done.\nJust select your nearest branch.',
  nextLabel: 'Next',
});
// Both texts have the same id, so a text of the bank's own replaces both.
const searches = {
  city: { id: 'carFinance.components.CitySelect.placeholder', defaultMessage: 'Search your city' },
  branch: { id: 'carFinance.components.CitySelect.placeholder', defaultMessage: 'Search branch' },
};

/** Where the customer wants to go with the papers. */
export function BranchSelection({ navigation, route }: ScreenProps<{ user: Applicant }>) {
  const host = useInitialPropsUser();
  // The details typed in UserDetails come first. A customer known to the host starts at this step
  // without params, so the host's own user is taken, and an empty applicant if there is none.
  const user = route.params?.user ?? (host as Applicant | undefined) ?? {};
  const [city, setCity] = useState<string>();
  const [branchName, setBranchName] = useState<string>();
  const all = cities.useRecord();
  // The ids are read as a list of numbers first because includes compares strictly: the text "7"
  // would not match the number 7.
  const withOffices = all.data.filter(({ amenityIds }) =>
    list(amenityIds, number).includes(getConfigs('BRANCH_AMENITY_ID')),
  );
  // A hook can't be called conditionally, so null stands for "no city yet" and keeps an entry
  // without a city from being asked for.
  const offices = branches.useEntry(city ? { city } : null);
  return (
    <Step
      testID="branchSelection"
      navigation={navigation}
      title={messages.title}
      description={messages.heading}
      next={
        Boolean(city && branchName) && {
          label: messages.nextLabel,
          // Review gets the whole set again, user included, because it reads them from its own
          // route and not from this step.
          onPress: () => goToStep(navigation, 'Review', { branchName, city, user }),
        }
      }
    >
      <NameSelect
        search={searches.city}
        source={{ ...all, data: withOffices.map((one) => ({ name: one.city })) }}
        value={city}
        onChange={(name) => {
          // A branch belongs to its city, so choosing or clearing the city drops it. Otherwise a
          // branch in Lahore could go on to Review with Karachi as the city. The second NameSelect
          // is keyed by the city for the same reason: a new city mounts it afresh, without the
          // text typed for the former one.
          setCity(name);
          setBranchName(undefined);
        }}
      />
      {city && (
        <NameSelect key={city} search={searches.branch} source={offices} value={branchName} onChange={setBranchName} />
      )}
    </Step>
  );
}

/**
 * The little that cities and branches have in common, so that one component can list both. Cities
 * are mapped to this shape first.
 */
type Named = { name: string };
/**
 * The source has the shape of a store result, so loading, failure and reload reach LoadedSection
 * along with the data. Calling onChange without a name means that the choice was cleared.
 */
type SelectProps = {
  search: Message;
  source: { fetching: boolean; error: unknown; data: Named[]; reload: () => void };
  value?: string;
  onChange: (name?: string) => void;
};

/** The first five names that fit the typed text. More would push the rest of the page out of sight. */
const fitting = (items: readonly Named[], typed: string) =>
  matching<Named>(({ name }) => [name])(items, typed).slice(0, 5);

/** One of many names, found by typing. */
function NameSelect({ search, source, value, onChange }: SelectProps) {
  // The rows appear one after another, 150 ms apart. As fitting lets through five at most, the
  // last one starts after 600 ms and is in place after 1100 ms; a longer list would stretch this.
  const styles = useStyles();
  return (
    <View style={styles.select}>
      <LoadedSection source={source}>
        <SelectableList
          data={source.data}
          filterFunction={fitting}
          itemKey="name"
          sortingKey="name"
          selectedItemKey={value}
          placeholder={search}
          isRequired
          renderItem={({ name }, index) => (
            <Appear from="right" duration={500} delay={150 * index}>
              <Touchable onPress={() => onChange(name)} style={styles.row}>
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
              </Touchable>
            </Appear>
          )}
          renderSelectedItem={({ name }) => <ChosenItem icon="map-pin" heading={name} onClear={() => onChange()} />}
        />
      </LoadedSection>
    </View>
  );
}

/**
 * Rows have a minimum height instead of a fixed one, so they can grow with a larger system font.
 */
const useStyles = themed((colors) => ({
  select: { marginHorizontal: -Metrics.space2x }, // the list inside keeps clear of the edge itself
  row: {
    justifyContent: 'center',
    minHeight: 52,
    marginHorizontal: Metrics.space4x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
  },
  name: { fontSize: textSize.text },
}));
