import type { FastifyInstance } from 'fastify';

import type { Operation } from './operation';
import type { SandboxState } from './state';

/** What an operation answers in place of its own answer. */
export interface Fault {
  status?: number;
  /** A body of the test's own choice. */
  body?: unknown;
  /** The answer of a search that has found nothing. */
  empty?: boolean;
  /** A body that is cut off. */
  broken?: boolean;
  /** Milliseconds before the answer. */
  delay?: number;
  /** How many requests it lasts; all of them when absent. */
  times?: number;
}

export interface RelayFaults {
  /** What the public key's address answers: an error 500, nothing, or a text that is no key. */
  key?: 'error' | 'empty' | 'broken';
  /** What the module's address answers: a module with another digest, or an error 404. */
  module?: 'changed' | 'missing';
  /** Milliseconds before the relay passes a request on. */
  delay?: number;
}

/** As many of the insurer's services tell it: a lone record in place of a list of one, and "" for an empty list. */
function withoutLists(value: unknown): unknown {
  if (Array.isArray(value)) return value.length > 1 ? value.map(withoutLists) : withoutLists(value[0] ?? '');
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, withoutLists(field)]));
}

/** Makes a sandbox misbehave, so that a test or a curious person sees what a member would see. */
export function createControl(state: SandboxState, operations: readonly Operation[]) {
  const faults = new Map<string, Fault>();
  let relay: RelayFaults = {};
  let hasLists = true;

  return {
    /** The operation answers otherwise from now on, until it is told `null`. */
    fail(operation: string, fault: Fault | null) {
      if (!operations.some(({ name }) => name === operation)) throw new Error(`There is no operation "${operation}".`);
      if (fault) faults.set(operation, { ...fault });
      else faults.delete(operation);
    },
    /** Both kinds of token are refused until the app fetches new ones. */
    expireTokens: () => state.expireTokens(),
    /** The member's session has ended on the insurer's side. */
    expireSessions: () => state.expireSessions(),
    /** Changes a remote parameter; `null` leaves it out. */
    setParameter(name: string, value: string | null) {
      state.parameters.set(name, value);
    },
    /** Replaces all faults of the relay. */
    setRelay(changes: RelayFaults) {
      relay = changes;
    },
    /** Nothing that holds less than two records is sent as a list. */
    collapseLists() {
      hasLists = false;
    },
    /** Undoes everything that was told. What the app has changed stays. */
    reset() {
      faults.clear();
      state.parameters.clear();
      relay = {};
      hasLists = true;
    },
    relay: () => relay,
    // What asks for no token is not the insurer's.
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

/** The same over HTTP: "POST /control/fail" with the arguments as a JSON list. */
export function addControl(app: FastifyInstance, control: Control, operations: readonly Operation[]) {
  app.get('/control', () => ({
    commands,
    operations: operations.map(({ name, method, path }) => ({ name, method, path })),
  }));

  app.post<{ Params: { command: string }; Body?: Buffer }>('/control/:command', (request, reply) => {
    // Any page that is open in the browser can post, too.
    const { origin = '' } = request.headers;
    if (origin && origin !== `http://localhost:${request.socket.localPort}`) {
      return reply.code(403).send({ error: 'A page from elsewhere gives no commands.' });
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
