/** A browser has no safe store to keep a key in. */
export const seal = (text: string): string => text;

export const unseal = (row: string): string | null => row;
