import { dataOrThrow } from './answer';
import { configurarTelefonos, consultarDirectorioPersonalizado, type ProviderRecord } from './directory';
import { hasPhoneNumber } from './phoneNumber';

/** An institution (IPS) that the insurer has assigned to a member. */
export interface AssignedIpsRecord {
  /** "MIXTA" offers both doctors and dentists. */
  tipoPrestador: 'MEDICA' | 'ODONTOLOGICA' | 'MIXTA';
  nombreIPS: string;
  tipoIdentificacionPrestador: string;
  numIdentificacionPrestador: string;
  codCiudad: string;
  /** The code of the branch. */
  sucursalIPS: number | string;
  direccion?: string;
  telefono?: string;
  /** Whether the member is treated in a city other than their own. */
  portabilidad?: { marcaportabilidad?: boolean | string };
}

export interface AssignedCentreRecord extends AssignedIpsRecord {
  fotoInstitucion?: string;
  /** 0 when the position is unknown. */
  latitud: number | string;
  longitud: number | string;
}

export interface AssignedCentres {
  medico?: AssignedCentreRecord;
  odontologico?: AssignedCentreRecord;
}

interface Plan {
  producto: string;
  codigoPlan: string;
}

type AddDetails = (centre: AssignedIpsRecord, branches: ProviderRecord[]) => AssignedCentreRecord;

/** One service may send a code as a number, and another one the same code as a string. */
const isSameCode = (one: unknown, other: unknown) => String(one) === String(other) || Number(one) === Number(other);

const isLocated = ({ latitud, longitud }: ProviderRecord) => Boolean(Number(latitud) && Number(longitud));

const positionOf = (branches: ProviderRecord[]) => {
  const { latitud = 0, longitud = 0 } = branches.find(isLocated) ?? {};
  return { latitud, longitud };
};

/** The directory may list a branch more than once, or not at all. Returns an empty list if the request fails. */
async function branchesOf(centre: AssignedIpsRecord, { producto, codigoPlan }: Plan): Promise<ProviderRecord[]> {
  const [first = '', second = ''] = centre.nombreIPS.split(' ');
  const query = {
    tipoId: centre.tipoIdentificacionPrestador,
    numeroId: centre.numIdentificacionPrestador,
    filtroCMW: 'TRUE',
    codEmpresa: producto,
    codPlan: codigoPlan,
    codCiudad: centre.codCiudad,
    nombrePrestador: `${first} ${second}`,
  } as const;
  const found = await dataOrThrow((callback) => consultarDirectorioPersonalizado(query, callback)).catch(
    () => undefined,
  );
  const branches: ProviderRecord[] = found?.prestadores ?? [];
  return branches.filter(({ codSucursalPrestador }) => isSameCode(codSucursalPrestador, centre.sucursalIPS));
}

const centreFinder =
  (addDetails: AddDetails) =>
  async (assigned: AssignedIpsRecord[] = [], plan: Plan): Promise<AssignedCentres> => {
    const firstOf = (kind: AssignedIpsRecord['tipoPrestador']) =>
      assigned.find(({ tipoPrestador }) => tipoPrestador === kind);
    const lookUp = async (centre?: AssignedIpsRecord) => centre && addDetails(centre, await branchesOf(centre, plan));

    const mixed = firstOf('MIXTA');
    const doctor = firstOf('MEDICA') ?? mixed;
    const medical = lookUp(doctor);
    // If the doctor's centre is a mixed one, it also serves as the dental centre, even if another one is assigned.
    const dental = doctor && doctor === mixed ? medical : lookUp(firstOf('ODONTOLOGICA') ?? mixed);
    const [medico, odontologico] = await Promise.all([medical, dental]);
    return { medico, odontologico };
  };

const photoOf = (branch?: ProviderRecord) => branch?.perfil?.urlFoto ?? undefined;

export const centresOfAffiliation = centreFinder((centre, branches) => ({
  ...centre,
  fotoInstitucion: photoOf(branches.find(isLocated) ?? branches[0]),
  ...positionOf(branches),
}));

export const centresOfMember = centreFinder((centre, branches) => {
  const phone = branches.find(isLocated)?.telefono;
  const landline = configurarTelefonos(phone)[0]?.valor ?? phone ?? '';
  return {
    ...centre,
    // The directory may have words instead of a number, such as "SIN TELEFONO".
    telefono: hasPhoneNumber(landline) ? landline : centre.telefono,
    fotoInstitucion: photoOf(branches[0]),
    ...positionOf(branches),
  };
});
