import { uuid } from 'expo-modules-core';

/** Uses the system's secure random source. */
export const randomId = (): string => uuid.v4();
