export type Headers = Record<string, string>;

export interface ServiceResult {
  /** The status of the answer; absent when there was none. */
  status?: number;
  // The shape of an answer is the service's affair: each function checks what it reads.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  dataBody: any;
  /** Why there was no answer. */
  error?: unknown;
}

export type TokenKind = 'public' | 'general';

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type ServiceCallback = (data: any, isError: boolean) => void;

/** What one service function says of its call; everything else is done alike for all of them. */
export interface ServiceCall {
  /** With "none" the call has no other headers than its own. */
  token: TokenKind | 'none';
  method: string;
  url: string;
  /** Made anew for each attempt, since the token changes. The standard set when absent. */
  headers?: (authorization: string) => Headers | Promise<Headers>;
  body?: unknown;
  /** Milliseconds, as a text. */
  timeLimit?: string;
  /** Ends the call before its answer has come. */
  abortSignal?: AbortSignal;
  /**
   * The fields of the answer that are lists, at any depth. They are handed on as lists, however the service has sent them.
   * A name that also stands for something else is left out, and read by `listOf` where it is used.
   */
  lists?: readonly string[];
  /** The body goes as it is, not as JSON. */
  raw?: boolean;
  /** False for the few calls that go directly to their target. */
  relay?: boolean;
  /** True where the status 200 says enough, so that a body that cannot be read does not make a failure of it. */
  ignoreInvalidBody?: boolean;
  /** How many attempts there are at the most; fetching a missing token counts as one. */
  maxAttempts?: number;
  /** Which answers mean that the token was refused. Status 401 when absent. */
  refused?: (result: ServiceResult) => boolean;
  /** The kind of token for the repeats after a refusal. The same when absent. */
  repeatToken?: TokenKind;
  /** Which refusals leave the cached service ticket where it is. None when absent. */
  keepTicket?: (result: ServiceResult) => boolean;
}
