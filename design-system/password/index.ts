export { PasswordLabels } from './PasswordLabels';
export { PasswordStrength, type PasswordStrengthProps } from './PasswordStrength';
