/*
 * Tests the queue, the batches and the retries together, with fake timers and without any real
 * page. `addWorker` stands for a hidden page: it records the batches it gets and reports results
 * or errors when a test says so. `request` starts a request and records how it ends. The times in
 * the tests follow from the batch window of 100 ms and the first attempt's limit of 4000 ms.
 */
import type { JweBatchItem } from './JWEGenerator';

type Relay = typeof import('./generateJWE') & typeof import('./JWEGenerator');
let relay: Relay;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  // The queue is a single object in its module, so workers and requests of one test would stay for
  // the next. Both modules are required after the reset and therefore share the same new queue.
  jest.resetModules();
  relay = { ...require('./generateJWE'), ...require('./JWEGenerator') };
});

function addWorker(containerKey: string) {
  const { JweActions } = relay;
  const batches: JweBatchItem[][] = [];
  JweActions.subscribeToRequest({ containerKey, callback: (batch) => batches.push(batch) });
  // By default, this answers the first item of the latest batch without a token.
  const finish = (item = batches.at(-1)![0]!, jwe?: string) =>
    JweActions.notifyJweReady({ containerKey, reqKey: item.key, jwe });
  return {
    received: () => batches.map((batch) => batch.map((item) => item.endpoint)),
    item: (index: number) => batches.at(-1)![index]!,
    finish,
    fail: (reqKey: string, name: string) =>
      JweActions.notifyError({ containerKey, reqKey, error: { name, message: 'why' } }),
  };
}

function request(url: string, payload?: string) {
  // `now` stays undefined while the request is pending. Then it holds the token or the error's
  // name.
  const outcome: { now?: string } = {};
  relay.generateJWE({ url, method: 'GET', payload }).then(
    (token) => (outcome.now = token),
    (error) => (outcome.now = error?.name),
  );
  return outcome;
}

/**
 * The async variant also lets promise callbacks run between timers. Sending a batch depends on
 * that, since the queue awaits the end of the window.
 */
const advanceTimers = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

test('requests within 100 ms form a batch, and later ones wait for a free worker', async () => {
  const [first, second] = [addWorker('1'), addWorker('2')];
  const a = request('a');
  await advanceTimers(50);
  request('b');
  await advanceTimers(49);
  expect(first.received()).toEqual([]);
  await advanceTimers(1);
  expect(first.received()).toEqual([['a', 'b']]);

  // The first worker is busy until both its items are answered, so "c" goes to the second.
  request('c');
  await advanceTimers(100);
  expect(second.received()).toEqual([['c']]);

  // Both workers are busy now, so these two wait in the queue.
  request('d');
  request('e');
  await advanceTimers(100);
  // Only the second answer empties the batch. It frees the worker and opens a new window with "d"
  // and "e", which "f" still reaches 50 ms later.
  void first.finish(first.item(1), 'token b');
  void first.finish(first.item(0), 'token a');
  await advanceTimers(50);
  request('f');
  await advanceTimers(50);
  expect(first.received()).toEqual([['a', 'b'], ['d', 'e', 'f']]);
  expect(a.now).toBe('token a');
});

describe('a worker error', () => {
  // Errors that concern the key, the module or the page end both requests. The other two names
  // concern one item, so "b" still gets its token.
  test.each([
    { name: 'FetchPemError', of: 'item', outcomes: ['FetchPemError', 'FetchPemError'] },
    { name: 'ParseErrorHeaders', of: 'item', outcomes: ['ParseErrorHeaders', 'token'] },
    { name: 'OperationError', of: 'item', outcomes: ['OperationError', 'token'] },
    { name: 'ImportError', of: 'GeneralError', outcomes: ['ImportError', 'ImportError'] },
    { name: 'onError', of: 'onError', outcomes: ['onError', 'onError'] },
  ])('$name (key: $of) ends the requests with $outcomes and frees the worker', async ({ name, of, outcomes }) => {
    const worker = addWorker('1');
    const requests = [request('a'), request('b')];
    await advanceTimers(100);
    const [a, b] = [worker.item(0), worker.item(1)];
    worker.fail(of === 'item' ? a.key : of, name);
    // After an item's error the page still posts a success without a token for it, and this
    // removes the item from the batch. After a failure of the whole page no more messages come,
    // and the queue frees the worker by itself.
    if (of === 'item') {
      await worker.finish(a);
      await worker.finish(b, 'token');
    }
    await advanceTimers(0);
    expect(requests.map(({ now }) => now)).toEqual(outcomes);

    request('c');
    await advanceTimers(100);
    expect(worker.received()).toEqual([['a', 'b'], ['c']]);
  });

  test('that affects the whole page puts the worker last in line for new requests', async () => {
    const [first, second] = [addWorker('1'), addWorker('2')];
    request('a');
    await advanceTimers(100);
    // The first worker is free again at once, but it has moved behind the second, which therefore
    // gets "b".
    first.fail('GeneralError', 'ImportError');
    request('b');
    await advanceTimers(100);
    expect(second.received()).toEqual([['b']]);
  });
});

