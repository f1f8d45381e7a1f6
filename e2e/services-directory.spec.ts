/*
 * Walks through the provider directory as the app does: the city found first supplies the code for
 * the services, and both codes go into the query for specialties. The tests also cover an expired
 * token and the link between a member's assigned centres and their directory entries. Both start
 * with a remembered sign-in.
 */
import { CALLBACK, expect, rememberSignIn, test } from './fixtures';

const plan = { filtroCMW: true, codEmpresa: '30', codPlan: '1' };

test("the directory's queries find cities, services, specialties and providers", async ({ call, sandbox }) => {
  await rememberSignIn(call);
  const [cities] = await call('consultarCiudades', plan, CALLBACK);
  const city = cities.find(({ nombre }: { nombre: string }) => nombre === 'BOGOTA D.C.');
  const [[service]] = await call('consultarServicios', { ...plan, codCiudad: city.cod }, CALLBACK);
  const query = { ...plan, codCiudad: city.cod, codServicio: service.cod };
  const general = { nombre: 'MEDICINA GENERAL', cod: '101' };
  expect((await call('consultarEspecialidades', query, CALLBACK))[0]).toContainEqual(general);

  const search = (nombrePrestador: string) =>
    call('consultarDirectorioPersonalizado', { ...plan, codCiudad: city.cod, nombrePrestador }, CALLBACK);
  // The accent, the slash and the spaces must survive the trip to the service. The answer has code
  // '1' but no error flag, so the flag alone does not tell whether the search succeeded.
  expect(await search('centro médico / norte')).toMatchObject([{ codigoRespuesta: '1' }, false]);
  expect((await search('CENTRO'))[0].prestadores).toHaveLength(2);

  sandbox.control.expireTokens();
  expect(await search('CENTRO MEDICO')).toMatchObject([{ codigoRespuesta: '0' }, false]);
  await call('removeValue', 'contratoSeleccionado');
  // The search depends on the stored contract: the same name that was just found fails once that
  // value is gone.
  expect((await search('CENTRO MEDICO'))[1]).toBe(true);
});

test("a member's centres have the photo and the position from the directory, if there are any", async ({ call }) => {
  await rememberSignIn(call);
  const person = {
    tipoidentificacioncotizanteobeneficiario: 'CC',
    numidentificacioncotizanteobeneficiario: '1020304050',
  };
  const [{ beneficiario }] = await call('consultarContratosEPS', person, CALLBACK);
  const [{ ipsAsignadas, datosCotizanteBeneficiario: affiliation }] = beneficiario;
  // The first centre has its position as a string and a photo. The second falls back to the number
  // 0, so code that uses latitud must cope with both types.
  expect(await call('centresOfAffiliation', ipsAsignadas, affiliation)).toMatchObject({
    medico: {
      nombreIPS: 'CENTRO MEDICO CHAPINERO',
      latitud: '4.6405',
      fotoInstitucion: expect.stringMatching(/center\.png$/),
    },
    odontologico: { nombreIPS: 'CENTRO ODONTOLOGICO USAQUEN', latitud: 0 },
  });
});
