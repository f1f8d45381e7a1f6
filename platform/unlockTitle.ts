import type { UnlockPrompt } from './credentials';

// Without a title, Android shows no prompt, and iOS an English one. `prompt` is missing if iOS has locked the sensor.
export const unlockTitle = (prompt?: UnlockPrompt) => prompt?.title || 'Verifica tu identidad';
