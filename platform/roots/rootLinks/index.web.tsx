import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openRoot, RootOverlay } from '..';

/**
 * In a build made for trials, /root/NAME?props=JSON shows a registered root alone, started with these properties. What
 * it ends with is written on the page that it leaves.
 */
export function linkedRoot(): ComponentType | undefined {
  if (!process.env.EXPO_PUBLIC_TRIAL) return;
  const { pathname, search } = window.location;
  const name = /^\/root\/(\w+)$/.exec(pathname)?.[1];
  const props = new URLSearchParams(search).get('props') ?? '{}';
  return name ? () => <Alone name={name} props={props} /> : undefined;
}

function Alone({ name, props }: { name: string; props: string }) {
  const [end, setEnd] = useState('');
  useEffect(() => {
    const start = async () => openRoot(name, JSON.parse(props));
    start().then(
      (payload) => setEnd(`Closed with ${JSON.stringify(payload)}`),
      (error) => setEnd(String(error)),
    );
  }, [name, props]);
  return (
    <RootOverlay>
      <View style={styles.page}>
        <Text testID="rootResult">{end}</Text>
      </View>
    </RootOverlay>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 } });
