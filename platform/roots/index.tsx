import { Component, type ComponentType, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import {
  ActivityIndicator,
  AppRegistry,
  BackHandler,
  NativeModules,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { reportCrash } from '../faults';
import { onBackKey } from '../history/backKey';
import { holdHistory } from '../history/overApp';
import { coversGone } from '../history/overPage';
import { CoveredContext } from '../history/useBackKey';
import { type LatePiece, latePiece, useLatePiece } from '../lateCode/latePiece';
import { WhenMeasured } from '../screen/WhenMeasured';

// A root is an app of its own beside the host, with its own providers and navigator. It shares nothing with the host
// but the props it is started with and the payload it ends with.

type Props = Record<string, unknown>;
type Load = () => Promise<{ default: ComponentType<never> }>;
type Shown = {
  props: object;
  Root?: ComponentType<object>;
  exit: (payload: object) => void;
  fail: (reason: unknown) => void;
};

const roots = new Map<string, LatePiece<ComponentType<Props>>>();
const listeners = new Set<() => void>();
let shown: Shown | undefined;
let result: Promise<object> | undefined;
/** How many roots native code has started by their names. */
let startedByName = 0;

function show(next: Shown | undefined): void {
  shown = next;
  for (const listener of listeners) listener();
}

/** Makes a root known by its name: to `openRoot`, and to native code that starts it by itself. */
export function registerRoot(name: string, load: Load): void {
  const code = latePiece(async () => (await load()).default as ComponentType<Props>);
  roots.set(name, code);
  const Root = (props: Props) => {
    const { value: Content } = useLatePiece(code);
    useEffect(() => {
      startedByName += 1;
      return () => {
        startedByName -= 1;
      };
    }, []);
    return Content && <Content {...props} />;
  };
  AppRegistry.registerComponent(name, () => (props: Props) => <WhenMeasured>{() => <Root {...props} />}</WhenMeasured>);
}

/**
 * Shows a registered root over the host and completes with what it hands to `exitRoot`. Rejects when it can't be loaded
 * or fails while it draws. While a root is open, further calls share its result. `heldBefore` tells the place after a
 * reload of the page.
 */
export function openRoot(name: string, initialProps: object, place?: string): Promise<object> {
  if (result) return result;
  const code = roots.get(name);
  if (!code) return Promise.reject(new Error(`No root is registered as ${name}`));

  // Asked when no screen of the root takes the key, so that it never reaches the host below.
  const stopBackKey = onBackKey(() => {
    exitRoot({});
    return true;
  });
  const holding = coversGone().then(() => {
    const held = holdHistory(place);
    held.renew();
    return held;
  });
  result = new Promise<object>((exit, fail) => {
    const opened: Shown = { props: initialProps, exit, fail };
    show(opened);
    code.load().then((Root) => {
      if (shown === opened) show({ ...opened, Root: Root as ComponentType<object> });
    }, fail);
  }).finally(async () => {
    stopBackKey();
    show(undefined);
    await (await holding).release(); // earlier, this step back would leave the page that the host opens next
    result = undefined;
  });
  return result;
}

/** Native code closes what it has started, and gets the payload and the reason apart. */
function exitToNative(payload: { type?: unknown }, reason?: string): void {
  const host = NativeModules.RNBriskoConnect;
  if (host?.exitApp) host.exitApp(payload, reason);
  else if (payload.type === 'LEAD_GENERATION') reportCrash(new Error('No host takes the application'));
  else if (Platform.OS === 'android') BackHandler.exitApp();
}

/** Ends the open root; the host gets the payload, with the reason beside its fields. */
export function exitRoot(payload: object, reason?: string): void {
  if (shown) shown.exit({ reason, ...payload });
  else if (startedByName) exitToNative(payload, reason);
}

/** Ends the root that lies over the host, if there is one, and completes when it has gone. */
export async function uncoverHost(): Promise<void> {
  if (shown) exitRoot({});
  await result?.catch(() => {}); // who opened it hears of its failure
}

let customers = 0;
/** The host's customer has gone: what a closed root still waits for concerns nobody who is here now. */
export const endCustomer = (): void => {
  customers += 1;
};
/** Changes with the host's customer. */
export const currentCustomer = (): number => customers;

class Guard extends Component<{ onError: (error: unknown) => void; children: ReactNode }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  componentDidCatch(error: unknown): void {
    this.props.onError(error);
  }
  render(): ReactNode {
    return this.state.failed ? null : this.props.children;
  }
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Stands around the host's own content and lays the open root over it. */
export function RootOverlay({ children }: { children: ReactNode }) {
  const root = useSyncExternalStore(
    subscribe,
    () => shown,
    () => shown,
  );
  return (
    <View style={styles.fill}>
      <View
        style={[styles.fill, root?.Root && styles.covered]}
        aria-hidden={!!root}
        importantForAccessibility={root ? 'no-hide-descendants' : 'auto'}
      >
        <CoveredContext value={!!root}>{children}</CoveredContext>
      </View>
      {root && (
        <View style={styles.root} accessibilityViewIsModal>
          {root.Root ? (
            <Guard onError={root.fail}>
              <root.Root {...root.props} />
            </Guard>
          ) : (
            <ActivityIndicator size="large" style={styles.fill} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  root: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'white' },
  // In a browser the host would keep taking the Tab key. Phones don't know the property and need none.
  covered: { visibility: 'hidden' } as ViewStyle,
});
