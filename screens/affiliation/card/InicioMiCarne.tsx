import { InnerScreen } from '@/app/frame';
import { accessRefusal } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useMessage, useOnOpen, useParameters } from '@/app/screen';
import { Text } from '@/design-system';
import { documentTypeLetters } from '@/services/labels';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

import { activeMembers, getStateEnableContrato, getTitular } from './contract';
import { ContractCard } from './ContractCard';

/** Leads to the cards of a contract. Its holder sees those of all members, everybody else their own. */
export function InicioMiCarne({ navigation }: ScreenProps<'InicioMiCarne'>) {
  const parameter = useParameters();
  const { message, leaveAfter } = useMessage();
  const { isBusy, run } = useBusy();
  const contracts = ObserverContracts.contracts.filter(getStateEnableContrato);
  const goHome = () => navigation.replace('Home');

  async function open(contrato: ContractRecord, move: 'push' | 'replace') {
    const self = (await signedInPerson())?.datosBasicosGenericos;
    if (!self) return navigation.replace('Login');

    const holder = await getTitular(contrato);
    const isHolder =
      holder !== undefined &&
      documentTypeLetters(holder.type) === self.tipoIdentificacion &&
      String(holder.doc) === String(self.numIdentificacion);
    if (isHolder && activeMembers(contrato).length > 1) return navigation[move]('AsociadosMiCarne', { contrato });

    const persons = contrato.informacionBeneficiarios ?? [];
    const own = persons.filter(
      (entry) => String(entry.numidentificacionbeneficiario) === String(self.numIdentificacion),
    );
    navigation[move]('MiCarne', { contrato, contratosSeleccionados: isHolder ? persons : own });
  }

  useOnOpen(() => {
    const [first, ...others] = contracts;
    if (!first) leaveAfter('sin_autorización_de_acceso', goHome, accessRefusal());
    else if (others.length === 0) void open(first, 'replace');
  });

  return (
    <InnerScreen title="Mi carné" onBack={goHome} message={message} isLoading={contracts.length === 1 || isBusy}>
      {contracts.length > 1 && (
        <>
          <Text>{parameter('MSG_TITLE_INICIO_MI_CARNE')}</Text>
          {contracts.map((contract) => (
            <ContractCard
              key={contract.numContrato}
              contract={contract}
              onPress={() => run(() => open(contract, 'push'))}
            />
          ))}
        </>
      )}
    </InnerScreen>
  );
}
