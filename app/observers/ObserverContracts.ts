import { constantesLocales } from '@/core/constants';
import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { startingContracts } from '@/services/membership';
import { selectedContract } from '@/services/selectedContract';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

import { Observable } from './Observable';

const { KEY_CONTRATO_SELECCIONADO, KEY_CONTRATOS_LOGIN } = constantesLocales;

/** A stored number can come back as a number or as a text. */
export const isSameContract = (one: ContractRecord, other: ContractRecord) =>
  String(one.numContrato) === String(other.numContrato) && String(one.idProduct) === String(other.idProduct);

/** The contracts of the signed-in member and the one that the screens are about. */
class ObservableContracts extends Observable<[contract: ContractRecord]> {
  contracts: ContractRecord[] = [];
  selectedContract?: ContractRecord;

  /** Takes over what a sign-in has stored, and tells nobody. */
  async getStateContracts(): Promise<void> {
    const stored = await selectedContract();
    const contracts: ContractRecord[] | null = await getObjectFromAsyncStorage(KEY_CONTRATOS_LOGIN);
    if (!Array.isArray(contracts)) return;
    const eligible = startingContracts(contracts, await signedInPerson());
    // Another member may have left a selection behind, and a copy of this member's own may be out of date.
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
