import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import type { Period } from '@/app/forms';
import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import {
  clearAllAsyncStorage, getMultipleValuesInAsyncStorage, setMultiValuesFromAsyncStorage,
} from '@/core/store';
import * as viewer from '@/platform/documentViewer';
import { keyValueStore } from '@/platform/keyValueStore';
import * as network from '@/platform/network';
import * as contracts from '@/services/contracts';
import * as familyGroup from '@/services/familyGroup';
import type { ContractRecord } from '@/services/types';

import { AtencionBeneficiario } from './AtencionBeneficiario';
import { DetalleAtencion } from './DetalleAtencion';
import { InicioConsultaOrdenesMedicas } from './InicioConsultaOrdenesMedicas';
import * as service from './ordersService';

let mockFilter: { onChange: (period?: Period) => void; period?: Period };
jest.mock('@/app/forms/PeriodFilter', () => ({
  PeriodFilter: (props: typeof mockFilter) => {
    mockFilter = props;
    return null;
  },
}));

const isOnline = jest.spyOn(network, 'isOnline');
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();
const askGroup = jest.spyOn(contracts, 'consultarContratosEPS');
const fetchFamily = jest.spyOn(familyGroup, 'fetchFamily');
const ask = jest.spyOn(service, 'obtenerOrdenesMedicas');

const stored = (...keys: string[]) => getMultipleValuesInAsyncStorage(keys);
const ana = { nombre: 'Ana', tipoDocumento: 'CC', numeroDocumento: '1', tipoUsuario: 'TITULAR', parentesco: 'TITULAR' };

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 15, 10) });
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  await clearAllAsyncStorage();
});

describe('whose orders a member may see', () => {
  const entry = (number: string, tipoUsuario: string) => ({
    tipoidentificacionbeneficiario: 'CC',
    numidentificacionbeneficiario: number,
    nombreBeneficiario: '',
    tipoUsuario,
    parentesco: tipoUsuario === 'TITULAR' ? 'TITULAR' : 'HI',
  });
  /** The member is the second person in the contract. */
  const contractOf = (tipoUsuario: string, number = '1'): ContractRecord => ({
    idProduct: '30',
    idPlan: '1',
    numContrato: '9',
    idRol: '6',
    informacionBeneficiarios: [entry('7', 'TITULAR'), entry(number, tipoUsuario)],
  });

  async function open(contract: ContractRecord) {
    ObserverContracts.selectedContract = contract;
    const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '1', nombreCompleto: 'Ana' };
    await setMultiValuesFromAsyncStorage({
      persona: { datosBasicosGenericos },
      tipoDocumento: 'CC',
      fechaFiltroDesde: '2026-12-01',
    });
    renderScreen('InicioConsultaOrdenesMedicas', InicioConsultaOrdenesMedicas);
    await advanceTimers(0);
  }

  /** The first person is the holder. `fetchFamily` leaves out people whose `code` is "". */
  function mockFamily(...persons: [name: string, letters: string, code: string, number: string, birthDate: string][]) {
    const informacionGrupoFamiliar = persons.map(([name, letters, , number], index) => ({
      nombreCotizanteOBeneficiario: name,
      tipoIdentificacionBeneficiario: letters,
      numIdentificacionBeneficiario: number,
      tipoUsuario: index ? 'BENEFICIARIO' : 'Titular',
      parentesco: index ? 'HI' : 'TITULAR',
    }));
    const body = { contratoPos: [{ informacionGrupoFamiliar }] };
    askGroup.mockImplementation(async (_query, callback) => callback(body, false));
    const family = persons
      .map(([, , tipDoc, numDoc, fecNacim]) => ({ tipDoc, numDoc, fecNacim }))
      .filter(({ tipDoc }) => tipDoc);
    fetchFamily.mockResolvedValue(family as familyGroup.FamilyMemberRecord[]);
  }

  test('a holder chooses among the children under 18, which resets the period', async () => {
    mockFamily(
      ['Ana', 'CC', '1', '1', '01-01-1980'],
      ['Diecisiete', 'TI', '8', '1020304102', '16-01-2009'],
      ['Diecisiete', 'RC', '', '1020304102', '16-01-2009'],
      ['Dieciocho', 'TI', '8', '3', '15-01-2009'],
      ['Sin fecha', 'TI', '8', '4', '2015-01-15'],
      ['Otro documento', 'RC', '8', '5', '15-01-2015'],
      ['Sin tipo', 'XX', 'XX', '6', '15-01-2015'],
    );
    await open(contractOf('TITULAR'));
    expect(screen.getAllByText(/^(Titular|Beneficiario .*)$/)).toHaveLength(2);
    fireEvent.press(screen.getByText('Diecisiete'));
    await advanceTimers(0);
    expect(routeInFront().name).toBe('AtencionBeneficiario');
    expect(await stored('datosBeneficiarioSeleccionado', 'regresaHome', 'fechaFiltroDesde')).toEqual({
      datosBeneficiarioSeleccionado: expect.objectContaining({ tipoDocumento: 'TI', numeroDocumento: '1020304102' }),
      regresaHome: false,
      fechaFiltroDesde: null,
    });
  });

  test.each([
    ['a beneficiary', contractOf('BENEFICIARIO')],
    ['a member who is not listed in the contract', contractOf('TITULAR', '2')],
    ['a holder with premium plan 8', { ...contractOf('TITULAR'), idProduct: '31', idPlan: '8' }],
  ])('%s only sees their own orders, and the family is not loaded', async (_case, contract) => {
    await open(contract);
    expect(routeInFront().name).toBe('AtencionBeneficiario');
    expect(await stored('datosBeneficiarioSeleccionado', 'regresaHome')).toEqual({
      datosBeneficiarioSeleccionado: expect.objectContaining({ nombre: 'Ana', tipoDocumento: 'CC' }),
      regresaHome: true,
    });
    expect([askGroup.mock.calls, fetchFamily.mock.calls]).toEqual([[], []]);
  });

  test('a message appears if there is nobody whose orders can be shown', async () => {
    mockFamily();
    await open(contractOf('TITULAR'));
    expect(screen.getByText('Contrato no autorizado')).toBeTruthy();
    await press('CERRAR');
    await advanceTimers(400);
    expect(routeInFront().name).toBe('Home');
  });

  test("the chosen person's orders open even if the phone has no free storage", async () => {
    mockFamily(['Ana', 'CC', '1', '1', '01-01-1980']);
    const set = keyValueStore.set;
    const store = jest.spyOn(keyValueStore, 'set').mockImplementation((key, value) =>
      key === 'datosBeneficiarioSeleccionado' ? Promise.reject(new Error()) : set(key, value),
    );
    await open(contractOf('TITULAR'));
    store.mockRestore();
    expect(routeInFront().name).toBe('AtencionBeneficiario');
    expect(await stored('datosBeneficiarioSeleccionado')).toMatchObject({
      datosBeneficiarioSeleccionado: { nombre: 'Ana' },
    });
  });
});

