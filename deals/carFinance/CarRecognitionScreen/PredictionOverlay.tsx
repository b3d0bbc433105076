/*
 * Displays the photo taken, a scan animation while it is being examined, and then the guesses as
 * buttons. Choosing a guess sends its label back as feedback and opens either the details of that
 * car or the used car form. The component holds no state; what it shows follows from fetching and
 * data, and the retake button hands control back through reset.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Animation } from '../../kit/Animation';
import { Button } from '../../kit/Button';
import { HorizontalScroller } from '../../kit/HorizontalScroller';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';
import type { Navigation } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import type { CarPrediction, useCarRecognition } from '../recognition';
import { OTHER_ID } from '../usedCars';

const messages = messagesOf('carFinance.screens.CarRecognitionScreen', { resetLabel: 'Take Other Snap' });

/**
 * The guesses are cut, not sorted, so the first five in the order received are shown.
 */
const SHOWN = 5;

type Props = Pick<ReturnType<typeof useCarRecognition>, 'fetching' | 'data' | 'imageUrl' | 'feedback' | 'reset'> & {
  /** The photo. */
  uri: string;
  navigation: Navigation;
};

/** A photo with what it may show. */
export function PredictionOverlay({ uri, fetching, data, imageUrl = '', feedback, reset, navigation }: Props) {
  const styles = useStyles();
  // Feedback goes out first and is not waited for, so it does not delay the navigation. An id of
  // -1 means there is no catalogue car to open: the guess's name goes to the used car form with
  // the 'Other' entry selected. Any other id opens the car's details with no variant chosen.
  const choose = ({ id, label, name }: CarPrediction) => {
    feedback({ imageUrl, userFeedback: label });
    if (id === -1)
      goTo(navigation, 'UsedCarDetails', {
        carName: name,
        selectedUsedCar: { id: OTHER_ID, completeName: 'Other' },
      });
    else goTo(navigation, 'CarDetail', { carId: id, carVariantId: undefined });
  };
  // The same photo is drawn twice: blurred and cropped to cover the stage, then sharp on top, so
  // that any space the sharp one leaves shows a dim backdrop instead of plain black. An empty
  // result still shows the retake button. The key joins id and label because several guesses can
  // share the id -1.
  return (
    <View style={styles.stage}>
      <Image uri={uri} resizeMode="cover" blurRadius={10} style={[StyleSheet.absoluteFill, styles.ground]} />
      <Image uri={uri} style={StyleSheet.absoluteFill} />
      {fetching && (
        <Animation source="cameraOverlaySecondary" autoplay loop style={[StyleSheet.absoluteFill, styles.scan]} />
      )}
      {data && !fetching && (
        <View style={styles.foot}>
          {data.length > 0 && (
            <HorizontalScroller showArrow={false}>
              {data.slice(0, SHOWN).map((guess) => (
                <Button
                  key={`${guess.id} ${guess.label}`}
                  label={guess.name}
                  onPress={() => choose(guess)}
                  buttonStyle={styles.guess}
                />
              ))}
            </HorizontalScroller>
          )}
          <View style={styles.again}>
            <Button secondary icon="camera" label={messages.resetLabel} onPress={() => void reset()} />
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The scan animation covers the whole stage, so it ignores touches to avoid blocking what lies
 * beneath.
 */
const useStyles = themed((colors) => ({
  stage: { flex: 1, overflow: 'hidden', justifyContent: 'flex-end', backgroundColor: colors.black },
  ground: { opacity: 0.3 },
  scan: { pointerEvents: 'none' },
  foot: { gap: Metrics.space2x, paddingBottom: Metrics.bottomSpacing + Metrics.space4x },
  guess: { marginRight: Metrics.space2x },
  again: { alignItems: 'center' },
}));
