/*
 * Runs the screen of the member's own centres against mocked services, and checks which contract
 * is queried, what is shown when data is partial and who is refused. The service spies get
 * successful answers before each test, and a test replaces just the ones it is about. Those
 * replacements must be in place before open is called, because open renders the screen and lets
 * its load finish.
 */
import { screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as assignedCentres from '@/services/assignedCentres';
import * as contracts from '@/services/contracts';
import * as familyGroup from '@/services/familyGroup';
import type { ContractRecord } from '@/services/types';

import { MiCentroMedicoYOdontologico } from './MiCentroMedicoYOdontologico';

// Set once for the whole file: clearAllMocks forgets recorded calls but keeps implementations, so
// this answer outlives beforeEach.
jest.spyOn(network, 'isOnline').mockResolvedValue(true);
const family = jest.spyOn(familyGroup, 'fetchFamily');
const affiliation = jest.spyOn(contracts, 'consultarContratosEPS');
const centres = jest.spyOn(assignedCentres, 'centresOfMember');

const eps: ContractRecord = { idProduct: '30', idPlan: '7', numContrato: '11', idRol: '6' };
const premium: ContractRecord = { idProduct: '31', idPlan: '8', numContrato: '22', idRol: '3' };
const centre = (nombreIPS: string) => ({ nombreIPS, latitud: 0, longitud: 0 }) as assignedCentres.AssignedCentreRecord;

async function open(selected: ContractRecord) {
  // Both contracts are listed whichever is selected, which is what lets the premium case find the
  // EPS one.
  ObserverContracts.contracts = [premium, eps];
  ObserverContracts.selectedContract = selected;
  renderScreen('MiCentroMedicoYOdontologico', MiCentroMedicoYOdontologico);
  await advanceTimers(0);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const datosBasicosGenericos = { tipoIdentificacion: 'CC', numIdentificacion: '1', nombreCompleto: 'Ana Gomez' };
  await setMultiValuesFromAsyncStorage({ persona: { datosBasicosGenericos } });
  // The family record has document type 1 where the person has CC, and the first test relies on
  // isRecordOf matching the two.
  family.mockResolvedValue([{ tipDoc: '1', numDoc: '1', parentesco: 'HI' }] as familyGroup.FamilyMemberRecord[]);
  // The service reports through a callback, with the data first and a failure flag second.
  affiliation.mockImplementation(async (_query, callback) => callback({ beneficiario: [{ ipsAsignadas: [] }] }, false));
  centres.mockResolvedValue({ medico: centre('Norte'), odontologico: centre('Sur') });
});

test('a beneficiary of a premium contract sees the centres of their EPS contract', async () => {
  await open(premium);
  for (const text of ['Beneficiario Hijo(a)', 'Norte', 'Sur']) screen.getByText(text);
  // The selected contract has number 22, yet the query must carry 11, and the centres must be
  // asked for with product 30 and plan 7, all from the EPS contract.
  expect(affiliation.mock.calls[0]![0]).toMatchObject({ numcontrato: '11' });
  expect(centres).toHaveBeenCalledWith([], { producto: '30', codigoPlan: '7' });
});

test('a missing medical or dental centre is left out, and a message appears if both are missing', async () => {
  // The rejection holds for both halves of the test: the name must still appear when the
  // relationship can't be loaded.
  family.mockRejectedValue(new Error());
  centres.mockResolvedValue({ odontologico: centre('Sur') });
  await open(eps);
  screen.getByText('Ana Gomez');
  screen.getByText('Sur');
  expect(screen.queryByText('Centro médico')).toBeNull();
  // Removes the first screen, so that the queries below see only the second one.
  screen.unmount();

  centres.mockResolvedValue({});
  await open(eps);
  screen.getByText(/^No hay resultados d/);
});

test('the member returns home if the EPS contract fails to load', async () => {
  affiliation.mockImplementation(async (_query, callback) => callback(null, true));
  await open(eps);
  await press('CERRAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('Home');
});

const inState = (estadoBeneficiarioContrato: string) => ({
  informacionBeneficiarios: [
    {
      tipoidentificacionbeneficiario: '1',
      numidentificacionbeneficiario: '1',
      nombreBeneficiario: '',
      estadoBeneficiarioContrato,
    },
  ],
});
// Role 12 appears with two states and only ACTIVO is served, so the person's state in the contract
// decides there and not the role alone.
test.each([
  ['who only pays for the contract sees no centres', { idRol: '1' }, false],
  ['whose role was cancelled still sees their centres', { idRol: '12', ...inState('ACTIVO') }, true],
  ['who has left the contract sees no centres', { idRol: '12', ...inState('RETIRADO') }, false],
])('a member %s', async (_case, changes, isServed) => {
  await open({ ...eps, ...changes });
  screen.getByText('Ana Gomez');
  expect(screen.queryByText(/no tiene permisos/) === null).toBe(isServed);
  // A refused member causes no request at all, since the screen returns before it reaches
  // ownCentres.
  expect(affiliation).toHaveBeenCalledTimes(isServed ? 1 : 0);
});
