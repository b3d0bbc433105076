import type { PickedFile } from '../filePicker/types';

// A browser keeps what was picked in memory alone, as long as the page.

export const discardFiles = (_: PickedFile[]): void => {};
export const clearFiles = (): void => {};
