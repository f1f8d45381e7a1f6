/*
 * First step of an authorization request: the member chooses services or medicines, a city and,
 * for medicines, a delivery address. One load finds the residence and the portability, another the
 * list of towns, so that the slow list does not hold up the screen. The chosen city takes
 * precedence over the residence. Submitting validates, makes up for a missing portability result
 * and replaces this screen with the form, which can hand the same choices back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import { MemberCard } from '@/app/cards';
import { CircularCheckInput, cityPickerHeading, fieldColorsOnWhite, InputForm, SelectorField } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import { ObserverContracts } from '@/app/observers';
import type { ScreenProps } from '@/app/routes';
import { useBusy, useLoad, useMessage, useParameters, useReloadOnReconnect } from '@/app/screen';
import { colores, moveFocusTo } from '@/app/ui';
import { parsedParameter } from '@/core/store';
import { Text } from '@/design-system';
import { residenceOf } from '@/services/personalData';
import { signedInPerson } from '@/services/signedInPerson';
import { type DaneTownRow, loadTowns } from '@/services/towns';

import { hasPortability } from './portability';
import { chosenFirst } from './towns';

/**
 * Undefined if there is no residence or it has no town; the member then has to choose one.
 */
const ownTown = async () => residenceOf(await signedInPerson())?.descCiudadDir?.toUpperCase();

