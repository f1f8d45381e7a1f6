/*
 * Takes a member from the list of their contracts to the screen with the cards. The contracts come
 * from the shared `ObserverContracts` and are narrowed to those with cards. A single one is opened
 * on mount, several are listed to choose from, and none leads to a message and then home.
 */
import { InnerScreen } from '@/app/layout';
import { accessDeniedContent } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useMessage, useOnMount, useParameters } from '@/app/screen';
import { Text } from '@/design-system';
import { personKey } from '@/services/labels';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

import { cardMembers, getStateEnableContrato, getTitular } from './contract';
import { ContractCard } from './ContractCard';

export function InicioMiCarne({ navigation }: ScreenProps<'InicioMiCarne'>) {
  const parameter = useParameters();
  const { message, showMessageAndLeave } = useMessage();
  const { isBusy, run } = useBusy();
  const contracts = ObserverContracts.contracts.filter(getStateEnableContrato);
  const goHome = () => navigation.replace('Home');

  const refuse = () => showMessageAndLeave('sin_autorización_de_acceso', goHome, accessDeniedContent());

  // The opening on mount uses 'replace', because going back to this screen would only open the
  // same contract again. A tap uses 'push', which keeps the list behind the next screen.
  async function open(contrato: ContractRecord, move: 'push' | 'replace') {
    const person = (await signedInPerson())?.datosBasicosGenericos;
    if (!person) return navigation.replace('Login');

    const own = personKey(person.tipoIdentificacion, person.numIdentificacion);
    const holder = await getTitular(contrato);
    const isHolder = holder !== undefined && personKey(holder.type, holder.doc) === own;
    const members = cardMembers(contrato);
    const self = members.get(own);
    // A holder gets all the members, anyone else only themselves. With members 123 and 124, holder
    // 123 goes on to a choice of two, while beneficiary 123 goes straight to one card. An empty
    // list means refusal.
    const persons = isHolder ? [...members.values()] : self ? [self] : [];
    if (persons.length > 1) navigation[move]('AsociadosMiCarne', { contrato });
    else if (persons.length > 0) navigation[move]('MiCarne', { contrato, contratosSeleccionados: persons });
    else refuse();
  }

  useOnMount(() => {
    const [first, ...others] = contracts;
    if (!first) refuse();
    else if (others.length === 0) void open(first, 'replace');
  });

  // The opening on mount does not go through `run`, so `isBusy` does not cover it. The indicator
  // has to give way once the refusal message is visible.
  const isOpeningOnlyContract = contracts.length === 1 && !message.modalVisible;
  return (
    <InnerScreen title="Mi carné" onBack={goHome} message={message} isLoading={isOpeningOnlyContract || isBusy}>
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
