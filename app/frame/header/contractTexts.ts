import { EPS, PREMIUM } from '@/core/constants';
import { capitalizeLetters } from '@/core/requests';
import type { ContractRecord, Persona } from '@/services/types';

import { isPremiumInForce } from '../isPremiumInForce';

/** The reason of a service state that names the regime. */
const REGIME = '28';

/**
 * What a contract is called: by its regime where the insurer names one, else by its plan.
 * The first word, which is written in capitals, is empty for a regime outside of the drawer.
 */
export function contractName(contract: ContractRecord, onSideBar: boolean): string {
  const regime = contract.informacionestadoprestacionservicios?.findLast(
    ({ codCausal }) => String(codCausal) === REGIME,
  );
  if (regime) return `${onSideBar ? 'EPS' : ''} Régimen ${capitalizeLetters(regime.desCausal)}`;
  const plan = contract.namePlan?.toLowerCase().replace('regimen', 'régimen');
  return capitalizeLetters(plan).replace(/eps/i, 'EPS');
}

/** Whether the contract serves the member, with the number of a premium one. Nothing where that can't be said. */
export function contractState(contract: ContractRecord, persona?: Persona | null): string | undefined {
  switch (Number(contract.idProduct)) {
    case EPS: {
      const state = contract.informacionestadoprestacionservicios?.[0]?.estadoHabilitado;
      return state && `Estado: ${capitalizeLetters(state)}`;
    }
    case PREMIUM: {
      const isEnabled = isPremiumInForce(contract) && String(contract.idRol) !== '1' && !hasLeft(contract, persona);
      return `Contrato No. ${contract.numContrato} - ${isEnabled ? 'Habilitado' : 'No Habilitado'}`;
    }
  }
}

function hasLeft({ informacionBeneficiarios }: ContractRecord, persona?: Persona | null): boolean {
  const { tipoIdentificacion, numIdentificacion } = persona?.datosBasicosGenericos ?? {};
  const own = informacionBeneficiarios?.find(
    (entry) =>
      String(entry.numidentificacionbeneficiario) === String(numIdentificacion) &&
      entry.tipoidentificacionbeneficiario === tipoIdentificacion,
  );
  return own?.estadoBeneficiarioContrato === 'RETIRADO';
}
