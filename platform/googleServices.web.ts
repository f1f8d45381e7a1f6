/** A browser stands for a phone that has them, unless a test says otherwise. */
export const hasGoogleServices = async (): Promise<boolean> => window.standInAnswers?.googleServices !== 'missing';
