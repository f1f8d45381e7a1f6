import dayjs from 'dayjs';

import { packedName, type Person } from './person';

/** A contract as the sign-in answers it. */
export interface ContractRecord {
  idProduct: '30' | '31';
  idPlan: string;
  numContrato: string;
  famUsr: string;
  idRol: string;
  namePlan: string;
  namePlanOnly: string;
  nameProduct: string;
  nameStateContract: 'EXPEDIDO' | 'LIQUIDADO';
  nameCiudadContrato: string;
  fechaInicioVigencia: string;
  fechaFinVigencia: string;
  suspendedForNonPayment: boolean;
  informacionBeneficiarios: ReturnType<typeof beneficiary>[];
  informacionestadoprestacionservicios: {
    codEstado: string;
    codCausal: string;
    desCausal: string;
    estadoHabilitado: string;
  }[];
  menu: Record<string, number>;
}

export const validFrom = () => dayjs().subtract(3, 'year').startOf('year').format('YYYY-MM-DD');
export const validUntil = () => dayjs().add(1, 'year').endOf('year').format('YYYY-MM-DD');

const beneficiary = (person: Person, index: number) => ({
  tipoidentificacionbeneficiario: person.tipoIdentificacion as string,
  numidentificacionbeneficiario: person.numIdentificacion,
  nombreBeneficiario: packedName(person),
  tipoUsuario: person.parentesco === 'T' ? 'TITULAR' : 'BENEFICIARIO',
  parentesco: person.parentesco === 'T' ? 'TITULAR' : person.parentesco,
  estadoBeneficiarioContrato: person.estado,
  numUsuario: String(index + 1),
  codigoTipoUsuario: person.parentesco === 'T' ? '1' : '2',
  codigoEstadoBeneficiario: person.estado === 'ACTIVO' ? '1' : '2',
  fechaInicioVigencia: validFrom(),
  fechaFinVigencia: validUntil(),
});

const common = (family: readonly Person[]) => ({
  famUsr: '1',
  nameCiudadContrato: 'BOGOTA',
  fechaInicioVigencia: validFrom(),
  fechaFinVigencia: validUntil(),
  suspendedForNonPayment: false,
  informacionBeneficiarios: family.map(beneficiary),
  informacionestadoprestacionservicios: [
    { codEstado: '0', codCausal: '0', desCausal: 'CONTRIBUTIVO', estadoHabilitado: 'HABILITADO' },
  ],
  menu: { citasMedicas: 1, misDatos: 1, directorioMedico: 1 },
});

export const epsContract = (family: readonly Person[], changes: Partial<ContractRecord> = {}): ContractRecord => ({
  ...common(family),
  idProduct: '30',
  idPlan: '1',
  numContrato: '40100200',
  idRol: '6',
  namePlan: 'PLAN DE BENEFICIOS EN SALUD',
  namePlanOnly: 'PLAN DE BENEFICIOS EN SALUD',
  nameProduct: 'EPS',
  nameStateContract: 'EXPEDIDO',
  ...changes,
});

export const premiumContract = (family: readonly Person[], changes: Partial<ContractRecord> = {}): ContractRecord => ({
  ...common(family),
  idProduct: '31',
  idPlan: '8',
  numContrato: '80500600',
  idRol: '2',
  namePlan: 'PLAN PREMIUM FAMILIAR',
  namePlanOnly: 'PLAN PREMIUM',
  nameProduct: 'PAC',
  nameStateContract: 'LIQUIDADO',
  ...changes,
});
