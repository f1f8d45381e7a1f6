/** The centres to which every member is assigned. The directory knows them by their city and branch. */
const centre = {
  tipoIdentificacionPrestador: 'NI',
  numIdentificacionPrestador: '900555020',
  codCiudad: '11001',
  portabilidad: { marcaportabilidad: 'False' },
};

export const assignedCentres = [
  {
    ...centre,
    tipoPrestador: 'MEDICA',
    nombreIPS: 'CENTRO MEDICO CHAPINERO',
    sucursalIPS: '101',
    direccion: 'CALLE 53 # 13 - 40',
    telefono: '6015550131',
  },
  {
    ...centre,
    tipoPrestador: 'ODONTOLOGICA',
    nombreIPS: 'CENTRO ODONTOLOGICO USAQUEN',
    sucursalIPS: '102',
    direccion: 'CARRERA 7 # 119 - 14',
    telefono: '6015550132',
  },
];
