import type { UnlockPrompt } from './credentials';

/**
 * Without a title, Android shows no prompt, and iOS shows an English one. The caller has no title while the biometric
 * sensor of an iPhone is locked.
 */
export const unlockTitle = (prompt?: UnlockPrompt) => prompt?.title || 'Verifica tu identidad';
