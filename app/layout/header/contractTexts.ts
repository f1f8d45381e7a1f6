import { EPS, PREMIUM } from '@/core/constants';
import { capitalizeLetters } from '@/core/requests';
import { listOf } from '@/services/answer';
import { isPayerOnly, isPremiumInForce, ownEntry } from '@/services/membership';
import type { ContractRecord, Persona } from '@/services/types';

/** The `codCausal` of the service state that names the regime. */
const REGIME = '28';

/**
 * Returns the contract's regime if the insurer names one, and its plan otherwise. Callers capitalize the whole first
 * word. Outside of the drawer, a regime starts with a blank, so that this word is empty.
 */
export function contractName(contract: ContractRecord, onSideBar: boolean): string {
  const states = listOf(contract.informacionestadoprestacionservicios);
  const regime = states.findLast(({ codCausal }) => String(codCausal) === REGIME);
  if (regime) return `${onSideBar ? 'EPS' : ''} Régimen ${capitalizeLetters(regime.desCausal)}`;
  const plan = contract.namePlan?.toLowerCase().replace('regimen', 'régimen');
  return capitalizeLetters(plan).replace(/eps/i, 'EPS');
}

/** Says whether the contract covers the member, with the contract number if it is premium. Undefined if unknown. */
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
