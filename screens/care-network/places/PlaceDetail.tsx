/*
 * Shows one place in full. The card is drawn at once from the route params, while the services are
 * loaded separately and fill in below the heading. The place type chooses between a wide photo
 * with a sheet drawn over its edge and a small header inside the card. If the services fail or
 * there are none, the card stays as it is.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CardAction } from '@/app/buttons';
import { CardRow, PlaceHeader } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import { openMap } from '@/app/map';
import type { Navigation } from '@/app/routes';
import { goBackOr, useLoad, useMessage } from '@/app/screen';
import { colores, Heading } from '@/app/ui';
import type { CarePlace } from '@/services/careNetwork';

import { PlaceCard } from './PlaceCard';
import type { PlaceTypeConfig } from './PlaceTypeConfig';
import { WidePhoto } from './WidePhoto';

interface PlaceDetailProps {
  navigation: Navigation;
  route: { params: CarePlace };
  placeType: PlaceTypeConfig;
}

export function PlaceDetail({ navigation, route: { params: place }, placeType }: PlaceDetailProps) {
  const { hasWidePhoto, prestaciones, showsMessageWithoutServices } = placeType;
  const { message, showMessage, requireNetwork } = useMessage();
  const back = () => goBackOr(navigation, placeType.routes.finder);

  // The default keeps services a list while loading, offline and after a failure, so the rows
  // below can be mapped without a check.
  const { data: services = [], isLoading } = useLoad(
    async (_query, isCurrent) => {
      if (!(await requireNetwork(back))) return undefined;
      // Nameless services are dropped before counting, so a place that offers nothing else counts
      // as having no services.
      const found = (await prestaciones(place.id)).filter(({ nombre }) => nombre);
      if (found.length === 0 && showsMessageWithoutServices && isCurrent())
        showMessage('no_resultados_centros_medicos');
      return found;
    },
    () => showMessage('error_interno'),
  );

  async function irMapa() {
    if (!(await requireNetwork())) return;
    const { nombre, ciudad, latitud: latitude, longitud: longitude } = place;
    // Empty parts are left out, so "Calle 1" in MEDELLIN gives "Calle 1, MEDELLIN", and without a
    // city there is no trailing comma.
    const direccion = [place.direccion, ciudad].filter(Boolean).join(', ');
    await openMap(navigation, { destination: { nombre, direccion, latitude, longitude }, backScreen: 'RedAtencion' });
  }

  // Loading is shown beside the heading and not through InnerScreen, so the rest of the card stays
  // readable meanwhile. The index can serve as the key because the list is replaced as a whole.
  return (
    <InnerScreen
      title={hasWidePhoto ? place.nombre : 'Detalle'}
      onBack={back}
      onClose={() => navigation.replace('RedAtencion')}
      message={message}
      style={hasWidePhoto && styles.edgeToEdge}
    >
      {hasWidePhoto && <WidePhoto foto={place.foto} height={220} />}
      <View style={hasWidePhoto && styles.sheet}>
        <PlaceCard
          place={place}
          placeType={placeType}
          head={!hasWidePhoto && <PlaceHeader photo={place.foto} name={place.nombre} />}
        >
          <View style={styles.heading}>
            <Heading>Servicios</Heading>
            {isLoading && <ActivityIndicator color={colores.coloresPrimarios.azulArvelia4} />}
          </View>
          {services.map(({ nombre, horarios }, index) => (
            <CardRow key={index} icon="Clock" label={`${nombre}:`} text={horarios.join('\n')} />
          ))}
          <CardAction icon="Map" text="VER MAPA" onPress={irMapa} />
        </PlaceCard>
      </View>
    </InnerScreen>
  );
}

/**
 * The negative margin pulls the sheet 24 up over the photo, as much as its corner radius, so the
 * photo shows behind the rounded corners. This needs edgeToEdge to remove the gap and padding
 * between them.
 */
const styles = StyleSheet.create({
  edgeToEdge: { gap: 0, padding: 0 },
  sheet: {
    flexGrow: 1,
    marginTop: -24,
    padding: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colores.blanco.blanco100,
  },
  heading: { flexDirection: 'row', gap: 10, paddingHorizontal: 14, paddingVertical: 10 },
});
