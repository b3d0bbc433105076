import { city } from './cities';

/** The drawing of a name such as "city-lahore", if there is one. */
export function picture(name: string) {
  const [, kind, subject = ''] = /^([a-z]+)-(.+)$/.exec(name) ?? [];
  switch (kind) {
    case 'city':
      return city(subject);
  }
}
