/*
 * The entry screen of car finance, from which the user goes to a new car, a used car, the car
 * search, the eligibility check or the tracking of applications. The three main ways are data
 * mapped to buttons, while the two lesser ones are links at the foot. Apart from the tracking
 * link, which depends on the initial props, the content is the same for everybody. The parts enter
 * in sequence by delays that must agree with each other.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { Button } from '../../kit/Button';
import { Image } from '../../kit/Image';
import { Label } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { useInitialProps } from '../../shell/initialProps';
import type { ScreenProps } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import { ExitButtons } from '../kit/ExitButtons';

const messages = messagesOf('carFinance.screens.HomeScreen', {
  header: 'Car Finance',
  description: 'Get your dream car',
  carSelection: 'I want a new car',
  oldCar: 'I want a used car',
  planSelection: 'Help me find my dream car',
  eligibilityLabel: 'Can I get a car loan?',
  trackApplications: 'Track Your Applications',
});

/** The ways to a car, and to its loan. */
export function CarFinanceHomeScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { user, leadGenerationMethod } = useInitialProps();
  // Tracking needs a user with an id, since an empty or missing one counts as no user, and a lead
  // generation method other than 'EXIT'.
  const canTrack = Boolean(user?.id) && leadGenerationMethod !== 'EXIT';
  // The order here sets both the order of the buttons and the order in which they appear. The
  // message id serves as the key, so two ways must not share a label.
  const ways = [
    { label: messages.carSelection, onPress: () => goTo(navigation, 'CarSelection') },
    { label: messages.oldCar, onPress: () => goTo(navigation, 'UsedCarDetails') },
    { label: messages.planSelection, onPress: () => goTo(navigation, 'CarSearch') },
  ];
  // The eligibility screen gets a next route for both kinds of car, so the choice between new and
  // used can be made there and not here.
  const checkEligibility = () =>
    goTo(navigation, 'Eligibility', { nextRoute: { new: { name: 'CarSelection' }, used: { name: 'UsedCarDetails' } } });
  // The buttons start at 500, 650 and 800 ms, and the links follow at 950, which is 500 + 150 * 3.
  // A fourth way would start together with the links unless their delay is raised as well.
  return (
    <Screen
      testID="carFinanceHomeScreen"
      navigation={navigation}
      screenHeading={messages.header}
      screenDescription={messages.description}
      overlay={<ExitButtons />}
      disableAnimatableView // its parts come in by themselves
      contentContainerStyle={styles.content}
    >
      <Image title="carFinanceHeader" resizeMode="contain" style={styles.hero} />
      <View style={styles.ways}>
        {ways.map(({ label, onPress }, index) => (
          <Appear key={label.id} from="right" duration={500} delay={500 + 150 * index}>
            <Button active icon="chevron-right" label={label} onPress={onPress} buttonStyle={styles.way} />
          </Appear>
        ))}
      </View>
      <Appear from="below" duration={500} delay={950} style={styles.links}>
        <Touchable onPress={checkEligibility} style={styles.link}>
          <Label text={messages.eligibilityLabel} style={styles.linkText} />
        </Touchable>
        {canTrack && (
          <Touchable onPress={() => goTo(navigation, 'ApplicationTracking')} style={styles.link}>
            <Label text={messages.trackApplications} style={styles.linkText} />
          </Touchable>
        )}
      </Appear>
    </Screen>
  );
}

/**
 * The content grows to the height of the screen, and the automatic top margin of the links uses up
 * the free space, which pushes them to the bottom. On a small screen that margin shrinks to
 * nothing and the top padding still keeps them apart from the buttons.
 */
const useStyles = themed((colors) => ({
  content: { flexGrow: 1, paddingBottom: Metrics.bottomSpacing + Metrics.space4x },
  hero: { width: '100%', maxWidth: 560, alignSelf: 'center', aspectRatio: 1.75, marginTop: -Metrics.space4x },
  ways: { gap: Metrics.space2x, marginHorizontal: Metrics.space2x },
  way: {
    flexDirection: 'row-reverse',
    justifyContent: 'space-between',
    minHeight: 72,
    paddingHorizontal: Metrics.space3x,
    borderRadius: Metrics.radius5x,
  },
  links: { marginTop: 'auto', paddingTop: Metrics.space4x, alignItems: 'center' },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Metrics.space4x },
  linkText: { fontSize: textSize.text, fontWeight: '500', color: colors.textBlack },
}));
