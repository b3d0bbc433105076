/*
 * Gets one photo of a car, from the live camera or, once that proves unavailable, from the
 * device's files. Both sources run through the same guarded function, which admits one capture at
 * a time, logs a failure and passes a finished photo to the parent. The parent reports its own
 * work through isBusy, and either kind of work replaces the buttons with an animation.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeCamera, type CodeCameraHandle, hasFlash } from '../../../platform/CodeCamera';
import { pickImages } from '../../../platform/device/filePicker';
import { messagesOf } from '../../../platform/messages';
import type { FormFile } from '../../../platform/network/formFile/types';
import { Animation } from '../../kit/Animation';
import { Button } from '../../kit/Button';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { Warn } from '../../shell/log';

const messages = messagesOf('carFinance.screens.CarRecognitionScreen', {
  info: 'Please go closer to the car of your choice, take a snap and we will recognize it for you!',
  capture: 'Take a snap',
  flashOn: 'Switch the flash on',
  flashOff: 'Switch the flash off',
  noCamera: 'The camera can’t be used. You can choose a photo of a car instead.',
  choose: 'Choose a Photo',
});

/** Small enough to be sent quickly, large enough to be recognised. */
const PHOTO = { width: 600, quality: 0.5 };

type Props = { isBusy: boolean; onPhoto: (photo: FormFile) => void };

/** Takes the photo of a car; where there is no camera, one from the device's files will do. */
export function CarCamera({ isBusy, onPhoto }: Props) {
  const styles = useStyles();
  const camera = useRef<CodeCameraHandle>(null);
  // The ref and the state below mark the same thing for different readers. The ref changes at
  // once, so a second press before the next render is turned away; the state causes the render
  // that shows the animation.
  const isCapturing = useRef(false);
  const [capturing, setCapturing] = useState(false);
  const [flashOn, setFlashOn] = useState(false);
  // Starts as true and turns false when the camera reports that it is unavailable. Nothing here
  // sets it back, so the file picker stays until the component is mounted anew.
  const [hasCamera, setHasCamera] = useState(true);
  const captureLabel = useFormattedMessage(messages.capture);
  // The label names what a press will do, not the present state: with the flash on it offers to
  // switch it off.
  const flashLabel = useFormattedMessage(flashOn ? messages.flashOff : messages.flashOn);

  // The source is a function and not a promise, so that nothing starts when a capture is already
  // running. A rejection is caught before the flags are cleared; without that, one failure would
  // leave the buttons locked. No photo, after a failure or a cancelled choice, ends quietly
  // without calling onPhoto.
  const take = async (source: () => Promise<FormFile | undefined>) => {
    if (isCapturing.current) return;
    isCapturing.current = true;
    setCapturing(true);
    const photo = await source().catch(Warn);
    isCapturing.current = false;
    setCapturing(false);
    if (photo) onPhoto(photo);
  };
  // With no camera mounted the optional call gives undefined, which counts as no photo.
  const capture = () => take(async () => camera.current?.photograph(PHOTO));
  const choose = () =>
    take(async () => {
      // Only the first picked image is used. An empty pick leaves image undefined, and the &&
      // below passes that on instead of reading its path. A file without a name is sent as
      // 'car.jpg'.
      const [image] = await pickImages();
      return image && { uri: image.path, type: image.mime, name: image.filename ?? 'car.jpg', file: image.file };
    });

  // The controls lie over the camera with box-none, so touches between the buttons reach the view
  // beneath. When there is a flash button, an empty place on the other side balances it and keeps
  // the capture button near the middle.
  return (
    <View style={styles.stage}>
      {hasCamera && (
        <CodeCamera
          ref={camera}
          isPlain
          flash={flashOn}
          onUnavailable={() => setHasCamera(false)}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View pointerEvents="box-none" style={styles.controls}>
        <FormattedMessage {...(hasCamera ? messages.info : messages.noCamera)} style={styles.info} />
        {capturing || isBusy ? (
          <Animation source="camera" autoplay loop style={styles.animation} />
        ) : hasCamera ? (
          <View style={styles.buttons}>
            {hasFlash && <View style={styles.beside} />}
            <IconButton icon="search" iconSize={26} accessibilityLabel={captureLabel} onPress={() => void capture()} />
            {hasFlash && (
              <IconButton
                icon={flashOn ? 'zap' : 'zap-off'}
                accessibilityLabel={flashLabel}
                onPress={() => setFlashOn(!flashOn)}
              />
            )}
          </View>
        ) : (
          <Button secondary icon="image" label={messages.choose} onPress={() => void choose()} />
        )}
      </View>
    </View>
  );
}

const useStyles = themed((colors) => ({
  stage: { flex: 1, overflow: 'hidden', justifyContent: 'flex-end', backgroundColor: colors.black },
  controls: {
    alignItems: 'center',
    gap: Metrics.space4x,
    padding: Metrics.space4x,
    paddingBottom: Metrics.bottomSpacing + Metrics.space6x,
  },
  info: {
    overflow: 'hidden',
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    fontSize: textSize.text,
    lineHeight: 21,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.overlayBlack,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space4x },
  beside: { width: 44 },
  animation: { width: 72, height: 72 },
}));
