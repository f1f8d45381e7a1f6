import { useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';
import { removeCopy } from '@/platform/ownCopy';

import { colores, Loading, SvgImage } from '../look';
import { DialogWindow } from '../message';
import { useBusy, useIsThere } from '../screen';
import { icons } from './icons';
import type { PickedFile } from './PickedFile';
import { camera, documents, gallery, paper, portrait, type Source } from './sources';

export interface CargarArchivoProps {
  visibleCargarArchivo: boolean;
  title?: string;
  getData: (file: PickedFile) => void;
  /** Told "errorNameSpace" for a document that cannot be read, and nothing for a photo. */
  getError: (code?: 'errorNameSpace') => void;
  /** The screen hides the sheet. */
  dismiss: () => void;
  /** For the profile photo alone: removes it. */
  deleteImage?: () => void;
}

/** Asks where a file is to come from, and fetches it there. It lies in the screen's root. */
export function CargarArchivo({
  visibleCargarArchivo,
  title = 'Cargar archivo',
  getData,
  getError,
  dismiss,
  deleteImage,
}: CargarArchivoProps) {
  const titleId = useId();
  const { isBusy: isReading, run } = useBusy();
  const isThere = useIsThere();

  const handOver = (file: PickedFile) => {
    // The session may be another member's by now.
    if (!isThere()) return removeCopy(file.fileCopyUri);
    // A profile photo is sent as text.
    if (deleteImage) removeCopy(file.fileCopyUri);
    getData(file);
  };

  const fetchFrom = (source: Source, code?: 'errorNameSpace') => async () => {
    try {
      const read = await source();
      if (read) await run(async () => handOver(await read()));
    } catch {
      getError(code);
    }
  };

  const format = deleteImage ? portrait : paper;
  const entries = [
    !deleteImage && {
      label: 'Importar desde mis documentos',
      icon: icons.document,
      action: fetchFrom(documents, 'errorNameSpace'),
    },
    { label: 'Importar desde mi galería', icon: icons.picture, action: fetchFrom(gallery(format)) },
    { label: 'Tomar Foto', icon: icons.camera, action: fetchFrom(camera(format)) },
    deleteImage && { label: 'Eliminar foto de perfil', icon: icons.bin, action: deleteImage },
  ].filter((entry) => !!entry);

  return (
    <>
      <DialogWindow
        isOpen={visibleCargarArchivo}
        labelledBy={titleId}
        animationType="fade"
        onRequestClose={dismiss}
        onPressOutside={dismiss}
      >
        <View style={styles.heading}>
          <Text id={titleId} role="heading" variant={VariantText.h4} bold style={styles.title}>
            {title}
          </Text>
          <Pressable role="button" aria-label="Cerrar" onPress={() => dismiss()} style={styles.close}>
            <Icon name={RegularIcons.Close} type={IconTypes.regular} width={24} height={24} fill={GREY} />
          </Pressable>
        </View>
        {entries.map(({ label, icon, action }) => (
          <Pressable
            key={label}
            role="button"
            onPress={() => {
              dismiss();
              action();
            }}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          >
            <SvgImage fileSvg={icon} />
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </DialogWindow>
      {isReading && <Loading />}
    </>
  );
}

const GREY = colores.gris.grisOscuro2;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingLeft: 20,
    borderBottomWidth: 1,
    borderBottomColor: colores.gris.grisClaro1,
  },
  title: { flex: 1, lineHeight: 22, color: colores.coloresPrimarios.azulArvelia1 },
  close: { padding: 16 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  pressed: { backgroundColor: colores.gris.grisClaro2 },
  label: { flex: 1, fontSize: 16, lineHeight: 22, color: colores.gris.grisOscuro1 },
});
