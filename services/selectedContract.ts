/*
 * Answers questions about the contract that the member has selected: which one it is, whether it
 * opens a module, and which person on it may be used. The selection, the contracts from the
 * sign-in and the contract number are read from storage at each call, so nothing here goes stale.
 * Both the module check and the choice of a person rest on `isInForce`.
 */
import { constantesLocales } from '@/core/constants';
import type { ServiceCallback } from '@/core/requests';
import { getObjectFromAsyncStorage, getValueFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';

import { isTrue } from './answer';
import { isValidFecha } from './dates';
import { signedInPerson } from './signedInPerson';
import type { ContractBeneficiaryEntry, ContractRecord } from './types';

export async function selectedContract(): Promise<ContractRecord | undefined> {
  const contract = await getObjectFromAsyncStorage(constantesLocales.KEY_CONTRATO_SELECCIONADO);
  // A stored object without a product or a number counts as no selection.
  return contract?.idProduct && contract.numContrato ? contract : undefined;
}

/** A contract or entry that has not begun yet also counts as in force. */
const isInForce = ({ fechaInicioVigencia, fechaFinVigencia }: ContractRecord | ContractBeneficiaryEntry) =>
  !(Date.parse(fechaInicioVigencia!) < Date.now()) || isValidFecha(fechaFinVigencia);

/** "mora" means that the module is blocked because of arrears. */
export async function moduleAccess(module: string): Promise<boolean | 'mora'> {
  const contract = await selectedContract();
  if (!contract) throw new Error('No contract is selected');
  // Arrears are checked before the dates, so a suspended contract that has also expired gives
  // "mora". That string is truthy: callers must compare with true. A missing start date counts as
  // begun, because a comparison with NaN is false.
  return module === 'AUTORIZACIONES' && isTrue(contract.suspendedForNonPayment) ? 'mora' : isInForce(contract);
}

/**
 * Returns one field of the contract whose number is stored, or the whole record if `field` is
 * empty. The list of contracts must be stored already.
 */
export async function valorCampoContrato(field: keyof ContractRecord | ''): Promise<unknown> {
  const { KEY_CONTRATOS_LOGIN, KEY_NUM_CONTRATO } = constantesLocales;
  const number = await getValueFromAsyncStorage(KEY_NUM_CONTRATO);
  const contracts: ContractRecord[] = await getObjectFromAsyncStorage(KEY_CONTRATOS_LOGIN);
  // Compared as strings, since 123 and "123" mean the same contract.
  const contract = contracts.find(({ numContrato }) => String(numContrato) === String(number));
  return field ? contract?.[field] : contract;
}

/** Calls back with a list of at most one person. */
export async function validateBeneficiaries(
  persons: ContractBeneficiaryEntry[],
  callback: ServiceCallback,
): Promise<void> {
  // Without a stored person, `isSelf` compares with the text "undefined", which no real document
  // number matches. Children can still be found.
  const self = (await signedInPerson())?.datosBasicosGenericos;
  const isChild = ({ tipoUsuario, parentesco }: ContractBeneficiaryEntry) =>
    tipoUsuario === 'BENEFICIARIO' && parentesco === 'HI';
  const isSelf = ({ codigoTipoUsuario, tipoUsuario, numidentificacionbeneficiario }: ContractBeneficiaryEntry) =>
    (codigoTipoUsuario === '1' || tipoUsuario === 'TITULAR') &&
    String(numidentificacionbeneficiario) === String(self?.numIdentificacion);
  // The last match wins: for a holder, a child and an expired child, in that order, the child in
  // the middle is chosen.
  const found = persons.findLast((person) => isInForce(person) && (isChild(person) || isSelf(person)));
  if (found) {
    const { tipoidentificacionbeneficiario: tipoidentificacion, numidentificacionbeneficiario: numidentificacion } =
      found;
    return callback([{ tipoidentificacion, numidentificacion }], false);
  }
  // Stored before the callback, so that the callback already finds the empty list. Finding nobody
  // is not reported as an error.
  await setObjectFromAsyncStorage(constantesLocales.KEY_BENEFICIARIOS_CONTRATO, []);
  callback([], false);
}
