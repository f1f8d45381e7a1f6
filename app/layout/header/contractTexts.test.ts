import dayjs from 'dayjs';

import type { ContractBeneficiaryEntry, ContractRecord, Persona, ServiceStatusEntry } from '@/services/types';

import { contractName, contractState } from './contractTexts';

const contract = (changes: object) => ({ idProduct: '31', numContrato: '700', idRol: '2', ...changes }) as ContractRecord;
const status = (...entries: Partial<ServiceStatusEntry>[]) => ({
  informacionestadoprestacionservicios: entries as ServiceStatusEntry[],
});

test.each([
  ['PLAN PREMIUM', {}, 'Plan Premium'],
  ['REGIMEN  CONTRIBUTIVO', {}, 'Régimen  Contributivo'],
  ['PLAN EPS', {}, 'Plan EPS'],
  ['PLAN EPS', status({ codCausal: '28', desCausal: 'SUBSIDIADO' }, { codCausal: '18', desCausal: 'MORA' }), ' Régimen Subsidiado'],
])('the plan "%s" with %j is called "%s"', (namePlan, changes, name) => {
  expect(contractName(contract({ namePlan, ...changes }), false)).toBe(name);
});

test('in the drawer a regime has "EPS" before it', () => {
  const subsidised = status({ codCausal: 28 as never, desCausal: 'SUBSIDIADO' });
  expect(contractName(contract(subsidised), true)).toBe('EPS Régimen Subsidiado');
});

describe('the state', () => {
  const persona = { datosBasicosGenericos: { tipoIdentificacion: 'CC', numIdentificacion: '123' } } as Persona;
  const own = (estadoBeneficiarioContrato: string, tipoidentificacionbeneficiario = 'CC') => ({
    informacionBeneficiarios: [
      { numidentificacionbeneficiario: '123', tipoidentificacionbeneficiario, estadoBeneficiarioContrato },
    ] as ContractBeneficiaryEntry[],
  });
  const inForce = {
    nameStateContract: 'LIQUIDADO',
    fechaFinVigencia: dayjs().add(2, 'day').format('YYYY-MM-DD'),
    ...own('ACTIVO'),
  };

  test.each([
    ['in force', {}, 'Habilitado'],
    ['without persons', { informacionBeneficiarios: undefined }, 'Habilitado'],
    ['which somebody else has left', own('RETIRADO', 'TI'), 'Habilitado'],
    ['which the member has left', own('RETIRADO'), 'No Habilitado'],
    ['which the member has left, with its document types as codes', own('RETIRADO', '1'), 'No Habilitado'],
    ['not settled', { nameStateContract: 'EXPEDIDO' }, 'No Habilitado'],
    ['at its end', { fechaFinVigencia: dayjs().subtract(2, 'day').format('YYYY-MM-DD') }, 'No Habilitado'],
    ['without a readable end', { fechaFinVigencia: 'indefinida' }, 'No Habilitado'],
    ['not paid', { suspendedForNonPayment: true }, 'No Habilitado'],
    ['paid, as a text says', { suspendedForNonPayment: 'false' }, 'Habilitado'],
    ['of a payer alone', { idRol: 1 }, 'No Habilitado'],
  ])('of a premium contract %s', (_case, changes, state) => {
    expect(contractState(contract({ ...inForce, ...changes }), persona)).toBe(`Contrato No. 700 - ${state}`);
  });

  test.each([
    ['of an EPS contract', { idProduct: 30, ...status({ estadoHabilitado: 'HABILITADO' }) }, 'Estado: Habilitado'],
    ['of an EPS contract without any', { idProduct: '30', ...status() }, undefined],
    ['of another product', { idProduct: '32', ...status({ estadoHabilitado: 'HABILITADO' }) }, undefined],
  ])('%s', (_case, changes, state) => {
    expect(contractState(contract(changes))).toBe(state);
  });
});
