/** The origin of the sandbox, such as "http://localhost:8080". Empty if all URLs in the settings are absolute. */
export const origin = (): string => process.env.EXPO_PUBLIC_ORIGIN ?? '';
