import type { UnlockPrompt } from './credentials';

/** Without a title Android asks for nothing, and an iPhone asks in English. While its reader is locked, none is given. */
export const unlockTitle = (prompt?: UnlockPrompt) => prompt?.title || 'Verifica tu identidad';
