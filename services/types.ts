/** The records of the insurer's account services, with the fields that the app reads. */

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
  /** Letters, or their numeric code. */
  tipoidentificacionbeneficiario: string;
  numidentificacionbeneficiario: string;
  /** Surnames joined by "_", a comma, given names joined by "_". */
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
  /** "0" enabled, "10" suspended. */
  codEstado: string;
  /** "18" arrears, "28" regime. */
  codCausal?: string;
  desCausal?: string;
  estadoHabilitado?: string;
}

/** From the name of a view to 1 when the contract grants it; spelling of the names varies in case. */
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
  /** False when the member must set a new password first. */
  passwordReset: boolean | string;
  userId: string;
  persona: Persona;
  contratos: ContractRecord[];
  /** Base64 JPEG without a prefix. */
  urlImg: string;
  /** "Y" when the member must accept new terms first, else "N". */
  firstAccess: string;
  lastLogin: string;
}

export interface PrepaidPlan {
  producto: number | string;
  codigoPlan: string;
  numContrato: string;
  nombrePlan?: string;
  /** "FAMILIAR" */
  tipoContrato?: string;
}

export interface FamilyHolder {
  tipoIdentificacionTitularFamilia?: string;
  numIdentificacionTitularFamilia?: number | string;
}

/** A premium contract of `consultarContratosMP`: the first two as it tells its holder, the others as a beneficiary. */
export interface PrepaidContract {
  caratula?: PrepaidPlan & { fechaFinVigencia?: string };
  titularFamilia?: FamilyHolder;
  informacionBasicaContrato?: PrepaidPlan & FamilyHolder & { estadoContrato?: string };
  informacionBeneficiarios?: { fechaFinVigencia?: string; estadoBeneficiario?: string };
}

/** One of `consultarContratosMP` "A", with what the holder alone is told. Dates begin with the year. */
export interface HeldContract extends PrepaidContract {
  caratula: PrepaidPlan & { fechaInicioVigencia: string; fechaFinVigencia: string };
  titularFamilia: FamilyHolder & {
    numeroFamilia: string;
    fechaInicioVigencia: string;
    informacionBeneficiarios?: { numIdentificacionBeneficiario: string }[];
  };
}
