import type { ComponentClass, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isIos } from './device';
import { noteFault } from './faults';

type Props = Record<string, unknown> & { children?: ReactNode; style?: StyleProp<ViewStyle>; visible?: boolean };

const screen = { x: 0, y: 0, width: 390, height: 844 };
const CLOSING_MS = 300;

/** The events that a view sends by itself once it is there. */
const greetings: Record<string, [event: string, content: object]> = {
  RNCSafeAreaProvider: ['onInsetsChange', { frame: screen, insets: { top: 44, bottom: 34, left: 0, right: 0 } }],
  RCTModalHostView: ['onShow', {}],
  ViewManagerAdapter_ExpoCamera: ['onCameraReady', {}],
};

/** Nothing is laid out here: a view is as large as its style says, a list fills the screen. */
function layoutOf(name: string, style: Props['style']) {
  const { StyleSheet } = require('react-native') as typeof import('react-native');
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : screen.width,
    height: typeof height === 'number' ? height : name === 'RCTScrollView' ? screen.height : 60,
  };
}

function nativeView(name: string): ComponentClass<Props> {
  const { Component, createElement } = require('react') as typeof import('react');
  return class extends Component<Props> {
    static displayName = name;

    timer?: NodeJS.Timeout;

    tell(event: string, nativeEvent: object) {
      const listener = this.props[event] as ((event: object) => void) | undefined;
      listener?.({ nativeEvent, persist() {} });
    }
    componentDidMount() {
      this.timer = setTimeout(() => {
        this.tell('onLayout', { layout: layoutOf(name, this.props.style) });
        if (greetings[name]) this.tell(...greetings[name]);
      });
    }
    componentWillUnmount() {
      clearTimeout(this.timer);
    }

    measure() {}
    measureInWindow() {}
    measureLayout() {}
    setNativeProps() {}
    focus() {}
    blur() {}

    render() {
      return createElement(name, this.props, this.props.children);
    }
  };
}

/** iOS shows one sheet at a time. A sheet that opens too early is refused, and never shown later. */
function iosSheet(name: string): ComponentClass<Props> {
  /** The sheet on the screen, until it has faded out. */
  let presented: object | undefined;
  return class extends nativeView(name) {
    componentDidMount() {
      super.componentDidMount?.();
      if (presented) noteFault('iOS refuses a sheet while another one is open or closing.');
      else presented = this;
    }
    componentDidUpdate({ visible: wasVisible }: Props) {
      const { visible, onDismiss } = this.props;
      if (wasVisible && !visible) this.close(onDismiss as () => void);
    }
    componentWillUnmount() {
      super.componentWillUnmount?.();
      this.close(); // a sheet that is taken away doesn't report its end
    }
    close(tell = () => {}) {
      setTimeout(() => {
        if (presented !== this) return;
        presented = undefined;
        tell();
      }, CLOSING_MS);
    }
  };
}

const viewNamed = (name: string) => (isIos && name === 'RCTModalHostView' ? iosSheet : nativeView)(name);

jest.doMock('react-native/Libraries/ReactNative/requireNativeComponent', () => ({
  __esModule: true,
  default: viewNamed,
}));
jest.doMock('react-native/Libraries/NativeComponent/NativeComponentRegistry', () => ({ get: viewNamed }));
jest.doMock('react-native/Libraries/Components/View/ViewNativeComponent', () => ({
  __esModule: true,
  default: nativeView('View'),
  Commands: { hotspotUpdate() {}, setPressed() {} },
}));
// What the app tells a view to do, such as to play an animation, has no effect here.
jest.doMock('react-native/Libraries/Utilities/codegenNativeCommands', () => ({
  __esModule: true,
  default: ({ supportedCommands }: { supportedCommands: string[] }) =>
    Object.fromEntries(supportedCommands.map((name) => [name, () => {}])),
}));
// Jest's preset replaces these modules by stand-ins for small tests. Here their own code runs.
jest.unmock('react-native/Libraries/Components/View/View');
jest.unmock('react-native/Libraries/Modal/Modal');
