/** Lets a bundle run on any port. In development, the page comes from the bundler, not from the sandbox. */
export const origin = (): string => (__DEV__ ? (process.env.EXPO_PUBLIC_ORIGIN ?? '') : location.origin);
