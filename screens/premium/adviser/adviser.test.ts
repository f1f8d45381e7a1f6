/*
 * Checks the field errors and the town preselection of the adviser form with two tables of cases.
 * In the first, one contact field gets a value while the other stays blank, and the error of that
 * field is compared. In the second, short town codes are expanded into rows, and the code of the
 * preselected town is compared.
 */
import type { DaneTownRow } from '@/services/towns';
import type { PersonaDireccion } from '@/services/types';

import { findErrors } from './formErrors';
import { preselectedTown } from './residence';

const tooShort = 'El número de caracteres es menor al permitido. ';
const tooLong = 'El numero de caracteres supera el limite permitido. ';
const malformed = 'El formato de correo es incorrecto. ';

// The rows fix which error wins. "30a" is both too short and not numeric, and the length is
// reported; "30055a" reaches the minimum of 6, so its letter is. Thirteen digits pass and fourteen
// don't. The long address has 98 + 3 = 101 characters and is also malformed, yet its length is
// reported. The last phone has spaces but passes because it equals the recorded one.
test.each([
  ['celular', '', 'Campo requerido. '],
  ['celular', '30a', tooShort],
  ['celular', '30055a', 'Ingresa solo números. '],
  ['celular', '300555', ''],
  ['celular', '3005550199123', ''],
  ['celular', '30055501991234', tooLong],
  ['correoElectronico', '', 'Campo requerido. '],
  ['correoElectronico', `${'a'.repeat(98)}@b.`, tooLong],
  ['correoElectronico', 'ana@arvelia.e', malformed],
  ['correoElectronico', 'ana@arvelia.example', ''],
  ['correoElectronico', 'ana+1@arvelia.example', malformed],
  ['correoElectronico', 'ana+eps@arvelia.example', ''],
  ['celular', '300 555 0199', ''],
] as const)('%s "%s" has the error "%s"', (field, value, error) => {
  const recorded = { celular: '300 555 0199', correoElectronico: 'ana+eps@arvelia.example' };
  expect(findErrors(recorded, { celular: '', correoElectronico: '', [field]: value })[field]).toBe(error);
});

/**
 * The first two digits of a town code are its department code, so "05266" gives "05".
 */
const town = (TownCode: string) => ({ DptoCode: TownCode.slice(0, 2), TownCode }) as DaneTownRow;

test.each([
  ["the member's own town", ['05001', '05266'], { codDeptoDir: '05', codCiudadDir: '05266' }, '05266'],
  ["the member's own town if its codes are numbers", ['76001', '76520'], { codDeptoDir: 76, codCiudadDir: 76520 }, '76520'],
  ['no town if the member lives elsewhere', ['05001', '05266'], { codDeptoDir: '76', codCiudadDir: '76001' }, undefined],
  ['its only town', ['11001'], { codDeptoDir: '76', codCiudadDir: '76001' }, '11001'],
  ["no town if the member's own is not listed", ['11001'], { codDeptoDir: '11', codCiudadDir: '11002' }, undefined],
  ['its only town if the member has no address', ['11001'], undefined, '11001'],
])('a department preselects %s', (_case, codes, residence, expected) => {
  // Any row of the list can stand in for the department, because just its `DptoCode` is read.
  const towns = codes.map(town);
  expect(preselectedTown(towns[0]!, towns, residence as PersonaDireccion)?.TownCode).toBe(expected);
});
