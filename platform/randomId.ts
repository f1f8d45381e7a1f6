import { uuid } from 'expo-modules-core';

/** A random UUID of version 4 from the system's secure random source. */
export const randomId = (): string => uuid.v4();
