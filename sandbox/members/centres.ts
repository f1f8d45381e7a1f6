/** The app finds a centre in the directory by its city, name and branch. */
export type AssignedCentre = typeof medicalCentre;

export const medicalCentre = {
  tipoPrestador: 'MEDICA',
  tipoIdentificacionPrestador: 'NI',
  numIdentificacionPrestador: '900555020',
  nombreIPS: 'CENTRO MEDICO CHAPINERO',
  sucursalIPS: '101',
  codCiudad: '11001',
  direccion: 'CALLE 53 # 13 - 40',
  telefono: '6015550131',
  /** "True" if the member is treated away from home. */
  portabilidad: { marcaportabilidad: 'False' },
};

export const dentalCentre: AssignedCentre = {
  ...medicalCentre,
  tipoPrestador: 'ODONTOLOGICA',
  nombreIPS: 'CENTRO ODONTOLOGICO USAQUEN',
  sucursalIPS: '102',
  direccion: 'CARRERA 7 # 119 - 14',
  telefono: '6015550132',
};

export const distantCentre: AssignedCentre = {
  ...medicalCentre,
  tipoPrestador: 'MIXTA',
  nombreIPS: 'CENTRO DE SALUD LAURELES',
  sucursalIPS: '103',
  codCiudad: '05001',
  direccion: 'CARRERA 76 # 35 - 20',
  telefono: '6045550133',
  portabilidad: { marcaportabilidad: 'True' },
};

export const centres = [medicalCentre, dentalCentre, distantCentre];
