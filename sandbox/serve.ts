/*
 * Starts a sandbox, prints how to sign in, and explains an occupied port in plain words.
 */
import { type SandboxOptions, startSandbox } from './server';

/**
 * An empty PORT also means 8080, while "0" is kept and picks any free port.
 */
export const port = Number(process.env.PORT || 8080);

export async function serve(app: Omit<SandboxOptions, 'port'>) {
  const sandbox = await startSandbox({ port, ...app }).catch((error: NodeJS.ErrnoException) => {
    throw error.code === 'EADDRINUSE'
      ? new Error(`Port ${port} is taken. Choose another one, such as PORT=8090.`)
      : error;
  });
  console.log(`${sandbox.url}\nSign in with CC 1020304050, password Clave*Segura1, code 123456.`);
  return sandbox;
}
