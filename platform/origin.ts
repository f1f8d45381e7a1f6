/** The address behind which the sandbox lies. Builds whose addresses are all complete do without it. */
export const origin = (): string => process.env.EXPO_PUBLIC_ORIGIN ?? '';
