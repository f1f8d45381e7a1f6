/*
 * Lets the member search the medical directory by institution name or by service and specialty,
 * within a city. The lists and the chosen city, service and specialty live in useDirectoryLists,
 * while this screen holds the kind of search, the typed name and one error text that both kinds
 * share. The search button validates the field of the current kind first, and only then checks the
 * network and asks for providers. Results replace this screen; an empty result or a failure shows
 * a message and keeps the form.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { ButtonPersonalized } from '@/app/buttons';
import {
  CircularCheckInput,
  cityPickerHeading,
  fieldColorsOnWhite,
  InputForm,
  MESSAGES,
  SelectorField,
} from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { RouteParams, ScreenProps } from '@/app/routes';
import { useBusy, useMessage, useOnMount, useParameters } from '@/app/screen';
import { colores, moveFocusTo, placeIconPaths, svgFromPath, svgIcon, SvgImage } from '@/app/ui';
import { ReportEvent } from '@/core/analytics';
import { parsedParameter } from '@/core/store';
import { Text } from '@/design-system';

import { forgetLikes } from './likes';
import { findProviders } from './search/findProviders';
import { useDirectoryLists } from './search/useDirectoryLists';

/**
 * Taken from the parameters of the results screen, so that both screens accept the same kinds.
 */
type SearchKind = RouteParams['ListadoPrestadoresServicios']['tipoBusqueda'];

const kinds: [SearchKind, label: string][] = [
  ['servicioEspecialidades', 'Servicio y especialidades'],
  ['institucion', 'Institución'],
];

const BLUE = colores.coloresPrimarios.azulArvelia4;

const medicalCross = svgIcon('Circleplus', BLUE);

const serviceList = {
  title: 'Servicios',
  subTitle: 'Selecciona el servicio',
  description: 'Escoje el servicio de tu preferencia',
  icon: medicalCross,
};

const specialtyList = {
  title: 'Especialidad',
  subTitle: 'Selecciona la especialidad',
  description: 'Selecciona la especialidad que deseas buscar',
  icon: medicalCross,
};

/**
 * A function, so that the text is read when a check needs it and not once while the module loads.
 */
const required = () => parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required;

/**
 * Gives the text to show, or an empty string for an acceptable name. The blank check comes first,
 * so '   ' counts as missing although it has three characters, while 'ab' is too short.
 */
function nameError(name: string): string {
  if (name.trim() === '') return required();
  return name.length < 3 ? MESSAGES.es.minlengthText : '';
}

