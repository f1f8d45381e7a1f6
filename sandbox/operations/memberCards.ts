/*
 * Delivers member cards for chosen people on a contract, either as one picture per person or as a
 * single PDF. Both operations come from the same factory, which resolves the request headers to a
 * contract and a list of people and leaves only the rendering to a callback.
 */
import { memberCard } from '../memberCard';
import { fullName, type Person } from '../members';
import { badRequest, type Operation, type OperationCall } from '../operation';
import { pdf } from '../pdf';

import { listedPerson, relativeOf } from './familyGroup';
import { portal, portalResponse } from './portal';

/** The headers say which cards are requested. */
const headers = {
  tipoidentificacion: /^\w+$/,
  numidentificacion: /^\w+$/,
  numcontrato: /^\d+$/,
  usuariosdocumento: /^\[(\{"idNumber": "\w+"\},?)*\]$/,
  'Content-Type': 'application/json',
};

/**
 * Returns undefined if the member has no such contract under product 31 or if the identification
 * in the headers belongs to no relative.
 */
function findRequested({ headers: given, member }: OperationCall) {
  const contract = member!.contratos.find(
    ({ idProduct, numContrato }) => idProduct === '31' && numContrato === given.numcontrato,
  );
  if (!contract || !relativeOf(member, given.tipoidentificacion, given.numidentificacion)) return undefined;
  // Follows the order of the requested numbers. A number that is not on the contract adds nobody
  // and causes no error.
  const persons = JSON.parse(given.usuariosdocumento!).flatMap(({ idNumber }: { idNumber: string }) =>
    contract.informacionBeneficiarios
      .filter((entry) => entry.numidentificacionbeneficiario === idNumber)
      .map((entry) => listedPerson(member, entry)!),
  ) as Person[];
  return { contract, persons };
}

/**
 * The empty records are a parameter because the two reports differ in type: a list for pictures, a
 * text for the PDF.
 */
const report = (
  name: string,
  path: string,
  emptyRecords: unknown,
  records: (found: NonNullable<ReturnType<typeof findRequested>>) => unknown,
): Operation => ({
  name,
  method: 'GET',
  path: `${portal}license-eps-rest/licenses/${path}`,
  token: 'user',
  headers,
  empty: { response: { responseDescription: 'OK' }, data: [{ records: emptyRecords }] },
  async handle(call) {
    const found = findRequested(call);
    if (!found) return badRequest('the contract or its holder is unknown');
    // The await lets a callback return either a promise or a plain value.
    return portalResponse(0, { records: await records(found) }, 'OK');
  },
});

/**
 * Promise.all keeps the order of the people, although the cards are drawn concurrently.
 */
const pictures = report('fetchMemberCardImages', 'reportImage', [], ({ contract, persons }) =>
  Promise.all(
    persons.map(async (person) => ({
      image: (await memberCard(person, contract)).toString('base64'),
      identification: person.numIdentificacion,
    })),
  ),
);

const document = report('fetchMemberCardPdf', 'reportPdf', '', ({ contract, persons }) => {
  const lines = persons.map(
    (person) => `${fullName(person)}, ${person.tipoIdentificacion} ${person.numIdentificacion}`,
  );
  return pdf(`Carné del contrato ${contract.numContrato}`, lines).toString('base64');
});

export const memberCards: Operation[] = [pictures, document];
