/** Escapes the characters that a URL must not contain. Existing escapes are kept. */
export const encodeUrl = (url: string): string => encodeURI(url).replace(/%25([0-9a-f]{2})/gi, '%$1');
