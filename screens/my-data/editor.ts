import type { EditorParams, Navigation } from '@/app/routes';
import { informacionUsuario } from '@/services/personalData';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

export interface EditedPerson {
  person: Persona;
  /** Whether it is the member whose session it is. */
  isOwn: boolean;
}

/** Whose data the screen was opened for. Throws when the insurer does not tell of the person. */
export async function editedPerson({ dataBackView }: EditorParams = {}): Promise<EditedPerson> {
  const own = await signedInPerson();
  if (own && (!dataBackView || String(dataBackView.id) === String(own.datosBasicosGenericos.numIdentificacion))) {
    return { person: own, isOwn: true };
  }
  if (!dataBackView) throw new Error('Nobody is signed in.');
  const { tipoId, id } = dataBackView;
  return { person: await informacionUsuario({ tipoidentificacion: tipoId, numidentificacion: id }), isOwn: false };
}

/** Back to where the screen was opened, with all that it was opened with. */
export const goBack = (navigation: Navigation, params: EditorParams = {}, otherwise: 'Home' | 'MisDatos' = 'Home') =>
  params.backScreen ? navigation.replace(params.backScreen, params) : navigation.replace(otherwise);

/** Out of the screen by its cross. The data of a family member can't be shown without naming them. */
export const close = (navigation: Navigation, { backScreen }: EditorParams = {}) =>
  navigation.replace(backScreen === 'DatosBeneficiario' ? 'InicioMiAfiliacion' : 'MisDatos');
