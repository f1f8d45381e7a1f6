import { fillHtml, fillSubject, fillText } from './templates';

test.each([
  ['the first value in the first place', 'Fijo: *tel, celular: *tel', [['*tel', '1'], ['*tel', '2']], 'Fijo: 1, celular: 2'],
  ['each value once', '{1} y {1}', [['{1}', 'a']], 'a y {1}'],
  ['a marker that begins another one', '*nc, contrato *ncont', [['*nc', 'Ana'], ['*ncont', 7]], 'Ana, contrato 7'],
  ['signs of a pattern as they are', 'Hola {1}', [['{1}', "$& $' \\1"]], "Hola $& $' \\1"],
  ['a value that holds a later marker', '{1} {2}', [['{1}', '{2}'], ['{2}', 'b']], '{2} b'],
  ['nothing for a missing value', '<{1}>', [['{1}', undefined]], '<>'],
] as const)('fills in %s', (_, template, values, filled) => {
  expect(fillText(template, values)).toBe(filled);
});

test('a name cannot change the HTML of a message', () => {
  expect(fillHtml('<li>*nc</li>', [['*nc', '<a href="x">Ana & Luis</a>']])).toBe(
    '<li>&lt;a href=&quot;x&quot;&gt;Ana &amp; Luis&lt;/a&gt;</li>',
  );
});

test('a subject is one line of plain text', () => {
  expect(fillSubject('Cuenta de {1}', [['{1}', 'Ana & Luis\r\nBcc: x']])).toBe('Cuenta de Ana & Luis Bcc: x');
});
