import { DEVICE_LOCAL, MESSAGES, RULES } from './rules';

/** Names of rules with their parameters, in the order of checking. Names without a rule are passed over. */
export type RuleSet = Readonly<Record<string, unknown>>;

/** The rules of each field of a form, beside the field's `value`. */
export type FieldRules = Readonly<Record<string, RuleSet>>;

export interface ValidationResult {
  errorMessage: string;
  error: boolean;
}

/** A rule that cannot be tried, for want of a parameter or a value, is not broken. */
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
  /** Nothing when the rule is kept. */
  validateRegex(value: unknown, rule: string, parameter: unknown): ValidationResult | undefined {
    if (!Object.hasOwn(RULES, rule)) return undefined;
    const name = rule as keyof typeof RULES;
    return isBroken(name, parameter, value) ? { errorMessage: MESSAGES[DEVICE_LOCAL][name], error: true } : undefined;
  },

  /** The first rule that is broken. */
  validate(value: unknown, rules: RuleSet): ValidationResult {
    for (const [rule, parameter] of Object.entries(rules)) {
      const result = Validator.validateRegex(value, rule, parameter);
      if (result) return result;
    }
    return { errorMessage: '', error: false };
  },

  /** Nothing when all fields are in order, or else the result of each. */
  validateAll(fields: FieldRules): Record<string, ValidationResult> | null {
    const results = Object.fromEntries(
      Object.entries(fields).map(([name, rules]) => [name, Validator.validate(rules.value, rules)]),
    );
    return Validator.validateReturn(results) ? results : null;
  },

  /** Whether any field is in error. */
  validateReturn: (results: Record<string, ValidationResult>): boolean =>
    Object.values(results).some(({ error }) => error),
};
