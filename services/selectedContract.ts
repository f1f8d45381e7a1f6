import { constantesLocales } from '@/core/constants';
import type { ServiceCallback } from '@/core/requests';
import { getObjectFromAsyncStorage, getValueFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';

import { isTrue } from './answer';
import { isValidFecha } from './dates';
import { signedInPerson } from './signedInPerson';
import type { ContractBeneficiaryEntry, ContractRecord } from './types';

/** The contract that the screens are about. */
export async function selectedContract(): Promise<ContractRecord | undefined> {
  const contract = await getObjectFromAsyncStorage(constantesLocales.KEY_CONTRATO_SELECCIONADO);
  return contract?.idProduct && contract.numContrato ? contract : undefined;
}

/** A contract or a person of it counts as in force unless it began in the past and has ended. */
const isInForce = ({ fechaInicioVigencia, fechaFinVigencia }: ContractRecord | ContractBeneficiaryEntry) =>
  !(Date.parse(fechaInicioVigencia!) < Date.now()) || isValidFecha(fechaFinVigencia);

/** Whether the selected contract opens a module; "mora" when it is closed for arrears. */
export async function moduleAccess(module: string): Promise<boolean | 'mora'> {
  const contract = await selectedContract();
  if (!contract) throw new Error('No contract is selected');
  return module === 'AUTORIZACIONES' && isTrue(contract.suspendedForNonPayment) ? 'mora' : isInForce(contract);
}

/** A field of the contract whose number is stored, or without a name the whole contract. */
export async function valorCampoContrato(field: keyof ContractRecord | ''): Promise<unknown> {
  const { KEY_CONTRATOS_LOGIN, KEY_NUM_CONTRATO } = constantesLocales;
  const number = await getValueFromAsyncStorage(KEY_NUM_CONTRATO);
  const contracts: ContractRecord[] = await getObjectFromAsyncStorage(KEY_CONTRATOS_LOGIN);
  const contract = contracts.find(({ numContrato }) => String(numContrato) === String(number));
  return field ? contract?.[field] : contract;
}

/** The last person of a contract who is in force and either a child or the member. Having none is stored too. */
export async function validateBeneficiaries(
  persons: ContractBeneficiaryEntry[],
  callback: ServiceCallback,
): Promise<void> {
  const self = (await signedInPerson())?.datosBasicosGenericos;
  const isChild = ({ tipoUsuario, parentesco }: ContractBeneficiaryEntry) =>
    tipoUsuario === 'BENEFICIARIO' && parentesco === 'HI';
  const isSelf = ({ codigoTipoUsuario, tipoUsuario, numidentificacionbeneficiario }: ContractBeneficiaryEntry) =>
    (codigoTipoUsuario === '1' || tipoUsuario === 'TITULAR') &&
    String(numidentificacionbeneficiario) === String(self?.numIdentificacion);
  const found = persons.findLast((person) => isInForce(person) && (isChild(person) || isSelf(person)));
  if (found) {
    const { tipoidentificacionbeneficiario: tipoidentificacion, numidentificacionbeneficiario: numidentificacion } =
      found;
    return callback([{ tipoidentificacion, numidentificacion }], false);
  }
  await setObjectFromAsyncStorage(constantesLocales.KEY_BENEFICIARIOS_CONTRATO, []);
  callback([], false);
}
