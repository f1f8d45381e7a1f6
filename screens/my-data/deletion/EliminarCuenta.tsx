/*
 * Lets the member choose a reason and ask for the account to be deleted. The reasons and the
 * signed-in person load together, and the form can't be sent without them. Choosing the reason for
 * "other" opens a text field, whose length then decides whether the button is enabled. After an
 * accepted request the member confirms a message, and that answer starts the logout.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { DropdownSelector } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useParameters } from '@/app/screen';
import { colores, SvgImage } from '@/app/ui';
import { FirebaseEventLogger } from '@/core/analytics';
import { GlobalData } from '@/core/store';
import { Text, VariantText } from '@/design-system';
import { dataOrThrow } from '@/services/answer';
import { getDynamicListData } from '@/services/dynamicLists';
import { handleLogOut } from '@/services/logout';
import { signedInPerson } from '@/services/signedInPerson';
import { logo } from '@/src/assets/images/logo';

import { isLongEnough, ReasonText } from './ReasonText';
import { requestDeletion } from './requestDeletion';

/**
 * Compared with the text of the chosen reason, not with its id, so it has to match the wording in
 * the loaded list exactly.
 */
const OTHER = 'Otro motivo';

/**
 * Message keys for each outcome of requestDeletion other than "taken".
 */
const failures = { refused: 'error_interno', unanswered: 'solicitud_sin_respuesta' } as const;

interface ReasonRow {
  IdMotivo: number | string;
  motivoDesicion: string;
}

/**
 * The answer holds its rows under the name of the requested list. An empty list and a missing
 * person both throw, so the screen shows its error and goes back instead of offering a form that
 * can't be sent.
 */
async function loadReasons(list: string) {
  const answer = await dataOrThrow((callback) => getDynamicListData(list, callback));
  const rows: ReasonRow[] = answer[list] ?? [];
  const reasons = rows.map(({ IdMotivo, motivoDesicion }) => ({ id: IdMotivo, valor: motivoDesicion }));
  const person = await signedInPerson();
  if (reasons.length === 0 || !person) throw new Error('There are no reasons to choose from.');
  return { reasons, person };
}

export function EliminarCuenta({ navigation }: ScreenProps<'EliminarCuenta'>) {
  const parameter = useParameters(GlobalData.StringConstants);
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const { isBusy, run } = useBusy();
  // Holds the text of the reason. The picker reports an id as a string, so the ids, which may be
  // numbers, are converted before the lookup, and an unknown id resets this to empty.
  const [motivo, setMotivo] = useState('');
  const [otroMotivo, setOtroMotivo] = useState('');
  const back = () => navigation.replace('MisDatos');

  const { data, isLoading } = useLoad(
    async () => (await requireNetwork(back)) && loadReasons(parameter('URL_PARAMETRO_MOTIVOS_ELIMINAR_EPS')),
    () => showMessageAndLeave('error_interno', back),
  );

  const isOther = motivo === OTHER;
  // A listed reason is enough by itself, but "other" also needs a text that isLongEnough accepts.
  const isReady = isOther ? isLongEnough(otroMotivo) : motivo !== '';

  const send = () =>
    run(async () => {
      // The network is checked again, because it may have gone since the reasons loaded. No way
      // back is passed this time, unlike during loading.
      if (!data || !(await requireNetwork())) return;
      const outcome = await requestDeletion(data.person);
      // Returning here keeps the reason on the form for another try, and neither the analytics
      // event nor the logout follows.
      if (outcome !== 'taken') return showMessage(failures[outcome]);
      void FirebaseEventLogger.reportarEventoEliminarCuenta({ motivo, otroMotivo });
      // The logout is the message's callback, so the member sees the confirmation before the
      // session ends.
      showMessage('modal_eliminar_confirmar_cuenta', () => void handleLogOut(navigation), {
        withHeader: false,
        needsAnswer: true,
      });
    });

  return (
    <InnerScreen
      title={parameter('LABEL_DELETE_ACCOUNT')}
      onBack={back}
      message={message}
      isLoading={isLoading}
      isSending={isBusy}
    >
      <View accessible role="img" aria-label="EPS Arvelia" style={styles.logo}>
        <SvgImage fileSvg={logo} width={140} height={40} />
      </View>
      <Text role="heading" aria-level={2} variant={VariantText.h3} bold style={styles.title}>
        {parameter('TEXT_ELIMINAR_CUENTA_1')}
      </Text>
      <Text>{parameter('TEXT_ELIMINA_CUENTA_2')}</Text>
      <View style={styles.rule} />
      <Text bold>{parameter('TEXT_ELIMINA_CUENTA_3')}</Text>
      <Text>{parameter('TEXT_ELIMINA_CUENTA_4')}</Text>
      {data && (
        <DropdownSelector
          etiquetaSelector="Motivo"
          datosSelector={data.reasons}
          valueDropdown={motivo}
          action={(id) => setMotivo(data.reasons.find((reason) => String(reason.id) === id)?.valor ?? '')}
        />
      )}
      {isOther && (
        <ReasonText value={otroMotivo} onChange={setOtroMotivo} error={parameter('TEXT_ELIMINA_CUENTA_VALIDAR')} />
      )}
      <ButtonPersonalized title={parameter('TEXT_ELIMINA_CUENTA_BOTON')} disabled={!isReady} onPress={send} />
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center' },
  title: { color: colores.coloresPrimarios.azulArvelia1 },
  rule: { height: 1, backgroundColor: colores.gris.grisMedio },
});
