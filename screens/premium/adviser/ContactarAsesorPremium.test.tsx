import { fireEvent, screen } from '@testing-library/react-native';

import { ObserverContracts } from '@/app/observers';
import { advanceTimers, press, pressBack, renderScreen, routeInFront } from '@/app/screen/renderScreen';
import { ReportEvent } from '@/core/analytics';
import { setMultiValuesFromAsyncStorage } from '@/core/store';
import * as network from '@/platform/network';
import * as lists from '@/services/dynamicLists';

import * as mail from '../servicioFacturaPremium';
import { ContactarAsesorPremium } from './ContactarAsesorPremium';

const isOnline = jest.spyOn(network, 'isOnline');
const loadList = jest.spyOn(lists, 'getDynamicListData');
const send = jest.spyOn(mail, 'generarCorreo');
const report = jest.spyOn(ReportEvent, 'reportarFirebase').mockResolvedValue();

const town = (TownCode: string, TownName: string, Coverage = 'true') =>
  ({ DptoCode: TownCode.slice(0, 2), DptoName: `DEPARTAMENTO ${TownCode.slice(0, 2)}`, TownCode, TownName, Coverage });
const towns = [
  town('76001', 'CALI'),
  town('76520', 'PALMIRA'),
  town('08436', 'MANATI', 'false'),
  town('11001', 'BOGOTA'),
  town('11999', 'INEXISTENTE'),
];

const persona = {
  datosBasicosGenericos: {
    tipoIdentificacion: 'CC', numIdentificacion: '123', nombreCompleto: 'ANA ROJAS', mail: 'ana@arvelia.example',
  },
  personaNatural: {
    datosBasicos: { celular: 3005550199 },
    datosContacto: [{ codTipoDireccion: '1', codDeptoDir: '76', codCiudadDir: '76520' }],
  },
};
const contract = (estadoBeneficiarioContrato: string) => ({
  idProduct: '30',
  idRol: '6',
  numContrato: '40100200',
  informacionBeneficiarios: [
    { tipoidentificacionbeneficiario: 'CC', numidentificacionbeneficiario: 123, estadoBeneficiarioContrato },
  ],
});

const answerList = (rows?: unknown[]) =>
  loadList.mockImplementation(async (name, callback) => callback(rows && { [name]: rows }, !rows));

async function open(state = 'ACTIVO') {
  const premium = { ...contract('ACTIVO'), idProduct: '31', numContrato: '80500600' };
  Object.assign(ObserverContracts, { contracts: [premium, contract(state)], selectedContract: premium });
  renderScreen('ContactarAsesorPremium', ContactarAsesorPremium, { params: { title: 'Conoce' } });
  await advanceTimers(0);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  isOnline.mockResolvedValue(true);
  answerList(towns);
  await setMultiValuesFromAsyncStorage({ persona });
});

test.each([
  ['ACTIVO', '40100200'],
  ['EXCLUIDO', undefined],
])('a double tap sends the prefilled form only once (status of the EPS contract: %s)', async (state, contrato) => {
  let answer!: () => void;
  send.mockImplementation((_request, callback) => new Promise((resolve) => {
    answer = () => resolve(callback({ idProceso: 7 }, false));
  }));
  await open(state);
  expect(screen.getByLabelText('Celular')).toHaveProp('value', '3005550199');
  const button = screen.getByRole('button', { name: 'ENVIAR' });
  fireEvent.press(button);
  fireEvent.press(button);
  await advanceTimers(0);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.lastCall![0]).toEqual({
    nombreCompleto: 'ANA ROJAS',
    tipoDocumento: 'CC',
    numeroDocumento: '123',
    deptoContract: 'DEPARTAMENTO 76',
    cityContract: 'PALMIRA',
    celular: '3005550199',
    correoElectronico: 'ana@arvelia.example',
    contrato,
  });
  answer();
  await advanceTimers(0);
  await press('ACEPTAR');
  await advanceTimers(400);
  expect(routeInFront().name).toBe('PlanPremium');
});

const answered = (body: unknown, isError: boolean) => () =>
  send.mockImplementation(async (_request, callback) => callback(body, isError));

test.each([
  ['offline', () => isOnline.mockResolvedValue(false), /No hay conexión/],
  ['after an error response', answered(null, true), /inconvenientes/],
  ['if the e-mail is not accepted', answered({ idProceso: -1 }, false), /inconvenientes/],
])('the form keeps its input %s', async (_case, cause, text) => {
  cause();
  await open();
  fireEvent.changeText(screen.getByLabelText('Celular'), '3005550100');
  await press('ENVIAR');
  expect(report).toHaveBeenCalledWith(11, expect.objectContaining({ celular: '3005550100' }));
  expect(screen.getByText(text)).toBeTruthy();
  await press('CERRAR');
  expect(screen.getByLabelText('Celular')).toHaveProp('value', '3005550100');
  pressBack();
  expect(routeInFront()).toEqual({ name: 'ConocePlanPremium', params: { title: 'Conoce' } });
});

test('if the towns have failed to load, pressing their field loads them again', async () => {
  answerList();
  await open();
  await press('CERRAR');
  await press('ENVIAR');
  expect(screen.getAllByText('Campo requerido.')).toHaveLength(2);

  answerList(towns);
  fireEvent.press(screen.getByText('Departamento'));
  await advanceTimers(0);
  expect(screen.getByText('PALMIRA')).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'DEPARTAMENTO 11' }));
  expect(screen.getByText('BOGOTA')).toBeTruthy();
  expect(loadList).toHaveBeenCalledTimes(2);
});
