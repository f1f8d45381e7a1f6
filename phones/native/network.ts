/*
 * Carries the app's requests to the test's sandbox and reports the results as the events React
 * Native expects. `sendRequest` hands each request to `answer`, which builds the body, fetches and
 * emits events under the request's id. Binary data stays here in `blobs`, and the app handles it
 * by id. `running` holds the requests that can still be aborted.
 */
import type { Phone } from './phone';

/** Identifies bytes that are kept on the native side. */
interface BlobPart {
  blobId: string;
  offset: number;
  size: number;
  type?: string;
}

interface FormPart {
  fieldName: string;
  string: string;
  /** Only set for files. */
  uri?: string;
  type?: string;
  name?: string;
}

interface SentBody {
  string?: string;
  base64?: string;
  blob?: BlobPart;
  formData?: FormPart[];
}

interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string> | [string, string][];
  data: SentBody;
  responseType: 'text' | 'base64' | 'blob';
  timeout: number;
}

export class Network {
  private blobs = new Map<string, Buffer>();
  private running = new Map<number, AbortController>();
  private lastId = 0;

  constructor(private phone: Phone) {}

  state = () => {
    const { isOnline, isAndroid } = this.phone;
    const details = isOnline ? { isConnectionExpensive: false, ipAddress: '10.0.0.2' } : null;
    const state = { type: isOnline ? 'wifi' : 'none', isConnected: isOnline, details };
    return isAndroid ? { ...state, isInternetReachable: isOnline } : state;
  };

  /** The sandbox's URL is compiled into the app, but each test has its own sandbox. */
  fetch = async (url: string, options: RequestInit = {}): Promise<Response> => {
    if (!this.phone.isOnline) throw new Error('There is no network');
    const origin = process.env.EXPO_PUBLIC_ORIGIN!;
    // The slash matters: without it, a longer host name that merely begins with the origin would
    // pass.
    if (!url.startsWith(`${origin}/`)) throw new Error('Only the sandbox can be reached from here');
    const response = await fetch(url.replace(origin, this.phone.sandbox.url), options);
    // An error status is only noted. The response still goes back to the app, as with the real
    // `fetch`.
    if (!response.ok) this.phone.note('request', `${options.method ?? 'GET'} ${url}: ${response.status}`);
    return response;
  };

  /**
   * A success emits three events in order: response, data, completion without an error. A failure
   * goes straight to completion with the error's text, and a request aborted by the app emits
   * nothing more.
   */
  private async answer(id: number, { method, url, headers, data, responseType, timeout }: SentRequest) {
    const tell = (event: string, ...details: unknown[]) => this.phone.emit(event, [id, ...details]);
    const abort = new AbortController();
    this.running.set(id, abort);
    const timer = timeout > 0 ? setTimeout(() => abort.abort('timeout'), timeout) : undefined;
    try {
      const sent = new Headers(headers);
      // `fetch` sets this header itself, because it chooses the boundary between the parts of a form.
      if (data.formData) sent.delete('content-type');
      // `fetch` rejects a GET or HEAD request that has a body.
      const body = ['GET', 'HEAD'].includes(method) ? undefined : this.body(data);
      const response = await this.fetch(url, { method, headers: sent, body, signal: abort.signal });
      // The whole body is read before the first event, so the timeout covers the download too.
      const bytes = Buffer.from(await response.arrayBuffer());
      tell('didReceiveNetworkResponse', response.status, Object.fromEntries(response.headers), url);
      tell('didReceiveNetworkData', this.received(bytes, responseType, response.headers.get('content-type')));
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      // The reason separates the two kinds of abort: the timer passes 'timeout', while
      // `abortRequest` passes none.
      const isLate = abort.signal.reason === 'timeout';
      if (abort.signal.aborted && !isLate) return;
      this.phone.note('request', `${method} ${url}: ${isLate ? 'timed out' : error}`);
      tell('didCompleteNetworkResponse', String(error), isLate);
    } finally {
      clearTimeout(timer);
      this.running.delete(id);
    }
  }

  /**
   * The first kind present wins: form, blob, base64, then text. A body with none of them becomes
   * undefined.
   */
  private body({ string, base64, blob, formData }: SentBody): BodyInit | undefined {
    if (formData) return this.form(formData);
    if (blob) return new Uint8Array(this.bytesOf(blob));
    return base64 === undefined ? string : new Uint8Array(Buffer.from(base64, 'base64'));
  }

  private form(parts: FormPart[]): FormData {
    const form = new FormData();
    for (const { fieldName, string, uri, type, name } of parts) {
      // Files are read only now, when sending. If one has been deleted since it was chosen, `read`
      // throws and the app sees a failed request.
      if (uri === undefined) form.append(fieldName, string);
      else form.append(fieldName, new Blob([new Uint8Array(this.phone.files.read(uri))], { type }), name);
    }
    return form;
  }

  private received(bytes: Buffer, responseType: SentRequest['responseType'], type: string | null) {
    if (responseType !== 'blob') return bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
    // Blobs are never removed, so the size grows with each received one and yields a new id: with
    // 3 kept, the next is 'received-3'.
    const blobId = `received-${this.blobs.size}`;
    this.blobs.set(blobId, bytes);
    return { blobId, offset: 0, size: bytes.length, type: type ?? '' };
  }

  /**
   * An offset of 10 and a size of 5 give bytes 10 to 14, so a slice of a blob needs no copy of its
   * own.
   */
  private bytesOf = ({ blobId, offset, size }: BlobPart) => this.blobs.get(blobId)!.subarray(offset, offset + size);

  readonly modules = {
    RNCNetInfo: { getCurrentState: async () => this.state() },
    Networking: {
      sendRequest: (...args: unknown[]) => {
        if (this.phone.isAndroid) {
          // Android passes separate arguments, including an id chosen by the app. The gap skips
          // the one before the timeout, which isn't used here.
          const [method, url, id, headers, data, responseType, , timeout] = args;
          void this.answer(id as number, { method, url, headers, data, responseType, timeout } as SentRequest);
        } else {
          const [request, tellId] = args as [SentRequest, (id: number) => void];
          // On iOS, the id is chosen here, and the app must learn it before any event that carries
          // it.
          tellId((this.lastId += 1));
          void this.answer(this.lastId, request);
        }
      },
      // Does nothing for a finished request, because `answer` has removed its id.
      abortRequest: (id: number) => this.running.get(id)?.abort(),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
      createFromParts: (parts: ({ type: 'string'; data: string } | { type: 'blob'; data: BlobPart })[], id: string) => {
        // Text parts become UTF-8 bytes, and blob parts contribute only the range they describe.
        const bytes = parts.map(({ type, data }) => (type === 'string' ? Buffer.from(data) : this.bytesOf(data)));
        this.blobs.set(id, Buffer.concat(bytes));
      },
    },
    FileReaderModule: {
      readAsText: async (blob: BlobPart) => this.bytesOf(blob).toString(),
      readAsDataURL: async (blob: BlobPart) =>
        `data:${blob.type || 'application/octet-stream'};base64,${this.bytesOf(blob).toString('base64')}`,
    },
  };
}
