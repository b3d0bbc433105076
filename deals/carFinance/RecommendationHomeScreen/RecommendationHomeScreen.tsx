import { messagesOf } from '../../../platform/messages';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { DiscoveryShortcuts } from '../kit/DiscoveryShortcuts';
import { ExitButtons } from '../kit/ExitButtons';
import { CarSearchButton } from '../kit/headerButtons';

const messages = messagesOf('carFinance.screens.RecommendationHomeScreen', {
  title: 'Recommendation',
  description: 'We are here to help you select the best for you.',
});

/** For who has no car in mind yet. */
export const RecommendationHomeScreen = ({ navigation }: ScreenProps) => (
  <Screen
    testID="recommendationHomeScreen"
    navigation={navigation}
    title={messages.title}
    screenHeading={messages.title}
    screenDescription={messages.description}
    headerThreshold={50}
    headerRight={<CarSearchButton />}
    overlay={<ExitButtons />}
  >
    <DiscoveryShortcuts isHome />
  </Screen>
);
