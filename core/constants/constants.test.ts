/**
 * Loads the constants once for each environment and compares the results. The values are computed
 * while the module loads, so `build` sets the environment variable first and then loads a fresh
 * copy. The type describes the module without importing it at run time, which would load it too
 * early.
 */
type Constants = typeof import('./index');

function build(environment: string): Constants {
  const before = process.env;
  // Works on a copy, so the original environment object stays unchanged and can be put back whole.
  process.env = { ...before, EXPO_PUBLIC_ENVIRONMENT: environment };
  try {
    let built: Constants | undefined;
    // An isolated registry makes `require` evaluate the module again; otherwise the second build
    // would return the cached constants of the first.
    jest.isolateModules(() => {
      built = require('./index');
    });
    // The callback runs synchronously, so the value is set by now, though the compiler cannot
    // tell.
    return built!;
  } finally {
    process.env = before;
  }
}

test('each build has the constants of its own environment', () => {
  const pre = build('PRE').constantesAmbiente;
  const production = build('PROD').constantesAmbiente;
  expect(pre).toMatchObject({ LAST_DAYS: 7, MSG_MAIL_REQUERIDO: expect.any(String) });
  expect(pre).not.toHaveProperty('MSG_TEXTO_GUIA_LISTA_AFILIACION');
  expect(production).toHaveProperty('MSG_TEXTO_GUIA_LISTA_AFILIACION');
  expect(production).not.toHaveProperty('LAST_DAYS');
  expect(production).not.toHaveProperty('MSG_MAIL_REQUERIDO');
  // The field is a JSON string, so it has to be parsed before its keys can be checked.
  expect(JSON.parse(pre.MSG_VALIDATE_REQUIRED_FIELD)).toHaveProperty('maxlengthText');
  expect(JSON.parse(production.MSG_VALIDATE_REQUIRED_FIELD)).not.toHaveProperty('maxlengthText');
});
