/*
 * Checks how `formatText` splits text and which body a code gets, using the built-in dictionary
 * with single values replaced.
 */
import { GlobalData } from '@/core/store';

import { formatText } from './formatText';
import { messages, messagesForModal } from './messagesForModal';

// An asterisk marks a bold part. "%uno%%dos%" splits into "", "uno", "", "dos" and "": the odd
// positions are bold, and the empty parts are dropped only after that.
test.each([
  ['Elige el %celular% o el %correo%.', ['Elige el ', '*celular', ' o el ', '*correo', '.']],
  ['%uno%%dos%', ['*uno', '*dos']],
  ['El 5% del pago', ['El 5% del pago']],
  ['Nada %% entre marcas', ['Nada %% entre marcas']],
  ['', []],
])('formatText finds the bold parts of %j', (text, segments) => {
  expect(formatText(text).map((segment) => (segment.bold ? '*' : '') + segment.text)).toEqual(segments);
});

describe('message texts', () => {
  const dictionary = GlobalData.StringConstants;

  test.each([true, false])('are not empty (fingerprint: %p)', (fingerprint) => {
    // Only fields that an entry has are checked, so leaving out a title or body is allowed, but a
    // blank one fails.
    const empty = Object.entries(messages(dictionary, fingerprint)).filter(([, texts]) =>
      Object.values(texts).some((text) => !text.trim()),
    );
    expect(empty).toEqual([]);
  });

  test.each([
    ['an unknown code shows the default message', {}, 'error_Interno', 'Los datos no coinciden'],
    ['phones with face recognition have their own text', {}, 'verify_identity', 'Cualquier rostro registrado'],
    ["the server's text replaces the built-in one", { MSG_SERVICE_ERROR_BODY: 'Vuelve mañana.' }, 'error_interno', 'Vuelve mañana.'],
    ['the built-in text replaces incomplete JSON', { MSG_VALIDATE_REQUIRED_FIELD: '{"confirm' }, 'contrasena_erronea', 'La contraseña actual'],
    ['the built-in text replaces JSON that lacks the text', { MSG_VALIDATE_REQUIRED_FIELD: '[]' }, 'contrasena_erronea', 'La contraseña actual'],
    ['an optional text has a default', {}, 'no_medical_condition_no_title', 'No hay resultados disponibles'],
    ['a text can consist of several parameters', { MSG_MV100_1: '' }, 'no_resultados_atenciones', 'en los últimos 12 meses.'],
  ])('%s', (_case, remote, code, expected) => {
    // `remote` is spread last so that it overrides the dictionary, and `false` selects the face
    // texts.
    expect(messagesForModal({ ...dictionary, ...remote }, code, false).body).toContain(expected);
  });
});
