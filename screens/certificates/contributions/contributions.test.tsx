/*
 * Exercises the form for certificates of contributions on two levels. The pure helpers for
 * options, periods and ranges get hand-made employer records, while the screen itself is rendered
 * with spies in place of its services. In the screen tests, `open` supplies the employers and the
 * stored member, `press` and `pick` fill in the form, `generate` submits it, and `sent` reads the
 * last request back. The clock stands at 15 June 2025 in each test, so the expected years depend
 * on that date.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { clearAllAsyncStorage, setMultiValuesFromAsyncStorage } from '@/core/store';
import type { SystemDatePickerProps } from '@/platform/datePicker';
import * as documents from '@/services/documents';
import * as employers from '@/services/employers';
import * as fileRequests from '@/services/obtainFileRequest';
import type { ContractRecord } from '@/services/types';

import { Aportespazysalvos } from './Aportespazysalvos';
import { formOf, periodOf } from './choice';
import { employmentOf } from './employment';
import { rangeError } from './months';

/**
 * Jest hoists `jest.mock` above the imports and rejects a factory that refers to outer variables,
 * unless their names begin with `mock`.
 */
let mockPicker: SystemDatePickerProps;
jest.mock('@/platform/datePicker', () => ({
  SystemDatePicker: (props: SystemDatePickerProps) => {
    // Each render replaces these props, so a test calls the handler of the picker that rendered
    // last.
    mockPicker = props;
    return null;
  },
}));

/**
 * `identify` lists the type first and the number second, because `employmentOf` reads them by
 * position.
 */
const record = (typeWorker: string, number: string, start: string, end?: string): employers.EmployerEntry => ({
  typeWorker,
  name: `EMPRESA ${number}`,
  identify: [{ value: 'NI' }, { value: number }],
  Period: { start, end },
});
const bakery = record('DEPENDIENTE', '900', '2022-03-01');
/**
 * This has the same number as `bakery`, so the two periods form one employer in the options, but
 * both contribute years.
 */
const bakeryBefore = record('DEPENDIENTE', '900', '2011-01-01', '2014-06-30');
const school = record('DEPENDIENTE', '901', '2018-01-01', '2019-12-31');
const own = record('INDEPENDIENTE', '70', '2023-01-01');

const list = jest.spyOn(employers, 'consultarListaEmpresas');
const request = jest.spyOn(fileRequests, 'generarCertificado');
const show = jest.spyOn(documents, 'mostrarArchivoBase64').mockResolvedValue();
/**
 * 501 characters make the shortest answer that `isDocument` accepts as a PDF.
 */
const PDF = 'A'.repeat(501);

beforeEach(async () => {
  // A time without a zone is local, so "today" is 2025-06-15 wherever the tests run.
  jest.useFakeTimers({ now: new Date('2025-06-15T12:00:00') });
  jest.clearAllMocks();
  await clearAllAsyncStorage();
  // The observer is shared by the whole module, so a contract set by one test would otherwise
  // reach the next.
  ObserverContracts.selectedContract = undefined;
  request.mockImplementation(async (_form, callback) => callback({ data: { message: PDF } }, false));
});

