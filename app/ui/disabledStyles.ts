import { colores } from './colores';

/** Apply these after the button's own styles. */
export const disabledStyles = {
  button: { backgroundColor: colores.gris.grisClaro1 },
  label: { color: '#6b6b6b' },
};
