/*
 * Turns a contract, an e-mail address and a year into a request for a tax certificate and sends
 * it. The callback of the service becomes a promise, which Tributario reads as a pair of answer
 * and error flag.
 */
import { toPromise } from '@/services/answer';
import type { HeldContract } from '@/services/types';
import { descargarCertificadoTributario } from '@/services/obtainFileRequest';

import { fileForm, pair, telecom } from '../fileForm';

/**
 * The period is the whole calendar year, so 2022 gives 2022-01-01 to 2022-12-31 even if the
 * contract began in February. The contract is identified by product, plan, number and family, in
 * this order.
 */
const taxForm = ({ caratula, titularFamilia }: HeldContract, email: string, year: number) =>
  fileForm({
    reports: [{ Report: [pair('rp', 'CodReporte', 'RPT_BH_AUT'), pair('rp', 'TipoNovedad', 'TipoNovedad1')] }],
    patient: {
      identifier: [
        pair('pt', 'TIPO_IDENTIFICACION', titularFamilia.tipoIdentificacionTitularFamilia),
        pair('pt', 'NUMERO_IDENTIFICACION', titularFamilia.numIdentificacionTitularFamilia),
      ],
      contract: [
        pair('ct', 'producto', caratula.producto),
        pair('ct', 'plan', caratula.codigoPlan),
        pair('ct', 'contrato', caratula.numContrato),
        pair('ct', 'familia', titularFamilia.numeroFamilia),
      ],
      relatedPerson: [pair('rpp', '', ''), pair('rpp', '', '')],
      telecom: telecom(email),
    },
    period: { pr_start: `${year}-01-01`, pr_end: `${year}-12-31` },
    organizations: [{ Organization: [pair('og', '', '')] }],
  });

/** The file server returns a PDF or sends it to `email`. */
export const descargarCertificado = (contract: HeldContract, email: string, year: number) =>
  toPromise((callback) => descargarCertificadoTributario(taxForm(contract, email, year), callback));