test('the next batch is not lost if the system ends an idle page', async () => {
  const worker = addWorker('1');
  request('a');
  await advanceTimers(100);
  await worker.finish();
  const b = request('b');
  await advanceTimers(50);
  // The window of "b" is still open, so no page is working on it and the error is ignored. The
  // batch leaves 50 ms later as planned.
  worker.fail('onError', 'onError');
  await advanceTimers(50);
  expect(worker.received()).toEqual([['a'], ['b']]);
  await worker.finish(undefined, 'token');
  await advanceTimers(0);
  expect(b.now).toBe('token');
});

test('a request without a response is retried after 4 s and fails after 15 s', async () => {
  const [first, second] = [addWorker('1'), addWorker('2')];
  const [a, b] = [request('a'), request('b')];
  // Both first attempts end at 4000 ms, and the window for the retries closes at 4100.
  await advanceTimers(4100);
  expect(second.received()).toEqual([['a', 'b']]);

  // The late token belongs to the key of the first attempt, so it must not decide the result.
  await first.finish(first.item(0), 'late');
  await second.finish(second.item(0), 'second');
  await advanceTimers(0);
  expect(a.now).toBe('second');

  // This reaches 14,999 ms. The second attempt began at 4000 and has 11,000 ms, so it ends exactly
  // at 15,000.
  await advanceTimers(10899);
  expect(b.now).toBeUndefined();
  await advanceTimers(1);
  expect(b.now).toBe('TimeOutError');
});

test('a large payload gets more time for its encryption', async () => {
  const worker = addWorker('1');
  // 4,000,000 characters add 10,000 ms to the limit of 4000. At 13,900 ms the first attempt is
  // still running, and no second batch is sent.
  const filing = request('a', 'A'.repeat(4_000_000));
  await advanceTimers(13_900);
  await worker.finish(worker.item(0), 'token');
  await advanceTimers(0);
  expect(filing.now).toBe('token');
  expect(worker.received()).toHaveLength(1);
});

test('a page that never responds is abandoned when its last request gives up', async () => {
  const worker = addWorker('1');
  request('a');
  await advanceTimers(50);
  request('b');
  // At 4000 ms only "a" has given up. Its retry has to wait, because "b" still counts on the page
  // until 4050.
  await advanceTimers(3950);
  expect(worker.received()).toEqual([['a', 'b']]);
  // At 4050 ms "b" gives up too, which frees the worker. The window for both retries closes at
  // 4150.
  await advanceTimers(150);
  expect(worker.received()).toEqual([['a', 'b'], ['a', 'b']]);
});

test('after Android has closed and reopened the screen, only the new workers get requests', async () => {
  const { JweActions } = relay;
  const [first, second] = [addWorker('1'), addWorker('2')];
  // The first worker is removed, but the last one is only marked, and it is dropped when worker
  // "3" registers.
  for (const key of ['1', '2']) JweActions.unsuscribeToRequest(key);
  const next = addWorker('3');
  request('a');
  await advanceTimers(100);
  expect([first, second, next].map(({ received }) => received())).toEqual([[], [], [['a']]]);
});
