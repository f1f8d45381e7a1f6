/** "Nuñez Gómez" becomes "Nunez Gomez", as the directory spells it. */
export const removerAcentos = (text: string): string => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
