import { parameter, type StringConstants } from '@/core/store';

/** Don't store the result, because the insurer can change it. */
export const appointmentRoute = (stringConstants?: StringConstants): 'Citas' | 'Citasnew' =>
  parameter('MOSTRAR_OPCION_CITAS_NUEVO', stringConstants) === 'true' ? 'Citasnew' : 'Citas';
