import { messagesOf } from '../../../platform/messages';
import { menuMessage } from '../../home/Drawer/DrawerMenuItem';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from './types';

const messages = messagesOf('app.screens.NotBuiltScreen', {
  header: 'Coming soon',
  text: 'This page is not part of this version yet.',
});

/** `onBackPress` and `isActive` come from the home tabs. */
type Props = ScreenProps & { onBackPress?: () => void; isActive?: boolean };

/** Stands in for the screen of a route that is still to come. */
export default function NotBuiltScreen({ navigation, route, ...tab }: Props) {
  return (
    <Screen
      {...tab}
      testID="notBuiltScreen"
      navigation={navigation}
      headerTitle={<FormattedMessage {...(menuMessage(route.name) ?? messages.header)} isFragment />}
    >
      <Notice picture="splashLogo" message={messages.text} />
    </Screen>
  );
}
