/*
 * Adapts a person to the member that `MemberCard` expects. Upper or lower case in `tipoUsuario`
 * doesn't matter, and without it `isBeneficiario` is false.
 */
import { MemberCard } from '@/app/cards';

import type { OrdersPersonRecord } from './personsInCare';

interface OrdersPersonProps {
  person: OrdersPersonRecord;
  onPress?: () => void;
}

export const OrdersPerson = ({ person, onPress }: OrdersPersonProps) => (
  <MemberCard
    member={{
      ...person,
      numDoc: person.numeroDocumento,
      isBeneficiario: person.tipoUsuario?.toLowerCase() === 'beneficiario',
    }}
    onPress={onPress}
  />
);
