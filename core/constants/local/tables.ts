import { URL_PHOTO_DEFAULT } from './portrait';

const prompt = (title: string) =>
  JSON.stringify({ title, subtitle: 'Para ingresar a tu cuenta EPS Arvelia', cancel: 'cancelar' });

interface RolesOfProduct {
  rolesTitulares: readonly string[];
  rolesBeneficiarios: readonly string[];
  rolesCancelados: readonly string[];
}

interface RolesByProduct {
  readonly [product: number]: RolesOfProduct | undefined;
  /** Roles of people who still belong to a contract, although their cover is not enabled. The same for all products. */
  readonly rolesNoHabilitados: readonly string[];
}

const TIPOS_ROLES: RolesByProduct = {
  30: {
    rolesTitulares: ['6', '7'],
    rolesBeneficiarios: ['8', '15'],
    rolesCancelados: ['12', '13', '14', '17'],
  },
  31: { rolesTitulares: ['2'], rolesBeneficiarios: ['3'], rolesCancelados: ['4', '5'] },
  rolesNoHabilitados: ['9', '10', '11', '16'],
};

export const tables = {
  TIPOS_ROLES,
  /** Roles in an EPS contract, by type of member. */
  TIPOS_USUARIOS: {
    titular: ['6', '9', '12'],
    segundoCotizante: ['7', '10', '13'],
    upcAdicional: ['15', '16', '17'],
    pac: ['1', '2'],
  },

  AUTHENTICATION_PROMPT_FACE: prompt('Escanea tu cara'),
  AUTHENTICATION_PROMPT_IRIS: prompt('Escanea tu cara'),
  AUTHENTICATION_PROMPT_FINGERPRINT: prompt('Escanea tu huella'),
  ERROR_MESSAGE_BIOMETRICS_IDENTIFIED: '["Wrapped error: User not authenticated"]',
  ERROR_CODE_BIOMETRICS_IDENTIFIED: '["-1","1","2","3","4","5","6","7","8","9","10","11","12","13","14","15"]',

  URL_PHOTO_DEFAULT,
};
