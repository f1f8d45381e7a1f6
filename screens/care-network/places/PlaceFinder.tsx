import { ButtonPersonalized } from '@/app/buttons';
import { cityList, departmentList, greyBand, SelectorField } from '@/app/forms';
import { InnerScreen } from '@/app/frame';
import { colores, outline, outlineOf, placeLines, SvgImage } from '@/app/look';
import type { Navigation } from '@/app/routes';
import { useParameters } from '@/app/screen';
import { parsedParameter } from '@/core/store';
import { Text } from '@/design-system';

import type { Network } from './Network';
import { useSearch } from './useSearch';

/** Asks where to look for places, and for which service. */
export function PlaceFinder({ navigation, network }: { navigation: Navigation; network: Network }) {
  const parameter = useParameters();
  const { choice, isMissing, ...search } = useSearch(network, navigation);
  const errorOf = (field: keyof typeof choice) =>
    isMissing(field) ? parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required : '';

  return (
    <InnerScreen
      title={network.titles.finder}
      onBack={search.leave}
      notice={{ subtitle: parameter(network.introduction), icon: <SvgImage fileSvg={skyline} /> }}
      message={search.message}
      isLoading={search.isLoading}
    >
      {network.guide && (
        <Text>
          {parameter(network.guide.text)}
          {'\n'}
          <Text bold>{network.guide.call}</Text>
        </Text>
      )}
      <SelectorField
        ref={search.fieldRef('department')}
        label="Departamento"
        {...greyBand}
        {...departmentList}
        listItems={search.departments}
        field_label="nombreDpto"
        currentSelected={choice.department?.nombreDpto}
        actionItem={search.chooseDepartment}
        messageError={errorOf('department')}
      />
      <SelectorField
        ref={search.fieldRef('city')}
        label="Ciudad"
        {...greyBand}
        {...cityList}
        listItems={search.cities}
        field_label="nombreCiudad"
        currentSelected={choice.city?.nombreCiudad}
        actionItem={search.chooseCity}
        mayOpen={search.hasCities}
        messageError={errorOf('city')}
      />
      <SelectorField
        label="Tipo de Servicio"
        optional
        {...greyBand}
        title="Servicios"
        subTitle="Selecciona tu servicio"
        description="Escoje el servicio de tu preferencia"
        icon={outline('Circleplus', BLUE)}
        listItems={search.serviceTypes}
        fetchItems={search.fetchServiceTypes}
        field_label="label"
        currentSelected={choice.serviceType?.label}
        actionItem={search.chooseServiceType}
        mayOpen={search.hasCity}
      />
      <ButtonPersonalized title="BUSCAR" onPress={search.search} />
    </InnerScreen>
  );
}

const BLUE = colores.coloresPrimarios.azulArvelia4;
const skyline = outlineOf(placeLines.skyline, BLUE);
