/*
 * Sends an analytics event about one invoice download, successful or not, with the stored document
 * of the member and today's date. The caller supplies the contract, the outcome and its
 * description.
 */
import dayjs from 'dayjs';

import { FirebaseEventLogger } from '@/core/analytics';
import { constantesLocales } from '@/core/constants';
import { getValueFromAsyncStorage } from '@/core/store';

export async function reportInvoice(numeroContrato: string, fueExitosa: boolean, descripcion: string): Promise<void> {
  const { KEY_IDENTIFICACION, KEY_TIPO_DOCUMENTO } = constantesLocales;
  // The same number serves as both the user and the identification in the event.
  const identificacion = await getValueFromAsyncStorage(KEY_IDENTIFICACION);
  await FirebaseEventLogger.reportarEventoConsultarFactura({
    descripcion,
    usuario: identificacion,
    identificacion,
    tipoIdentificacion: await getValueFromAsyncStorage(KEY_TIPO_DOCUMENTO),
    numeroContrato,
    fechaSistema: dayjs().format('DD-MM-YYYY'),
    fueExitosa,
  });
}
