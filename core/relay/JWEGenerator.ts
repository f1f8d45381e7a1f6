import { BusinessError, errors, failsWholeBatch } from './errors';
import { TimedStack } from './TimedStack';

const WINDOW = 100;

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
  /** A text completes the attempt with that token, anything else fails it. */
  func: (result: unknown) => void;
  /** Its request has given up on this attempt. */
  abandoned?: boolean;
}

interface JweContainer {
  containerKey: string;
  callback: (batch: JweBatchItem[]) => void;
  TmpStack: TimedStack<JweBatchItem>;
  alreadyAwaitForSendRequest: boolean;
  /** Its worker has left, as the last one. */
  hasLeft?: boolean;
}

interface JweFailure {
  containerKey: string;
  reqKey: string;
  error: { name: string; message: string };
}

/** After a failure under one of these keys the page posts nothing more. */
const pageFailures: readonly string[] = [errors.GeneralError, errors.onError];

/**
 * Gives the requests of the app to the hidden workers in batches and their answers back.
 * One instance serves the whole process.
 */
export class JWEGenerator {
  private observers: { request: JweContainer[]; response: JweResponseObserver[] } = { request: [], response: [] };
  /** Items that found every worker busy. */
  private tmpData: JweBatchItem[] = [];

  subscribeToRequest({ containerKey, callback }: Pick<JweContainer, 'containerKey' | 'callback'>) {
    this.observers.request = this.observers.request.filter(({ hasLeft }) => !hasLeft);
    this.observers.request.push({
      containerKey,
      callback,
      TmpStack: new TimedStack(WINDOW),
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
      // Android can close the app's screen and open another one while this code runs on.
      first.hasLeft = true;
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
        `Se esta tratando de notificar que el jwe esta listo pero no hay ningun observador escuchando la response con la reqKey: ${withoutAddress(reqKey)} suscrito`,
      );
      return;
    }
    this.observers.response = this.observers.response.filter((other) => other !== observer);
    observer.func(jwe);
  }

  notifyError({ containerKey, reqKey, error }: JweFailure) {
    const container = this.findContainer(containerKey);
    // The system ends idle pages, too. What is being collected gets another one.
    if (container?.TmpStack.pushOpen) return;
    const keys = failsWholeBatch(error.name) ? keysOf(container) : [reqKey];
    for (const key of keys) this.findObserver(key)?.func(new BusinessError(error.name, error.message));
    if (container && pageFailures.includes(reqKey)) void this.retire(container);
  }

  /** The request no longer waits for this attempt. A page on which nobody waits loses its batch. */
  abandon(reqKey: string) {
    const observer = this.findObserver(reqKey);
    if (!observer) return;
    observer.abandoned = true;
    const container = this.observers.request.find((candidate) => keysOf(candidate).includes(reqKey));
    if (container) this.retireIfAbandoned(container);
  }

  /** Hands over the container's batch as soon as its window has closed. */
  private async send(container: JweContainer) {
    const { TmpStack } = container;
    container.alreadyAwaitForSendRequest = true;
    await TmpStack.waitForTimeLimit();
    if (container.TmpStack !== TmpStack) return;
    container.callback([...TmpStack.getElements()]);
    this.retireIfAbandoned(container);
  }

  /** Makes the container ready for a new batch, which begins with everything that waits. */
  private async free(container: JweContainer) {
    container.TmpStack = new TimedStack(WINDOW);
    container.alreadyAwaitForSendRequest = false;
    if (this.tmpData.length === 0) return;
    container.TmpStack.addAll(this.tmpData);
    this.tmpData = [];
    await this.send(container);
  }

  private retireIfAbandoned(container: JweContainer) {
    const isOut = !container.TmpStack.pushOpen;
    if (isOut && keysOf(container).every((key) => this.findObserver(key)?.abandoned)) void this.retire(container);
  }

  /** Takes back a batch that will not be finished. The other workers are tried first from now on. */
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

/** The address of a request holds its member's document. */
const withoutAddress = (reqKey: string) => reqKey.slice(reqKey.lastIndexOf('-') + 1);

export const JweActions = new JWEGenerator();
