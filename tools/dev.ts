import { port, serve } from '../sandbox/serve';
import { runProgram } from './program';

export async function main() {
  const bundlerPort = String(port + 1);
  const { url, close } = await serve({ appUrl: `http://localhost:${bundlerPort}` });
  // The sandbox has already loaded the settings. If the bundler loaded them again, it would list them all.
  const env = { EXPO_PUBLIC_ORIGIN: url, EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  await runProgram('expo/bin/cli', ['start', '--port', bundlerPort], { live: 'plain', env });
  await close();
}
