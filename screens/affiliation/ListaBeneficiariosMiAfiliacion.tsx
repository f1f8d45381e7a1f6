/*
 * Lets the user choose one of several people and opens the affiliation screen for that person. The
 * route already carries the list, the affiliation details for members who aren't beneficiaries,
 * and the employers. A tap gathers what is still missing, merges it into one record and replaces
 * this screen with the detail screen.
 */
import { MemberCard } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { RouteParams, ScreenProps } from '@/app/routes';
import { goBackOr, useBusy, useMessage, useParameters } from '@/app/screen';
import { Text } from '@/design-system';

import { consultarAfiliacion, consultarPac } from './affiliation';

type Member = RouteParams['ListaBeneficiariosMiAfiliacion']['beneficiariosVisibles'][number];

export function ListaBeneficiariosMiAfiliacion({ navigation, route }: ScreenProps<'ListaBeneficiariosMiAfiliacion'>) {
  const { beneficiariosVisibles, detalleAfiliacion, empleador } = route.params;
  const parameter = useParameters();
  const { message, showMessage, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();

  // `isBeneficiario` is split off because it travels as a route parameter of its own and not as
  // part of the person.
  async function seleccionarBeneficiario({ isBeneficiario, ...person }: Member) {
    if (!(await requireNetwork())) return;
    // Only a beneficiary needs a query for the affiliation, and the PAC is asked for in either
    // case. The requests run side by side, and if one fails the tap ends in the error message.
    const [affiliation, hasPAC] = await Promise.all([
      isBeneficiario ? consultarAfiliacion(person).then((found) => found?.affiliation) : detalleAfiliacion,
      consultarPac(person),
    ]);
    if (!affiliation) return showMessage('no_resultados_centros_medicos');
    // Later spreads win, so affiliation fields replace any of the same name in the person.
    const beneficiario = { ...person, ...affiliation, hasPAC };
    navigation.replace('ConsultaMiAfiliacion', { beneficiario, isBeneficiario, empleador });
  }

  return (
    <InnerScreen
      title="Consulta de afiliación"
      onBack={() => goBackOr(navigation, 'InicioMiAfiliacion')}
      onClose={() => navigation.replace('InicioMiAfiliacion')}
      message={message}
      isLoading={isBusy}
    >
      <Text>{parameter('MSG_TEXTO_GUIA_LISTA_AFILIACION')}</Text>
      {beneficiariosVisibles.map((member) => (
        <MemberCard
          key={`${member.tipoDocumento} ${member.numDoc}`}
          member={member}
          onPress={(chosen) => run(() => seleccionarBeneficiario(chosen).catch(() => showMessage('error_interno')))}
        />
      ))}
    </InnerScreen>
  );
}
