import { ScrollView, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Card, secondaryHeadingStyle } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Touchable } from '../../kit/Touchable';
import { useAccentBackgroundColor } from '../../kit/theme';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { useDealsLauncher } from '../dealsLauncher';
import { type ContactRow, contactDetailsConventional, contactDetailsIslamic } from './contactDetails';
import { SocialLinks } from './SocialLinks';

const messages = messagesOf('app.screens.ContactUsScreen', {
  header: 'Contact Us',
  title: 'Our ',
  titleSecondary: 'Contact Details',
  locateUs: 'Locate Us',
  sendAdvisor: 'Send an Advisor',
  feedback: 'Email Us',
  smsLabel: 'Send SMS',
  call: 'Call us',
});

/** `onBackPress` and `isActive` come from the home tabs. */
type Props = Pick<ScreenProps, 'navigation'> & { onBackPress?: () => void; isActive?: boolean };

export default function ContactUsScreen({ navigation, onBackPress, isActive = true }: Props) {
  const { isTakaful } = useFamily();
  const rows = isTakaful ? contactDetailsIslamic : contactDetailsConventional;
  const { startLocator } = useDealsLauncher();
  const press = ({ route, onPress }: ContactRow) => {
    if (route) goTo(navigation, route.routeName, route.params);
    else onPress?.();
  };
  const pressRow = (key: string) => rows.find((row) => row.key === key)?.onPress?.();

  const callLabel = useFormattedMessage(messages.call);
  const phone = useAccentBackgroundColor([styles.phone, elevation(3)]);
  return (
    <Screen
      testID="contactUsScreen"
      navigation={navigation}
      onBackPress={onBackPress}
      isActive={isActive}
      headerTitle={messages.header}
      useScrollView={false}
      showFooter={false}
    >
      <View style={styles.backdrop}>
        <Image title="varnelBuilding" resizeMode="cover" style={styles.building} />
      </View>
      <ScrollView contentContainerStyle={styles.details}>
        <Card
          heading={
            <>
              <FormattedMessage {...messages.title} isFragment />
              <FormattedMessage {...messages.titleSecondary} style={secondaryHeadingStyle} />
            </>
          }
          items={rows
            .filter((row) => !row.footer && !row.hideFromCard)
            .map((row) => ({ key: row.key, image: row.image, label: row.label, onPress: () => press(row) }))}
          footer={<SocialLinks items={rows.filter((row) => row.footer)} />}
        />
      </ScrollView>
      <View style={[styles.panel, elevation(3)]}>
        <View style={styles.buttons}>
          <Button flex type="tertiary" label={messages.locateUs} onPress={startLocator} />
          <Button flex label={messages.sendAdvisor} onPress={() => goTo(navigation, 'sendAdvisor')} />
        </View>
        <View style={styles.buttons}>
          <Touchable style={styles.message} onPress={() => goTo(navigation, 'feedback')}>
            <Image title="contactEmail" style={styles.picture} />
            <FormattedMessage {...messages.feedback} style={styles.label} />
          </Touchable>
          <Touchable accessibilityLabel={callLabel} style={phone} onPress={() => pressRow('phone')}>
            <Icon name="phone" style={styles.phoneIcon} />
          </Touchable>
          <Touchable style={styles.message} onPress={() => pressRow('sms')}>
            <Image title="sms" style={styles.picture} />
            <FormattedMessage {...messages.smsLabel} style={styles.label} />
          </Touchable>
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  building: { ...StyleSheet.absoluteFill, bottom: -80 }, // its entrance stays behind the panel
  details: { flexGrow: 1, justifyContent: 'flex-end' },
  panel: {
    padding: metrics.space1x,
    paddingBottom: metrics.space2x + metrics.bottomSpacing,
    borderTopLeftRadius: metrics.radius5x,
    borderTopRightRadius: metrics.radius5x,
    backgroundColor: colors.white,
  },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 56, gap: 2 },
  picture: { width: 28, height: 28 },
  label: { fontSize: 12, textAlign: 'center', color: colors.textGrey },
  phone: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
  phoneIcon: { fontSize: 28, color: colors.white },
});
