import { File } from 'expo-file-system';
import type { FormFile } from './types';

/** Adds a file to a multipart form. The transport here takes no address, only what gives the bytes itself. */
export function appendFile(form: FormData, field: string, { uri, type, name }: FormFile): void {
  form.append(field, { name, type, bytes: () => new File(uri).bytes() } as unknown as Blob);
}
