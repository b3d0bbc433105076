import { type ComponentType, useState } from 'react';
import { getTemplate } from '../shell/configs';

/**
 * The variant that the configuration names under a template key. It is read with each first display, so what is shown
 * never changes its kind in the customer's hand.
 */
export const useTemplate = (key: string): string | undefined => useState(() => getTemplate(key))[0];

/** A component in the variant that the configuration names under a template key. */
export function templateLoader<P extends object>(
  key: string,
  variants: Record<string, ComponentType<P>>,
  Default: ComponentType<P> | null,
  /** Shown when the configuration names a variant that doesn't exist. */
  Unknown = Default,
) {
  return function Template(props: P) {
    const name = useTemplate(key);
    const known = name && Object.hasOwn(variants, name) ? variants[name] : Unknown;
    const Variant = name ? known : Default;
    return Variant ? <Variant {...props} /> : null;
  };
}
