import { DEVICE_LOCAL, MESSAGES, RULES } from './rules';

/** Rule names with their parameters, in the order they are checked. Unknown names are skipped. */
export type RuleSet = Readonly<Record<string, unknown>>;

/** Each entry also contains the field's `value`. */
export type FieldRules = Readonly<Record<string, RuleSet>>;

export interface ValidationResult {
  errorMessage: string;
  error: boolean;
}

/** A rule that throws, because a parameter or the value is missing, does not count as broken. */
function isBroken(rule: keyof typeof RULES, parameter: unknown, value: unknown): boolean {
  const test = RULES[rule];
  if (test instanceof RegExp) return !test.test(String(value ?? ''));
  try {
    return !test(parameter, value);
  } catch (error) {
    console.log(`The rule "${rule}" was passed over:`, error);
    return false;
  }
}

export const Validator = {
  validateRegex(value: unknown, rule: string, parameter: unknown): ValidationResult | undefined {
    if (!Object.hasOwn(RULES, rule)) return undefined;
    const name = rule as keyof typeof RULES;
    return isBroken(name, parameter, value) ? { errorMessage: MESSAGES[DEVICE_LOCAL][name], error: true } : undefined;
  },

  validate(value: unknown, rules: RuleSet): ValidationResult {
    for (const [rule, parameter] of Object.entries(rules)) {
      const result = Validator.validateRegex(value, rule, parameter);
      if (result) return result;
    }
    return { errorMessage: '', error: false };
  },

  /** Returns null if all fields are valid. */
  validateAll(fields: FieldRules): Record<string, ValidationResult> | null {
    const results = Object.fromEntries(
      Object.entries(fields).map(([name, rules]) => [name, Validator.validate(rules.value, rules)]),
    );
    return Validator.validateReturn(results) ? results : null;
  },

  /** Returns whether any field has an error. */
  validateReturn: (results: Record<string, ValidationResult>): boolean =>
    Object.values(results).some(({ error }) => error),
};
