import type { Member } from './members';
import type { SandboxState } from './state';

export interface OperationCall {
  /** Values of the ":name" segments of the path, decoded once. The app sends "null" for a missing value. */
  params: Record<string, string>;
  query: Record<string, string>;
  /** Header names in lower case. */
  headers: Record<string, string>;
  /** Parsed JSON, the fields of a form, `FormData` for a multipart body, or plain text. */
  // Each operation knows the type of its own body.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any;
  /** The owner of a user token. Undefined for requests with another token. */
  member?: Member;
  state: SandboxState;
  /** The sandbox's own URL, for links in responses. */
  origin: string;
}

export interface OperationAnswer {
  status: number;
  body?: unknown;
  /** The content type, if the body is not JSON. */
  type?: string;
}

export type HeaderRules = Record<string, string | RegExp>;

export const standardHeaders: HeaderRules = {
  tipoConsulta: '1',
  idUsuario: 'usuarioApp',
  ipAddress: /^[\d.:a-f]+$/i,
  fechaPeticion: /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/,
  codigoSistema: '01',
  'Content-Type': 'application/json',
};

export interface Operation {
  name: string;
  method: 'GET' | 'POST' | 'PUT';
  path: string;
  /** The required `Authorization`: "public" before sign-in, "user" for members, "files" for the file server. */
  token: 'public' | 'user' | 'either' | 'files' | 'none';
  /** Defaults to `standardHeaders`. Relayed requests must not have any others. */
  headers?: HeaderRules;
  /** Required fields. */
  body?: readonly string[];
  /** False if the app calls the operation directly. All others only accept relayed requests. */
  relayed?: false;
  /** The response of a search without results. */
  empty?: unknown;
  handle(call: OperationCall): OperationAnswer | Promise<OperationAnswer>;
}

/** `pairs('codcia', 'codplan')` returns "codcia/:codcia/codplan/:codplan/". */
export const pairs = (...names: string[]) => names.map((name) => `${name}/:${name}/`).join('');

export const ok = (body?: unknown): OperationAnswer => ({ status: 200, body });

export const badRequest = (why: string): OperationAnswer => ({ status: 400, body: { error: why } });
