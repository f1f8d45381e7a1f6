/** The dialogs that stand in for a phone's reader are those of a fingerprint. */
export const biometryType = async (): Promise<string | null> => 'Fingerprint';
