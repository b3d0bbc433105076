import type { AddressBar } from './types';

/** A phone shows no address. */
export const addressBar: AddressBar = () => undefined;
