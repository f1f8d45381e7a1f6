/*
 * Draws one device as a card whose header shows or hides its details and the delete button. It
 * keeps no state: the parent passes in whether the card is open and reacts to both presses, which
 * lets it keep a single card open at a time.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { card } from '@/app/cards';
import { colores, svgFromPath, SvgImage } from '@/app/ui';
import { parameter } from '@/core/store';
import { Button, ButtonVariants, CaseTypes, Icon, IconTypes, Text, VariantText } from '@/design-system';
import type { SecureDeviceRecord } from '@/services/secureDevices';

const { azulArvelia1, azulArvelia3 } = colores.coloresPrimarios;

/**
 * Used for devices whose `tipo` is not "APP".
 */
const computer = svgFromPath(
  'M4 4h16a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V5a1 1 0 0 1 1-1zM12 16v4M8 20h8',
  azulArvelia3,
);

/**
 * City and country are shown together or not at all. "Bogotá" and "Colombia" give "Bogotá,
 * Colombia", but if either is empty or equals the configured text for an unknown place, that text
 * stands alone.
 */
function placeOf({ ciudad, pais }: SecureDeviceRecord['info']): string {
  const unknown = parameter('LOCATION_UNDEFINED');
  return [ciudad, pais].some((name) => !name || name === unknown) ? unknown : `${ciudad}, ${pais}`;
}

/**
 * Pairs a label's parameter name with its value, in display order. `as const` keeps the names as
 * literal types for `parameter`, and they also serve as React keys, so each must be unique.
 */
const details = (info: SecureDeviceRecord['info']) =>
  [
    ['LABEL_PLATFORM_DEVICE_SECURE', info.plataforma],
    ['LABEL_FIRST_ACCESS_DEVICE_SECURE', info.primerAcceso],
    ['LABEL_LAST_UPDATE_DEVICE_SECURE', info.ultimaActualizacion],
    ['LABEL_IP_DEVICE_SECURE', info.direccionIP],
  ] as const;

interface DeviceCardProps {
  device: SecureDeviceRecord;
  isExpanded: boolean;
  toggleExpand: () => void;
  /**
   * Can be called only from an expanded card, so the parent may take the expanded device as the
   * one to delete.
   */
  handleDeletePress: () => void;
}

export function DeviceCard({ device, isExpanded, toggleExpand, handleDeletePress }: DeviceCardProps) {
  // The arrow shows what a press will do: up closes an open card, down opens a closed one.
  const chevron = isExpanded ? 'ChevronUp' : 'ChevronDown';
  return (
    <View style={styles.device}>
      <View style={styles.card}>
        <Pressable
          role="button"
          aria-expanded={isExpanded}
          onPress={toggleExpand}
          style={({ pressed }) => [styles.header, pressed && styles.pressed]}
        >
          <View style={styles.picture}>
            {device.tipo === 'APP' ? (
              <Icon name="Mobile" type={IconTypes.regular} width={30} height={30} fill={azulArvelia3} />
            ) : (
              <SvgImage fileSvg={computer} width={24} height={24} />
            )}
          </View>
          <View style={styles.texts}>
            <Text variant={VariantText.h4} bold style={styles.name}>
              {device.nombre}
            </Text>
            <Text>{device.tipo}</Text>
            <Text>{device.sistemaOperativo}</Text>
          </View>
          <Icon name={chevron} type={IconTypes.regular} width={24} height={24} fill={azulArvelia3} />
        </Pressable>
        {isExpanded && (
          <View style={styles.details}>
            <Text>{placeOf(device.info)}</Text>
            {details(device.info).map(([label, value]) => (
              <Text key={label}>
                <Text bold>{parameter(label)}</Text> {value}
              </Text>
            ))}
          </View>
        )}
      </View>
      {isExpanded && (
        <Button
          text={parameter('MSG_BUTTON_DELETE_REGISTER_DEVICE')}
          variant={ButtonVariants.outlined}
          caseType={CaseTypes.UpperCase}
          onPress={handleDeletePress}
        />
      )}
    </View>
  );
}

/**
 * `overflow: 'hidden'` keeps the grey background of a pressed header inside the card. The delete
 * button lies outside the card, `gap` below it.
 */
const styles = StyleSheet.create({
  device: { gap: 12 },
  card: { ...card, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14 },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  picture: { width: 30, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
  name: { color: azulArvelia1 },
  details: {
    gap: 6,
    marginHorizontal: 14,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderColor: colores.gris.grisClaro1,
  },
});
