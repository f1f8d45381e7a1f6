import { CardBeneficiario } from '@/app/cards';

import type { OrdersPersonRecord } from './personsInCare';

interface OrdersPersonProps {
  person: OrdersPersonRecord;
  onPress?: () => void;
}

export const OrdersPerson = ({ person, onPress }: OrdersPersonProps) => (
  <CardBeneficiario
    beneficiario={{ ...person, numDoc: person.numeroDocumento }}
    isBeneficiario={person.tipoUsuario?.toLowerCase() === 'beneficiario'}
    formatearNombre
    onPress={onPress}
  />
);
