import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import type { Message } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { config } from '../config';
import type { RouteName } from '../navigation/routes';
import { leaveTo, type ScreenProps, startFrom } from '../navigation/types';

const messages = messagesOf('app.screens.ConfirmationScreen', {
  header: 'Header',
  screenTitle: 'Thank You',
  errorScreenTitle: 'Sorry!',
  screenSubtitle: 'Insert sub title here!',
  customMessage: '{msg}',
  done: 'Done',
});

export type ConfirmationParams = {
  header?: Message;
  screenSubtitle?: Message;
  /** A text as it is; it wins over `screenSubtitle`. */
  customMessage?: string;
  /** Only exactly "N" is a failure. */
  status?: string;
  /** Where the screen leads by itself after a moment. */
  targetRoute?: RouteName;
  /** Stays until it is left by hand, for what must be read or noted down. */
  stays?: boolean;
  onBackPress?: () => void;
};

/** The end of a flow: says how it went, then moves on by itself. */
export default function ConfirmationScreen({ navigation, route }: ScreenProps<ConfirmationParams>) {
  const {
    header = messages.header,
    screenSubtitle = messages.screenSubtitle,
    customMessage,
    status,
    targetRoute,
    stays = false,
    onBackPress,
  } = route.params ?? {};
  const hasFailed = status === 'N';

  const moveOn = useCallback(() => {
    if (targetRoute && targetRoute !== 'home') leaveTo(navigation, targetRoute);
    else startFrom(navigation, { name: 'home' });
  }, [navigation, targetRoute]);
  // Whoever opens another screen from here isn't pulled away from it.
  useFocusEffect(
    useCallback(() => {
      if (stays) return;
      const timer = setTimeout(moveOn, targetRoute && config.CONFIRMATION_TIME_LIMIT);
      return () => clearTimeout(timer);
    }, [moveOn, stays, targetRoute]),
  );

  if (!targetRoute) return null; // opened by a link or a reload: there is nothing to confirm
  return (
    <Screen
      testID="confirmationScreen"
      navigation={navigation}
      iconType="home"
      onBackPress={onBackPress}
      headerTitle={header}
      screenTitle={hasFailed ? messages.errorScreenTitle : messages.screenTitle}
      screenSubtitle={customMessage ? { ...messages.customMessage, values: { msg: customMessage } } : screenSubtitle}
    >
      <View style={styles.picture}>
        <Image title={hasFailed ? 'error' : 'confirmation'} style={styles.image} />
      </View>
      {stays && (
        <View style={styles.done}>
          <Button label={messages.done} onPress={moveOn} />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, minHeight: 200, maxHeight: 480, alignItems: 'center', justifyContent: 'center' },
  done: { marginHorizontal: metrics.space1x },
  image: { width: 200, height: 200 },
});
