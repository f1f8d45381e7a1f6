import type { AffiliatedPerson, Affiliation, EmployerRecord } from '@/app/routes';
import { LIQUIDADO, PREMIUM } from '@/core/constants';
import { dataOf } from '@/services/answer';
import { consultarContratosEPS, consultarContratosMP } from '@/services/contracts';
import { isValidFecha } from '@/services/dates';
import { type EpsState, isEnabled } from '@/services/familyGroup';
import type { PrepaidContract } from '@/services/types';

type Identity = Pick<AffiliatedPerson, 'tipoDocumento' | 'numDoc'>;

/** A person in an EPS contract, as the insurer tells it. */
interface EpsBeneficiaryRecord {
  datosCotizanteBeneficiario: Omit<Affiliation, 'ipsAsignadas'> & {
    tipoUsuario: string;
    nombreCotizanteOBeneficiario: string;
    parentesco: string;
  };
  estadoPrestacionServicio?: EpsState[];
  ipsAsignadas?: Affiliation['ipsAsignadas'];
  empleadorCotizanteOsegundoCotizante?: EmployerRecord[];
}

/** Finds a person in a contract of the EPS or, without its number, in whichever there is. Nothing where none lists them. */
export async function consultarAfiliacion({ tipoDocumento, numDoc }: Identity, numcontrato?: string) {
  const query = {
    numcontrato,
    tipoidentificacioncotizanteobeneficiario: tipoDocumento,
    numidentificacioncotizanteobeneficiario: numDoc,
  };
  const body = await dataOf((callback) => consultarContratosEPS(query, callback));
  const records: EpsBeneficiaryRecord[] = body.beneficiario ?? [];
  const enabled = records.find(({ estadoPrestacionServicio: states }) => isEnabled(states?.[0]));
  const record = enabled ?? records[0];
  if (!record) return undefined;

  const { datosCotizanteBeneficiario: data, ipsAsignadas = [], empleadorCotizanteOsegundoCotizante = [] } = record;
  const { cuotaModeradora, categoria, fechaInicioVigencia, producto, codigoPlan } = data;
  const affiliation: Affiliation = {
    cuotaModeradora,
    categoria,
    fechaInicioVigencia,
    producto,
    codigoPlan,
    ipsAsignadas,
  };
  return { data, affiliation, empleador: empleadorCotizanteOsegundoCotizante };
}

const PAC_PLAN = 8;

export const hasPAC = (contracts: PrepaidContract[]): 'Si' | 'No' =>
  contracts.some(
    ({ informacionBasicaContrato: contract, informacionBeneficiarios: person }) =>
      Number(contract?.producto) === PREMIUM &&
      Number(contract?.codigoPlan) === PAC_PLAN &&
      contract?.estadoContrato === LIQUIDADO &&
      isValidFecha(person?.fechaFinVigencia) &&
      person?.estadoBeneficiario === 'ACTIVO',
  )
    ? 'Si'
    : 'No';

/** Whether a person has the complementary plan. */
export async function consultarPac({ tipoDocumento, numDoc }: Identity) {
  const query = { tipoidentificacionbeneficiario: tipoDocumento, numidentificacionbeneficiario: numDoc };
  const { contrato } = await dataOf((callback) => consultarContratosMP('B', query, callback));
  return hasPAC(contrato ?? []);
}
