/*
 * Finds the signed-in member's premium contracts whose plan has tax certificates, and holds the
 * rules for offering the tax entry and for dropping contracts before the cut-off year. The start
 * screen calls the three functions in turn, each on the result of the first.
 */
import { PREMIUM } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import { consultarContratosMP } from '@/services/contracts';
import { signedInMember } from '@/services/signedInMember';
import type { HeldContract } from '@/services/types';

import { lastYearOf, yearOf } from '../years';

/**
 * Kept as strings because the filter converts `codigoPlan` with String(); numbers here would not
 * match.
 */
const PLANS_WITH_CERTIFICATES = ['8', '5'];

export async function premiumContracts(): Promise<HeldContract[]> {
  const { documentType, documentNumber } = await signedInMember();
  const holder = {
    tipoidentificacioncontratantetitfamilia: documentType,
    numidentificacioncontratantetitfamilia: documentNumber,
  };
  const { contratos } = await dataOrThrow((callback) => consultarContratosMP('A', holder, callback));
  const contracts: HeldContract[] = contratos ?? [];
  // `titularFamilia` is required because later code reads its fields unchecked. A missing
  // `caratula` gives NaN, which equals no product, so the plan is not read from it.
  return contracts.filter(
    ({ caratula, titularFamilia }) =>
      titularFamilia &&
      Number(caratula?.producto) === PREMIUM &&
      PLANS_WITH_CERTIFICATES.includes(String(caratula.codigoPlan)),
  );
}

/** A single contract has no certificate in its first year. For several contracts, the next screen checks the years. */
export const hasTaxCertificate = (contracts: HeldContract[]): boolean =>
  contracts.length > 1 ||
  contracts.some(({ titularFamilia }) => yearOf(titularFamilia.fechaInicioVigencia) < new Date().getFullYear());

/** The app has no certificates for years before `firstYear`. */
export const sinceCutOff = (contracts: HeldContract[], firstYear: number): HeldContract[] =>
  contracts.filter(
    ({ caratula }) =>
      yearOf(caratula.fechaInicioVigencia) >= firstYear || lastYearOf(caratula.fechaFinVigencia) >= firstYear,
  );
