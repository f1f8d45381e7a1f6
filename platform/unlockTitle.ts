import type { UnlockPrompt } from './credentials';

/** Of the phone's prompt. An iPhone names no reader while that is locked, and nothing brings a title of its own then. */
export const unlockTitle = (prompt?: UnlockPrompt) => prompt?.title || 'Verifica tu identidad';
