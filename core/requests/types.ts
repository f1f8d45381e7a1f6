export type Headers = Record<string, string>;

export interface ServiceResult {
  /** Undefined if there was no response. */
  status?: number;
  // Each service has its own format, so each service function checks what it reads.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  dataBody: any;
  error?: unknown;
}

export type TokenKind = 'public' | 'general';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ServiceCallback = (data: any, isError: boolean) => void;

export interface ServiceCall {
  /** With "none", only the call's own `headers` are sent. */
  token: TokenKind | 'none';
  method: string;
  url: string;
  /** Called for each attempt, since the token changes. Default: `standardHeaders`. */
  headers?: (authorization: string) => Headers | Promise<Headers>;
  body?: unknown;
  /** In milliseconds, as a string. */
  timeLimit?: string;
  abortSignal?: AbortSignal;
  /** Names of fields to turn into lists, anywhere in the response. If a name isn't a list everywhere, use `listOf`. */
  lists?: readonly string[];
  /** Sends the body as it is, not as JSON. */
  raw?: boolean;
  /** Default: true. */
  relay?: boolean;
  ignoreInvalidBody?: boolean;
  /** Fetching a missing token counts as an attempt. */
  maxAttempts?: number;
  /** Default: status 401. */
  refused?: (result: ServiceResult) => boolean;
  /** The kind of token for retries after a refusal. Default: the same kind. */
  repeatToken?: TokenKind;
  /** Whether to keep the stored service ticket after a refusal. Default: no. */
  keepTicket?: (result: ServiceResult) => boolean;
}
