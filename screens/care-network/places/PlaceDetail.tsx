import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CardAction, CardRow } from '@/app/cards';
import { InnerScreen } from '@/app/frame';
import { colores, Heading } from '@/app/look';
import { openMap } from '@/app/map';
import type { Navigation } from '@/app/routes';
import { goBackOr, useLoad, useMessage, useParameters } from '@/app/screen';
import { Image } from '@/design-system';
import type { Place } from '@/services/careNetwork';

import type { Network } from './Network';
import { PlaceCard } from './PlaceCard';
import { PlaceHead } from './PlaceHead';

interface PlaceDetailProps {
  navigation: Navigation;
  route: { params: Place };
  network: Network;
}

/** One place, with what it offers and the way to its map. */
export function PlaceDetail({ navigation, route: { params: place }, network }: PlaceDetailProps) {
  const { hasWidePhoto, prestaciones, tellsOfNoServices } = network;
  const parameter = useParameters();
  const { message, showMessage, hasNetwork } = useMessage();
  const back = () => goBackOr(navigation, network.routes.finder);

  const { data: services = [], isLoading } = useLoad(
    async (_query, isCurrent) => {
      if (!(await hasNetwork(back))) return undefined;
      const found = await prestaciones(place.id);
      if (found.length === 0 && tellsOfNoServices && isCurrent()) showMessage('no_resultados_centros_medicos');
      return found;
    },
    () => showMessage('error_interno'),
  );

  async function irMapa() {
    if (!(await hasNetwork())) return;
    const { nombre, direccion, latitud: latitude, longitud: longitude } = place;
    await openMap(navigation, { destination: { nombre, direccion, latitude, longitude }, backScreen: 'RedAtencion' });
  }

  return (
    <InnerScreen
      title={hasWidePhoto ? place.nombre : 'Detalle'}
      onBack={back}
      onClose={() => navigation.replace('RedAtencion')}
      message={message}
      style={hasWidePhoto && styles.edgeToEdge}
    >
      {hasWidePhoto && (
        <View style={styles.band}>{place.foto ? <Image src={{ uri: place.foto }} style={styles.photo} /> : null}</View>
      )}
      <View style={hasWidePhoto && styles.sheet}>
        <PlaceCard
          place={place}
          network={network}
          head={
            !hasWidePhoto && (
              <PlaceHead place={place} hasWidePhoto={false} anyPhoto={parameter('FOTO_DEFAULT_CENTRO_MEDICO')} />
            )
          }
        >
          <View style={styles.heading}>
            <Heading>Servicios</Heading>
          </View>
          {isLoading && <ActivityIndicator color={colores.coloresPrimarios.azulArvelia4} />}
          {services.map(({ nombre, horarios }, index) => (
            <CardRow key={index} icon="Clock" label={`${nombre}:`} text={horarios.join('\n')} />
          ))}
          <CardAction icon="Map" text="VER MAPA" onPress={irMapa} />
        </PlaceCard>
      </View>
    </InnerScreen>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { gap: 0, padding: 0 },
  band: { height: 220, backgroundColor: '#52b6e3' },
  photo: { width: '100%', height: '100%' },
  sheet: {
    flexGrow: 1,
    marginTop: -24,
    padding: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colores.blanco.blanco100,
  },
  heading: { paddingHorizontal: 14, paddingTop: 10 },
});
