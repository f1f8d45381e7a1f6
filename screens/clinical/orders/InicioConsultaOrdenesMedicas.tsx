/*
 * Decides whose medical orders the member may see, and lets them choose if there are several
 * people. With one person, the screen stores that person and moves on to "AtencionBeneficiario" by
 * itself. With nobody, it shows a message and returns to "Home".
 */
import { InnerScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useOnMount, useParameters } from '@/app/screen';
import { ReportEvent } from '@/core/analytics';
import { PREMIUM } from '@/core/constants';
import { Text } from '@/design-system';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';

import { choosePerson } from './choice';
import { OrdersPerson } from './OrdersPerson';
import { keyOf, type OrdersPersonRecord, ownRecord, personsInCare } from './personsInCare';

/** The premium plan in which everybody only sees their own orders. */
const OWN_ORDERS_PLAN = 8;

/** Members who are not listed in the contract have no `tipoUsuario`, so they only see their own orders. */
const seesOthers = ({ idProduct, idPlan }: ContractRecord, { tipoUsuario }: OrdersPersonRecord) =>
  tipoUsuario === 'TITULAR' && !(Number(idProduct) === PREMIUM && Number(idPlan) === OWN_ORDERS_PLAN);

export function InicioConsultaOrdenesMedicas({ navigation }: ScreenProps<'InicioConsultaOrdenesMedicas'>) {
  const parameter = useParameters();
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const home = () => navigation.replace('Home');
  const fail = () => showMessageAndLeave('error_interno', home);

  // The person must be stored before navigating, because the next screen reads it while loading.
  // `replace` takes this screen out of the history, so the next one decides where going back
  // leads.
  async function open(person: OrdersPersonRecord, regresaHome: boolean) {
    await choosePerson(person, regresaHome);
    navigation.replace('AtencionBeneficiario');
  }

  useOnMount(() => ReportEvent.reportarFirebase(54));

  const { data: persons = [], isLoading } = useLoad(async (_query, isCurrent) => {
    const contract = ObserverContracts.selectedContract;
    const member = await signedInPerson();
    // Throwing here leads to `fail`, as does any other error in this load.
    if (!contract || !member) throw new Error('Nobody is signed in.');
    const self = await ownRecord(contract, member);
    const mayChoose = seesOthers(contract, self);
    // Members who see just their own orders need no list of people, so they get past this screen
    // without the network check.
    if (mayChoose && !(await requireNetwork())) return undefined;

    const found = mayChoose ? await personsInCare(contract, self) : [self];
    // Returning here also keeps an outdated load from navigating or showing a message.
    if (found.length > 1 || !isCurrent()) return found;
    // `true` records that there was no choice, so that going back skips this screen.
    if (found[0]) await open(found[0], true);
    else showMessageAndLeave('constrato_no_autorizado', home);
    return undefined;
  }, fail);

  return (
    <InnerScreen
      title={parameter('ORDENES_MEDICAS_TITLE')}
      onBack={home}
      isLoading={isLoading || isBusy}
      message={message}
    >
      {persons.length > 0 && <Text>{parameter('TXT_LISTA_USUARIOS')}</Text>}
      {persons.map((person) => (
        <OrdersPerson key={keyOf(person)} person={person} onPress={() => run(() => open(person, false).catch(fail))} />
      ))}
    </InnerScreen>
  );
}
