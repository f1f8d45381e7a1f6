/*
 * Keeps the member's choice of city, service and specialty, and loads the lists to choose from.
 * Loading the cities also checks permission, sign-in and network, and then selects a starting
 * city. Choosing a city reloads the services and clears the specialties, and choosing a service
 * reloads the specialties. The new choice is handed to each reload directly, because the state set
 * in the same call can't be read until the next render.
 */
import { useState } from 'react';

import { PermisoDenegado } from '@/app/message';
import type { Navigation } from '@/app/routes';
import { useLoad, type useMessage } from '@/app/screen';
import { dataOrThrow, listOf } from '@/services/answer';
import {
  consultarCiudades,
  consultarEspecialidades,
  consultarServicios,
  type DirectoryOption,
  type DirectoryQueryParams,
} from '@/services/directory';
import { selectedContract } from '@/services/selectedContract';
import { signedInMember } from '@/services/signedInMember';
import { signedInPerson } from '@/services/signedInPerson';
import type { ContractRecord } from '@/services/types';
import { verificarPermisoVista } from '@/services/viewPermissions';

import { orderSpecialties } from './order';
import { findCity, lookForCities } from './startingCity';

export interface Choice {
  contract?: ContractRecord;
  city?: DirectoryOption;
  service?: DirectoryOption;
  specialty?: DirectoryOption;
}

/**
 * `contract` must be set, or this throws. The other choices can still be missing, since each list
 * is requested with what has been chosen so far.
 */
export const queryOf = ({ contract, city, service, specialty }: Choice): DirectoryQueryParams => ({
  filtroCMW: true,
  codEmpresa: contract!.idProduct,
  codPlan: contract!.idPlan,
  codCiudad: city?.cod,
  codServicio: service?.cod,
  codEspecialidad: specialty?.cod,
});

async function optionsOf(query: typeof consultarCiudades, choice: Choice): Promise<DirectoryOption[]> {
  const answer = await dataOrThrow((callback) => query(queryOf(choice), callback));
  // An option without a code is dropped, because the code is what later queries send.
  return listOf<DirectoryOption>(answer).filter(({ cod }) => cod);
}

export function useDirectoryLists(
  navigation: Navigation,
  { showMessage, showMessageAndLeave, requireNetwork }: ReturnType<typeof useMessage>,
) {
  const [choice, setChoice] = useState<Choice>({});
  const back = () => navigation.replace('RedAtencion');
  const fail = () => showMessageAndLeave('error_interno', back);

  const specialties = useLoad<DirectoryOption[], Choice>(async (next, isCurrent) => {
    // Choosing a city passes no service, so this line is what empties the list then, without a
    // request.
    if (!next?.service) return [];
    const found = await optionsOf(consultarEspecialidades, next);
    // This catches only a failure to order the specialties, which shows a message and leaves the
    // list empty. A failed request for the specialties themselves is not caught here.
    return orderSpecialties(found, next.service, next.contract!).catch(() => {
      if (isCurrent()) showMessage('error_interno');
      return [];
    });
  }, fail);

  const services = useLoad<DirectoryOption[], Choice>(
    async (next) => (next?.city ? optionsOf(consultarServicios, next) : []),
    fail,
  );

  function chooseService(next: Choice) {
    setChoice(next);
    void specialties.reload(next);
  }

  // `next` holds no service here, so `chooseService` drops the old service and specialty along
  // with the old city.
  function chooseCity(next: Choice) {
    chooseService(next);
    void services.reload(next);
  }

  const cities = useLoad<DirectoryOption[]>(async (_query, isCurrent) => {
    if (!(await verificarPermisoVista('directorioMedico'))) {
      showMessageAndLeave('permiso_denegado_directorio', back, { children: <PermisoDenegado /> });
      return undefined;
    }
    const [contract, person, member] = await Promise.all([selectedContract(), signedInPerson(), signedInMember()]);
    if (!contract || !person || !member.documentType || !member.documentNumber) {
      navigation.replace('Login');
      return undefined;
    }
    if (!(await requireNetwork(back))) return undefined;
    // Android pauses the app while it asks for location access, so the first request waits for the member's answer.
    const { names } = await lookForCities(contract);
    // The search for the city's name is already running, so the cities load alongside it instead
    // of after it.
    const [found, wanted] = await Promise.all([optionsOf(consultarCiudades, { contract }), names]);
    // With an empty list, `findCity` would still return Bogotá, a city that the member could not
    // find in the list.
    if (isCurrent()) chooseCity({ contract, city: found.length > 0 ? findCity(found, wanted) : undefined });
    return found;
  }, fail);

  const { contract, city } = choice;
  // Undefined replaces the old options during a reload, so the services of the previous city are
  // not offered for the new one.
  const shown = ({ data, isLoading }: typeof services) => (isLoading ? undefined : data);
  return {
    choice,
    cities: cities.data,
    services: shown(services),
    specialties: shown(specialties),
    isLoading: cities.isLoading,
    // Offline, another city or service can't be selected, because the lists that depend on it could not load.
    chooseCity: async (next: DirectoryOption) => (await requireNetwork()) && chooseCity({ contract, city: next }),
    // `specialty` is left out, because the one chosen before belongs to the list of the previous
    // service.
    chooseService: async (next: DirectoryOption) =>
      (await requireNetwork()) && chooseService({ contract, city, service: next }),
    // No list depends on the specialty, so this needs neither the network nor a reload.
    chooseSpecialty: (specialty: DirectoryOption) => setChoice({ ...choice, specialty }),
    // This works offline, because the specialties load without a request when there is no service.
    forgetService: () => chooseService({ contract, city }),
  };
}
