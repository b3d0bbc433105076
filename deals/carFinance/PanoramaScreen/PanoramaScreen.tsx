import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Panorama } from '../../../platform/Panorama';
import { list, text } from '../../../platform/read';
import { FullScreenLoader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { ExitButtons } from '../kit/ExitButtons';
import { PanoramaTutorial } from './PanoramaTutorial';

const messages = messagesOf('carFinance.screens.PanoramaScreen', {
  header: 'Panoramic View',
  failed: 'The view could not be loaded.',
  none: 'There is no view of the inside of this car.',
});

/** The inside of a car, to look around in. */
export function PanoramaScreen({ navigation, route }: ScreenProps<{ imageURLs: string[] }>) {
  const [uri] = list(route.params?.imageURLs, text);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <Screen
      testID="panoramaScreen"
      navigation={navigation}
      title={messages.header}
      useScroll={false}
      contentContainerStyle={styles.body}
      overlay={<ExitButtons />}
    >
      {!uri ? (
        <NoResult message={messages.none} />
      ) : state === 'failed' ? (
        <LoadFailure message={messages.failed} onRetry={() => setState('loading')} />
      ) : (
        <View style={styles.fill}>
          <Panorama uri={uri} onLoad={() => setState('shown')} onError={() => setState('failed')} style={styles.fill} />
          <PanoramaTutorial />
          {state === 'loading' && <FullScreenLoader />}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: Metrics.headerHeight, paddingBottom: 0 },
  fill: { flex: 1 },
});
