/*
 * Draws the search form for a type of place: department, city, an optional service type and a
 * button. The choices, the requests and the search itself live in useSearch, and this component
 * connects each field to its items, current choice and error. The texts above the fields come from
 * the place type.
 */
import { ButtonPersonalized } from '@/app/buttons';
import { cityPickerHeading, departmentPickerHeading, greyFieldColors, SelectorField } from '@/app/forms';
import { InnerScreen } from '@/app/layout';
import type { Navigation } from '@/app/routes';
import { useParameters } from '@/app/screen';
import { colores, placeIconPaths, svgFromPath, svgIcon, SvgImage } from '@/app/ui';
import { parsedParameter } from '@/core/store';
import { Text } from '@/design-system';

import type { PlaceTypeConfig } from './PlaceTypeConfig';
import { useSearch } from './useSearch';

export function PlaceFinder({ navigation, placeType }: { navigation: Navigation; placeType: PlaceTypeConfig }) {
  const parameter = useParameters();
  const { choice, isMissing, ...search } = useSearch(placeType, navigation);
  // Only department and city ask for an error, because the service type is optional.
  const errorOf = (field: keyof typeof choice) =>
    isMissing(field) ? parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required : '';

  // The department and city fields hand their refs to useSearch, so that a search with missing
  // fields can move the focus to the first of them. mayOpen ties the city list to hasCities and
  // the service list to hasCity, so the form is filled from top to bottom. The service field also
  // gets fetchItems, which lets it load its list when opened, for instance after the phone was
  // offline.
  return (
    <InnerScreen
      title={placeType.titles.finder}
      onBack={search.leave}
      notice={{ subtitle: parameter(placeType.introduction), icon: <SvgImage fileSvg={skyline} /> }}
      message={search.message}
      isLoading={search.isLoading}
    >
      {placeType.guide && (
        <Text>
          {parameter(placeType.guide.text)}
          {'\n'}
          <Text bold>{placeType.guide.call}</Text>
        </Text>
      )}
      <SelectorField
        ref={search.fieldRef('department')}
        label="Departamento"
        {...greyFieldColors}
        {...departmentPickerHeading}
        listItems={search.departments}
        field_label="nombreDpto"
        currentSelected={choice.department?.nombreDpto}
        actionItem={search.chooseDepartment}
        messageError={errorOf('department')}
      />
      <SelectorField
        ref={search.fieldRef('city')}
        label="Ciudad"
        {...greyFieldColors}
        {...cityPickerHeading}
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
        {...greyFieldColors}
        title="Servicios"
        subTitle="Selecciona tu servicio"
        description="Escoje el servicio de tu preferencia"
        icon={svgIcon('Circleplus', BLUE)}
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

/**
 * These two can stand below the component because its body runs only on rendering, after the whole
 * module has been evaluated.
 */
const BLUE = colores.coloresPrimarios.azulArvelia4;
const skyline = svgFromPath(placeIconPaths.skyline, BLUE);
