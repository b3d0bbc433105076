import { useEffect, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import type { LottieHandle } from '../../platform/Lottie/types';
import { hasAppSettings } from '../../platform/links';
import { messagesOf } from '../../platform/messages';
import { useLatest } from '../../platform/useLatest';
import { openSettings } from '../shell/permissions';
import { Animation } from './Animation';
import { Appear } from './Appear';
import { Button } from './Button';
import { FormattedMessage, type Message } from './FormattedMessage';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

const messages = messagesOf('app.components.LocationEnabler', {
  pitch:
    'This app uses your location to show places and discounts near you. Please enable your location service for best experience',
  fetching: 'This app uses your location to show places and discounts near you.',
  enableLabel: 'Enable Location',
  permissionPitch: 'In order to use this feature we need the permission to access your current location.',
  permissionLabel: 'Change Permissions',
  browserPitch:
    'Your browser keeps your location from this page. Allow it in the site settings, beside the address of the page, then try again.',
  retryLabel: 'Try Again',
  goBack: 'Go Back',
  errorMsg: 'Something went wrong while getting your location, please try again',
});

type Props = {
  fetching: boolean;
  /** A permission status, or any other failure. */
  error: unknown;
  data?: object | null;
  isEnabled: boolean;
  fetch: () => void;
  onBackPress?: () => void;
  /** Words of its own for some of the texts. */
  texts?: Partial<Record<keyof typeof messages, Message>>;
};

/** Opens the system settings. When the customer returns from there, `retry` asks for the position again. */
function useSettingsVisit(isRestricted: boolean, retry: () => void): () => void {
  const latest = useLatest({ isRestricted, retry });
  const listener = useRef<{ remove: () => void }>(undefined);
  const stop = () => {
    listener.current?.remove();
    listener.current = undefined;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: `stop` reads the listener of the moment
  useEffect(() => stop, []);
  return () => {
    openSettings();
    stop();
    listener.current = AppState.addEventListener('change', (state) => {
      if (state !== 'active' || !latest.current.isRestricted) return;
      stop();
      latest.current.retry();
    });
  };
}

/** Plays the animation while `isPlaying` is true, and else shows its first picture. */
function usePlayer(isPlaying: boolean) {
  const player = useRef<LottieHandle>(null);
  const show = () => (isPlaying ? player.current?.play() : player.current?.reset());
  // biome-ignore lint/correctness/useExhaustiveDependencies: only `isPlaying` starts or stops the animation
  useEffect(() => void show(), [isPlaying]);
  return (handle: LottieHandle | null) => {
    player.current = handle;
    show();
  };
}

/** Stands in the place of content that needs the device's position, and asks for it. */
export function LocationEnabler({ fetching, error, data, isEnabled, fetch, onBackPress, texts }: Props) {
  const words = { ...messages, ...texts };
  const styles = useStyles();
  // After a refusal Android may ask the customer again; on iOS only the settings help.
  const isRestricted = error === 'RESTRICTED' || (Platform.OS === 'ios' && error === 'DENIED');
  const visitSettings = useSettingsVisit(isRestricted, fetch);
  const innerRef = usePlayer(fetching);
  if (isEnabled && data) return null;

  const restricted = hasAppSettings ? words.permissionPitch : words.browserPitch;
  const pitch = isRestricted ? restricted : error ? words.errorMsg : words.pitch;
  return (
    <Appear style={styles.block}>
      <Animation
        source="location"
        loop
        innerRef={innerRef}
        style={[styles.animation, Boolean(error) && styles.faded]}
      />
      <FormattedMessage {...(fetching ? words.fetching : pitch)} style={styles.text} />
      {isRestricted && hasAppSettings ? (
        <Button secondary label={words.permissionLabel} onPress={visitSettings} />
      ) : (
        !fetching && (
          <Button secondary label={isRestricted ? words.retryLabel : words.enableLabel} onPress={() => fetch()} />
        )
      )}
      {error && onBackPress ? (
        <Touchable onPress={onBackPress} style={styles.back}>
          <FormattedMessage {...words.goBack} style={styles.backText} />
        </Touchable>
      ) : null}
    </Appear>
  );
}

const useStyles = themed((colors) => ({
  block: { alignItems: 'center', padding: Metrics.space3x },
  animation: { width: 250, height: 250 },
  faded: { opacity: 0.5 },
  text: {
    marginBottom: Metrics.space3x,
    textAlign: 'center',
    fontSize: textSize.text,
    lineHeight: 22,
    fontWeight: '600',
  },
  back: { minHeight: 44, justifyContent: 'center', marginTop: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  backText: { fontSize: textSize.text, color: colors.textGrey },
}));
