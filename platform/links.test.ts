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
])('%s leaves the app: %s', async (address, isOpened) => {
  openURL.mockClear();
  expect(await openUrl(address)).toBe(isOpened);
  expect(openURL.mock.calls).toEqual(isOpened ? [[address]] : []);
});

test('on iOS blanks and accents are escaped, and what is escaped stays', async () => {
  await openUrl('maps:0,0?q=Centro Médico %231@4.6,-74.1');
  expect(openURL).toHaveBeenLastCalledWith('maps:0,0?q=Centro%20M%C3%A9dico%20%231@4.6,-74.1');
});

test('an address that no app takes is told, not thrown', async () => {
  openURL.mockRejectedValueOnce(new Error());
  expect(await openUrl('geo:0,0')).toBe(false);
});
