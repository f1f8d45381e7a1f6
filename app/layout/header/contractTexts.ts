import { EPS, PREMIUM } from '@/core/constants';
import { capitalizeLetters } from '@/core/requests';
import { listOf } from '@/services/answer';
import { isPayerOnly, isPremiumInForce, ownEntry } from '@/services/membership';
import type { ContractRecord, Persona } from '@/services/types';

/** With this `codCausal`, `desCausal` says how the EPS contract is financed, such as "SUBSIDIADO" (by the state). */
const REGIME = '28';

export function contractName(contract: ContractRecord, onSideBar: boolean): string {
  const states = listOf(contract.informacionestadoprestacionservicios);
  const regime = states.findLast(({ codCausal }) => String(codCausal) === REGIME);
  // The header shows everything before the first space in capitals: "EPS" in the drawer, and nothing elsewhere.
  if (regime) return `${onSideBar ? 'EPS' : ''} Régimen ${capitalizeLetters(regime.desCausal)}`;
  const plan = contract.namePlan?.toLowerCase().replace('regimen', 'régimen');
  return capitalizeLetters(plan).replace(/eps/i, 'EPS');
}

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
