import { svgIcon } from '../ui';

/** The right-hand icons of a password field: crossed out while the text is hidden. */
export const eyeIcons = { secondIcon: svgIcon('EyeSlash'), secondIconViewPassword: svgIcon('Eye') };
