/** The page's own origin, so that a bundle works on any port. In development, the bundler serves the page. */
export const origin = (): string => (__DEV__ ? (process.env.EXPO_PUBLIC_ORIGIN ?? '') : location.origin);
