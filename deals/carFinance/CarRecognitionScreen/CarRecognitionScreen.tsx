/*
 * Runs the recognition of a car from photo to result. One recognition hook holds the state:
 * without a local image the camera is shown, and with one the overlay of predictions takes its
 * place. Resetting the hook therefore leads back to the camera, and a toast reports a request that
 * ended without a car.
 */
import { useEffect, useRef } from 'react';
import { messagesOf } from '../../../platform/messages';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { useToastContext } from '../../kit/Toast';
import { usePalette } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { MediaScreen } from '../kit/MediaScreen';
import { useCarRecognition } from '../recognition';
import { CarCamera } from './CarCamera';
import { PredictionOverlay } from './PredictionOverlay';

const messages = messagesOf('carFinance.screens.CarRecognitionScreen', {
  header: 'Car Recognition',
  toastMessage: 'No car found! Please try again.',
  failed: 'The photo could not be sent. Please try again.',
});

/** Finds a car of the catalogue by a photo of one on the street. */
export function CarRecognitionScreen({ navigation }: ScreenProps) {
  const recognition = useCarRecognition();
  // While a photo is shown, going back drops it and returns to the camera. Without a photo no
  // handler is passed, so the media screen's own behaviour applies.
  const { localImageUrl, reset } = recognition;
  useOutcomeToast(recognition);
  return (
    <MediaScreen
      testID="carRecognitionScreen"
      navigation={navigation}
      title={messages.header}
      onBackPress={localImageUrl ? () => void reset() : undefined}
    >
      {localImageUrl ? (
        <PredictionOverlay {...recognition} uri={localImageUrl} navigation={navigation} />
      ) : (
        <CarCamera isBusy={recognition.fetching} onPhoto={(image) => recognition.fetch({ image })} />
      )}
    </MediaScreen>
  );
}

/** Tells when no car was recognised in a photo. A photo that was given up brings no message. */
function useOutcomeToast({ fetching, error, data }: ReturnType<typeof useCarRecognition>) {
  const { show } = useToastContext();
  const { white, textBlack, errorBackground } = usePalette();
  const none = useFormattedMessage(messages.toastMessage);
  const failed = useFormattedMessage(messages.failed);
  // Starting from the current value means that the first run of the effect never looks like the
  // end of a request.
  const wasFetching = useRef(fetching);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of a request tells something
  useEffect(() => {
    // A request ends when fetching goes from true to false. The ref must be updated before the
    // early return, or the start of a request would not be remembered and its end would go
    // unnoticed.
    const hasEnded = wasFetching.current && !fetching;
    wasFetching.current = fetching;
    // An error wins over an empty result. If neither an error nor data is there, as after a photo
    // that was given up, the message stays undefined. The effect follows fetching alone, so error
    // and data have to be set by the same render in which fetching turns false.
    const message = error ? failed : data && !data.length ? none : undefined;
    if (!hasEnded || !message) return;
    show?.({
      message,
      delay: 3000,
      position: 'top',
      topOffset: 120,
      backgroundColor: white,
      textColor: textBlack,
      icon: ({ style }) => <Icon name="alert-circle" size={20} style={[style, { color: errorBackground }]} />,
    });
  }, [fetching]);
}
