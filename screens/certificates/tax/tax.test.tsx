/*
 * Checks which years are offered for tax certificates, and what the Tributario screen requests,
 * opens or says. The file request and the document viewer are spies: `answer` sets the reply and
 * has to run before `openCertificate`, which stores a person, renders the screen and presses
 * through to the download. The expected years depend on the fixed clock.
 */
import { screen } from '@testing-library/react-native';

import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, GlobalData, setMultiValuesFromAsyncStorage } from '@/core/store';
import type { HeldContract } from '@/services/types';
import * as documents from '@/services/documents';
import * as fileRequests from '@/services/obtainFileRequest';

import { taxYears } from './taxYears';
import { Tributario } from './Tributario';

/**
 * Runs from 1 February to 31 January, so the end year counts although only its January is covered.
 * Without `end` the contract has no end date. Holder 70 is not among the beneficiaries, so the
 * card reads "Titular sin beneficios".
 */
const contract = (start: number, end?: number, numContrato = '500') =>
  ({
    caratula: {
      producto: '31',
      codigoPlan: '8',
      numContrato,
      fechaInicioVigencia: `${start}-02-01`,
      fechaFinVigencia: end && `${end}-01-31`,
    },
    titularFamilia: {
      tipoIdentificacionTitularFamilia: 'CC',
      numIdentificacionTitularFamilia: '70',
      numeroFamilia: '1',
      informacionBeneficiarios: [{ numIdentificacionBeneficiario: '71' }],
    },
  }) as unknown as HeldContract;

const PDF = 'UERG'.repeat(126);
const request = jest.spyOn(fileRequests, 'descargarCertificadoTributario');
const show = jest.spyOn(documents, 'mostrarArchivoBase64').mockResolvedValue();

beforeEach(async () => {
  // Lies between the release days -03-01 and -07-01 used below, so the first has passed and the
  // second is still ahead.
  jest.useFakeTimers({ now: new Date('2025-06-15T12:00:00') });
  // Clears the recorded calls but keeps the implementations: `show` still opens nothing, and an
  // earlier `answer` stays in place until a test sets its own.
  jest.clearAllMocks();
  await clearAllAsyncStorage();
});

// In 2025, an unreleased contract to 2025 stops at 2023, while one that ended in 2024 offers 2024
// either way. After the release, a contract that ended in 2021 still offers 2023. The text
// "pronto" has the same effect as no release day.
test.each<[string | undefined, [start: number, end?: number], years: number[]]>([
  ['-03-01', [2015, 2026], [2018, 2019, 2020, 2021, 2022, 2023, 2024]],
  ['-07-01', [2021, 2025], [2021, 2022, 2023]],
  ['-03-01', [2021, 2024], [2021, 2022, 2023, 2024]],
  ['-07-01', [2021, 2024], [2021, 2022, 2023, 2024]],
  ['-03-01', [2020, 2021], [2020, 2021, 2022, 2023]],
  ['-07-01', [2020, 2021], [2020, 2021]],
  [undefined, [2022, 2026], [2022, 2023]],
  ['pronto', [2022, 2026], [2022, 2023]],
  ['-07-01', [2025, 2026], []],
  ['-03-01', [2021, undefined], [2021, 2022, 2023, 2024]],
])('with the release day %s, a contract for %p offers the years %p', (releaseDay, [start, end], years) => {
  // The same contract is passed twice to show that its years are not repeated.
  expect(taxYears([contract(start, end), contract(start, end)], { firstYear: 2018, releaseDay })).toEqual(years);
});

async function openCertificate(mail = 'ana@example.com') {
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '70', mail };
  // The person has to be stored before rendering, because the screen goes to Login if it finds
  // none.
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos } });
  // Contract 400 ended in 2019, so choosing 2022 leaves only contract 500 in the list.
  const contratosMp = [contract(2021, 2026), contract(2018, 2019, '400')];
  renderScreen('Tributario', Tributario, { params: { contratosMp } });
  // Lets the load finish, since the dropdown appears only once the member is known.
  await advanceTimers(0);
  await press('Año', '2022', 'CONSULTAR');
  await press('Descargar, Plan Familiar Arvelia, Contrato 500, Rol Titular sin beneficios');
}
const answer = (data: unknown, isError = false) =>
  request.mockImplementation(async (_form, callback) => callback(data, isError));

test('a certificate is requested with its contract, year and e-mail address, and opens', async () => {
  answer({ message: PDF });
  await openCertificate();
  expect(screen.getByText('Titular sin beneficios')).toBeTruthy();
  // toMatchObject ignores extra properties but compares the length and order of arrays, so the
  // contract must have exactly these four values in this order.
  expect(request.mock.calls[0]![0].ObtainFileRequest[0]).toMatchObject({
    patient: {
      contract: [{ ct_value: '31' }, { ct_value: '8' }, { ct_value: '500' }, { ct_value: '1' }],
      telecom: [{ tc_value: 'ana@example.com' }],
    },
    period: { pr_start: '2022-01-01', pr_end: '2022-12-31' },
  });
  expect(show).toHaveBeenCalledWith(PDF, 'certificado-CC70-tributario', expect.any(Function));
});

// Each row takes a different way out of the download in Tributario, and none of them may open the
// viewer.
test.each([
  ['was sent by e-mail', { message: 'Successful' }, false, 'Tu documento se ha enviado correctamente'],
  ['can only be requested by phone', 409, true, /^Para solicitar tu Certificado Tributario comunícate al 5550103, línea de/],
  ['fails to load', 500, true, 'Error Interno'],
  ['is missing from the response', {}, false, 'Error Interno'],
  ['has no data', { message: 'Sin datos' }, false, /^No hay resultados disponibles/],
])('a message appears for a certificate that %s', async (_case, data, isError, text) => {
  answer(data, isError);
  await openCertificate();
  expect(screen.getByText(text)).toBeTruthy();
  expect(show).not.toHaveBeenCalled();
});

test('a member without an e-mail address is asked to add one if the certificate is not a PDF', async () => {
  answer({ message: 'Successful' });
  await openCertificate('');
  expect(screen.getByText(/te invitamos a actualizar el correo/)).toBeTruthy();
});

test('the back button returns to the years first, and a year without contracts shows a message', async () => {
  // After this release day, the member can also choose 2020, when neither contract was in force.
  GlobalData.addStringConstants({ CERTIFICADO_FECHA_INICIO: '-03-01' });
  answer({ message: PDF });
  await openCertificate();
  pressBack();
  await press('Año', '2020', 'CONSULTAR');
  expect(screen.getByText(/^No hay resultados disponibles/)).toBeTruthy();
  // The first step back leaves the list for 2022 and this one the empty list for 2020. Only the
  // third, pressed on the years, leaves the screen.
  pressBack();
  expect(screen.getByRole('button', { name: /^Año/ })).toBeTruthy();
  pressBack();
  expect(routeInFront().name).toBe('InicioCertificados');
});
