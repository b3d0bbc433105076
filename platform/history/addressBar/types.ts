import type { LinkingOptions } from '@react-navigation/native';

type ShownRoute = { name: string; params?: object };

/** Keeps the browser's address and history in step with the navigator. */
export type AddressBar = (paths: {
  toPath: (route: ShownRoute) => string;
  fromPath: (path: string) => ShownRoute | null;
}) => LinkingOptions<Record<string, object | undefined>> | undefined;
