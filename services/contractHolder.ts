/*
 * Asks for the contracts in which the user is a beneficiary, picks the one with the given number
 * and returns the document of its holder. A failed query ends in undefined, just like a contract
 * that isn't found.
 */
import { dataOrThrow } from './answer';
import { consultarContratosMP } from './contracts';
import { documentTypeLetters } from './labels';
import type { HolderDocument } from './memberCards';
import type { ContractRecord, PrepaidContract } from './types';

/** Finds the holder of a premium contract through one of its users. */
export async function lookUpHolder(
  { numContrato }: ContractRecord,
  user: HolderDocument,
): Promise<HolderDocument | undefined> {
  const query = {
    tipoidentificacionbeneficiario: documentTypeLetters(user.type),
    numidentificacionbeneficiario: user.doc,
  };
  const body = await dataOrThrow((callback) => consultarContratosMP('B', query, callback)).catch(() => undefined);
  const contracts: PrepaidContract[] = body?.contrato ?? [];
  // Compared as strings, so 500 matches '500'.
  const found = contracts.find(
    ({ informacionBasicaContrato }) => String(informacionBasicaContrato?.numContrato) === String(numContrato),
  )?.informacionBasicaContrato;
  const { numIdentificacionTitularFamilia: doc, tipoIdentificacionTitularFamilia: type } = found ?? {};
  // Half a document is useless for a query, so both parts are required.
  return doc && type ? { doc, type } : undefined;
}
