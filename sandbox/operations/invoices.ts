/*
 * Produces a sample invoice as a Base64 PDF, after checking that the signed-in member holds the
 * contract and that the period makes sense. The amount is fixed.
 */
import { badRequest, ok, pairs, type Operation } from '../operation';
import { pdf } from '../pdf';

import { holderOf } from './contracts';

const invoice: Operation = {
  name: 'consultarFactura',
  method: 'GET',
  path:
    '/gateway/vurn/api/afiliado/mp/v1.0/factura/' +
    pairs('producto', 'codigoplan', 'numcontrato', 'numfactura', 'fechainiperiodofactura', 'fechafinperiodofactura'),
  token: 'user',
  headers: {},
  empty: {},
  handle({ params, member }) {
    const { producto, codigoplan, numcontrato, fechainiperiodofactura: start, fechafinperiodofactura: end } = params;
    const contract = member!.contratos.find(
      ({ idProduct, idPlan, numContrato }) =>
        idProduct === producto && idPlan === codigoplan && numContrato === numcontrato,
    );
    // Compares object identity with the first family entry, so a contract held by a relative is
    // refused.
    if (!contract || holderOf(member, contract) !== member!.family[0]) {
      return badRequest('the member does not hold the contract');
    }
    // Turns the day-first date into text that sorts by time: "05-03-2024" becomes "2024,03,05". A
    // date in another form becomes undefined and is rejected below.
    const [first, last] = [start, end].map((day) =>
      /^(\d\d)-(\d\d)-(\d{4})$/
        .exec(day ?? '')
        ?.slice(1)
        .reverse()
        .join(),
    );
    if (!first || !last || first > last) return badRequest(`there is no period from ${start} to ${end}`);
    const document = pdf('Factura', [
      contract.namePlan,
      `Contrato No. ${numcontrato}`,
      `Periodo: ${start} a ${end}`,
      'Valor: $412.000',
    ]);
    return ok({ factura: { archivo: document.toString('base64') } });
  },
};

export const invoices: Operation[] = [invoice];
