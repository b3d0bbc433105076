import { setStringAsync } from 'expo-clipboard';

/** Puts a plain text on the device's clipboard; rejects where a browser refuses. */
export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}
