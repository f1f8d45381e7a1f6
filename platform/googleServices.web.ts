/** A browser counts as a phone with Google services, unless a test says otherwise. */
export const hasGoogleServices = async (): Promise<boolean> => window.standInAnswers?.googleServices !== 'missing';
