/**
 * Answers true unless `window.standInAnswers` sets `googleServices` to 'missing'.
 */
export const hasGoogleServices = async (): Promise<boolean> => window.standInAnswers?.googleServices !== 'missing';
