/**
 * Holds the app's palette, grouped by use and hue. A number in a name doesn't always mean opacity:
 * `blanco70` and `negro50` are translucent, while `verde50` and `rojo50` are solid colors.
 */
export const colores = {
  coloresDeServicio: {
    verde100: '#7EB950',
    verde50: '#B2C44A',
    amarillo100: '#EDC536',
    amarillo50: '#DCAE0A',
    rojo50: '#D2764E',
    rojo100: '#D74840',
    rojoError: '#b00020',
  },
  blanco: {
    blanco100: 'rgba(255,255,255,1)',
    blanco70: 'rgba(255,255,255,0.7)',
    blanco50: 'rgba(255,255,255,0.5)',
  },
  negro: {
    negro70: 'rgba(0,0,0,0.7)',
    negro50: 'rgba(0,0,0,0.5)',
  },
  gris: {
    grisOscuro1: '#393939',
    grisOscuro2: '#4F4F4F',
    gris: '#828282',
    grisMedio: '#BDBDBD',
    grisClaro1: '#E0E0E0',
    grisClaro2: '#F2F2F2',
  },
  coloresPrimarios: {
    azulArvelia1: '#01569C',
    azulArvelia2: '#0B76AD',
    azulArvelia3: '#067BC0',
    azulArvelia4: '#0098DA',
  },
};
