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
) {
  return function Template(props: P) {
    const [Variant] = useState(() => {
      const name = getTemplate(key);
      return { Type: name !== undefined && Object.hasOwn(variants, name) ? variants[name] : Default };
    });
    return Variant.Type ? <Variant.Type {...props} /> : null;
  };
}
