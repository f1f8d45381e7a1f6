/*
 * Checks which URLs `openUrl` hands to the system, in what form, and what it returns. A spy takes
 * the place of `Linking.openURL`, so no other app is opened.
 */
import { Linking } from 'react-native';

import { openUrl } from './links';

const openURL = jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});

test.each([
  ['https://sandbox.test/politica.pdf', true],
  ['HTTP://sandbox.test', true],
  ['tel:%23123', true],
  ['telprompt:3001234567', true],
  ['mailto:ayuda@sandbox.test', true],
  ['geo:0,0?q=4.6,-74.1', true],
  ['maps:0,0?q=Centro@4.6,-74.1', true],
  ['whatsapp://send?phone=573001234567', true],
  ['javascript:alert(1)', false],
  ['intent://x#Intent;scheme=https;end', false],
  ['file:///etc/hosts', false],
  ['httpsx://sandbox.test', false],
  ['/politica.pdf', false],
  ['', false],
])('openUrl("%s") opens another app: %s', async (url, isOpened) => {
  // The cases share one spy. Without this, a refused URL would still show the call of an earlier
  // case.
  openURL.mockClear();
  expect(await openUrl(url)).toBe(isOpened);
  expect(openURL.mock.calls).toEqual(isOpened ? [[url]] : []);
});

// "%23" has to stay as it is: escaping its percent sign again would give "%2523".
test('on iOS, spaces and accents in a URL are escaped, and existing escapes are kept', async () => {
  await openUrl('maps:0,0?q=Centro Médico %231@4.6,-74.1');
  expect(openURL).toHaveBeenLastCalledWith('maps:0,0?q=Centro%20M%C3%A9dico%20%231@4.6,-74.1');
});

test('openUrl returns false if no app can open the URL', async () => {
  // Only the next call fails; after it, the spy succeeds again.
  openURL.mockRejectedValueOnce(new Error());
  expect(await openUrl('geo:0,0')).toBe(false);
});
