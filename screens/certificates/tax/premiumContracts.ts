import { PREMIUM } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import { consultarContratosMP } from '@/services/contracts';
import { signedInMember } from '@/services/signedInMember';
import type { HeldContract } from '@/services/types';

import { lastYearOf, yearOf } from '../years';

/** Those of which tax certificates can be had. */
const PLANS = ['8', '5'];

export async function premiumContracts(): Promise<HeldContract[]> {
  const { documentType, documentNumber } = await signedInMember();
  const holder = {
    tipoidentificacioncontratantetitfamilia: documentType,
    numidentificacioncontratantetitfamilia: documentNumber,
  };
  const { contratos } = await dataOrThrow((callback) => consultarContratosMP('A', holder, callback));
  const contracts: HeldContract[] = contratos ?? [];
  return contracts.filter(
    ({ caratula, titularFamilia }) =>
      titularFamilia && Number(caratula?.producto) === PREMIUM && PLANS.includes(String(caratula.codigoPlan)),
  );
}

/** Of a lone contract there is nothing to certify in its first year. */
export const hasTaxCertificate = (contracts: HeldContract[]): boolean =>
  contracts.length > 1 ||
  contracts.some(({ titularFamilia }) => yearOf(titularFamilia.fechaInicioVigencia) < new Date().getFullYear());

/** Leaves out contracts that ended before certificates can be had here. */
export const sinceCutOff = (contracts: HeldContract[], firstYear: number): HeldContract[] =>
  contracts.filter(
    ({ caratula }) =>
      yearOf(caratula.fechaInicioVigencia) >= firstYear || lastYearOf(caratula.fechaFinVigencia) >= firstYear,
  );
