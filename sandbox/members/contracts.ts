/*
 * Builds contracts from three layers: the terms common to all products, those of one product, and
 * changes for a single member. `contractOf` takes the product first and returns a function that
 * takes the family, which is how `epsContract` and `premiumContract` come about. The people in a
 * contract are derived from the family and the merged terms.
 */
import dayjs from 'dayjs';

import { documentTypeCode, packedName, type Person } from './person';

/** A contract in the format of the sign-in response. */
export interface ContractRecord {
  idProduct: '30' | '31';
  idPlan: string;
  numContrato: string;
  famUsr: string | null;
  idRol: string;
  namePlan: string;
  namePlanOnly: string;
  nameProduct: string;
  nameStateContract: 'EXPEDIDO' | 'LIQUIDADO';
  nameCiudadContrato: string;
  fechaInicioVigencia: string;
  fechaFinVigencia: string;
  suspendedForNonPayment: boolean;
  /**
   * Derived from `beneficiary`, so a field added there appears here as well.
   */
  informacionBeneficiarios: ReturnType<typeof beneficiary>[];
  informacionestadoprestacionservicios: {
    codEstado: string;
    codCausal: string;
    desCausal: string;
    estadoHabilitado: string;
  }[];
  menu: Record<string, number>;
}

/**
 * The part of a contract that is known before its people are, and that `beneficiary` reads.
 */
type Terms = Omit<ContractRecord, 'informacionBeneficiarios'>;

/**
 * A function, so that the dates are current and each contract gets its own `menu`. Contracts run
 * from 1 January three years ago to 31 December next year.
 */
const common = () => ({
  nameCiudadContrato: 'BOGOTA',
  fechaInicioVigencia: dayjs().subtract(3, 'year').startOf('year').format('YYYY-MM-DD'),
  fechaFinVigencia: dayjs().add(1, 'year').endOf('year').format('YYYY-MM-DD'),
  suspendedForNonPayment: false,
  informacionestadoprestacionservicios: [
    { codEstado: '0', codCausal: '0', desCausal: 'CONTRIBUTIVO', estadoHabilitado: 'HABILITADO' },
  ],
  menu: { citasMedicas: 1, misDatos: 1, directorioMedico: 1 },
});

/**
 * `listedAs` takes precedence over the current document type in both formats. A person with "TI"
 * and no `listedAs` becomes "8" in a premium contract and stays "TI" in an EPS contract.
 * `numUsuario` is the position in the sorted list, so the holder gets "1".
 */
const beneficiary = (person: Person, index: number, contract: Terms) => ({
  // Premium contracts use numeric codes for document types.
  tipoidentificacionbeneficiario:
    contract.idProduct === '31' ? String(documentTypeCode(person)) : (person.listedAs ?? person.tipoIdentificacion),
  numidentificacionbeneficiario: person.numIdentificacion,
  nombreBeneficiario: packedName(person),
  tipoUsuario: person.parentesco === 'T' ? 'TITULAR' : 'BENEFICIARIO',
  parentesco: person.parentesco === 'T' ? 'TITULAR' : person.parentesco,
  estadoBeneficiarioContrato: person.estado,
  numUsuario: String(index + 1),
  codigoTipoUsuario: person.parentesco === 'T' ? '1' : '2',
  codigoEstadoBeneficiario: person.estado === 'ACTIVO' ? '1' : '2',
  fechaInicioVigencia: contract.fechaInicioVigencia,
  fechaFinVigencia: contract.fechaFinVigencia,
});

/** Contracts list the holder first, whichever family member signs in. */
const contractOf =
  (product: Omit<Terms, keyof ReturnType<typeof common>>) =>
  (family: readonly Person[], changes: Partial<Terms> = {}): ContractRecord => {
    // Later layers win. The dates of the people are read from this result, so a changed validity
    // reaches them too.
    const terms: Terms = { ...common(), ...product, ...changes };
    // Sorts a copy, because the same family array is passed to several contracts. Two people who
    // aren't holders compare as 0 and keep their order, since the sort is stable.
    const listed = [...family].sort((one, other) => Number(other.parentesco === 'T') - Number(one.parentesco === 'T'));
    return {
      ...terms,
      informacionBeneficiarios: listed.map((person, index) => beneficiary(person, index, terms)),
    };
  };

export const epsContract = contractOf({
  idProduct: '30',
  famUsr: '1',
  idPlan: '1',
  numContrato: '40100200',
  idRol: '6',
  namePlan: 'PLAN DE BENEFICIOS EN SALUD',
  namePlanOnly: 'PLAN DE BENEFICIOS EN SALUD',
  nameProduct: 'EPS',
  nameStateContract: 'EXPEDIDO',
});

export const premiumContract = contractOf({
  idProduct: '31',
  famUsr: '2',
  idPlan: '8',
  numContrato: '80500600',
  idRol: '2',
  namePlan: 'PLAN PREMIUM FAMILIAR',
  namePlanOnly: 'PLAN PREMIUM',
  nameProduct: 'PAC',
  nameStateContract: 'LIQUIDADO',
});

/**
 * Passed as `changes` to a contract. The spread is shallow, so this status list replaces the
 * common one instead of being added to it.
 */
export const inArrears: Partial<Terms> = {
  suspendedForNonPayment: true,
  informacionestadoprestacionservicios: [
    { codEstado: '10', codCausal: '18', desCausal: 'MORA', estadoHabilitado: 'SUSPENDIDO' },
  ],
};
