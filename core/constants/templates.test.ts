import { fillHtml, fillSubject, fillText } from './templates';

test.each([
  ['a repeated marker gets its values in order', 'Fijo: *tel, celular: *tel', [['*tel', '1'], ['*tel', '2']], 'Fijo: 1, celular: 2'],
  ['a value is used only once', '{1} y {1}', [['{1}', 'a']], 'a y {1}'],
  ['a marker can be the beginning of another one', '*nc, contrato *ncont', [['*nc', 'Ana'], ['*ncont', 7]], 'Ana, contrato 7'],
  ['special characters in a value stay as they are', 'Hola {1}', [['{1}', "$& $' \\1"]], "Hola $& $' \\1"],
  ['a marker inside a value stays as it is', '{1} {2}', [['{1}', '{2}'], ['{2}', 'b']], '{2} b'],
  ['a missing value leaves its place empty', '<{1}>', [['{1}', undefined]], '<>'],
] as const)('%s', (_, template, values, filled) => {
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
