/** Browsers have no secure storage for a key. */
export const encryptValue = (text: string): string => text;

export const decryptValue = (row: string): string | null => row;