export function TipoSolicitud({ navigation, route }: ScreenProps<'TipoSolicitud'>) {
  // The rest holds the earlier type, city and address when the member returns from the form, and
  // they become the initial state below.
  const { userSel, backView, ...previous } = route.params;
  const parameter = useParameters();
  const { message, showMessage, showMessageAndLeave, requireNetwork } = useMessage();
  const [isServiciosSelected, setServiciosSelected] = useState(previous.isServiciosSelected ?? true);
  // Stays undefined until the member chooses, so that the residence can stand in once it has
  // loaded.
  const [chosenCity, setChosenCity] = useState(previous.ciudad);
  const [direccion, setDireccion] = useState(previous.direccion ?? '');
  const [isSubmitted, setSubmitted] = useState(false);
  const { isBusy, run } = useBusy();
  const cityField = useRef<View>(null);
  const addressField = useRef<TextInput>(null);

  const close = () => navigation.replace('InicioAutorizaciones');
  const back = () =>
    backView === 'ListaBeneficiarios' ? navigation.replace(backView, { action: 'SolicitudAutorizacion' }) : close();

  // Shared by the load and by submit, which tries again if the load gave no result.
  const findPortability = () => hasPortability(ObserverContracts.contracts, ObserverContracts.selectedContract);

  // Portability has three outcomes: true, false, or undefined after a missing network or a failed
  // search. Such a failure shows a message but keeps the screen, whereas failing to read the
  // residence leaves it.
  const { data, isLoading, reload } = useLoad(
    async () => {
      const residence = await ownTown();
      if (!(await requireNetwork())) return { residence };
      const portabilidad = await findPortability().catch(() => void showMessage('error_interno'));
      return { residence, portabilidad };
    },
    () => showMessageAndLeave('error_interno', back),
  );
  // Only undefined asks for a reload, since false is a real answer. While data itself is missing,
  // the condition is false too.
  useReloadOnReconnect(Boolean(data && data.portabilidad === undefined), reload);

  // The towns load slowly. If one is already selected, they only load when the member opens the field.
  const {
    data: towns,
    isLoading: areTownsLoading,
    reload: fetchTowns,
  } = useLoad<DaneTownRow[], 'asked'>(
    async (asked) => {
      // A request from the field sets asked. Otherwise the towns are needed only if there is
      // neither an earlier city nor a residence to show.
      const isNeeded = asked || !(previous.ciudad || (await ownTown()));
      // The order matters: when no towns are needed, the network is not checked, so no message
      // about it can appear.
      if (!isNeeded || !(await requireNetwork())) return undefined;
      return loadTowns(() => showMessage('no_resultados_centros_medicos'));
    },
    () => showMessage('error_interno'),
  );

  // The member's choice wins, or the one from the earlier visit; the residence is only the
  // fallback.
  const ciudad = chosenCity ?? data?.residence;
  const isAddressMissing = !isServiciosSelected && direccion === '';
  const { required } = parsedParameter('MSG_VALIDATE_REQUIRED_FIELD');
  // Errors stay hidden until the first attempt to continue, so an untouched form does not open
  // with complaints.
  const errorIf = (isMissing: boolean) => (isSubmitted && isMissing ? required : '');

  // Resets the attempt as well; otherwise switching to medicines after a failed submit would show
  // the address error at once.
  const choose = (isServicios: boolean) => {
    setServiciosSelected(isServicios);
    setSubmitted(false);
  };

  // Checks from top to bottom and moves the focus to the first missing value, without navigating.
  // The address counts only for medicines.
  async function submit() {
    setSubmitted(true);
    if (!ciudad) return moveFocusTo(cityField.current);
    if (isAddressMissing) return moveFocusTo(addressField.current);
    await run(async () => {
      // A known result, including false, is used as it is. Otherwise the search is repeated once,
      // and if it fails again the request continues as one without portability.
      const portabilidad = data?.portabilidad ?? (await findPortability().catch(() => false));
      // An address typed before switching to services stays in the state, so it is blanked here
      // and does not reach the request.
      navigation.replace('SolicitudAutorizacion', {
        userSel,
        isServiciosSelected,
        datosTipoSolicitud: { ciudad, direccion: isServiciosSelected ? '' : direccion },
        portabilidad,
      });
    });
  }

  // The city selector has no items while the towns load, and gets a fetch function only as long as
  // there are none, so loaded towns are not fetched again. The current city is passed along to put
  // it first in the list.
  return (
    <InnerScreen
      title="Solicitar Autorización"
      onBack={back}
      onClose={close}
      message={message}
      isLoading={isLoading || isBusy}
    >
      <MemberCard member={userSel} />
      {data?.portabilidad && <Text style={styles.notice}>{parameter('TEXT_PORTABILIDAD_SOLICITUD_AUTORIZACION')}</Text>}
      <Text>Selecciona el tipo de autorización que deseas solicitar.</Text>
      <View role="radiogroup" style={styles.types}>
        <CircularCheckInput text="Servicios" isChecked={isServiciosSelected} onPress={() => choose(true)} />
        <CircularCheckInput text="Medicamentos" isChecked={!isServiciosSelected} onPress={() => choose(false)} />
      </View>
      <Text>{parameter(isServiciosSelected ? 'TXT_SOLICITUD_AUT_CIUDAD' : 'TXT_SOLICITUD_AUT_UBICACION_ENVIO')}</Text>
      <SelectorField
        ref={cityField}
        label="Ciudad"
        {...cityPickerHeading}
        description="Elige tu ciudad de residencia."
        listItems={areTownsLoading ? undefined : chosenFirst(towns ?? [], ciudad)}
        fetchItems={towns?.length ? undefined : () => fetchTowns('asked')}
        field_label="TownName"
        currentSelected={ciudad}
        actionItem={({ TownName }) => setChosenCity(TownName)}
        messageError={errorIf(!ciudad)}
      />
      {!isServiciosSelected && (
        <InputForm
          ref={addressField}
          defaultText="Dirección"
          icon={cityPickerHeading.icon}
          {...fieldColorsOnWhite}
          autoComplete="street-address"
          verticalMargin={0}
          textInput={direccion}
          setValueToUpdate={setDireccion}
          requiredErrorMessage={required}
          messageError={errorIf(isAddressMissing)}
        />
      )}
      <ButtonPersonalized title="CONTINUAR" onPress={submit} />
    </InnerScreen>
  );
}

/**
 * Must come before the styles, which read these colours as soon as the module loads.
 */
const { azulArvelia1, azulArvelia4 } = colores.coloresPrimarios;

const styles = StyleSheet.create({
  notice: {
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: azulArvelia4,
    backgroundColor: '#e7f0f7',
    color: azulArvelia1,
  },
  types: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
});
