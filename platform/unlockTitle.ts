import type { UnlockPrompt } from './credentials';

// Without a title, Android shows no prompt, and iOS an English one. It is missing while an iPhone's sensor is locked.
export const unlockTitle = (prompt?: UnlockPrompt) => prompt?.title || 'Verifica tu identidad';
