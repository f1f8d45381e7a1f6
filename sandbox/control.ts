import type { FastifyInstance } from 'fastify';

import type { Operation } from './operation';
import type { SandboxState } from './state';

export interface Fault {
  status?: number;
  body?: unknown;
  /** Responds like a search without results. */
  empty?: boolean;
  /** Responds with truncated JSON. */
  broken?: boolean;
  /** Milliseconds before the response. */
  delay?: number;
  /** The number of requests that are affected. By default, all are. */
  times?: number;
}

export interface RelayFaults {
  /** How the public key's URL responds: with status 500, an empty body, or text that is not a key. */
  key?: 'error' | 'empty' | 'broken';
  /** How the encryption module's URL responds: with a module that has the wrong digest, or with status 404. */
  module?: 'changed' | 'missing';
  /** Milliseconds before the relay forwards a request. */
  delay?: number;
}

/** The insurer's services often send a lone record instead of a list of one, and "" instead of an empty list. */
function withoutLists(value: unknown): unknown {
  if (Array.isArray(value)) return value.length > 1 ? value.map(withoutLists) : withoutLists(value[0] ?? '');
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, withoutLists(field)]));
}

/** Makes the sandbox misbehave, to show how the app handles errors. */
export function createControl(state: SandboxState, operations: readonly Operation[]) {
  const faults = new Map<string, Fault>();
  let relay: RelayFaults = {};
  let hasLists = true;

  return {
    fail(operation: string, fault: Fault | null) {
      if (!operations.some(({ name }) => name === operation)) throw new Error(`There is no operation "${operation}".`);
      if (fault) faults.set(operation, { ...fault });
      else faults.delete(operation);
    },
    expireTokens: () => state.expireTokens(),
    expireSessions: () => state.expireSessions(),
    setParameter(name: string, value: string | null) {
      state.parameters.set(name, value);
    },
    setRelay(changes: RelayFaults) {
      relay = changes;
    },
    collapseLists() {
      hasLists = false;
    },
    /** Changes made by the app stay. */
    reset() {
      faults.clear();
      state.parameters.clear();
      relay = {};
      hasLists = true;
    },
    relay: () => relay,
    // Google's map services always send lists. They are the only operations that have lists but need no token.
    bodyOf: ({ token }: Operation, body: unknown) => (hasLists || token === 'none' ? body : withoutLists(body)),
    takeFault(operation: string): Fault | undefined {
      const fault = faults.get(operation);
      if (fault?.times !== undefined) {
        fault.times -= 1;
        if (fault.times <= 0) faults.delete(operation);
      }
      return fault;
    },
  };
}

export type Control = ReturnType<typeof createControl>;

const commands = [
  'fail',
  'expireTokens',
  'expireSessions',
  'setParameter',
  'setRelay',
  'collapseLists',
  'reset',
] as const;

/** Accepts the `commands` over HTTP, such as "POST /control/fail" with the arguments as a JSON list. */
export function addControl(app: FastifyInstance, control: Control, operations: readonly Operation[]) {
  app.get('/control', () => ({
    commands,
    operations: operations.map(({ name, method, path }) => ({ name, method, path })),
  }));

  app.post<{ Params: { command: string }; Body?: Buffer }>('/control/:command', (request, reply) => {
    // Any website that is open in the browser can send requests here, so other origins are refused.
    const { origin = '' } = request.headers;
    if (origin && origin !== `http://localhost:${request.socket.localPort}`) {
      return reply.code(403).send({ error: 'Web pages of other origins cannot send commands.' });
    }
    const command = commands.find((name) => name === request.params.command);
    if (!command) return reply.code(404).send({ error: `The commands are: ${commands.join(', ')}` });
    try {
      const values = request.body?.length ? JSON.parse(request.body.toString()) : [];
      (control[command] as (...values: unknown[]) => void)(...values);
      return reply.send({ done: command });
    } catch (error) {
      return reply.code(400).send({ error: (error as Error).message });
    }
  });
}
