/** A whole address as it travels: what may not stand in one is escaped, and escapes that are there stay as they are. */
export const encodeUrl = (address: string): string => encodeURI(address).replace(/%25([0-9a-f]{2})/gi, '%$1');