describe('the encounters of a person', () => {
  const encounter = (identifier: string, startDate: string) => ({ identifier, codAplicacion: 'A', startDate });
  const encounters = [encounter('1', '2026-12-01T08:00:00'), encounter('2', '2027-01-10T14:30:00')];
  const day = dayjs('2026-12-01');
  const period = { start: day, end: day.endOf('day') };
  const answerWith = (...found: object[]) =>
    ask.mockImplementation(async (_body, callback) => callback({ encounter: found }, false));
  const days = () => screen.queryAllByText(/^\d\d\/\d\d\/\d{4}$/).map(({ props }) => props.children);

  async function open(values: object = {}) {
    await setMultiValuesFromAsyncStorage({ datosBeneficiarioSeleccionado: ana, regresaHome: false, ...values });
    renderScreen('AtencionBeneficiario', AtencionBeneficiario);
    await advanceTimers(0);
  }
  const filter = async (days?: Period) => {
    act(() => void mockFilter.onChange(days));
    await advanceTimers(0);
  };

  test('the list, the filter and the stored period change together when the response arrives', async () => {
    answerWith(...encounters);
    await open();
    expect(ask.mock.lastCall![0]).toMatchObject({
      patient: { identifier: [{ value: 'CC' }, { value: '1' }] },
      period: { start: '2026-01-15T10:00:00', end: '2027-01-15T10:00:00' },
      months: '12',
    });
    expect(days()).toEqual(['10/01/2027', '01/12/2026']);

    let answer!: () => void;
    ask.mockImplementation(async (_body, callback) => {
      answer = () => callback({ encounter: encounters.slice(0, 1) }, false);
    });
    await filter(period);
    const wholeDay = { start: '2026-12-01T00:00:00', end: '2026-12-01T23:59:59' };
    expect(ask.mock.lastCall![0]).toMatchObject({ period: wholeDay });
    expect([mockFilter.period, (await stored('fechaFiltroDesde')).fechaFiltroDesde]).toEqual([undefined, null]);
    answer();
    await advanceTimers(0);
    expect([mockFilter.period, days()]).toEqual([period, ['01/12/2026']]);

    isOnline.mockResolvedValue(false);
    await filter();
    await press('CERRAR');
    expect([mockFilter.period, days()]).toEqual([period, ['01/12/2026']]);
    expect(await stored('fechaFiltroHasta')).toEqual({ fechaFiltroHasta: '2026-12-01T23:59:59' });
  });

  test.each([
    ['within the period', { fechaFiltroDesde: '2026-12-01', fechaFiltroHasta: '2026-12-02' }, /periodo seleccionado/],
    ['at all', {}, /en los últimos 12 meses\.$/],
  ])('a message appears if there are no encounters %s', async (_case, values, text) => {
    answerWith();
    await open(values);
    expect(screen.getByText(text)).toBeTruthy();
  });

  test('after a failure, the member returns to the previous screen and the period is reset', async () => {
    ask.mockImplementation(async (_body, callback) => callback(null, true));
    await open({ regresaHome: true, fechaFiltroDesde: '2026-12-01T00:00:00' });
    await press('CERRAR');
    await advanceTimers(400);
    expect(routeInFront().name).toBe('Home');
    expect(await stored('fechaFiltroDesde')).toEqual({ fechaFiltroDesde: null });
  });
});

