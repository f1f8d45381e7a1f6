/** Records of the insurer's account services, with only the fields that the app reads. */

export interface PersonaTelefono {
  codigo?: string;
  codigoArea?: string;
  numero?: string;
}

export interface PersonaDireccion {
  codigo?: string;
  /** "RESIDENCIAL" for the residence. */
  tipoDireccion?: string;
  /** "1" for the residence. */
  codTipoDireccion?: string;
  direccionCompleta?: string;
  descCiudadDir?: string;
  codCiudadDir?: string;
  descDeptoDir?: string;
  codDeptoDir?: string;
  descPais?: string;
  codPais?: string;
  localidad?: string;
  /** The last one is the current landline. */
  telefono?: PersonaTelefono[];
}

export interface PersonaDatosBasicosGenericos {
  codigo?: string;
  tipoIdentificacion: string;
  numIdentificacion: string;
  nombreCompleto?: string;
  mail?: string;
  foto?: string;
}

export interface PersonaDatosBasicos {
  primerNombre?: string;
  segundoNombre?: string;
  primerApellido?: string;
  segundoApellido?: string;
  fechaNacimiento?: string;
  genero?: string;
  celular?: string;
  indicadorExtranjero?: string;
  codGrupoPoblacional?: string;
  estadoCivil?: string;
  codCiudadNac?: string;
  codGradoEscolaridad?: string;
  codEstadoPersona?: string;
  codProfesion?: string;
  codDeptoNac?: string;
  codEstrato?: string;
}

export interface Persona {
  datosBasicosGenericos: PersonaDatosBasicosGenericos;
  personaNatural?: {
    datosBasicos?: PersonaDatosBasicos;
    datosContacto?: PersonaDireccion[];
  };
}

export interface ContractBeneficiaryEntry {
  /** An abbreviation ("CC") or a numeric code. */
  tipoidentificacionbeneficiario: string;
  numidentificacionbeneficiario: string;
  /** Such as "GOMEZ_RUIZ,ANA_MARIA". */
  nombreBeneficiario: string;
  tipoUsuario?: string;
  parentesco?: string;
  /** "ACTIVO", "RETIRADO" or "EXCLUIDO". */
  estadoBeneficiarioContrato?: string;
  numUsuario?: string;
  codigoTipoUsuario?: string;
  codigoEstadoBeneficiario?: string;
  fechaInicioVigencia?: string;
  fechaFinVigencia?: string;
}

export interface ServiceStatusEntry {
  /** "0" for enabled, "10" for suspended. */
  codEstado: string;
  /** "18" for arrears, "28" if `desCausal` says who pays for the contract ("SUBSIDIADO" for the state). */
  codCausal?: string;
  desCausal?: string;
  estadoHabilitado?: string;
}

/** Maps view names to 1 if the contract grants access. The names vary in case. */
export type ContractMenuFlags = Record<string, number | string>;

export interface ContractRecord {
  /** "30" for the EPS, "31" for the premium contract. */
  idProduct: string;
  idPlan: string;
  numContrato: string;
  famUsr?: string;
  idRol: string;
  namePlan?: string;
  namePlanOnly?: string;
  nameProduct?: string;
  /** "EXPEDIDO" or "LIQUIDADO". */
  nameStateContract?: string;
  nameCiudadContrato?: string;
  fechaInicioVigencia?: string;
  fechaFinVigencia?: string;
  suspendedForNonPayment?: boolean | string;
  informacionBeneficiarios?: ContractBeneficiaryEntry[];
  informacionestadoprestacionservicios?: ServiceStatusEntry[];
  menu?: ContractMenuFlags;
}

export interface LoginAnswer {
  ticket: string;
  /** False if the member has to set a new password first. */
  passwordReset: boolean | string;
  userId: string;
  persona: Persona;
  contratos: ContractRecord[];
  /** A JPEG in Base64, without a prefix. */
  urlImg: string;
  /** "Y" if the member has to accept new terms first, otherwise "N". */
  firstAccess: string;
  lastLogin: string;
}

export interface PrepaidPlan {
  producto: number | string;
  codigoPlan: string;
  numContrato: string;
  nombrePlan?: string;
  /** Such as "FAMILIAR". */
  tipoContrato?: string;
}

export interface FamilyHolder {
  tipoIdentificacionTitularFamilia?: string;
  numIdentificacionTitularFamilia?: number | string;
}

/** A premium contract from `consultarContratosMP`. A holder gets the first two fields, a beneficiary the others. */
export interface PrepaidContract {
  caratula?: PrepaidPlan & { fechaFinVigencia?: string };
  titularFamilia?: FamilyHolder;
  informacionBasicaContrato?: PrepaidPlan & FamilyHolder & { estadoContrato?: string };
  informacionBeneficiarios?: { fechaFinVigencia?: string; estadoBeneficiario?: string };
}

/** A premium contract as its holder gets it, with more details. Dates begin with the year. */
export interface HeldContract extends PrepaidContract {
  caratula: PrepaidPlan & { fechaInicioVigencia: string; fechaFinVigencia: string };
  titularFamilia: FamilyHolder & {
    numeroFamilia: string;
    fechaInicioVigencia: string;
    informacionBeneficiarios?: { numIdentificacionBeneficiario: string }[];
  };
}
