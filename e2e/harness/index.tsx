/*
 * Lets tests run the app's functions by name: `expose` collects module exports in one table, and
 * `window.call` looks them up there.
 */
import { AppRegistry } from 'react-native';

import { cdns, environments, Jwe } from '@/core/relay';

import { CALLBACK } from './callback';

type Callable = (...args: unknown[]) => unknown;

declare global {
  interface Window {
    // Each caller knows what type its function returns.
    // eslint-disable-next-line @typescript-eslint/no-explicit-any
    call(name: string, args: unknown[]): Promise<any>;
  }
}

const functions: Record<string, unknown> = {};

/**
 * If two modules export the same name, the later one wins.
 */
export const expose = (module: object) => Object.assign(functions, module);

window.call = async (name, args) => {
  const named = functions[name];
  if (typeof named !== 'function') throw new Error(`There is no function "${name}".`);

  // Functions can't be sent into the page, so the marker is swapped for a collector. It has to be
  // called exactly once before the function's own promise settles. Markers nested inside objects
  // aren't replaced.
  const answers: unknown[][] = [];
  const callback = (...answer: unknown[]) => answers.push(answer);
  const value = await (named as Callable)(...args.map((arg) => (arg === CALLBACK ? callback : arg)));
  if (!args.includes(CALLBACK)) return value;
  if (answers.length !== 1) throw new Error(`"${name}" has called back ${answers.length} times.`);
  return answers[0];
};

const workers = Array.from({ length: 8 }, (_, index) => (index % 2 ? cdns.JSDELIVR : cdns.CLOUDFLARE));

AppRegistry.registerComponent('harness', () => () => (
  <>
    {workers.map((cdn, index) => (
      <Jwe key={index} cdn={cdn} environment={environments.pre} />
    ))}
  </>
));
AppRegistry.runApplication('harness', { rootTag: document.getElementById('root') });
