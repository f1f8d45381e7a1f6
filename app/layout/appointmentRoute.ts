import { parameter, type StringConstants } from '@/core/store';

/** The appointment page of this moment. Every way to the appointments asks for it when it is taken. */
export const appointmentRoute = (stringConstants?: StringConstants): 'Citas' | 'Citasnew' =>
  parameter('MOSTRAR_OPCION_CITAS_NUEVO', stringConstants) === 'true' ? 'Citasnew' : 'Citas';
