import { memberCard } from '../memberCard';
import { fullName, type Person } from '../members';
import { badRequest, type Operation, type OperationCall } from '../operation';
import { pdf } from '../pdf';

import { listedPerson, relativeOf } from './familyGroup';
import { coded, portal } from './portal';

/** What is wanted stands in the headers. */
const headers = {
  tipoidentificacion: /^\w+$/,
  numidentificacion: /^\w+$/,
  numcontrato: /^\d+$/,
  usuariosdocumento: /^\[(\{"idNumber": "\w+"\},?)*\]$/,
  'Content-Type': 'application/json',
};

/** The contract, and those of its members whose cards are wanted. Nothing when its holder is not named. */
function wanted({ headers: given, member }: OperationCall) {
  const contract = member!.contratos.find(
    ({ idProduct, numContrato }) => idProduct === '31' && numContrato === given.numcontrato,
  );
  if (!contract || !relativeOf(member, given.tipoidentificacion, given.numidentificacion)) return undefined;
  const persons = JSON.parse(given.usuariosdocumento!).flatMap(({ idNumber }: { idNumber: string }) =>
    contract.informacionBeneficiarios
      .filter((entry) => entry.numidentificacionbeneficiario === idNumber)
      .map((entry) => listedPerson(member, entry)!),
  ) as Person[];
  return { contract, persons };
}

const stranger = () => badRequest('the contract or its holder is unknown');

const pictures: Operation = {
  name: 'memberCardImages',
  method: 'GET',
  path: `${portal}license-eps-rest/licenses/reportImage`,
  token: 'user',
  headers,
  empty: { response: { responseDescription: 'OK' }, data: [{ records: [] }] },
  async handle(call) {
    const found = wanted(call);
    if (!found) return stranger();
    const records = found.persons.map(async (person) => ({
      image: (await memberCard(person, found.contract)).toString('base64'),
      identification: person.numIdentificacion,
    }));
    return coded(0, { records: await Promise.all(records) }, 'OK');
  },
};

const document: Operation = {
  name: 'memberCardPdf',
  method: 'GET',
  path: `${portal}license-eps-rest/licenses/reportPdf`,
  token: 'user',
  headers,
  empty: { response: { responseDescription: 'OK' }, data: [{ records: '' }] },
  handle(call) {
    const found = wanted(call);
    if (!found) return stranger();
    const lines = found.persons.map(
      (person) => `${fullName(person)}, ${person.tipoIdentificacion} ${person.numIdentificacion}`,
    );
    const file = pdf(`Carné del contrato ${found.contract.numContrato}`, lines);
    return coded(0, { records: file.toString('base64') }, 'OK');
  },
};

export const memberCards: Operation[] = [pictures, document];
