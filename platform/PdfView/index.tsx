import { File } from 'expo-file-system';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

export type { PdfViewProps };

export function PdfView({ uri, onError, style }: PdfViewProps) {
  const copy = useRef('');
  useEffect(
    () => () => {
      // The view leaves a copy of what it fetched on the device, where it would outlast the customer's session.
      const file = copy.current ? new File(`file://${copy.current}`) : undefined;
      // The system or another view of the same document may have removed it already.
      if (file?.exists) file.delete();
    },
    [],
  );
  return (
    <Pdf
      source={{ uri, cache: false }}
      trustAllCerts={false}
      onLoadComplete={(_, path) => {
        if (/^https?:/.test(uri)) copy.current = path;
      }}
      onError={onError}
      style={[styles.fill, style]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: 'transparent' } });
