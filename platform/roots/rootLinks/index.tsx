import type { ComponentType } from 'react';

/** Phones start a root through native code only. */
export const linkedRoot = (): ComponentType | undefined => undefined;
