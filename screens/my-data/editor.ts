/*
 * Finds the person whose data an editor screen works on and decides where the screen leads when it
 * is left. The same route params serve both: dataBackView names the person and backScreen the
 * screen to return to.
 */
import type { EditorParams, Navigation } from '@/app/routes';
import { informacionUsuario } from '@/services/personalData';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

export interface EditedPerson {
  person: Persona;
  /** Whether this is the signed-in member. */
  isOwn: boolean;
}

/**
 * The signed-in member is used if no person is passed or if the passed id is the member's own
 * number. Both are compared as text, so 123 matches '123'. Otherwise the person is loaded by type
 * and number.
 */
export async function editedPerson({ dataBackView }: EditorParams = {}): Promise<EditedPerson> {
  const own = await signedInPerson();
  if (own && (!dataBackView || String(dataBackView.id) === String(own.datosBasicosGenericos.numIdentificacion))) {
    return { person: own, isOwn: true };
  }
  if (!dataBackView) throw new Error('Nobody is signed in.');
  const { tipoId, id } = dataBackView;
  return { person: await informacionUsuario({ tipoidentificacion: tipoId, numidentificacion: id }), isOwn: false };
}

/**
 * The params go along to backScreen, so that it can show the same person again; the fallback opens
 * without params.
 */
export const goBack = (navigation: Navigation, params: EditorParams = {}, fallback: 'Home' | 'MisDatos' = 'Home') =>
  params.backScreen ? navigation.replace(params.backScreen, params) : navigation.replace(fallback);

/** For the close button, which leads to an overview instead of the previous screen. */
export const close = (navigation: Navigation, { backScreen }: EditorParams = {}) =>
  navigation.replace(backScreen === 'DatosBeneficiario' ? 'InicioMiAfiliacion' : 'MisDatos');
