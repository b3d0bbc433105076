import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from './types';

const messages = messagesOf('app.screens.NotBuiltScreen', {
  text: 'The page "{name}" is not part of this version yet.',
});

/** `onBackPress` and `isActive` come from the home tabs. */
type Props = ScreenProps & { onBackPress?: () => void; isActive?: boolean };

/** Stands in for the screen of a route that is still to come. */
export default function NotBuiltScreen({ navigation, route, ...tab }: Props) {
  return (
    <Screen {...tab} testID="notBuiltScreen" navigation={navigation} headerTitle={route.name}>
      <FormattedMessage {...messages.text} values={{ name: route.name }} style={styles.text} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  text: { margin: metrics.space4x, fontSize: metrics.fontInput, lineHeight: 24, textAlign: 'center' },
});
