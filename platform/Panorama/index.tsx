import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { useLatest } from '../useLatest';
import { pageFor, REPORT } from './page';
import type { PanoramaProps } from './types';

export type { PanoramaProps } from './types';

/** The library comes with the app, as one page. */
async function readLibrary(): Promise<string> {
  const { localUri } = await Asset.fromModule(require('pannellum/build/pannellum.htm')).downloadAsync();
  if (!localUri) throw new Error('The panorama viewer is missing');
  return new File(localUri).text();
}

export function Panorama({ uri, onLoad, onError, style }: PanoramaProps) {
  const [library, setLibrary] = useState<string>();
  const told = useLatest({ onLoad, onError });
  useEffect(() => {
    readLibrary().then(setLibrary, () => told.current.onError?.());
  }, []);
  const source = useMemo(() => (library ? pageFor(library, uri) : undefined), [library, uri]);
  return (
    <View style={style}>
      {source && (
        <WebView
          source={source}
          originWhitelist={['*']}
          injectedJavaScript={REPORT}
          onMessage={({ nativeEvent }) => (nativeEvent.data === 'load' ? onLoad?.() : onError?.())}
          onError={onError}
          overScrollMode="never"
          bounces={false}
        />
      )}
    </View>
  );
}
