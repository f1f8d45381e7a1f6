import { constantesLocales } from '@/core/constants';
import { getObjectFromAsyncStorage, getValueFromAsyncStorage } from '@/core/store';

import type { ContractRecord } from './types';

/** A contract counts as in force unless it began in the past and has an end that is not ahead. */
const isInForce = ({ fechaInicioVigencia, fechaFinVigencia }: ContractRecord) =>
  !(Date.parse(fechaInicioVigencia!) < Date.now() && fechaFinVigencia && !(Date.parse(fechaFinVigencia) > Date.now()));

/** Whether the selected contract opens a module; "mora" when it is closed for arrears. */
export async function moduleAccess(module: string): Promise<boolean | 'mora'> {
  const contract: ContractRecord = await getObjectFromAsyncStorage(constantesLocales.KEY_CONTRATO_SELECCIONADO);
  return module === 'AUTORIZACIONES' && contract.suspendedForNonPayment ? 'mora' : isInForce(contract);
}

/** A field of the contract whose number is stored, or without a name the whole contract. */
export async function valorCampoContrato(field: keyof ContractRecord | ''): Promise<unknown> {
  const { KEY_CONTRATOS_LOGIN, KEY_NUM_CONTRATO } = constantesLocales;
  const number = await getValueFromAsyncStorage(KEY_NUM_CONTRATO);
  const contracts: ContractRecord[] = await getObjectFromAsyncStorage(KEY_CONTRATOS_LOGIN);
  const contract = contracts.find(({ numContrato }) => String(numContrato) === String(number));
  return field ? contract?.[field] : contract;
}
