import { dataOrThrow } from './answer';
import { configurarTelefonos, consultarDirectorioPersonalizado, type ProviderRecord } from './directory';
import { hasPhoneNumber } from './phoneNumber';

/** An institution to which the insurer has assigned a member, as the EPS contract names it. */
export interface AssignedIpsRecord {
  /** "MIXTA" is for both the doctor and the dentist. */
  tipoPrestador: 'MEDICA' | 'ODONTOLOGICA' | 'MIXTA';
  nombreIPS: string;
  tipoIdentificacionPrestador: string;
  numIdentificacionPrestador: string;
  codCiudad: string;
  /** The branch, by which the directory knows it too. */
  sucursalIPS: number | string;
  direccion?: string;
  telefono?: string;
  /** Whether the member is treated in another city than their own. */
  portabilidad?: { marcaportabilidad?: boolean | string };
}

/** With what the directory adds. */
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

/** The plan by which the member is affiliated. */
interface Plan {
  producto: string;
  codigoPlan: string;
}

type Complete = (centre: AssignedIpsRecord, branches: ProviderRecord[]) => AssignedCentreRecord;

/** A code may come as a number from the one service and as a text from the other. */
const isSameCode = (one: unknown, other: unknown) => String(one) === String(other) || Number(one) === Number(other);

const isLocated = ({ latitud, longitud }: ProviderRecord) => Boolean(Number(latitud) && Number(longitud));

const positionOf = (branches: ProviderRecord[]) => {
  const { latitud = 0, longitud = 0 } = branches.find(isLocated) ?? {};
  return { latitud, longitud };
};

/** What the directory knows of the branch, as often as it lists it. Nothing when it fails. */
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

/**
 * Finds the medical and the dental centre among the institutions to which a member is assigned, and leaves out one
 * that is not.
 */
const finder =
  (complete: Complete) =>
  async (assigned: AssignedIpsRecord[] = [], plan: Plan): Promise<AssignedCentres> => {
    const firstOf = (kind: AssignedIpsRecord['tipoPrestador']) =>
      assigned.find(({ tipoPrestador }) => tipoPrestador === kind);
    const lookUp = async (centre?: AssignedIpsRecord) => centre && complete(centre, await branchesOf(centre, plan));

    const mixed = firstOf('MIXTA');
    const doctor = firstOf('MEDICA') ?? mixed;
    const medical = lookUp(doctor);
    // A doctor's centre that is for both serves the dentist, too, whoever else is named.
    const dental = doctor && doctor === mixed ? medical : lookUp(firstOf('ODONTOLOGICA') ?? mixed);
    const [medico, odontologico] = await Promise.all([medical, dental]);
    return { medico, odontologico };
  };

const photoOf = (branch?: ProviderRecord) => branch?.perfil?.urlFoto ?? undefined;

/** For the affiliation: the landline of the contract, and the photo of the branch that stands on the map. */
export const centresOfAffiliation = finder((centre, branches) => ({
  ...centre,
  fotoInstitucion: photoOf(branches.find(isLocated) ?? branches[0]),
  ...positionOf(branches),
}));

/** For the member's own centres: the landline of the branch that stands on the map, and the first branch's photo. */
export const centresOfMember = finder((centre, branches) => {
  const phone = branches.find(isLocated)?.telefono;
  const landline = configurarTelefonos(phone)[0]?.valor ?? phone ?? '';
  return {
    ...centre,
    // The directory has words there, too.
    telefono: hasPhoneNumber(landline) ? landline : centre.telefono,
    fotoInstitucion: photoOf(branches[0]),
    ...positionOf(branches),
  };
});
