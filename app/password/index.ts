export { type FailureMessage, getFailureMessage } from './failureMessage';
export { FortalezaContrasenaValidador } from './FortalezaContrasenaValidador';
export { loadPasswordPolicy } from './loadPasswordPolicy';
export { PasswordRequirements } from './PasswordRequirements';
export { PasswordRules } from './PasswordRules';
export { findPasswordError, validatePoliciesPassword } from './policies';
export { notRated, rateStrength } from './strength';
