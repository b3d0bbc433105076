/*
 * Draws the membership card over a full-size backdrop, with the name, the policy number and the
 * tier laid over a picture. Name and number come from the first policy of the current family, the
 * tier from the user and that family. A loader shows while fetching and NoPolicies shows on a
 * failure; backdrop and card appear when neither is the case. The close button is there
 * throughout, so the customer can leave from any of these states.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { CloseButton } from '../../kit/CloseButton';
import { colors } from '../../kit/colors';
import { FadeIn } from '../../kit/FadeIn';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Loader } from '../../kit/Loader';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { useBackStep } from '../../kit/useBackStep';
import type { ScreenProps } from '../../shell/navigation/types';
import { tierOf, useFamily } from '../../shell/preferences';
import { hasFailed, NoPolicies } from '../NoPolicies';
import { useUserPolicies } from '../userPolicies';

const messages = messagesOf('app.screens.VantorCardScreen', {
  header: 'Welcome,',
  headerPitch: 'Your VANTOR card',
  nameLabel: '{username}',
  policyLabel: 'Policy Number: {policyNum}',
  tierLabel: 'VANTOR Tier: {tier}',
});

/** The membership card of the card programme. */
export default function VantorCardScreen({ navigation }: ScreenProps) {
  const user = useCurrentUser();
  const { type, isTakaful } = useFamily();
  const { fetching, data, error, reload } = useUserPolicies({ cnic: user.cnic, type });
  // Either flag is enough for the vantor backdrop, whichever family is current. Without a status
  // or its vantor part both are undefined, and the splash backdrop is used.
  const { islamic, conventional } = user.status?.vantor ?? {};
  const close = useBackStep(navigation);
  // Looks at the request and not at the list: when hasFailed finds no failure, an empty list still
  // gives a card, with an empty name and number.
  const isThere = !fetching && !hasFailed(error);
  // Number turns an undefined or unreadable tier into NaN, and || makes that 0, so the card reads
  // Tier: 0 and not NaN. A tier of '2' becomes 2.
  const tier = Number(tierOf(user, type)) || 0;

  return (
    <Screen
      testID="VantorCardScreen"
      navigation={navigation}
      showHeaderActions={false}
      showHeaderBackground={false}
      showFooter={false}
      useScrollView={false}
    >
      {isThere && (
        <Image
          title={islamic || conventional ? 'vantorBackground' : 'splashBackground'}
          resizeMode="cover"
          style={styles.backdrop}
        />
      )}
      <ScrollView contentContainerStyle={styles.page}>
        {fetching && <Loader />}
        {hasFailed(error) && <NoPolicies error={error} reload={reload} />}
        {isThere && (
          <Card
            hasName={Boolean(user.name)}
            picture={isTakaful ? 'vantorCardSorvani' : 'vantorCardConventional'}
            username={data[0]?.fullName ?? ''}
            policyNum={data[0]?.policyNumber ?? ''}
            tier={String(tier)}
          />
        )}
        <View style={styles.close}>
          <CloseButton isDark onPress={close} />
        </View>
      </ScrollView>
    </Screen>
  );
}

type CardProps = {
  /**
   * Taken from the user's own name, whereas username comes from the policy, so one may be filled
   * while the other is empty.
   */
  hasName: boolean;
  picture: 'vantorCardSorvani' | 'vantorCardConventional';
  username: string;
  policyNum: string;
  tier: string;
};

/**
 * Expects its fallbacks to be applied already and shows the strings as given. The lines are placed
 * over the picture in percentages of the card, so they keep their place when the card shrinks on a
 * narrow display.
 */
function Card({ hasName, picture, username, policyNum, tier }: CardProps) {
  return (
    <FadeIn duration={400} style={styles.centre}>
      {!hasName && <FormattedMessage {...messages.header} style={styles.welcome} />}
      <FormattedMessage {...messages.headerPitch} accessibilityRole="header" style={styles.pitch} />
      <View style={styles.card}>
        <Image title={picture} style={StyleSheet.absoluteFill} />
        <Text style={[styles.line, styles.name]}>{{ ...messages.nameLabel, values: { username } }}</Text>
        <Text numberOfLines={1} style={[styles.line, { top: '65%' }]}>
          {{ ...messages.policyLabel, values: { policyNum } }}
        </Text>
        <Text numberOfLines={1} style={[styles.line, { top: '75%' }]}>
          {{ ...messages.tierLabel, values: { tier } }}
        </Text>
      </View>
    </FadeIn>
  );
}

/**
 * The card keeps its proportions below the maximum width: at 280 wide it is 176 high, and the
 * policy line, at 65%, starts 114.4 from its top. The page grows to the full height, which gives
 * the automatic top margin of close the room to push the button to the bottom.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0 },
  page: { flexGrow: 1 },
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: metrics.space2x },
  welcome: { fontSize: 32, fontWeight: '300', color: colors.textBlack },
  pitch: { marginBottom: metrics.space4x, fontSize: metrics.fontHeading, color: colors.textBlack },
  card: { width: '100%', maxWidth: 350, aspectRatio: 350 / 220 },
  line: { position: 'absolute', left: '15%', right: '8%', fontSize: 14, lineHeight: 20, color: colors.white },
  name: { bottom: '36%' }, // a long one grows upwards
  close: { marginTop: 'auto', marginBottom: metrics.space6x + metrics.bottomSpacing },
});
