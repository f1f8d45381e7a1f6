/** The page's own server: one bundle works on any port. */
export const origin = (): string => location.origin;
