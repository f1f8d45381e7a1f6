/*
 * Shows the affiliation of the person in the route parameters: member card, employers, affiliation
 * details and assigned centres. The person's own data is already in the parameters, so loading
 * only adds the centres and whether this person is the signed-in member. Everything waits until
 * loading ends, but the parts that need no loaded data are then rendered even if there is none.
 */
import { AssignedCentres, CardGeneral, MemberCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { openMap } from '@/app/map';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useLoad, useMessage } from '@/app/screen';
import { centresOfAffiliation } from '@/services/assignedCentres';
import { signedInMember } from '@/services/signedInMember';

import { CardDetalleAfiliacion } from './CardDetalleAfiliacion';
import { CardEmpleador } from './CardEmpleador';

export function ConsultaMiAfiliacion({ navigation, route }: ScreenProps<'ConsultaMiAfiliacion'>) {
  const { beneficiario, isBeneficiario, empleador } = route.params;
  const { message, showMessageAndLeave, requireNetwork } = useMessage();
  const goHome = () => navigation.replace('InicioMiAfiliacion');
  const back = () => goBackOr(navigation, 'InicioMiAfiliacion');

  // A rejection from anything awaited in the loader ends in the error message, which is given
  // `back` for leaving the screen.
  const { data, isLoading } = useLoad(
    async () => {
      // Returning undefined leaves `data` empty, so the cards below have to cope without it: no
      // centres and no button to the personal data.
      if (!(await requireNetwork(back))) return undefined;
      const { documentNumber } = await signedInMember();
      const centres = await centresOfAffiliation(beneficiario.ipsAsignadas, beneficiario);
      // Both sides become strings because the two numbers may differ in type: 1020304050 and
      // "1020304050" must count as the same person. The button to the personal data appears only
      // when they differ.
      return { ...centres, isSelf: String(documentNumber) === String(beneficiario.numDoc) };
    },
    () => showMessageAndLeave('error_interno', back),
  );

  return (
    <InnerScreen title="Consulta de afiliación" onBack={back} onClose={goHome} {...{ message, isLoading }}>
      {!isLoading && (
        <>
          <MemberCard member={{ ...beneficiario, isBeneficiario }} />
          {!isBeneficiario && empleador.length > 0 && (
            <CardGeneral title="Detalle del empleador">
              {empleador.map((employer, index) => (
                <CardEmpleador key={index} empleador={employer} />
              ))}
            </CardGeneral>
          )}
          <CardGeneral title="Detalle de la afiliación">
            <CardDetalleAfiliacion
              datosAfiliacion={beneficiario}
              irDatosBeneficiario={
                data && !data.isSelf ? () => navigation.push('DatosBeneficiario', route.params) : undefined
              }
            />
          </CardGeneral>
          <AssignedCentres
            medico={data?.medico}
            odontologico={data?.odontologico}
            onMap={async (destination) => {
              // The network is checked again at the moment of the tap, since it may have gone
              // since the screen loaded. No leave action is passed here, unlike in the loader.
              if (await requireNetwork()) await openMap(navigation, { destination, backScreen: 'InicioMiAfiliacion' });
            }}
          />
        </>
      )}
    </InnerScreen>
  );
}
