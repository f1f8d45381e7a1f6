/*
 * Runs the check on copies of the process's environment, which must hold the sandbox's values for
 * the second case to throw.
 */
import { refuseSandboxSettings } from './sandboxSettings';

const { env } = process;
/**
 * One replacement value for every variable, so a case can restore a single one.
 */
const own = Object.fromEntries(Object.keys(env).map((name) => [name, 'https://own.example']));

test.each([
  ['PRE', {}, undefined],
  ['PROD', {}, /EXPO_PUBLIC_PARAMETER_KEY, .*EXPO_PUBLIC_TICKET_URL/],
  ['PROD', own, undefined],
  ['PROD', { ...own, EXPO_PUBLIC_TICKET_URL: env.EXPO_PUBLIC_TICKET_URL }, /for EXPO_PUBLIC_TICKET_URL\.$/],
])("only PROD builds refuse the sandbox's settings: %s (%#)", (environment, given, message) => {
  const build = () => refuseSandboxSettings({ ...env, ...given, EXPO_PUBLIC_ENVIRONMENT: environment });
  if (message) expect(build).toThrow(message);
  else expect(build).not.toThrow();
});
