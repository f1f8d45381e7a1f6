import { uuid } from 'expo-modules-core';

/** Returns a version 4 UUID from the system's secure random source. */
export const randomId = (): string => uuid.v4();