describe('the options', () => {
  // This period ends one day before the oldest date that `read` passes, so `employmentOf` drops
  // it.
  const ended = record('DEPENDIENTE', '1', '2009-01-01', '2012-12-31');
  const unreadable = { ...school, Period: undefined };
  // The second identifier exists but has no value. The record is kept with an empty number: it
  // counts for the years, but `employersOf` leaves it out.
  const withoutNumber = { ...school, identify: [{ value: 'NI' }, {}] } as employers.EmployerEntry;
  // This is a function because open periods end today, and the clock is not fixed until
  // `beforeEach` has run.
  const read = () =>
    employmentOf([bakery, bakeryBefore, school, withoutNumber, own, ended, unreadable], '2013-01-01');

  test('depend on the kind of worker, and the years also on the employer', () => {
    const records = read();
    expect(formOf(records, {}).workers).toEqual(['DEPENDIENTE', 'INDEPENDIENTE']);
    const dependent = formOf(records, { tipoEmpleado: 'DEPENDIENTE' });
    expect(dependent.employers?.map(({ nombreEmpleador }) => nombreEmpleador)).toEqual(['EMPRESA 900', 'EMPRESA 901']);
    // The bakery gives 2022 to 2025 and, from its earlier period, 2013 and 2014, since 2011 and
    // 2012 precede the first year. The school adds 2018 and 2019.
    expect(dependent.years).toEqual([2025, 2024, 2023, 2022, 2019, 2018, 2014, 2013]);
    const ofBakery = formOf(records, { tipoEmpleado: 'DEPENDIENTE', employer: '900' });
    expect(ofBakery.years).toEqual([2025, 2024, 2023, 2022, 2014, 2013]);
  });

  test('are chosen automatically if there is only one', () => {
    const records = read();
    expect(formOf(records.slice(0, 3), {})).toMatchObject({ worker: 'DEPENDIENTE', certificate: { valor: 'Aportes' } });
    // Two of the seven entries are dropped, which leaves the independent record at index 4. That
    // kind of worker has two certificates, so neither is chosen and there are no years yet.
    const independent = formOf(records.slice(4), {});
    expect([independent.worker, independent.certificate, independent.years]).toEqual([
      'INDEPENDIENTE', undefined, undefined,
    ]);
  });
});

// Both end months count: March 2022 to February 2023 makes 12 months and passes, one more makes 13
// and fails, and May back to April makes 0.
test.each([
  ['2024/02/17', '2024/02/3', { start: '2024-02-01', end: '2024-02-29' }, undefined],
  ['2022/03/31', '2023/02/1', { start: '2022-03-01', end: '2023-02-28' }, undefined],
  ['2022/03/1', '2023/03/1', { start: '2022-03-01', end: '2023-03-31' }, 'error_mv044'],
  ['2022/05/1', '2022/04/30', { start: '2022-05-01', end: '2022-04-30' }, 'error_mv045'],
])('the period from %s to %s is extended to whole months and validated', (from, to, range, error) => {
  // The only kind of worker is chosen automatically, but the certificate must be given because
  // there are two.
  const form = formOf(employmentOf([own], '2013-01-01'), { certificate: 'RPT_BH_PYS' });
  expect(periodOf(form, { from, to })).toEqual(range);
  expect(rangeError(range)).toBe(error);
});

async function open(entries: unknown, mail = 'ana@example.com') {
  list.mockImplementation(async (_member, callback) => callback({ employers: entries }, false));
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '70', mail };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos } });
  renderScreen('Aportespazysalvos', Aportespazysalvos);
  await advanceTimers(0);
}
async function generate() {
  await press('GENERAR');
  await advanceTimers(500);
}
async function pick(field: string | RegExp, day: Date) {
  fireEvent.press(screen.getByRole('button', { name: field }));
  // The mocked picker draws nothing, so the day goes straight to its handler, inside `act` because
  // that may update React state.
  act(() => mockPicker.onPick(day));
  await press('Confirmar');
}
/**
 * The JSON round trip drops undefined values, as sending would, and gives an untyped result that
 * is easy to take apart.
 */
const sent = () => {
  const [{ reports, patient, period }] = JSON.parse(JSON.stringify(request.mock.lastCall![0].ObtainFileRequest));
  const [type, number] = patient[0].relatedPerson;
  return [reports[0].Report[0].rp_value, type.rpp_value, number.rpp_value, period[0].pr_start, period[0].pr_end];
};

test('a certificate covers the chosen employer, and the next one covers all of them', async () => {
  await open([bakery, school]);
  await generate();
  // The only worker and certificate are already chosen and the employer is optional, so just the
  // year is missing.
  expect(screen.getByText('Campo requerido')).toBeTruthy();
  await press('Empleador - opcional', 'EMPRESA 901', 'Año', '2019');
  await generate();
  expect(sent()).toEqual(['RPT_BH_APT', 'NI', '901', '2019-01-01', '2019-12-31']);
  expect(show).toHaveBeenCalledWith(PDF, 'CERTIFICADO_APORTES_70', expect.any(Function));
  // The first certificate clears the employer but keeps the year, so the second request has null
  // for the payer.
  await generate();
  expect(sent()).toEqual(['RPT_BH_APT', null, null, '2019-01-01', '2019-12-31']);
});

