/*
 * Shows one short notice at a time over the provider's children. A component gets show from the
 * context; the call goes through a ref to the single mounted toast, which merges the options with
 * its theme and sets isShown. That flag starts a sequence of sliding in, waiting and sliding out,
 * and the end of the sequence clears it again.
 */
import {
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';
import { animate } from '../../platform/animate';
import { elevation } from './elevation';
import { Icon } from './Icon';
import { Metrics } from './metrics';
import { Text, textSize } from './Text';
import { themed } from './theme';

/**
 * Options are merged by overlay, which drops empty values: a delay or an offset of 0 therefore
 * leaves the theme's or the default value in force.
 */
export type ToastOptions = {
  /** Without a message the last toast shows again. */
  message?: string;
  /** How long the toast stays, in milliseconds. */
  delay?: number;
  position?: 'bottom' | 'top';
  bottomOffset?: number;
  topOffset?: number;
  backgroundColor?: string;
  textColor?: string;
  /** "success" adds a tick. */
  type?: string;
  /**
   * Takes the place of the tick, whatever the type is.
   */
  icon?: (props: { style: StyleProp<TextStyle> }) => ReactNode;
};

type ToastHandle = { show: (options?: ToastOptions) => void };

const defaults = {
  message: 'This is toast message',
  delay: 1000,
  position: 'bottom',
  bottomOffset: 32,
  topOffset: 32,
  backgroundColor: 'rgba(0, 0, 0, 0.75)',
  textColor: '#ffffff',
} as const satisfies ToastOptions;

/** How the toasts of every root look. */
export const ToastTheme: ToastOptions = {
  position: 'bottom',
  bottomOffset: Metrics.bottomSpacing + 32,
  topOffset: Metrics.headerHeight - 32,
  type: 'success',
};

/** Merges the records: a later one wins, except where its value is empty. */
const overlay = (...records: ToastOptions[]): Required<Pick<ToastOptions, keyof typeof defaults>> & ToastOptions =>
  Object.assign(
    {},
    defaults,
    ...records.map((one) => Object.fromEntries(Object.entries(one).filter(([, value]) => value))),
  );

/** A short notice that slides in, stays a moment and goes. */
function AnimatedToast({ defaultTheme = {}, ref }: { defaultTheme?: ToastOptions; ref?: Ref<ToastHandle> }) {
  const styles = useStyles();
  const [settings, setSettings] = useState(() => overlay(defaultTheme));
  const [isShown, setIsShown] = useState(false);
  // Drives opacity and position alike: 0 is out of sight at the edge, 1 is fully shown.
  const value = useRef(new Animated.Value(0)).current;

  useImperativeHandle(ref, () => ({
    show: (options = {}) => {
      // Builds on the theme and not on the previous toast, so no colour or icon carries over.
      // Without a message the other options are ignored as well.
      if (options.message) setSettings(overlay(defaultTheme, options));
      setIsShown(true);
    },
  }));

  // A toast that comes while another is shown takes its place and its remaining time.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sequence runs to its end
  useEffect(() => {
    if (!isShown) return;
    // With a delay of 1000 the run takes 600 + 1000 + 600 = 2200 ms. A message that arrives after
    // 1500 ms is thus seen for the remaining 700.
    const sequence = Animated.sequence([
      animate(value, 1, 600),
      Animated.delay(settings.delay),
      animate(value, 0, 600),
    ]);
    // A stopped sequence reports finished as false, so unmounting in mid-run sets no state.
    sequence.start(({ finished }) => finished && setIsShown(false));
    return () => sequence.stop();
  }, [isShown]);

  const { message, position, bottomOffset, topOffset, backgroundColor, textColor, type, icon } = settings;
  const isTop = position === 'top';
  // The row rests at its edge and moves inwards: up by bottomOffset, or down by topOffset.
  const translateY = value.interpolate({ inputRange: [0, 1], outputRange: [0, isTop ? topOffset : -bottomOffset] });
  return (
    <Animated.View
      pointerEvents="none"
      accessibilityLiveRegion="polite"
      style={[styles.row, isTop ? styles.top : styles.bottom, { opacity: value, transform: [{ translateY }] }]}
    >
      {isShown && (
        <Animated.View style={[styles.box, { backgroundColor }]}>
          {icon
            ? icon({ style: styles.icon })
            : type === 'success' && <Icon name="check-circle" size={22} color={textColor} style={styles.icon} />}
          <Text style={[styles.message, { color: textColor }]}>{message}</Text>
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * The empty default leaves show undefined outside a provider, so callers have to allow for that.
 */
const ToastContext = createContext<Partial<ToastHandle>>({});

/** Gives `show`, which exists only inside a `ToastProvider`. */
export const useToastContext = () => useContext(ToastContext);

export function ToastProvider({ defaultTheme, children }: { defaultTheme?: ToastOptions; children: ReactNode }) {
  const toast = useRef<ToastHandle>(null);
  // Stays the same object for the provider's life, so a toast doesn't re-render the context's
  // users. The ref is read at the time of the call; before the toast is mounted, a call does
  // nothing.
  const context = useMemo<ToastHandle>(() => ({ show: (options) => toast.current?.show(options) }), []);
  return (
    <ToastContext.Provider value={context}>
      {children}
      <AnimatedToast ref={toast} defaultTheme={defaultTheme} />
    </ToastContext.Provider>
  );
}

/**
 * The row spans the width between its margins and centres the box, which is as wide as its text
 * needs.
 */
const useStyles = themed(() => ({
  row: {
    position: 'absolute',
    left: Metrics.space4x,
    right: Metrics.space4x,
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Metrics.space2x,
    borderRadius: 6,
    ...elevation(2),
  },
  icon: { marginRight: 8 },
  message: { flexShrink: 1, fontSize: textSize.body, lineHeight: 20, fontWeight: '600' },
}));
