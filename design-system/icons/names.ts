/*
 * Holds the icon types and the names that each type offers, as objects whose keys also serve as
 * TypeScript unions. Names are matched exactly, so uneven spellings such as `Chevronleft` next to
 * `ChevronDown` have to stay.
 */
import { enumeration } from '../enumeration';

/**
 * `solid` and `regular` are keys of `drawingSets` as they are, while `decorative` first gets a
 * suffix from the configuration.
 */
export const IconTypes = enumeration('regular', 'solid', 'decorative');
export type IconTypes = keyof typeof IconTypes;

/**
 * These names have no fallback set, so each needs a decorative drawing of its own.
 */
export const DecorativeIcons = enumeration(
  'Atencion', 'Autorizaciones', 'Calendarioagenda', 'CerrarSesion', 'ChatMedicoAtencion', 'Chatmedicoatencioninfo',
  'ConfigurarPerfil', 'Cuidadovitalpersona', 'Diagnosticas', 'DirectorioDeOficinas', 'Eliminarcuenta',
  'GuiaNavegacion', 'Home', 'Idiomas', 'Infopersonalleft', 'Infopersonalright', 'Infopersonalscand', 'Laboratorios',
  'LogoMariposa', 'LogoMariposaUnicolor', 'MisDatos', 'MisPlanes', 'Movil', 'OrdenesMedicas', 'OrientacionEnSalud',
  'Pagos', 'Passwordencrypted', 'Pc', 'PlanEditar', 'PlanModificar', 'Teleconsulta', 'Telerehabilitacion',
  'TramitesYCertificados', 'Vales',
);

/**
 * A name that is absent here, such as 'Check', still works with the solid type if the regular set
 * has it.
 */
export const SolidIcons = enumeration(
  'Calendar', 'Circleinfo', 'Close', 'Heart', 'HeartPulse', 'Home', 'Like', 'Rightdirection', 'SquareCheck',
  'Steperindicatorone', 'Steperindicatortwo', 'Steperindicatorthree', 'Tag',
);

/**
 * A new name needs a regular drawing too, or the test that compares both lists fails.
 */
export const RegularIcons = enumeration(
  'AddressCard', 'Anglesleft', 'Anglesright', 'Arrowback', 'Arrowdowntoline', 'Arrowright', 'Arrowsupdownleftright',
  'Atsign', 'Calendar', 'Camera', 'Check', 'ChevronDown', 'ChevronUp', 'Chevronleft', 'Chevronright', 'Circle',
  'CircleDot', 'Circlearrowright', 'Circlecheck', 'Circleexclamation', 'Circleminus', 'Circleplus', 'Circlexmark',
  'Clock', 'Close', 'Creditcard', 'Dollar', 'Ellipsisvertical', 'Envelope', 'Eye', 'EyeSlash', 'Faceid',
  'Faceiddegraded', 'Fileimport', 'Filter', 'Fingerprint', 'Fingerprintdegraded', 'Heart', 'HeartPulse', 'Home',
  'Houseplus', 'Like', 'Locationcrosshairs', 'Locationdot', 'Lock', 'Map', 'Menu', 'Mobile', 'Paperclip', 'Pen',
  'Phone', 'Repeat', 'Search', 'Square', 'Stethoscope', 'Tag', 'Trash', 'User', 'UserPlus',
);
