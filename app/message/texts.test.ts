import { GlobalData } from '@/core/store';

import { formatText } from './formatText';
import { messages, messagesForModal } from './messagesForModal';

test.each([
  ['Elige el %celular% o el %correo%.', ['Elige el ', '*celular', ' o el ', '*correo', '.']],
  ['%uno%%dos%', ['*uno', '*dos']],
  ['El 5% del pago', ['El 5% del pago']],
  ['Nada %% entre marcas', ['Nada %% entre marcas']],
  ['', []],
])('finds the bold parts of %j', (text, segments) => {
  expect(formatText(text).map((segment) => (segment.bold ? '*' : '') + segment.text)).toEqual(segments);
});

describe('message texts', () => {
  const dictionary = GlobalData.StringConstants;

  test.each([true, false])('are not empty (fingerprint: %p)', (fingerprint) => {
    const empty = Object.entries(messages(dictionary, fingerprint)).filter(([, texts]) =>
      Object.values(texts).some((text) => !text.trim()),
    );
    expect(empty).toEqual([]);
  });

  test.each([
    ['an unknown code', {}, 'error_Interno', 'Los datos no coinciden'],
    ['a text for face recognition', {}, 'verify_identity', 'Cualquier rostro registrado'],
    ['a text from the server', { MSG_SERVICE_ERROR_BODY: 'Vuelve mañana.' }, 'error_interno', 'Vuelve mañana.'],
    ['a built-in text instead of incomplete JSON', { MSG_VALIDATE_REQUIRED_FIELD: '{"confirm' }, 'contrasena_erronea', 'La contraseña actual'],
    ['a built-in text instead of JSON without it', { MSG_VALIDATE_REQUIRED_FIELD: '[]' }, 'contrasena_erronea', 'La contraseña actual'],
    ['the default of an optional text', {}, 'no_medical_condition_no_title', 'No hay resultados disponibles'],
    ['a text made of several parts', { MSG_MV100_1: '' }, 'no_resultados_atenciones', 'en los últimos 12 meses.'],
  ])('%s', (_case, remote, code, expected) => {
    expect(messagesForModal({ ...dictionary, ...remote }, code, false).body).toContain(expected);
  });
});
