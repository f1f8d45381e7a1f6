import { parameter, type StringConstants } from '@/core/store';

/** Returns the route of the current appointment page. Don't store it, because the insurer can change it. */
export const appointmentRoute = (stringConstants?: StringConstants): 'Citas' | 'Citasnew' =>
  parameter('MOSTRAR_OPCION_CITAS_NUEVO', stringConstants) === 'true' ? 'Citasnew' : 'Citas';
