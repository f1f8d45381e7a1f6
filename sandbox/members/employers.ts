/*
 * Provides sample employers and builds periods of employment from them. `independent` turns a
 * person into an employer, and `employedBy` attaches any employer to a period.
 */
import dayjs from 'dayjs';

/** Self-employed members are their own employer. */
export interface Employer {
  tipoIdentificacionEmpleador: string;
  numIdentificacionEmpleador: string;
  nombreEmpleador: string;
  tipoTrabajador: 'DEPENDIENTE' | 'INDEPENDIENTE' | 'PENSIONADO';
}

export const bakery: Employer = {
  tipoIdentificacionEmpleador: 'NI',
  numIdentificacionEmpleador: '900555010',
  nombreEmpleador: 'PANADERIA EL TRIGAL SAS',
  tipoTrabajador: 'DEPENDIENTE',
};

/**
 * Takes the document type and the kind of worker from `bakery`, so changing those there changes
 * them here.
 */
export const school: Employer = {
  ...bakery,
  numIdentificacionEmpleador: '900555011',
  nombreEmpleador: 'COLEGIO LOS ALMENDROS',
};

export const pension: Employer = {
  ...bakery,
  numIdentificacionEmpleador: '900555012',
  nombreEmpleador: 'FONDO DE PENSIONES EL ROBLE',
  tipoTrabajador: 'PENSIONADO',
};

/** A period in which contributions were paid. */
export interface Employment {
  employer: Employer;
  /** YYYY-MM-DD */
  start: string;
  end?: string;
}

/**
 * Starts on 1 January three years ago unless the period says otherwise. Without an `end`, the job
 * has no end date.
 */
export const employedBy = (employer: Employer, period: Partial<Employment> = {}): Employment => ({
  employer,
  start: dayjs().subtract(3, 'year').startOf('year').format('YYYY-MM-DD'),
  ...period,
});

/**
 * The document type is fixed, so this fits people identified by "CC".
 */
export const independent = (numIdentificacion: string, nombre: string): Employer => ({
  tipoIdentificacionEmpleador: 'CC',
  numIdentificacionEmpleador: numIdentificacion,
  nombreEmpleador: nombre,
  tipoTrabajador: 'INDEPENDIENTE',
});
