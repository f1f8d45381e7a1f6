/*
 * Checks how phone numbers appear as links in messages and what is dialled. `Linking.openURL` is a
 * spy shared by the tests, so no dialler opens, and the tests that press a link look at its last
 * call.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { llamar, numberToDial } from '../buttons';
import { BodyLlamadaModal, PermisoDenegado } from '.';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

// A local number gets `MSG_INDICATIVO` in front, or 601 if that is not set. An empty value adds
// nothing, and numbers that start with 0 stay as they are.
test.each([
  ['5550101', {}, '6015550101'],
  ['555 0101', { MSG_INDICATIVO: '602' }, '602555 0101'],
  ['5550101', { MSG_INDICATIVO: '' }, '5550101'],
  ['0315550102', {}, '0315550102'],
  ['018000-555011', {}, '018000-555011'],
])('the number %s, with the parameters %j, is dialled as %s', (line, parameters, number) => {
  expect(numberToDial(line, parameters)).toBe(number);
});

test('special characters of a number are encoded, and a failure to open the dialler is ignored', async () => {
  openURL.mockRejectedValueOnce(new Error());
  llamar('+57 601 1#2');
  expect(openURL).toHaveBeenCalledWith('tel:+57%20601%201%232');
});

test.each([
  ['Llama al 5550101.', 'Llama al 5550101.'],
  ['Llama al', 'Llama al 5550101'],
])('the phone number appears once in %j, as a link', (body, text) => {
  render(<PermisoDenegado stringConstants={{ MSG_NO_ACCESS_BODY: body, NUM_LOCAL: '5550101' }} />);
  expect(screen.getByText(text)).toBeTruthy();
  fireEvent.press(screen.getByRole('link', { name: '5550101' }));
  expect(openURL).toHaveBeenLastCalledWith('tel:6015550101');
});

// `num` changes only the text of the link: "601 555" is shown, but the insurer's line is dialled.
test.each([
  ['601 555', '5550100', '601 555', '6015550100'],
  [undefined, '5550100', '601 5550100', '6015550100'],
  [undefined, '018000555010', '018000555010', '018000555010'],
])("with `num` %p, the insurer's line %s is shown as %s and dialled as %s", (num, NUM_ARVELIA, text, number) => {
  render(<BodyLlamadaModal textBody="Llámanos." num={num} stringConstants={{ NUM_ARVELIA }} />);
  fireEvent.press(screen.getByRole('link', { name: text }));
  expect(openURL).toHaveBeenLastCalledWith(`tel:${number}`);
});
