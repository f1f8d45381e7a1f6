import { ObserverContracts } from '@/app/observers';
import type { AffiliatedPerson, Affiliation, EmployerRecord } from '@/app/routes';
import { LIQUIDADO, PREMIUM } from '@/core/constants';
import { dataOf, listOf } from '@/services/answer';
import { consultarContratosEPS, consultarContratosMP } from '@/services/contracts';
import { isValidFecha } from '@/services/dates';
import { epsContract } from '@/services/membership';
import { signedInPerson } from '@/services/signedInPerson';
import type { PrepaidContract } from '@/services/types';

type Identity = Pick<AffiliatedPerson, 'tipoDocumento' | 'numDoc'>;

/** A person in the EPS contract, as the insurer tells it. */
interface EpsBeneficiaryRecord {
  datosCotizanteBeneficiario: Omit<Affiliation, 'ipsAsignadas'> & {
    tipoUsuario: string;
    nombreCotizanteOBeneficiario: string;
    parentesco: string;
  };
  ipsAsignadas?: Affiliation['ipsAsignadas'];
  empleadorCotizanteOsegundoCotizante?: EmployerRecord[];
}

/** Finds a person in the member's EPS contract, whichever contract is selected. Throws for somebody it doesn't list. */
export async function consultarAfiliacion({ tipoDocumento, numDoc }: Identity) {
  const contract = epsContract(ObserverContracts.contracts, await signedInPerson());
  if (!contract) throw new Error('The member has no EPS contract.');
  const query = {
    numcontrato: contract.numContrato,
    tipoidentificacioncotizanteobeneficiario: tipoDocumento,
    numidentificacioncotizanteobeneficiario: numDoc,
  };
  const body = await dataOf((callback) => consultarContratosEPS(query, callback));
  const record = listOf<EpsBeneficiaryRecord>(body.beneficiario)[0];
  if (!record) throw new Error('The EPS contract does not list the person.');

  const { datosCotizanteBeneficiario: data, ipsAsignadas, empleadorCotizanteOsegundoCotizante } = record;
  const { cuotaModeradora, categoria, fechaInicioVigencia, producto, codigoPlan } = data;
  const affiliation: Affiliation = {
    cuotaModeradora,
    categoria,
    fechaInicioVigencia,
    producto,
    codigoPlan,
    ipsAsignadas: listOf(ipsAsignadas),
  };
  return { data, affiliation, empleador: listOf(empleadorCotizanteOsegundoCotizante) };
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
  return hasPAC(listOf(contrato));
}