export function InicioDirectorio({ navigation }: ScreenProps<'InicioDirectorio'>) {
  const parameter = useParameters();
  const messages = useMessage();
  const { isBusy, run } = useBusy();
  const lists = useDirectoryLists(navigation, messages);
  const { city, service, specialty } = lists.choice;

  // The first two refs let a failed check move the focus to its field. The third one opens the
  // list of specialties from code.
  const nameField = useRef<TextInput>(null);
  const serviceField = useRef<View>(null);
  const specialtyField = useRef<{ open: () => void }>(null);
  const [tipoBusqueda, setTipoBusqueda] = useState<SearchKind>('institucion');
  const [nombrePrestador, setNombrePrestador] = useState('');
  const [error, setError] = useState('');

  useOnMount(() => void ReportEvent.reportarFirebase(25));

  // Pressing the selected kind again must keep the typed name, hence the early return. A real
  // change clears the name and the error, which belong to the other field. Going back to
  // institutions also forgets the service, because a search passes on the whole `lists.choice`.
  function changeKind(kind: SearchKind) {
    if (kind === tipoBusqueda) return;
    setTipoBusqueda(kind);
    setNombrePrestador('');
    setError('');
    if (kind === 'institucion') lists.forgetService();
  }

  // Used by the search button and as `mayOpen` of the specialty list. Trying to open that list
  // without a service therefore marks the service field as required and moves the focus there.
  const hasService = () => {
    setError(service ? '' : required());
    if (!service) moveFocusTo(serviceField.current);
    return Boolean(service);
  };
  // Checks again even though typing does so too, because an untouched field has not been checked
  // yet.
  const hasName = () => {
    const nameProblem = nameError(nombrePrestador);
    setError(nameProblem);
    if (nameProblem) moveFocusTo(nameField.current);
    return !nameProblem;
  };

  const search = () =>
    run(async () => {
      if (!(await messages.requireNetwork())) return;
      // Only a search by service has specialties.
      const offerOtherSpecialty = () => lists.specialties?.length && specialtyField.current?.open();
      // An empty list and an error both offer the specialties once the message closes, since
      // another specialty may have results. If no specialties are loaded, nothing opens.
      try {
        const listadoPrestadores = await findProviders(lists.choice, nombrePrestador);
        if (listadoPrestadores.length === 0)
          return messages.showMessage('no_resultados_centros_medicos', offerOtherSpecialty);
        // Reached only with results, right before the new list opens. An unsuccessful search
        // leaves the likes alone.
        forgetLikes();
        // Because the form is replaced, the back button of the results opens a new form and
        // doesn't return to this one.
        navigation.replace('ListadoPrestadoresServicios', { listadoPrestadores, tipoBusqueda, ciudad: city?.nombre });
      } catch {
        messages.showMessage('error_interno', offerOtherSpecialty);
      }
    });

  return (
    <InnerScreen
      title="Directorio médico"
      onBack={() => navigation.replace('RedAtencion')}
      message={messages.message}
      isLoading={lists.isLoading || isBusy}
    >
      {lists.cities && (
        <>
          <View style={styles.introduction}>
            <SvgImage fileSvg={svgFromPath(placeIconPaths.openBook, BLUE)} width={32} height={32} />
            <Text style={styles.text}>{parameter('MSG_TEXT_DIRECTORIO') || parameter('TEXT_DIRECTORIO')}</Text>
          </View>
          <SelectorField
            label="Ciudad"
            {...cityPickerHeading}
            listItems={lists.cities}
            field_label="nombre"
            currentSelected={city?.nombre}
            actionItem={(next) => {
              // In this kind of search the error is about the service. A name error has nothing to
              // do with the city and stays.
              if (tipoBusqueda === 'servicioEspecialidades') setError('');
              void lists.chooseCity(next);
            }}
          />
          <Text>Selecciona el tipo de búsqueda:</Text>
          <View role="radiogroup" aria-label="Selecciona el tipo de búsqueda:" style={styles.kinds}>
            {kinds.map(([kind, label]) => (
              <CircularCheckInput
                key={kind}
                text={label}
                isChecked={kind === tipoBusqueda}
                onPress={() => changeKind(kind)}
              />
            ))}
          </View>
          {tipoBusqueda === 'institucion' ? (
            <InputForm
              ref={nameField}
              {...fieldColorsOnWhite}
              defaultText="Ingresa institución"
              icon={svgFromPath(placeIconPaths.hospital, BLUE)}
              iconWidth={24}
              iconHeight={24}
              secondIcon={svgIcon('Pen')}
              validateInput={false}
              messageError={error}
              setValueToUpdate={(name) => {
                // The check gets the new name directly, because the state still holds the previous
                // one until the next render. Typing 'ab' shows the length error, and a third
                // letter clears it.
                setNombrePrestador(name);
                setError(nameError(name));
              }}
              verticalMargin={0}
            />
          ) : (
            <>
              <SelectorField
                ref={serviceField}
                label="Servicio"
                {...serviceList}
                listItems={lists.services}
                field_label="nombre"
                currentSelected={service?.nombre}
                actionItem={(next) => {
                  // Choosing a service settles the required error, so it goes away without waiting
                  // for the specialties.
                  setError('');
                  void lists.chooseService(next);
                }}
                mayOpen={() => Boolean(city)}
                messageError={error}
              />
              <SelectorField
                listRef={specialtyField}
                label="Especialidad"
                optional
                {...specialtyList}
                listItems={lists.specialties}
                field_label="nombre"
                currentSelected={specialty?.nombre}
                actionItem={lists.chooseSpecialty}
                mayOpen={hasService}
              />
            </>
          )}
          <ButtonPersonalized
            title="BUSCAR"
            onPress={() => {
              // The checks show their own error and move the focus, so a failed one needs nothing
              // more here and no request is made.
              if (tipoBusqueda === 'institucion' ? hasName() : hasService()) void search();
            }}
          />
        </>
      )}
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  introduction: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  text: { flex: 1 },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
});
