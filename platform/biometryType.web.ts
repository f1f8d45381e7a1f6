/** In a browser, a dialog takes the place of the fingerprint sensor. */
export const biometryType = async (): Promise<string | null> => 'Fingerprint';
