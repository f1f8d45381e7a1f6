/*
 * Builds a set of icons once, when the module loads, and fixes their colour then: all but `clip`
 * share one blue, and `clip` is made without a colour argument.
 */
import { colores, svgFromPath, svgIcon } from '../ui';

const BLUE = colores.coloresPrimarios.azulArvelia3;

/** From Lucide (see design-system/icons/drawings/LICENSE). */
export const icons = {
  document: svgIcon('Fileimport', BLUE),
  picture: svgFromPath(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7 9a2 2 0 1 0 4 0a2 2 0 1 0-4 0zM21 15l-3.086-3.086a2 2 0 0 0-2.828 0L6 21',
    BLUE,
  ),
  camera: svgIcon('Camera', BLUE),
  bin: svgIcon('Trash', BLUE),
  upload: svgFromPath('M12 3v12M17 8l-5-5-5 5M21 15v4a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-4', BLUE),
  clip: svgIcon('Paperclip'),
};
