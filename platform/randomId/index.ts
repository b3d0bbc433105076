import { uuid } from 'expo-modules-core';

/** An identifier that nobody else has and that tells nothing about the device. */
export const randomId = (): string => uuid.v4();
