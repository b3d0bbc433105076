import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useLatest } from '../useLatest';
import type { PdfViewProps } from './types';

export type { PdfViewProps };

/** The document as a PDF; whatever else an address may answer, such as an error page, is none. */
async function fetchPdf(uri: string, signal: AbortSignal): Promise<Blob> {
  const response = await fetch(uri, { signal, referrerPolicy: 'no-referrer' });
  const data = await response.blob();
  const start = await data.slice(0, 1024).text(); // readers take a few bytes before the mark
  if (!response.ok || !start.includes('%PDF-')) throw new Error('No PDF');
  return new Blob([data], { type: 'application/pdf' });
}

export function PdfView({ uri, onError, style }: PdfViewProps) {
  const [address, setAddress] = useState('');
  const fail = useLatest(onError);
  useEffect(() => {
    const left = new AbortController();
    let made = '';
    fetchPdf(uri, left.signal).then(
      (pdf) => {
        if (left.signal.aborted) return;
        made = URL.createObjectURL(pdf);
        setAddress(made);
      },
      () => left.signal.aborted || fail.current(),
    );
    return () => {
      left.abort();
      URL.revokeObjectURL(made);
      setAddress('');
    };
  }, [uri]);

  return (
    <View style={[styles.fill, style]}>
      {!address && <ActivityIndicator size="large" style={styles.fill} />}
      {address && navigator.pdfViewerEnabled !== false && (
        <iframe title="PDF" src={address} style={{ flex: 1, border: 0, width: '100%' }} />
      )}
      {address && navigator.pdfViewerEnabled === false && (
        // Most phone browsers show no PDF inside a page.
        <Text role="link" onPress={() => window.open(address)} style={styles.link}>
          Open the PDF
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  link: { margin: 'auto', padding: 16, fontSize: 17, color: '#00626d' },
});
