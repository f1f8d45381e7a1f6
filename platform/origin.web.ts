/** The page's own server: one bundle works on any port. In development the bundler serves the page, without a sandbox. */
export const origin = (): string => (__DEV__ ? (process.env.EXPO_PUBLIC_ORIGIN ?? '') : location.origin);
