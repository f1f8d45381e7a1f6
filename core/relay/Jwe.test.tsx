/*
 * Renders the worker with a fake hidden page and plays the page's part by calling the handlers it
 * was given.
 */
import { act, render } from '@testing-library/react-native';

import type { HiddenPageProps } from '@/platform/hiddenPage';

import { Jwe, generateJWE } from '.';

/**
 * The name has to start with "mock": Jest moves `jest.mock` above the imports and lets its factory
 * use only such outer variables.
 */
const mockPages: HiddenPageProps[] = [];

jest.mock('@/platform/hiddenPage', () => {
  const { useEffect } = require('react');
  return {
    HiddenPage: (props: HiddenPageProps) => {
      // eslint-disable-next-line react-hooks/exhaustive-deps
      useEffect(() => void mockPages.push(props), []);
      return null;
    },
  };
});

const post = (event: string, data: object) => act(() => mockPages.at(-1)!.onMessage(JSON.stringify({ event, data })));

test('a worker opens a new page for each batch and returns its tokens and errors', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  render(<Jwe />);
  expect(mockPages).toEqual([]);
  const token = generateJWE({ url: 'https://insurer.example/a', method: 'POST', payload: '</script>\u2028' });
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(mockPages).toHaveLength(1);
  const { script } = mockPages[0]!;
  // Both characters must arrive escaped, and running the script must still give back the original
  // payload.
  expect(script).not.toMatch(/[<\u2028]/);
  const [item] = new Function('window', `${script} return window.data;`)({});
  expect(item.payload).toBe('</script>\u2028');

  // The second page has to get the same batch as the first.
  post('info', { message: 'NO HAY DATA' });
  expect(mockPages.map((page) => page.script)).toEqual([script, script]);

  act(() => mockPages.at(-1)!.onMessage('no message'));
  post('success', { key: item.key, jwe: 'token' });
  await expect(token).resolves.toBe('token');

  const failure = generateJWE({ url: 'https://insurer.example/a', method: 'GET' }).catch((error) => error);
  await act(() => jest.advanceTimersByTimeAsync(100));
  act(() => mockPages.at(-1)!.onError('offline'));
  expect(await failure).toMatchObject({ name: 'onError', message: 'offline' });
});
