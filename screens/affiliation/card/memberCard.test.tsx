import { screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as contracts from '@/services/contracts';
import * as documents from '@/services/documents';
import * as memberCards from '@/services/memberCards';
import type { ContractBeneficiaryEntry, ContractRecord } from '@/services/types';

import { InicioMiCarne } from './InicioMiCarne';
import { MiCarne } from './MiCarne';

const entry = (number: string, tipoUsuario = 'BENEFICIARIO', state = 'Activo'): ContractBeneficiaryEntry => ({
  tipoidentificacionbeneficiario: '1',
  numidentificacionbeneficiario: number,
  nombreBeneficiario: 'RUIZ_,ANA_',
  tipoUsuario,
  estadoBeneficiarioContrato: state,
});
const [self, other] = [entry('123'), entry('124')];
const holder = entry('123', 'TITULAR');

const contract = (informacionBeneficiarios: ContractBeneficiaryEntry[], changes = {}): ContractRecord => ({
  idProduct: '31',
  idPlan: '8',
  idRol: '2',
  numContrato: '80',
  namePlan: 'PLAN PREMIUM FAMILIAR',
  namePlanOnly: 'PLAN PREMIUM',
  nameProduct: 'PAC',
  nameStateContract: 'LIQUIDADO',
  fechaFinVigencia: '2999-12-31',
  informacionBeneficiarios,
  ...changes,
});

const askPremium = jest.spyOn(contracts, 'consultarContratosMP');
const getImages = jest.spyOn(memberCards, 'memberCardImages');
const getPdf = jest.spyOn(memberCards, 'memberCardPdf');
const show = jest.spyOn(documents, 'mostrarArchivoBase64');
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();
const isOnline = jest.spyOn(network, 'isOnline');

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  getImages.mockResolvedValue([{ image: 'AA', identification: 'CC123' }]);
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '123' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos }, identificacion: '123' });
});

const paidBy = (numIdentificacionTitularFamilia: string) => ({
  contrato: [
    {
      informacionBasicaContrato: {
        numContrato: 80,
        tipoIdentificacionTitularFamilia: 'CC',
        numIdentificacionTitularFamilia,
      },
    },
  ],
});

test.each([
  ['the holder chooses among active members', [holder, other], {}, 'AsociadosMiCarne', undefined],
  ['a lone active holder has her own', [holder, entry('124', '', 'RETIRADO')], {}, 'MiCarne', ['123']],
  ['who took the contract over', [entry('125', 'TITULAR', 'RETIRADO'), holder, other], {}, 'AsociadosMiCarne', undefined],
  ['a contract without active members', [entry('124', 'TITULAR', ''), entry('123', '', '')], {}, 'MiCarne', ['123']],
  ['a beneficiary has her own', [entry('124', 'TITULAR'), self], {}, 'MiCarne', ['123']],
  ['whoever pays, listed or not, chooses', [other, entry('125')], paidBy('123'), 'AsociadosMiCarne', undefined],
  ['with an unknown holder everybody has their own', [self, other], null, 'MiCarne', ['123']],
])('%s', async (_case, persons, answer, route, chosen) => {
  askPremium.mockImplementation(async (_kind, _query, callback) => callback(answer, answer === null));
  ObserverContracts.contracts = [contract(persons), contract([self], { nameProduct: 'OTRO' })];
  renderScreen('InicioMiCarne', InicioMiCarne);
  await advanceTimers(0);
  expect(routeInFront().name).toBe(route);
  const { contratosSeleccionados } = routeInFront().params as { contratosSeleccionados?: ContractBeneficiaryEntry[] };
  expect(contratosSeleccionados?.map(({ numidentificacionbeneficiario: number }) => number)).toEqual(chosen);
});

test.each([
  ['a contract that has cards', contract([holder], { fechaFinVigencia: '2020-12-31' })],
  ['a card in it', contract([entry('124', 'TITULAR'), entry('123', '', 'RETIRADO')])],
])('without %s the member is told whom to call', async (_case, only) => {
  ObserverContracts.contracts = [only];
  renderScreen('InicioMiCarne', InicioMiCarne);
  await advanceTimers(0);
  expect(screen.getByText(/no tiene permisos/)).toBeTruthy();
  await press('ACEPTAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});

async function openCards() {
  renderScreen('MiCarne', MiCarne, { params: { contrato: contract([holder]), contratosSeleccionados: [holder] } });
  await advanceTimers(0);
}

test('cards that were had once stay, however their download ends', async () => {
  await openCards();
  expect(screen.getByLabelText('Carné de Ana Ruiz')).toBeTruthy();
  const download = async (message: string) => {
    await press('DESCARGAR');
    expect(screen.getByText(message)).toBeTruthy();
    await press('CERRAR');
    expect(screen.getByLabelText('Carné de Ana Ruiz')).toBeTruthy();
  };
  isOnline.mockResolvedValueOnce(false);
  await download('El dispositivo no tiene conexión a internet');
  getPdf.mockRejectedValueOnce(new Error());
  await download(
    'Lo sentimos, estamos presentando inconvenientes en la visualización del documento. Inténtalo más tarde.',
  );
  getPdf.mockResolvedValue('JVBERi0=');
  show.mockImplementationOnce(async (_document, _name, callback) => callback({ error: true, message: '' }));
  await download('La descarga no fue exitosa. Inténtalo más tarde.');
  expect(report.mock.calls).toEqual([[57]]);

  show.mockImplementationOnce(async (_document, _name, callback) => callback({ error: false, message: '' }));
  await press('DESCARGAR');
  expect(show).toHaveBeenLastCalledWith('JVBERi0=', 'Carne_80_123', expect.anything());
  expect(report).toHaveBeenLastCalledWith(58);
});

test('without its pictures the screen leads home', async () => {
  getImages.mockRejectedValue(new Error());
  await openCards();
  expect(screen.queryByRole('button', { name: 'DESCARGAR' })).toBeNull();
  await press('CERRAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});
