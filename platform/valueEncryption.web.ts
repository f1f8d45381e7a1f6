/** A browser has no safe store to keep a key in. */
export const encryptValue = (text: string): string => text;

export const decryptValue = (row: string): string | null => row;
