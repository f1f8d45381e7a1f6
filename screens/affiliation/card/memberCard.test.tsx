/*
 * Checks the way from the contracts to the member cards, with the real screens rendered and the
 * network, the services and the analytics replaced by spies. The first tests set
 * `ObserverContracts` and look at which route `InicioMiCarne` opens. The later ones open `MiCarne`
 * directly and follow its loading, download and messages.
 */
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

/**
 * By default an active beneficiary. The tests vary the number, the user type and the state, the
 * three things that decide who sees which cards.
 */
const entry = (number: string, tipoUsuario = 'BENEFICIARIO', state = 'Activo'): ContractBeneficiaryEntry => ({
  tipoidentificacionbeneficiario: '1',
  numidentificacionbeneficiario: number,
  nombreBeneficiario: 'RUIZ_,ANA_',
  tipoUsuario,
  estadoBeneficiarioContrato: state,
});
const [self, other] = [entry('123'), entry('124')];
const holder = entry('123', 'TITULAR');

/**
 * By default a contract that has cards: its product and plan match the filter and its end date
 * lies far ahead. `changes` can break one of these conditions.
 */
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
const getImages = jest.spyOn(memberCards, 'fetchMemberCardImages');
const getPdf = jest.spyOn(memberCards, 'fetchMemberCardPdf');
const show = jest.spyOn(documents, 'mostrarArchivoBase64');
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();
const isOnline = jest.spyOn(network, 'isOnline');

beforeEach(async () => {
  jest.useFakeTimers();
  // This forgets the calls but keeps the implementations, so the answers that tests replace for
  // good have to be set again below.
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  getImages.mockResolvedValue([{ image: 'AA', identification: 'CC123' }]);
  // The signed-in person is CC 123 throughout, so entry '123' is always their own.
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '123' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos }, identificacion: '123' });
});

/**
 * The insurer's answer naming a holder, for contracts that list none. Here `numContrato` is a
 * number, while the contract itself has the string '80'.
 */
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

// The last column holds the numbers passed on to `MiCarne`, and is undefined where the route is
// the list, which receives the contract alone. In the second row 124 has left, so one active
// member remains and the choice is skipped. In the fourth nobody is active, so all entries count,
// but 123 is not the holder and gets only their own card.
test.each([
  ['a holder chooses among the active members', [holder, other], {}, 'AsociadosMiCarne', undefined],
  ['a holder who is the only active member sees their own card', [holder, entry('124', '', 'RETIRADO')], {}, 'MiCarne', ['123']],
  ['a holder who has taken over the contract chooses among the active members', [entry('125', 'TITULAR', 'RETIRADO'), holder, other], {}, 'AsociadosMiCarne', undefined],
  ['a member sees their own card if nobody is active', [entry('124', 'TITULAR', ''), entry('123', '', '')], {}, 'MiCarne', ['123']],
  ['a beneficiary sees their own card', [entry('124', 'TITULAR'), self], {}, 'MiCarne', ['123']],
  ['a holder who is not covered by the contract chooses among the members', [other, entry('125')], paidBy('123'), 'AsociadosMiCarne', undefined],
  ['a member sees their own card if the holder is unknown', [self, other], null, 'MiCarne', ['123']],
])('%s', async (_case, persons, answer, route, chosen) => {
  // The second callback argument signals failure and is true only for the null answer, which
  // leaves the holder unknown.
  askPremium.mockImplementation(async (_kind, _query, callback) => callback(answer, answer === null));
  // The second contract has another product and is filtered out. Were it counted, there would be
  // two to list and nothing would open by itself.
  ObserverContracts.contracts = [contract(persons), contract([self], { nameProduct: 'OTRO' })];
  renderScreen('InicioMiCarne', InicioMiCarne);
  await advanceTimers(0);
  expect(routeInFront().name).toBe(route);
  const { contratosSeleccionados } = routeInFront().params as { contratosSeleccionados?: ContractBeneficiaryEntry[] };
  expect(contratosSeleccionados?.map(({ numidentificacionbeneficiario: number }) => number)).toEqual(chosen);
});

// The first contract has ended, so no contract is left. In the second, 124 is still active, so the
// retired 123 drops out of the members and, not being the holder, has nothing to see.
test.each([
  ['a contract with cards', contract([holder], { fechaFinVigencia: '2020-12-31' })],
  ['a card of their own', contract([entry('124', 'TITULAR'), entry('123', '', 'RETIRADO')])],
])('a member without %s sees a message and returns home', async (_case, only) => {
  ObserverContracts.contracts = [only];
  renderScreen('InicioMiCarne', InicioMiCarne);
  await advanceTimers(0);
  expect(screen.getByText(/no tiene permisos/)).toBeTruthy();
  await press('ACEPTAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});

/**
 * The contract lists one person, whose document serves as the holder's without asking the insurer.
 */
async function openCards() {
  renderScreen('MiCarne', MiCarne, { params: { contrato: contract([holder]), contratosSeleccionados: [holder] } });
  await advanceTimers(0);
}

// The label also proves the matching of 'CC123' to entry '123' and the turning of 'RUIZ_,ANA_'
// into 'Ana Ruiz'.
test('the cards stay on the screen, whether or not their download fails', async () => {
  await openCards();
  expect(screen.getByLabelText('Carné de Ana Ruiz')).toBeTruthy();
  const download = async (message: string) => {
    await press('DESCARGAR');
    expect(screen.getByText(message)).toBeTruthy();
    await press('CERRAR');
    expect(screen.getByLabelText('Carné de Ana Ruiz')).toBeTruthy();
  };
  // The cards are loaded by now, so this single offline answer is used up by the download, and
  // later checks are online again.
  isOnline.mockResolvedValueOnce(false);
  await download('El dispositivo no tiene conexión a internet');
  // A PDF that cannot be fetched and one that cannot be shown lead to different messages, so each
  // is made to fail in turn.
  getPdf.mockRejectedValueOnce(new Error());
  await download(
    'Lo sentimos, estamos presentando inconvenientes en la visualización del documento. Inténtalo más tarde.',
  );
  getPdf.mockResolvedValue('JVBERi0=');
  show.mockImplementationOnce(async (_document, _name, callback) => callback({ error: true, message: '' }));
  await download('La descarga no fue exitosa. Inténtalo más tarde.');
  // After three failed downloads, only the opening of the screen has been reported.
  expect(report.mock.calls).toEqual([[57]]);

  show.mockImplementationOnce(async (_document, _name, callback) => callback({ error: false, message: '' }));
  await press('DESCARGAR');
  // The file name joins the contract number 80 and the signed-in member's number 123.
  expect(show).toHaveBeenLastCalledWith('JVBERi0=', 'Carne_80_123', expect.anything());
  expect(report).toHaveBeenLastCalledWith(58);
});

test('the member returns home if the pictures fail to load', async () => {
  getImages.mockRejectedValue(new Error());
  await openCards();
  // The button depends on the loaded data, so its absence shows that nothing can be downloaded
  // without a query.
  expect(screen.queryByRole('button', { name: 'DESCARGAR' })).toBeNull();
  await press('CERRAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});
