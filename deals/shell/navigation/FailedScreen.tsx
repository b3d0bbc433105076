/*
 * Offers a retry and a way back where a screen threw; `RouteStack` renders it as the fallback of
 * the boundary around each screen, whose retry function arrives as `onRetry`.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useBack } from '../../kit/BackButton';
import { Failure } from '../Failure';

const messages = messagesOf('app.screens.FailedScreen', { text: 'This page could not be shown.' });

/** Stands in the place of a screen that threw. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <Failure message={messages.text} onRetry={onRetry} onBack={useBack()} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
