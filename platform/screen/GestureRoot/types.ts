/*
 * Shared by both GestureRoot variants, so that they take the same children.
 */
import type { ReactNode } from 'react';

export type GestureRootProps = { children: ReactNode };
