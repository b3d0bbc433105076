import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Card, secondaryHeadingStyle } from '../../kit/Card';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import { Screen } from '../../kit/Screen';
import { config } from '../../shell/config';
import { call } from '../../shell/deviceActions';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { headOffice } from '../branches';
import { useDealsLauncher } from '../dealsLauncher';

const messages = messagesOf('app.screens.LocateUsScreen', {
  header: 'Locate Us',
  heading: config.HEAD_OFFICE_NAME,
  headOfficeTitle: 'Varnel Life ',
  headOfficeTitleSecondary: 'Head Office',
  showMap: 'Show Map',
  nearByBranch: 'Near By Branch',
});

export default function LocateUsScreen({ navigation }: ScreenProps) {
  const { startLocator } = useDealsLauncher();
  const heading = useFormattedMessage(messages.heading);
  const showMap = () =>
    goTo(navigation, 'locatorListing', { heading, branch: [headOffice(config.PHONE, config.PHONE_CALL)] });
  return (
    <Screen
      testID="locateUsScreen"
      navigation={navigation}
      headerTitle={messages.header}
      contentContainerStyle={styles.content}
    >
      <Image title="varnelBuilding" resizeMode="cover" contentPosition="top" style={styles.building} />
      <Card
        heading={
          <>
            <FormattedMessage {...messages.headOfficeTitle} isFragment />
            <FormattedMessage {...messages.headOfficeTitleSecondary} style={secondaryHeadingStyle} />
          </>
        }
        headerRight={<OutlineButton label={messages.showMap} onPress={showMap} />}
        items={[
          { key: 'map', image: { title: 'web' }, label: config.ADDRESS, onPress: showMap },
          { key: 'ph', image: { title: 'phone' }, label: config.PHONE, onPress: () => call(config.PHONE_CALL) },
          { key: 'fx', image: { title: 'fax' }, label: config.FAX },
        ]}
      />
      <View style={styles.nearBy}>
        <Button icon="map-pin" label={messages.nearByBranch} onPress={startLocator} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: metrics.headerHeight },
  building: { width: '100%', height: 260 },
  nearBy: { paddingHorizontal: metrics.space1x },
});
