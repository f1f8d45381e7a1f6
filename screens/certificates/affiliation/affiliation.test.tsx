/*
 * Tests both affiliation screens with the real hook and request builders, replacing only the
 * service function that sends the e-mail. The assertions read the form passed to that function,
 * and so cover the path from a pressed option to the finished request.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import * as certificates from '@/services/affiliationCertificates';
import type { FamilyMemberRecord } from '@/services/familyGroup';
import type { ContractRecord } from '@/services/types';

import { CertificadoAfiliacion } from './CertificadoAfiliacion';
import { ListaBeneficiariosAfiliacion } from './ListaBeneficiariosAfiliacion';

/**
 * Number 72 gets document type 8, which the last test expects as "TI"; the others get type 1,
 * which becomes "CC".
 */
const user = (numDoc: string, parentesco: string, nombre: string, descParent = '') =>
  ({ tipDoc: numDoc === '72' ? '8' : '1', numDoc, parentesco, nombre, descParent }) as FamilyMemberRecord;
/**
 * Four users: the holder, a spouse, a child with a document and a child without one. Role "1"
 * makes the holder someone who only pays.
 */
const group = (idRol = '6'): certificates.AffiliationGroup => ({
  contrato: { idProduct: '30', idRol, numContrato: '500' } as ContractRecord,
  titular: { tipDoc: '1', numDoc: '70' },
  listaBeneficiarios: [
    user('70', 'T', 'ROJAS_,ANA_'),
    user('71', 'CO', 'DIAZ_,LUIS_'),
    user('72', 'HI', 'DIAZ_,EVA_'),
    user('', 'HI', 'DIAZ_,SOL_'),
  ],
});

/**
 * Answers at once with status 200, so the hook goes on as after a successful request.
 */
const mail = jest
  .spyOn(certificates, 'generarCertificadoAfiliacion')
  .mockImplementation(async (_form, callback) => callback({ status: 200 }, false));
const choose = (name: string | RegExp) => fireEvent.press(screen.getByRole('radio', { name }));

beforeEach(async () => {
  // Forgets earlier calls but keeps the mocked answer, so `calls[0]` belongs to the current test.
  mail.mockClear();
  await clearAllAsyncStorage();
  // The hook needs a signed-in person with a mail address, or it would leave for the login or ask
  // for an address.
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '70', mail: 'ana@example.com' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos } });
});

test.each([
  ['Titular del contrato', 'affiliateCertificatesPOS1'],
  ['Todos los usuarios del contrato', 'affiliateCertificatesPOS2'],
])('a certificate for "%s" names the holder', async (kind, template) => {
  renderScreen('CertificadoAfiliacion', CertificadoAfiliacion, { params: group() });
  expect(screen.getByRole('button', { name: 'GENERAR' })).toBeDisabled();
  choose(kind);
  await press('GENERAR');
  expect(mail.mock.calls[0]![0]).toMatchObject({ template, criteria: ['30|500|CC|pwd:70'] });
});

test('a holder who only pays for others cannot choose a certificate about the holder', () => {
  renderScreen('CertificadoAfiliacion', CertificadoAfiliacion, { params: group('1') });
  // Three kinds less the holder's leaves two.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test('a holder can choose any other member who has an identity document', async () => {
  renderScreen('CertificadoAfiliacion', CertificadoAfiliacion, { params: group() });
  choose('Un usuario específico del contrato');
  await press('CONTINUAR');
  expect(routeInFront()).toEqual({ name: 'ListaBeneficiariosAfiliacion', params: group() });
  // Removes the first screen so that the queries below see only the second.
  screen.unmount();

  renderScreen('ListaBeneficiariosAfiliacion', ListaBeneficiariosAfiliacion, { params: group() });
  // Of the four users, the holder and the child without a number are left out.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(screen.getByText('Segundo Cotizante Conyuge')).toBeTruthy();
  // A pattern is used because the card also shows the document and the relationship.
  choose(/Eva Diaz/);
  await press('GENERAR');
  expect(mail.mock.calls[0]![0].criteria).toEqual(['30|500|TI|pwd:72']);
  pressBack();
  expect(routeInFront()).toEqual({ name: 'CertificadoAfiliacion', params: group() });
});
