import { GlobalData } from '@/core/store';

import { formatText } from './formatText';
import { messages, messagesForModal } from './messagesForModal';

test.each([
  ['Elige el %celular% o el %correo%.', ['Elige el ', '*celular', ' o el ', '*correo', '.']],
  ['%uno%%dos%', ['*uno', '*dos']],
  ['El 5% del pago', ['El 5% del pago']],
  ['Nada %% entre marcas', ['Nada %% entre marcas']],
  ['', []],
])('bold marks in %j', (text, segments) => {
  expect(formatText(text).map((segment) => (segment.bold ? '*' : '') + segment.text)).toEqual(segments);
});

describe('the texts of a message', () => {
  const dictionary = GlobalData.StringConstants;

  test.each([true, false])('all stand in the dictionary (fingerprint: %p)', (fingerprint) => {
    const empty = Object.entries(messages(dictionary, fingerprint)).filter(([, texts]) =>
      Object.values(texts).some((text) => !text.trim()),
    );
    expect(empty).toEqual([]);
  });

  test.each([
    ['a code of no table', {}, 'error_Interno', 'Los datos no coinciden'],
    ["the reader's own text", {}, 'verify_identity', 'Cualquier rostro registrado'],
    ["the server's text", { MSG_SERVICE_ERROR_BODY: 'Vuelve mañana.' }, 'error_interno', 'Vuelve mañana.'],
    ['half a record', { MSG_VALIDATE_REQUIRED_FIELD: '{"confirm' }, 'contrasena_erronea', 'La contraseña actual'],
    ['no record at all', { MSG_VALIDATE_REQUIRED_FIELD: '[]' }, 'contrasena_erronea', 'La contraseña actual'],
    ['an optional text', {}, 'no_medical_condition_no_title', 'No hay resultados disponibles'],
    ['several texts', { MSG_MV100_1: '' }, 'no_resultados_atenciones', 'en los últimos 12 meses.'],
  ])('%s', (_case, remote, code, expected) => {
    expect(messagesForModal({ ...dictionary, ...remote }, code, false).body).toContain(expected);
  });
});
