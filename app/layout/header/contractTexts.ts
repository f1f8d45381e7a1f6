import { EPS, PREMIUM } from '@/core/constants';
import { capitalizeLetters } from '@/core/requests';
import { listOf } from '@/services/answer';
import { isPayerOnly, isPremiumInForce, ownEntry } from '@/services/membership';
import type { ContractRecord, Persona } from '@/services/types';

/** The reason of a service state that names the regime. */
const REGIME = '28';

/**
 * What a contract is called: by its regime where the insurer names one, else by its plan.
 * The first word, which is written in capitals, is empty for a regime outside of the drawer.
 */
export function contractName(contract: ContractRecord, onSideBar: boolean): string {
  const states = listOf(contract.informacionestadoprestacionservicios);
  const regime = states.findLast(({ codCausal }) => String(codCausal) === REGIME);
  if (regime) return `${onSideBar ? 'EPS' : ''} Régimen ${capitalizeLetters(regime.desCausal)}`;
  const plan = contract.namePlan?.toLowerCase().replace('regimen', 'régimen');
  return capitalizeLetters(plan).replace(/eps/i, 'EPS');
}

/** Whether the contract serves the member, with the number of a premium one. Nothing where that can't be said. */
export function contractState(contract: ContractRecord, persona?: Persona): string | undefined {
  switch (Number(contract.idProduct)) {
    case EPS: {
      const state = contract.informacionestadoprestacionservicios?.[0]?.estadoHabilitado;
      return state && `Estado: ${capitalizeLetters(state)}`;
    }
    case PREMIUM: {
      const hasLeft = ownEntry(contract, persona)?.estadoBeneficiarioContrato === 'RETIRADO';
      const isEnabled = isPremiumInForce(contract) && !isPayerOnly(contract) && !hasLeft;
      return `Contrato No. ${contract.numContrato} - ${isEnabled ? 'Habilitado' : 'No Habilitado'}`;
    }
  }
}
