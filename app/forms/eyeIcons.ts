import { outline } from '../look';

/** The right-hand icons of a password field: crossed out while the text is hidden. */
export const eyeIcons = { secondIcon: outline('EyeSlash'), secondIconViewPassword: outline('Eye') };
