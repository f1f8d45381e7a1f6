/*
 * Checks the two texts that the header shows for a contract: its name, and its state for the
 * signed-in member. Small builders make a premium contract and its service entries, and each case
 * changes just the fields it is about.
 */
import dayjs from 'dayjs';

import type { ContractBeneficiaryEntry, ContractRecord, Persona, ServiceStatusEntry } from '@/services/types';

import { contractName, contractState } from './contractTexts';

/**
 * By default product 31, the premium one, with a role that isn't that of a mere payer. `changes`
 * comes last and so wins.
 */
const contract = (changes: object) => ({ idProduct: '31', numContrato: '700', idRol: '2', ...changes }) as ContractRecord;
/**
 * Without arguments this gives an empty list, which differs from a contract that lacks the field.
 */
const status = (...entries: Partial<ServiceStatusEntry>[]) => ({
  informacionestadoprestacionservicios: entries as ServiceStatusEntry[],
});

// Double spaces are kept. In the last row the entry with causal 28 decides, although another
// follows it, and the name starts with a space because "EPS" is left out outside the drawer.
test.each([
  ['PLAN PREMIUM', {}, 'Plan Premium'],
  ['REGIMEN  CONTRIBUTIVO', {}, 'Régimen  Contributivo'],
  ['PLAN EPS', {}, 'Plan EPS'],
  ['PLAN EPS', status({ codCausal: '28', desCausal: 'SUBSIDIADO' }, { codCausal: '18', desCausal: 'MORA' }), ' Régimen Subsidiado'],
])('the plan "%s" with %j is shown as "%s"', (namePlan, changes, name) => {
  expect(contractName(contract({ namePlan, ...changes }), false)).toBe(name);
});

test('in the drawer, "Régimen Subsidiado" becomes "EPS Régimen Subsidiado"', () => {
  // The causal is a number here, against its type, and must be recognised like the string. There
  // is also no `namePlan`, so the name comes from the regime alone.
  const subsidised = status({ codCausal: 28 as never, desCausal: 'SUBSIDIADO' });
  expect(contractName(contract(subsidised), true)).toBe('EPS Régimen Subsidiado');
});

describe('the state of a contract', () => {
  const persona = { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '123' } } as Persona;
  // The number always matches the member's, so the document type decides whose entry it is: "CC"
  // and its code "1" are the member's, "TI" is somebody else's.
  const own = (estadoBeneficiarioContrato: string, tipoidentificacionbeneficiario = 'CC') => ({
    informacionBeneficiarios: [
      { numidentificacionbeneficiario: '123', tipoidentificacionbeneficiario, estadoBeneficiarioContrato },
    ] as ContractBeneficiaryEntry[],
  });
  // Meets all the conditions for "Habilitado", so that one change is enough to show its effect.
  // The end date is relative to today, or the cases would fail once it had passed.
  const inForce = {
    nameStateContract: 'LIQUIDADO',
    fechaFinVigencia: dayjs().add(2, 'day').format('YYYY-MM-DD'),
    ...own('ACTIVO'),
  };

  test.each([
    ['in force', {}, 'Habilitado'],
    ['without beneficiaries', { informacionBeneficiarios: undefined }, 'Habilitado'],
    ['that somebody else has left', own('RETIRADO', 'TI'), 'Habilitado'],
    ['that the member has left', own('RETIRADO'), 'No Habilitado'],
    ['that the member has left, with document types as codes', own('RETIRADO', '1'), 'No Habilitado'],
    ['that is not settled', { nameStateContract: 'EXPEDIDO' }, 'No Habilitado'],
    ['that has ended', { fechaFinVigencia: dayjs().subtract(2, 'day').format('YYYY-MM-DD') }, 'No Habilitado'],
    ['without a valid end date', { fechaFinVigencia: 'indefinida' }, 'No Habilitado'],
    ['that is suspended for non-payment', { suspendedForNonPayment: true }, 'No Habilitado'],
    ['that is not suspended, given as a string', { suspendedForNonPayment: 'false' }, 'Habilitado'],
    ['that the member only pays for', { idRol: 1 }, 'No Habilitado'],
  ])('is right for a premium contract %s', (_case, changes, state) => {
    expect(contractState(contract({ ...inForce, ...changes }), persona)).toBe(`Contrato No. 700 - ${state}`);
  });

  // Product ids count as numbers or strings. An EPS contract without entries and an unknown
  // product both give undefined, so no state line appears.
  test.each([
    ['an EPS contract', { idProduct: 30, ...status({ estadoHabilitado: 'HABILITADO' }) }, 'Estado: Habilitado'],
    ['an EPS contract without a state', { idProduct: '30', ...status() }, undefined],
    ['a contract for another product', { idProduct: '32', ...status({ estadoHabilitado: 'HABILITADO' }) }, undefined],
  ])('is right for %s', (_case, changes, state) => {
    expect(contractState(contract(changes))).toBe(state);
  });
});
