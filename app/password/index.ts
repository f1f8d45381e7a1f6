export { FortalezaContrasenaValidador } from './FortalezaContrasenaValidador';
export { loadPasswordPolicy } from './loadPasswordPolicy';
export { PasswordRequirements } from './PasswordRequirements';
export { PasswordRules } from './PasswordRules';
export { findPasswordError, validatePoliciesPassword } from './policies';
export { readRefusal, type Refusal } from './refusal';
export { notRated, rateStrength } from './strength';
