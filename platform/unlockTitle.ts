import type { UnlockPrompt } from './credentials';

/**
 * Without a title, Android shows no prompt, and iOS shows an English one. Callers pass no title while an iPhone's
 * biometric sensor is locked.
 */
export const unlockTitle = (prompt?: UnlockPrompt) => prompt?.title || 'Verifica tu identidad';
