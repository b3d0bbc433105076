/*
 * Children are a function, so nothing of them is drawn before it's called.
 */
import type { ReactNode } from 'react';

export type WhenMeasuredProps = { children: () => ReactNode };
