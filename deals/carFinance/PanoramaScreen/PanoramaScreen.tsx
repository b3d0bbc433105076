/*
 * Shows the inside of a car from an image address given by the route, or else from the PANORAMA
 * media that MediaOf finds for the route's car. Both ways end in Inside, which goes from loading
 * to shown or failed, and back to loading on a retry.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Panorama } from '../../../platform/Panorama';
import { list, text } from '../../../platform/read';
import { FullScreenLoader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import type { ScreenProps } from '../../shell/navigation/types';
import type { CarId } from '../catalogue';
import { MediaOf } from '../kit/MediaOf';
import { MediaScreen } from '../kit/MediaScreen';
import { PanoramaTutorial } from './PanoramaTutorial';

const messages = messagesOf('carFinance.screens.PanoramaScreen', {
  header: 'Panoramic View',
  failed: 'The view could not be loaded.',
});

/** The inside of a car, to look around in. A link names only the car. */
export function PanoramaScreen({ navigation, route }: ScreenProps<CarId & { imageURLs: string[] }>) {
  // Only the first address is used. A list without entries leaves this undefined, which leads to
  // MediaOf.
  const [given] = list(route.params?.imageURLs, text);
  return (
    <MediaScreen testID="panoramaScreen" navigation={navigation} title={messages.header}>
      {given ? (
        <Inside key={given} uri={given} />
      ) : (
        <MediaOf params={route.params} kind="PANORAMA">
          {([uri = '']) => <Inside uri={uri} />}
        </MediaOf>
      )}
    </MediaScreen>
  );
}

/**
 * The panorama has to be mounted while it loads, since its own callbacks end that state; the
 * loader is therefore drawn over it, not instead of it. A failure takes it out of the tree, so a
 * retry mounts a new one that loads the same address again.
 */
function Inside({ uri }: { uri: string }) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') return <LoadFailure message={messages.failed} onRetry={() => setState('loading')} />;
  return (
    <View style={styles.fill}>
      <Panorama uri={uri} onLoad={() => setState('shown')} onError={() => setState('failed')} style={styles.fill} />
      <PanoramaTutorial />
      {state === 'loading' && <FullScreenLoader />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
