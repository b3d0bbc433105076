/*
 * Renders a page that says its route is not available yet, taking the name from the route it was
 * opened under, so that one component can serve several routes.
 */
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
import type { ScreenProps } from './types';

/**
 * `{name}` is filled in on rendering: the route 'ride' gives 'The page "ride" is not part of this
 * version yet.'
 */
const messages = messagesOf('app.screens.NotBuiltScreen', {
  text: 'The page "{name}" is not part of this version yet.',
});

/** Stands in for the screen of a route that is still to come. */
export function NotBuiltScreen({ navigation, route }: ScreenProps) {
  const styles = useStyles();
  return (
    <Screen testID="notBuiltScreen" navigation={navigation} title={route.name}>
      <FormattedMessage {...messages.text} values={{ name: route.name }} style={styles.text} />
    </Screen>
  );
}

const useStyles = themed(() => ({ text: { margin: Metrics.space3x, fontSize: 16, lineHeight: 24 } }));
