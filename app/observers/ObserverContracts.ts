import { constantesLocales } from '@/core/constants';
import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { startingContracts } from '@/services/membership';
import { selectedContract } from '@/services/selectedContract';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

import { Observable } from './Observable';

const { KEY_CONTRATO_SELECCIONADO, KEY_CONTRATOS_LOGIN } = constantesLocales;

/** Stored contract numbers can be read back as numbers or strings. */
export const isSameContract = (one: ContractRecord, other: ContractRecord) =>
  String(one.numContrato) === String(other.numContrato) && String(one.idProduct) === String(other.idProduct);

class ObservableContracts extends Observable<[contract: ContractRecord]> {
  contracts: ContractRecord[] = [];
  selectedContract?: ContractRecord;

  /** Loads the contracts that the sign-in has stored, without notifying observers. */
  async getStateContracts(): Promise<void> {
    const stored = await selectedContract();
    const contracts: ContractRecord[] | null = await getObjectFromAsyncStorage(KEY_CONTRATOS_LOGIN);
    if (!Array.isArray(contracts)) return;
    const eligible = startingContracts(contracts, await signedInPerson());
    // The stored selection may be another member's or out of date, so the contract is taken from the list.
    this.selectedContract = eligible.find((contract) => stored && isSameContract(contract, stored)) ?? eligible[0];
    this.contracts = contracts;
    await setObjectFromAsyncStorage(KEY_CONTRATO_SELECCIONADO, this.selectedContract);
  }

  async notify(contract: ContractRecord): Promise<void> {
    await setObjectFromAsyncStorage(KEY_CONTRATO_SELECCIONADO, contract);
    this.selectedContract = contract;
    this.announce(contract);
  }
}

export const ObserverContracts = new ObservableContracts();
