import { BusinessError, errors, failsWholeBatch } from './errors';
import { TimedStack } from './TimedStack';

const BATCH_WINDOW_MS = 100;

export interface JweBatchItem {
  key: string;
  endpoint: string;
  method: string;
  headers: Record<string, string>;
  payload: unknown;
  jwe_st: string;
  jwe_headers: Record<string, unknown>;
}

interface JweResponseObserver {
  key: string;
  /** Called with the JWE as a string. Any other value means that the attempt failed. */
  func: (result: unknown) => void;
  abandoned?: boolean;
}

interface JweContainer {
  containerKey: string;
  callback: (batch: JweBatchItem[]) => void;
  TmpStack: TimedStack<JweBatchItem>;
  alreadyAwaitForSendRequest: boolean;
  isUnmounted?: boolean;
}

interface JweFailure {
  containerKey: string;
  reqKey: string;
  error: { name: string; message: string };
}

/** If `reqKey` has one of these values, the whole page has failed and sends no more messages. */
const pageFailures: readonly string[] = [errors.GeneralError, errors.onError];

/** Distributes requests in batches to workers: hidden web pages that encrypt them for the relay. */
export class JWEGenerator {
  private observers: { request: JweContainer[]; response: JweResponseObserver[] } = { request: [], response: [] };
  /** Items that wait because all workers are busy. */
  private tmpData: JweBatchItem[] = [];

  subscribeToRequest({ containerKey, callback }: Pick<JweContainer, 'containerKey' | 'callback'>) {
    this.observers.request = this.observers.request.filter(({ isUnmounted }) => !isUnmounted);
    this.observers.request.push({
      containerKey,
      callback,
      TmpStack: new TimedStack(BATCH_WINDOW_MS),
      alreadyAwaitForSendRequest: false,
    });
  }

  subscribeToResponse(observer: JweResponseObserver) {
    this.observers.response.push(observer);
  }

  unsuscribeToRequest(containerKey: string) {
    const [first, ...others] = this.observers.request;
    if (first && others.length === 0) {
      console.log('Warning: No queda ningún WebView disponible');
      // Android can close and reopen the app's screen while the JavaScript keeps running. The next worker to register
      // replaces this one.
      first.isUnmounted = true;
      return;
    }
    this.observers.request = this.observers.request.filter((container) => container.containerKey !== containerKey);
  }

  async generateJwe(item: JweBatchItem) {
    const container = this.observers.request.find(({ TmpStack }) => TmpStack.pushOpen);
    if (!container?.TmpStack.push(item)) {
      console.log(
        'No hay un container disponible, todos estan ocupados, almacenamos la data en tmpData para enviarla al proximo disponible, esto se activa en el notifyJweReady',
      );
      this.tmpData.push(item);
      return;
    }
    if (!container.alreadyAwaitForSendRequest) await this.send(container);
  }

  async notifyJweReady({ containerKey, reqKey, jwe }: { containerKey: string; reqKey: string; jwe?: string }) {
    const container = this.findContainer(containerKey);
    if (!container) {
      console.log('Se desaparecio un container');
      return;
    }
    container.TmpStack.removeByKey(reqKey);
    if (container.TmpStack.length === 0) await this.free(container);

    const observer = this.findObserver(reqKey);
    if (!observer) {
      console.log(
        `Se esta tratando de notificar que el jwe esta listo pero no hay ningun observador escuchando la response con la reqKey: ${withoutUrl(reqKey)} suscrito`,
      );
      return;
    }
    this.observers.response = this.observers.response.filter((other) => other !== observer);
    observer.func(jwe);
  }

  notifyError({ containerKey, reqKey, error }: JweFailure) {
    const container = this.findContainer(containerKey);
    // Not a failure: phones may close a worker's idle page, and the next batch opens a new one.
    if (container?.TmpStack.pushOpen) return;
    const keys = failsWholeBatch(error.name) ? keysOf(container) : [reqKey];
    for (const key of keys) this.findObserver(key)?.func(new BusinessError(error.name, error.message));
    if (container && pageFailures.includes(reqKey)) void this.retire(container);
  }

  abandon(reqKey: string) {
    const observer = this.findObserver(reqKey);
    if (!observer) return;
    observer.abandoned = true;
    const container = this.observers.request.find((candidate) => keysOf(candidate).includes(reqKey));
    if (container) this.retireIfAbandoned(container);
  }

  private async send(container: JweContainer) {
    const { TmpStack } = container;
    container.alreadyAwaitForSendRequest = true;
    await TmpStack.waitForTimeLimit();
    if (container.TmpStack !== TmpStack) return;
    container.callback([...TmpStack.getElements()]);
    this.retireIfAbandoned(container);
  }

  private async free(container: JweContainer) {
    container.TmpStack = new TimedStack(BATCH_WINDOW_MS);
    container.alreadyAwaitForSendRequest = false;
    if (this.tmpData.length === 0) return;
    container.TmpStack.addAll(this.tmpData);
    this.tmpData = [];
    await this.send(container);
  }

  private retireIfAbandoned(container: JweContainer) {
    const isSent = !container.TmpStack.pushOpen;
    if (isSent && keysOf(container).every((key) => this.findObserver(key)?.abandoned)) void this.retire(container);
  }

  /** Drops a batch that will not be finished, and puts the worker last in line for new requests. */
  private retire(container: JweContainer) {
    const lost = keysOf(container);
    this.observers.response = this.observers.response.filter(({ key }) => !lost.includes(key));
    const others = this.observers.request.filter((other) => other !== container);
    this.observers.request = [...others, container];
    return this.free(container);
  }

  private findContainer(containerKey: string) {
    return this.observers.request.find((container) => container.containerKey === containerKey);
  }

  private findObserver(key: string) {
    return this.observers.response.find((observer) => observer.key === key);
  }
}

const keysOf = (container?: JweContainer) => container?.TmpStack.getElements().map((item) => item.key) ?? [];

/** Removes the URL from a key before it is logged, since URLs can contain the member's document number. */
const withoutUrl = (reqKey: string) => reqKey.slice(reqKey.lastIndexOf('-') + 1);

export const JweActions = new JWEGenerator();
