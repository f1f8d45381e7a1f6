/*
 * Gathers the navigation parameters for the arrears screen from the selected contract, the stored
 * photo and the signed-in person. The person is needed first, because their own entry in the
 * contract supplies the name, document and relationship.
 */
import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';
import { ownEntry } from '@/services/membership';
import { signedInPerson } from '@/services/signedInPerson';
import { conversionNombre } from '@/services/texts';
import type { ContractRecord } from '@/services/types';

/** With what "ConsultaPeriodosMora" shows the member's arrears. Nothing when the contract does not list the member. */
export async function arrearsParams(contrato: ContractRecord) {
  // The two reads don't depend on each other, so they run together, and a rejection of either one
  // rejects the whole call.
  const [person, urlPhoto] = await Promise.all([
    signedInPerson(),
    getValueFromAsyncStorage(constantesLocales.KEY_FOTO_USER),
  ]);
  const entry = ownEntry(contrato, person);
  if (!entry) return undefined;
  const beneficiario = {
    urlPhoto,
    nombre: conversionNombre(entry.nombreBeneficiario),
    tipoDocumento: entry.tipoidentificacionbeneficiario,
    numDoc: entry.numidentificacionbeneficiario,
    parentesco: entry.parentesco,
    contrato,
    tipoUsuario: entry.tipoUsuario,
  };
  // The contract travels twice: whole inside `beneficiario`, and as a bare number beside it.
  return { beneficiario, numeroContrato: contrato.numContrato, backView: 'InicioAutorizaciones' };
}
