/** For whom a member works, as the EPS contracts tell it. Somebody independent is their own employer. */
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

export const school: Employer = {
  ...bakery,
  numIdentificacionEmpleador: '900555011',
  nombreEmpleador: 'COLEGIO LOS ALMENDROS',
};
