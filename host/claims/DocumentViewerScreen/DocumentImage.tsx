/*
 * Shows one picture and keeps track of whether it is loading, loaded or failed. A failure replaces
 * the picture by a notice; pressing that sets the state back to loading, which mounts the image
 * anew and so tries again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedImage } from '../../../platform/device/filePicker';
import { Image } from '../../kit/Image';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Notice } from '../../kit/Notice';
import { messages } from './messages';

/** A picture, whole, in the middle of its page. */
export function DocumentImage({ image }: { image: string | PickedImage }) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (state === 'failed')
    return (
      <View style={styles.page}>
        <Notice message={messages.failed} onPress={() => setState('loading')} />
      </View>
    );
  // The image has to be drawn during loading too, below the overlay, because only its onLoad and
  // onError can end that state.
  return (
    <View style={styles.page}>
      <Image
        uri={typeof image === 'string' ? image : image.path}
        cachePolicy="memory" // a customer's papers must not outlast the session on the device
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
        style={styles.picture}
      />
      {state === 'loading' && <LoadingOverlay />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  picture: { width: '100%', maxHeight: '100%', aspectRatio: 1 },
});
