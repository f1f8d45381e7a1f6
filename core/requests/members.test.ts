/*
 * Checks the helpers for names, phone numbers, member types and stored contact details through the
 * package's index.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import {
  capitalizeLetters,
  getTipoUsuario,
  modificarNombre,
  saveEmailAndPhoneUserWithAsteriks,
  validTelefonoCelular,
} from '.';

// In the second row, the trailing underscore would leave two spaces between given name and
// surnames. They have to become one.
test.each([
  ['GOMEZ_RUIZ,ANA_MARIA', 'ANA MARIA GOMEZ RUIZ', 'Ana Maria Gomez Ruiz'],
  ['GOMEZ_RUIZ,ANA_', 'ANA GOMEZ RUIZ', 'Ana Gomez Ruiz'],
  ['DE_LA_CRUZ_RUIZ,ANA_MARIA', 'ANA MARIA DE LA CRUZ RUIZ', 'Ana Maria De La Cruz Ruiz'],
  ['ANA GOMEZ', 'ANA GOMEZ', 'Ana Gomez'],
  [undefined, undefined, ''],
])('the name %s becomes %s', (packed, name, capitalized) => {
  expect(modificarNombre(packed)).toBe(name);
  expect(capitalizeLetters(name)).toBe(capitalized);
});

test('a phone number is invalid if it contains anything but digits', () => {
  // True means invalid, so an empty or missing number passes as valid.
  expect(['300 1', '+57300', '3001', '', undefined].map(validTelefonoCelular)).toEqual([true, true, false, false, false]);
});

test('a member type is only returned for EPS contracts, and not for their holder', () => {
  // The product may be a number or a string. Role 6 is the holder, and product 31 isn't EPS.
  const contracts = [['30', '7'], [30, '15'], ['30', '6'], ['31', '7']] as const;
  expect(contracts.map(([idProduct, idRol]) => getTipoUsuario({ idProduct, idRol }))).toEqual([
    'Segundo Cotizante', 'UPC Adicional', undefined, undefined,
  ]);
});

test('a missing e-mail address for one-time codes is stored as null', async () => {
  saveEmailAndPhoneUserWithAsteriks({ movil: '300***01' });
  // Values are stored as JSON, so null is read back as the text "null" and the key exists.
  expect(await AsyncStorage.multiGet(['verification_code_phone', 'verification_code_email'])).toEqual([
    ['verification_code_phone', '300***01'],
    ['verification_code_email', 'null'],
  ]);
});
