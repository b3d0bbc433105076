import type { AddressBar } from './addressBar.types';

/** A phone shows no address. */
export const addressBar: AddressBar = () => undefined;