test('an independent worker chooses months or a year, but no employer', async () => {
  await open([own]);
  await generate();
  expect(screen.getByText('Campo requerido')).toBeTruthy();
  await press('Certificado', 'Paz y Salvo');
  expect(screen.queryByText('Campo requerido')).toBeNull();
  await generate();
  expect(screen.getAllByText('Campo requerido')).toHaveLength(2);

  // Months in `Date` start at 0, so this is February 2023. The start chosen below is May, which
  // puts the end before it.
  await pick('Periodo fin de cotización (MM/AAAA)', new Date(2023, 1, 9));
  expect(screen.getAllByText('Campo requerido')).toHaveLength(1);
  await pick('Periodo inicio de cotización (MM/AAAA)', new Date(2023, 4, 9));
  await generate();
  expect(screen.getAllByText('La fecha inicio debe ser menor a fecha fin')).toHaveLength(2);
  await press('CERRAR');
  await pick(/^Periodo fin/, new Date(2023, 5, 9));
  await generate();
  // For this certificate the independent worker is sent as the payer, with the member's own
  // document.
  expect(sent()).toEqual(['RPT_BH_PYS', 'CC', '70', '2023-05-01', '2023-06-30']);
  await generate();
  expect(sent().slice(0, 3)).toEqual(['RPT_BH_PYS', 'CC', '70']);
  // Choosing Aportes again while it is already chosen must not reset the year, so 2024 is still
  // sent.
  await press(/^Certificado/, 'Aportes', 'Año', '2024', /^Certificado/, 'Aportes');
  await generate();
  expect(sent()).toEqual(['RPT_BH_APT', null, null, '2024-01-01', '2024-12-31']);
});

// The 500 characters are one too few for a PDF, so that answer counts as having no results.
test.each([
  ['is sent by e-mail', { data: { message: 'Successful' } }, false, /^Tu certificado ha sido enviado .* ana@example.com$/],
  ['is not available without data', { data: { message: 'A'.repeat(500) } }, false, /^No hay resultados disponibles/],
  ['fails with a message', { status: 500 }, true, /^Lo sentimos, estamos presentando/],
])('a certificate %s', async (_case, answer, isError, text) => {
  request.mockImplementation(async (_form, callback) => callback(answer, isError));
  await open([bakery]);
  await press('Año', '2024');
  await generate();
  expect(screen.getByText(text)).toBeTruthy();
  expect(show).not.toHaveBeenCalled();
});

test('a member without an e-mail address is asked to add one first', async () => {
  await open([bakery], '');
  await press('Año', '2024');
  await generate();
  expect(request).not.toHaveBeenCalled();
  await press('IR A MIS DATOS');
  await advanceTimers(400);
  expect(routeInFront()).toEqual({ name: 'EditarContacto', params: { backScreen: 'Aportespazysalvos' } });
});

test('a message appears if there are no contributions, or if the kind of worker is unknown', async () => {
  await open([]);
  expect(screen.getByText(/^No hay resultados disponibles/)).toBeTruthy();
  screen.unmount();
  // This kind of worker has no entry in the table of certificates, so generating ends in an error.
  await open([record('OTRO', '1', '2020-01-01')]);
  await generate();
  expect(screen.getByText('Error Interno')).toBeTruthy();
});

test('the member returns to the menu if the employers fail to load', async () => {
  // The call itself succeeds here, but an answer without a list of employers is treated as a
  // failure.
  await open(undefined);
  await press('CERRAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('InicioCertificados');
});

test("the card shows the member's own relationship", async () => {
  // The signed-in member has number 70, so the second entry must be used and not simply the first.
  const informacionBeneficiarios = [['71', 'TITULAR'], ['70', 'CO']].map(([number, parentesco]) => ({
    tipoidentificacionbeneficiario: 'CC', numidentificacionbeneficiario: number, parentesco,
  }));
  ObserverContracts.selectedContract = { informacionBeneficiarios } as ContractRecord;
  await open([bakery]);
  expect(screen.getByText('Conyuge')).toBeTruthy();
});
