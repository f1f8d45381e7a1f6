/*
 * Checks which address counts as the residence and which landline is taken from it. In a list the
 * first address of type "1" wins, in a record with numeric keys the last one.
 */
import { getDireccionResidencial, landlineOf } from './personalData';

const home = { codTipoDireccion: '1', codigo: 'home' };
const office = { codTipoDireccion: '2', codigo: 'office' };
const older = { codTipoDireccion: '1', codigo: 'older' };

test.each([
  [[office], office],
  [[office, home, older], home],
  [[office, office], undefined],
  [[], undefined],
  [{ 0: office }, office],
  [{ 0: home, 1: older, 2: office }, older],
  [{ 0: office, 1: office }, {}],
])('finds the residence in %j', (addresses, residence) => {
  expect(getDireccionResidencial(addresses)).toEqual(residence);
});

// The cast passes a bare object where the type demands a list.
test('the last landline of an address is used, and a single record is accepted in place of a list', () => {
  const [older, later] = [{ numero: '5550123' }, { numero: '5550124' }];
  expect(landlineOf({ telefono: [older, later] })).toBe('5550124');
  expect(landlineOf({ telefono: later as never })).toBe('5550124');
});
