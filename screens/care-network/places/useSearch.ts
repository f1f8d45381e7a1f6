/*
 * Holds the state and actions of a search form in which a department leads to its cities, and a
 * department with a city leads to service types. A choice higher up clears those below it and
 * reloads their lists. The search checks the required fields, then the network, and opens the list
 * of places only if something was found. Lists and actions from the configuration let several
 * place types share this flow.
 */
import { useRef, useState } from 'react';

import type { Navigation } from '@/app/routes';
import { useBusy, useLoad, useMessage } from '@/app/screen';
import { type FormField, moveFocusTo } from '@/app/ui';
import {
  type CareNetworkQuery,
  type CityRecord,
  type DepartmentRecord,
  listaCiudades,
  listaDepartamentos,
  type ServiceTypeItem,
} from '@/services/careNetwork';

import type { PlaceTypeConfig } from './PlaceTypeConfig';

/**
 * What has been picked so far. A new department or city replaces the whole object, so a service
 * type chosen for an earlier place cannot linger.
 */
interface Choice {
  department?: DepartmentRecord;
  city?: CityRecord;
  serviceType?: ServiceTypeItem;
}

/**
 * Gives undefined until both department and city are chosen; the service type may stay undefined.
 */
const queryOf = ({ department, city, serviceType }: Choice): CareNetworkQuery | undefined =>
  department && city && { departamento: department.idDpto, ciudad: city.idCiudad, tipoServicio: serviceType?.code };

/** Fields show a loading state while their list is undefined. */
const itemsOf = <Item>({ data, isLoading }: { data?: Item[]; isLoading: boolean }) => (isLoading ? undefined : data);

export function useSearch(
  { routes, listaTipoServicio, buscar, isClosedAfterFailedSearch }: PlaceTypeConfig,
  navigation: Navigation,
) {
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  const [choice, setChoice] = useState<Choice>({});
  const [missing, setMissing] = useState<(keyof Choice)[]>([]);
  const fieldRefs = useRef<Partial<Record<keyof Choice, FormField | null>>>({});

  const leave = () => navigation.replace('RedAtencion');
  const fail = () => showMessageAndLeave('error_interno', leave);

  // Returns the list unchanged, so that it can wrap a request. `isCurrent` is asked after the
  // answer has arrived, which keeps an outdated answer from showing a message.
  function warnIfEmpty<Found>(found: Found[], isCurrent = () => true) {
    if (found.length === 0 && isCurrent()) showMessage('no_resultados_centros_medicos');
    return found;
  }

  const departments = useLoad(
    async () => (await requireNetwork(leave)) && warnIfEmpty(await listaDepartamentos()),
    fail,
  );

  // Gives an empty list without a request or a warning while there is no city or no network.
  const serviceTypes = useLoad(async (city: CareNetworkQuery | undefined, isCurrent) => {
    if (!city || !(await requireNetwork())) return [];
    return warnIfEmpty(await listaTipoServicio(city), isCurrent);
  }, fail);

  const choosePlace = (department: DepartmentRecord | undefined, city: CityRecord) => {
    setChoice({ department, city });
    setMissing([]);
    void serviceTypes.reload(queryOf({ department, city }));
  };

  const cities = useLoad(async (department: DepartmentRecord | undefined, isCurrent) => {
    if (!department) return [];
    const found = warnIfEmpty(await listaCiudades(department.idDpto), isCurrent);
    // A single city is chosen at once, which also loads its service types. An outdated answer must
    // not do this, or it would overwrite a newer choice.
    if (found.length === 1 && isCurrent()) choosePlace(department, found[0]!);
    return found;
  }, fail);

  // Marks the fields that are empty and focuses the first in argument order. With only a
  // department chosen, `hasChosen('department', 'city')` marks and focuses the city and returns
  // false.
  function hasChosen(...fields: (keyof Choice)[]) {
    const empty = fields.filter((field) => !choice[field]);
    setMissing(empty);
    if (empty[0]) moveFocusTo(fieldRefs.current[empty[0]]);
    return empty.length === 0;
  }

  return {
    choice,
    // The mark goes away as soon as the field gets a value, without another check.
    isMissing: (field: keyof Choice) => missing.includes(field) && !choice[field],
    fieldRef: (name: keyof Choice) => (field: FormField | null) => {
      fieldRefs.current[name] = field;
    },

    departments: itemsOf(departments),
    chooseDepartment(department: DepartmentRecord) {
      setChoice({ department });
      // Without a query this empties the service types of the previous city.
      void serviceTypes.reload();
      void cities.reload(department);
    },

    cities: itemsOf(cities),
    // Cities that have not loaded count as none, so the warning appears then too.
    hasCities: () => hasChosen('department') && warnIfEmpty(cities.data ?? []).length > 0,
    chooseCity: (city: CityRecord) => choosePlace(choice.department, city),

    serviceTypes: itemsOf(serviceTypes),
    // The list may be empty because the phone was offline, so opening the field loads it again.
    fetchServiceTypes: serviceTypes.data?.length ? undefined : () => serviceTypes.reload(queryOf(choice)),
    hasCity: () => hasChosen('city'),
    chooseServiceType: (serviceType: ServiceTypeItem) => setChoice({ ...choice, serviceType }),

    search: () =>
      run(async () => {
        const query = queryOf(choice);
        if (!hasChosen('department', 'city') || !query || !(await requireNetwork())) return;
        const ciudad = choice.city?.nombreCiudad;
        // Each place gets the name of the city, which the list screen receives with it.
        const listado = warnIfEmpty(await buscar(query)).map((place) => ({ ...place, ciudad }));
        if (listado.length > 0) navigation.replace(routes.list, { listado });
      }).catch(isClosedAfterFailedSearch ? fail : () => showMessage('error_interno')),

    message,
    /** Leaves out the cities and services, because their fields show a loading state of their own. */
    isLoading: departments.isLoading || isBusy,
    leave,
  };
}
