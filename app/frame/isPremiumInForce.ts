import { LIQUIDADO, PREMIUM } from '@/core/constants';
import type { ContractRecord } from '@/services/types';

/** Whether a contract is a premium one that is paid for and has not ended. */
export const isPremiumInForce = (contract: ContractRecord): boolean =>
  Number(contract.idProduct) === PREMIUM &&
  contract.nameStateContract === LIQUIDADO &&
  !contract.suspendedForNonPayment &&
  Date.parse(contract.fechaFinVigencia ?? '') >= Date.now();