describe('an encounter', () => {
  const specialty = 'PEDIATRIA';
  const key = { identifier: '5', codAplicacion: 'A' };
  const encounter = { ...key, startDate: '2027-01-10T14:30:00', serviceType: [{ value: specialty }] };
  const order = (number: string) => [{}, { value: number }, { value: `Orden ${number}` }];
  const askDocument = jest.spyOn(service, 'obtenerArchivoPdf');
  const view = jest.spyOn(viewer, 'viewDocument');

  async function open(orders: object[], chosen: object = encounter) {
    ask.mockImplementation(async (_body, callback) => callback({ serviceRequest: orders }, false));
    await setMultiValuesFromAsyncStorage({ datosBeneficiarioSeleccionado: ana, ordenMedicaSeleccionada: chosen });
    renderScreen('DetalleAtencion', DetalleAtencion);
    await advanceTimers(0);
  }

  test('shows its orders by number, and is reported to analytics if it has a specialty', async () => {
    await open([order('10'), order('9'), order('100')]);
    expect(screen.getByText('10/01/2027 14:30')).toBeTruthy();
    const names = screen.getAllByText(/^Orden \d+$/).map(({ props }) => props.children);
    expect(names).toEqual(['Orden 9', 'Orden 10', 'Orden 100']);
    expect(report.mock.calls).toEqual([[55]]);
    expect(await stored('ORDEN_SELECCIONADA')).toEqual({ ORDEN_SELECCIONADA: specialty });

    screen.unmount();
    await open(order('1'), { ...encounter, serviceType: [] });
    expect(screen.getByText('Orden 1')).toBeTruthy();
    expect([report.mock.calls, await stored('ORDEN_SELECCIONADA')]).toEqual([[[55]], { ORDEN_SELECCIONADA: null }]);
  });

  test.each([
    ['is valid opens', { medicalOrderPdf: 'AA' }, false, undefined, ['EXITOSO']],
    ["can't be opened shows a message", { medicalOrderPdf: 'AA' }, true, 'Error al abrir el archivo', ['FALLIDO']],
    ['does not exist shows a message', { code: 1 }, false, 'No hay información', []],
    ["can't be created shows a message", { code: 2 }, false, 'Error al descargar el archivo', []],
    ['is missing from the response shows a message', {}, false, 'Error al descargar el archivo', []],
    ["fails to load shows a message", undefined, false, 'Error Interno', []],
  ])('a document that %s', async (_case, document, failsToOpen, title, reported) => {
    view.mockImplementation(async () => {
      if (failsToOpen) throw new Error();
    });
    askDocument.mockImplementation(async (_body, callback) => callback({ data: [document] }, !document));
    await open([order('7')]);
    report.mockClear();
    await press('Descargar, Orden 7, Orden No. 7');
    expect(askDocument.mock.lastCall![0]).toEqual({ ...key, numOrder: '7' });
    expect(report.mock.calls).toEqual(
      reported.map((estado) => [56, { No_atencion: '7', ordenSeleccionada: specialty, estado }]),
    );
    if (!title) return expect(view.mock.lastCall![0]).toMatch(/OrdenNo_7_CC1/);
    expect(screen.getByText(title)).toBeTruthy();
    pressBack();
    await advanceTimers(400);
    expect(routeInFront().name).toBe('AtencionBeneficiario');
  });
});
