import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { GestureRoot } from '../../platform/GestureRoot';
import { updateColors } from '../kit/theme';
import { type InitialProps, InitialPropsContext, setInitialProps } from './initialProps';
import { resetHeaders } from './request';
import { SdkApp } from './SdkApp';
import { configureStore } from './store';
import { beginJourney } from './visits';

/** The deals root: one store a start, whose work ends with it. */
export function SdkRoot(props: InitialProps) {
  const [store] = useState(() => {
    setInitialProps(props);
    resetHeaders();
    beginJourney();
    updateColors({}); // the host's, also for what shows before there is a configuration
    return configureStore();
  });
  useEffect(() => store.stop, [store]);
  const [rootProps] = useState(() => ({ ...props, id: props.brkc }));
  return (
    <GestureRoot>
      {/* Its background is the screen's own: Android draws every app from edge to edge. */}
      <StatusBar animated barStyle="dark-content" />
      <InitialPropsContext value={rootProps}>
        <Provider store={store}>
          <SdkApp />
        </Provider>
      </InitialPropsContext>
    </GestureRoot>
  );
}
