/*
 * Supplies the two icons for the button that shows or hides a password.
 */
import { svgIcon } from '../ui';

export const eyeIcons = { secondIcon: svgIcon('EyeSlash'), secondIconViewPassword: svgIcon('Eye') };
