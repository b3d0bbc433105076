import type { FormFile } from './types';

/** Adds a file to a multipart form. */
export function appendFile(form: FormData, field: string, { type, name, file }: FormFile): void {
  if (!file) throw new Error('No file');
  form.append(field, file.type === type ? file : file.slice(0, file.size, type), name);
}
