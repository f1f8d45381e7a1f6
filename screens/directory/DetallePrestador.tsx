/*
 * Shows one provider with photo, likes, remarks and specialties. The provider comes in the route
 * parameters, and pressing a specialty opens that specialty's screen with the same provider and
 * city. Remarks are left out after a search by institution. The rating shares the network check
 * and the message of this screen, so what it has to tell appears here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { card, CardGeneral, PlacePhoto } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { useMessage } from '@/app/screen';
import { colores } from '@/app/ui';
import { Icon, IconTypes, Text, VariantText } from '@/design-system';

import { MeGusta } from './MeGusta';
import { providerPhoto } from './providerPhoto';
import { useRating } from './useRating';

export function DetallePrestador({ navigation, route }: ScreenProps<'DetallePrestador'>) {
  // The city is not shown here. It is handed on to the specialty's screen, which needs it for the
  // map address and the report.
  const { prestador, tipoBusqueda, ciudad } = route.params;
  const { message, showMessage, requireNetwork } = useMessage();
  const rating = useRating({ requireNetwork, showMessage });

  return (
    <InnerScreen
      title="Prestador"
      onBack={() => navigation.goBack()}
      onClose={() => navigation.replace('RedAtencion')}
      message={message}
    >
      <View style={styles.head}>
        <Text role="heading" aria-level={2} variant={VariantText.h3} bold align="center" style={styles.name}>
          {prestador.nombrePrestador}
        </Text>
        <PlacePhoto photo={providerPhoto(prestador)} size={110} />
        <MeGusta prestador={prestador} rating={rating} />
      </View>
      {tipoBusqueda !== 'institucion' && (
        <CardGeneral title="Observaciones">
          <Text>{prestador.observaciones?.replaceAll('<br>', '\n') || 'No hay observaciones.'}</Text>
        </CardGeneral>
      )}
      <CardGeneral title="Especialidades">
        <Text>
          Seleccione la <Text bold>especialidad</Text> del servicio:
        </Text>
        {prestador.especialidades?.map((especialidad, index) => (
          <Pressable
            key={index}
            role="button"
            onPress={() => navigation.push('DetalleEspecialidad', { prestador, especialidad, ciudad })}
            style={({ pressed }) => [styles.specialty, pressed && styles.pressed]}
          >
            <Text variant={VariantText.h4} bold style={styles.label}>
              {especialidad.nombre}
            </Text>
            <Icon name="Chevronright" type={IconTypes.regular} width={24} height={24} fill={azulArvelia3} />
          </Pressable>
        ))}
      </CardGeneral>
    </InnerScreen>
  );
}

/**
 * The component above may use these colours because it reads them when it renders, after the
 * module has loaded. The styles below read them at once, so this line has to stay above them.
 */
const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 10 },
  name: { textTransform: 'capitalize', color: azulArvelia1 },
  specialty: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 14 },
  pressed: { opacity: 0.6 },
  label: { flex: 1, color: azulArvelia1 },
});
