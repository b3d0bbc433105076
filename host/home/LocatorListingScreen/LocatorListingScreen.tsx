import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { PinMap } from '../../../platform/PinMap';
import { colors } from '../../kit/colors';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { LoadFailed } from '../../shell/navigation/LoadFailed';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { type OfficeBranch, useBranches } from '../branches';
import { BranchCard } from './BranchCard';
import { isInCity, overviewOf, pointOf } from './region';

const messages = messagesOf('app.screens.LocatorListingScreen', {
  header: 'Locate Us',
  noBranch: 'We have no branch in {city} yet.',
  headOffice: 'See our head office',
});

export type LocatorParams = { city: string; heading: string; branch: OfficeBranch[] };

export default function LocatorListingScreen({ navigation, route }: ScreenProps<LocatorParams>) {
  const { city: linkedCity, heading, branch } = route.params ?? {};
  const { fetching, data, reload: fetch } = useBranches();
  const city = branch || linkedCity === '-' ? undefined : linkedCity; // "-" stands where an address names no city

  // Another city or another list begins anew.
  const mapOf = (branches: OfficeBranch[]) => (
    <BranchMap key={JSON.stringify([city, branches])} branches={branches} city={city} />
  );
  const content = () => {
    if (branch) return mapOf(branch);
    if (fetching) return <LoadingOverlay />;
    if (data.length === 0) return <LoadFailed onRetry={() => fetch()} />;
    if (city && !data.some((one) => isInCity(one, city)))
      return (
        <Notice
          picture="locateUs"
          message={messages.noBranch}
          values={{ city: city.replace(/-/g, ' ') }}
          label={messages.headOffice}
          onPress={() => goTo(navigation, 'locate')}
        />
      );
    return mapOf(data);
  };
  return (
    <Screen
      testID="locatorListingScreen"
      navigation={navigation}
      headerTitle={heading ?? messages.header}
      showFooter={false}
      useScrollView={false}
      isFlush
    >
      {content()}
    </Screen>
  );
}

/** Every branch as a pin, those of the city in view, and the selected one on a card. */
function BranchMap({ branches, city }: { branches: OfficeBranch[]; city?: string }) {
  const inView = useMemo(() => (city ? branches.filter((one) => isInCity(one, city)) : branches), [branches, city]);
  const [selected, setSelected] = useState(() => Math.max(0, branches.indexOf(inView[0] as OfficeBranch)));
  const [isCardShown, setIsCardShown] = useState(true);
  const overview = useMemo(() => overviewOf(inView), [inView]);
  const [region, setRegion] = useState(overview);

  const pins = useMemo(
    () =>
      branches.map((one, index) => ({
        id: String(one.branchId),
        ...pointOf(one),
        title: one.branchName,
        selected: index === selected,
      })),
    [branches, selected],
  );
  const select = (id: string) => {
    const index = pins.findIndex((pin) => pin.id === id);
    const pin = pins[index];
    if (!pin) return;
    setSelected(index);
    setIsCardShown(true);
    if (region) setRegion({ ...region, latitude: pin.latitude, longitude: pin.longitude });
  };
  const shown = branches[selected];
  return (
    <View style={styles.map}>
      {region && (
        <PinMap
          region={region}
          pins={pins}
          onPinPress={select}
          padding={{ bottom: CARD_HEIGHT }}
          pinColor={colors.accentColor}
        />
      )}
      {shown && <BranchCard data={shown} show={isCardShown} onSwipe={() => setIsCardShown(false)} />}
    </View>
  );
}

const CARD_HEIGHT = 184;

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden' },
});
