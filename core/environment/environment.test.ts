import version from '@/version.json';

type Environment = typeof import('./index');

function build(settings: Record<string, string> = {}, platform = 'ios'): Environment {
  const before = process.env;
  process.env = { ...before, ...settings };
  try {
    let built: Environment | undefined;
    jest.isolateModules(() => {
      require('react-native').Platform.OS = platform;
      built = require('./index');
    });
    return built!;
  } finally {
    process.env = before;
  }
}

test('missing settings cause an error that names them and their file', () => {
  expect(() => build({ EXPO_PUBLIC_GATEWAY_URL: '', EXPO_PUBLIC_PARAMETER_KEY: '' })).toThrow(
    /EXPO_PUBLIC_GATEWAY_URL, EXPO_PUBLIC_PARAMETER_KEY are not set: .*\.env\.local/,
  );
  expect(() => build({ EXPO_PUBLIC_ORIGIN: '' })).toThrow(/EXPO_PUBLIC_ORIGIN is not set/);
  expect(() => build({ EXPO_PUBLIC_ENVIRONMENT: 'DEV' })).toThrow(/EXPO_PUBLIC_ENVIRONMENT/);
});

test('relative URLs are prefixed with EXPO_PUBLIC_ORIGIN, and other settings stay unchanged', () => {
  const { settings } = build({
    EXPO_PUBLIC_ORIGIN: 'http://sandbox',
    EXPO_PUBLIC_GATEWAY_URL: '/gateway',
    EXPO_PUBLIC_FILE_SERVER_URL: 'https://files.example',
    EXPO_PUBLIC_GATEWAY_PASSWORD: '/word',
  });
  expect(settings).toMatchObject({
    GATEWAY_URL: 'http://sandbox/gateway',
    FILE_SERVER_URL: 'https://files.example',
    GATEWAY_PASSWORD: '/word',
  });
});

test('a production build uses its own relay and has no built-in path for membership certificates', () => {
  const relays = { EXPO_PUBLIC_RELAY_URL_PRE: 'https://pre.example', EXPO_PUBLIC_RELAY_URL_PROD: 'https://prod.example' };
  expect(build({ ...relays, EXPO_PUBLIC_ENVIRONMENT: 'PRE' }).configuracionAmbiente).toMatchObject({
    MIDDLEWARE_URL: 'https://pre.example/jwe',
    URL_CERTIFICADOS: expect.any(String),
  });
  const production = build({ ...relays, EXPO_PUBLIC_ENVIRONMENT: 'PROD' }).configuracionAmbiente;
  expect(production.MIDDLEWARE_URL).toBe('https://prod.example/jwe');
  expect(production).not.toHaveProperty('URL_CERTIFICADOS');
});

test.each([
  ['android', version.android],
  ['ios', version.ios],
])('the version text of a build for %s contains its version', (platform, number) => {
  expect(build({}, platform).configuracionAmbiente.VERSION_TEXT).toBe(`Versión ${number} ${version.dateInWords}`);
});
