/*
 * Checks the functions that turn codes, amounts, document numbers and timestamps into text for
 * members, and document types and numbers into values for requests. The two uses treat unknown
 * input differently. Labels may fall back to a default, whereas values that identify a person have
 * to stay intact or be recognised as unknown.
 */
import {
  datosFecha,
  documentNumberValue,
  documentTypeLetters,
  formatCurrencyNumber,
  formatCurrencyNumberDocument,
  isKnownDocumentType,
  labelEstadoAutoriza,
  obtenerParentesco,
  tipoDocNumero,
  tipoDocNumeroRevez,
} from './labels';
import { patientIdentifier } from './patientIdentifier';

// States are compared exactly, including case. "pendiente" is not in the table, so it is shown as
// it came.
test.each([
  ['Pendiente', 'En trámite'],
  ['pendiente', 'pendiente'],
  ['NEGADA', 'En trámite'],
  ['Cobrada', 'Autorizado'],
])('shows the authorization state %s as %s', (estado, label) => {
  expect(labelEstadoAutoriza(estado)).toBe(label);
});

test('translates relationship codes, and unknown ones to "Otros"', () => {
  expect(['M', 'TITULAR', 'CC', 'XX', ''].map(obtenerParentesco)).toEqual([
    'Padres',
    'Titular',
    'Cuarto grado de consaguinidad',
    'Otros',
    'Otros',
  ]);
});

test('converts document types to codes and back, and recognises unknown types', () => {
  // Lower case is not recognised either: "cc" gets 1 because that is the default, just like "XX".
  expect(['PE', 'PT', 'cc', 'XX'].map(tipoDocNumero)).toEqual([13, 15, 1, 1]);
  expect(['8', 5, 15, 99].map(tipoDocNumeroRevez)).toEqual(['TI', 'NU', 'PT', 'CC']);
  // Unlike `tipoDocNumeroRevez`, this conversion has no default: "99" stays "99" instead of
  // becoming "CC".
  expect(['8', 15, 'PT', '99', 'XX', ''].map(documentTypeLetters)).toEqual(['TI', 'PT', 'PT', '99', 'XX', '']);
  // A patient identifier accepts the code as well as the letters, and its first entry holds the
  // type.
  expect(['8', 'CC'].map((type) => patientIdentifier(type, '1')[0].value)).toEqual(['TI', 'CC']);
  expect(['PT', 15, '15', 'XX', 99, ''].map(isKnownDocumentType)).toEqual([true, true, true, false, false, false]);
});

test.each([
  [1234567, '$1.234.567'],
  [1234.5, '$1.234.5'],
  ['1000', '1000'],
  [undefined, undefined],
])('formats the amount %p as %p', (value, text) => {
  expect(formatCurrencyNumber(value)).toBe(text);
});

// A number that loses a digit or becomes "NaN" would identify another person.
test.each([
  [12345678, '12.345.678', 12345678],
  ['1020304050', '1.020.304.050', 1020304050],
  ['0123456', '0123456', '0123456'],
  ['AB1234', 'AB1234', 'AB1234'],
  ['12E45', '12E45', '12E45'],
  ['12345678901234567890', '12.345.678.901.234.567.890', '12345678901234567890'],
])('shows the document number %p as %p and sends it as %p', (numero, shown, sent) => {
  expect(formatCurrencyNumberDocument(numero)).toBe(shown);
  // Only numbers of up to 15 digits without a leading zero are converted, since larger ones can
  // exceed what a JavaScript number holds exactly. "12E45" stays text because `Number` would read
  // it as a power of ten.
  expect(documentNumberValue(numero)).toBe(sent);
});

test('splits a timestamp into date and time', () => {
  // The time is cut after the seconds, so the milliseconds disappear.
  expect(datosFecha('2026-03-05T14:07:09.000')).toEqual(['05/03/2026', '14:07:09']);
  expect(datosFecha('2026-03-05')).toEqual(['05/03/2026', '']);
  expect(datosFecha(null)).toEqual(['', '']);
});
