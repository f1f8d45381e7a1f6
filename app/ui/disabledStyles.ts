import { colores } from './colores';

/** What every button looks like that can't be pressed now. It comes after the button's own look. */
export const disabledStyles = {
  button: { backgroundColor: colores.gris.grisClaro1 },
  label: { color: '#6b6b6b' },
};
