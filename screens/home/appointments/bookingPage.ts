/*
 * Decides whether the member may book appointments, and builds the URL of the booking page. The
 * checks run in order, and the first that fails determines the error code. The route then picks
 * the site: 'Citas' puts the document straight into a path, while 'Citasnew' asks a service for a
 * customer URL.
 */
import type { ModalMessageCode } from '@/app/message';
import { encodePathSegment } from '@/core/requests';
import { parameter, type StringConstants } from '@/core/store';
import { isOnline } from '@/platform/network';
import { toPromise } from '@/services/answer';
import { consultarUrlBukealaNew } from '@/services/booking';
import { encriptarContrasena } from '@/services/passwordPolicy';
import { signedInMember } from '@/services/signedInMember';
import { verificarPermisoVista } from '@/services/viewPermissions';

/** Document types in the order of their codes on the booking site, which start at 1. */
const TYPES = ['CC', 'CE', 'MS', 'NI', 'NU', 'PA', 'RC', 'TI', 'CD', 'CN', 'SC', 'PD', 'PE', 'AS', 'PT'];

/**
 * `indexOf` gives -1 for unknown letters, so the sum is 0 and becomes undefined. 'CC' gives 1 and
 * 'PT' gives 15.
 */
const cambiarTipoIdentificacion = (letters: string): number | undefined => TYPES.indexOf(letters) + 1 || undefined;

type BookingPage = { url: string } | { error: ModalMessageCode };

const failure: BookingPage = { error: 'error_interno' };

/** Anybody who has the URL is signed in as the member, so never log it. */
export async function findBookingPage(
  route: 'Citas' | 'Citasnew',
  stringConstants: StringConstants,
): Promise<BookingPage> {
  // `String` accepts both true and 'true'. A missing parameter counts as switched off.
  const isOffered = String(parameter('MOSTRAR_OPCION_CITAS', stringConstants)) === 'true';
  if (!isOffered) return { error: 'opcion_citas_no_habilitada' };
  if (!(await verificarPermisoVista('citasMedicas'))) return { error: 'permiso_denegado' };
  if (!(await isOnline())) return { error: 'no_internet_connection' };

  const { documentType, documentNumber } = await signedInMember();
  if (route === 'Citas') {
    const code = cambiarTipoIdentificacion(documentType);
    if (!code) return failure;
    // The path is appended directly, so this parameter has to end with a slash.
    const site = parameter('URL_SERVICE_CITAS_EPS', stringConstants);
    return { url: `${site}findCustomer/external/${code}/${encodePathSegment(documentNumber)}/30` };
  }

  const [type, number] = [documentType, String(documentNumber)].map(encriptarContrasena);
  const [answer, isError] = await toPromise((callback) => consultarUrlBukealaNew(type!, number!, callback));
  const url = answer?.data?.[0]?.respBody?.customerUrl;
  // `Number` accepts the code as 200 or '200', and a missing code becomes NaN, which fails.
  return !isError && Number(answer?.response?.responseCode) === 200 && url ? { url } : failure;
}
