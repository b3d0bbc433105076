import { type ComponentType, useState } from 'react';
import { getTemplate } from '../shell/configs';

/**
 * A component in the variant that the configuration names under a template key. It is chosen with each first display, so
 * what is shown never changes its kind in the customer's hand.
 */
export function templateLoader<P extends object>(
  key: string,
  variants: Record<string, ComponentType<P>>,
  Default: ComponentType<P> | null,
  /** For a name that is none of the variants'. */
  Unknown = Default,
) {
  return function Template(props: P) {
    const [Variant] = useState(() => {
      const name = getTemplate(key);
      if (!name) return { Type: Default };
      return { Type: Object.hasOwn(variants, name) ? variants[name] : Unknown };
    });
    return Variant.Type ? <Variant.Type {...props} /> : null;
  };
}
