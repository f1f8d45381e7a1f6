/*
 * Entry screen for medical results, which decides who may see them under the selected contract.
 * Loading goes from the network check through `findPersons` to a list of persons, and that list
 * controls both the visibility of the menu entry and the screen it opens. An empty list means no
 * access, while a thrown error leads to the internal error message; both send the member to Home.
 */
import { SectionHomeScreen } from '@/app/layout';
import { accessDeniedContent } from '@/app/message';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useLoad, useMessage, useSubscription } from '@/app/screen';
import { svgFromPath } from '@/app/ui';
import { fetchFamily, type NamedMember } from '@/services/familyGroup';
import { signedInMember } from '@/services/signedInMember';

import { resultsPersons, showsResults } from './resultsPersons';

const microscope = svgFromPath(
  'M6 18h8M3 22h18M14 22a7 7 0 1 0 0-14h-1M9 14h2M9 12a2 2 0 0 1-2-2V6h6v4a2 2 0 0 1-2 2ZM12 6V3a1 1 0 0 0-1-1H9a1 1 0 0 0-1 1v3',
  '#fff',
);

/**
 * Keeps two outcomes apart: it throws when data that it needs is absent, and returns an empty list
 * when the contract gives no right to results. The contract is checked before the family is
 * requested, so a refused contract costs no family request.
 */
async function findPersons(): Promise<NamedMember[]> {
  const contract = ObserverContracts.selectedContract;
  const member = await signedInMember();
  if (!contract || !member.documentNumber) throw new Error('Nobody is signed in.');
  if (!showsResults(contract)) return [];
  const family = await fetchFamily(contract);
  if (!family) throw new Error('The contract has no family group.');
  return resultsPersons(family, contract, member);
}

export function InicioResultadosMedicos({ navigation }: ScreenProps<'InicioResultadosMedicos'>) {
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const home = () => navigation.replace('Home');

  const refuse = () => showMessageAndLeave('sin_autorización_de_acceso', home, accessDeniedContent());

  const {
    data: persons = [],
    isLoading,
    reload,
  } = useLoad(
    async (_query, isCurrent) => {
      // Without a network the result is `undefined`, not an empty list, so the member isn't told
      // that access is denied.
      if (!(await requireNetwork(home))) return undefined;
      const found = await findPersons();
      // The contract may change while the family is loading. Without `isCurrent`, a late empty
      // answer for the previous contract would send the member away from the new one.
      if (found.length === 0 && isCurrent()) refuse();
      return found;
    },
    () => showMessageAndLeave('error_interno', home),
  );
  // `findPersons` reads the selected contract itself, so a change of contract just needs a reload.
  useSubscription(
    (listener) => ObserverContracts.subscribe(listener, 'InicioResultadosMedicos-usha8wye82qwsa'),
    () => reload(),
  );

  // One person goes straight to the lab results, and two or more go to the list to choose from.
  // `replace` takes this screen off the stack, which is why later screens name it as their
  // fallback for going back.
  const open = async () => {
    if (!(await requireNetwork())) return;
    const [beneficiario, ...others] = persons;
    if (others.length > 0) {
      navigation.replace('ListaBeneficiariosResultadosMedicos', {
        listaBeneficiarios: persons,
        opcion: 'Laboratorios',
      });
    } else if (beneficiario) navigation.replace('Laboratorios', { beneficiario });
  };

  return (
    <SectionHomeScreen
      navigation={navigation}
      name="InicioResultadosMedicos"
      title="Resultados Médicos"
      entries={[{ label: 'Laboratorios', icon: microscope, action: open, visible: persons.length > 0 }]}
      {...{ isLoading, message }}
    />
  );
}
