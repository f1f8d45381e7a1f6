import { useId, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text, VariantText } from '@/design-system';
import { PressArea } from '@/design-system/PressArea';
import { removeCopy } from '@/platform/localFileCopy';

import { DialogWindow } from '../message';
import { useBackButton, useIsMounted } from '../screen';
import { colores, Loading, SvgImage } from '../ui';
import { icons } from './icons';
import type { PickedFile } from './PickedFile';
import { camera, documents, gallery, paper, portrait, type Source } from './sources';

export interface CargarArchivoProps {
  visibleCargarArchivo: boolean;
  title?: string;
  getData: (file: PickedFile) => void;
  /** Called with "errorNameSpace" if a document can't be read, and without a code if a photo can't. */
  getError: (code?: 'errorNameSpace') => void;
  dismiss: () => void;
  /** Only for the profile photo. */
  deleteImage?: () => void;
}

/** Render it at the root of the screen. */
export function CargarArchivo({
  visibleCargarArchivo,
  title = 'Cargar archivo',
  getData,
  getError,
  dismiss,
  deleteImage,
}: CargarArchivoProps) {
  const titleId = useId();
  const isMounted = useIsMounted();
  const lastChoice = useRef<object>(undefined);
  const [awaitedChoice, setAwaitedChoice] = useState<object>();

  const choose = async (source?: Source) => {
    const choice = {};
    lastChoice.current = choice;
    if (!source) return deleteImage?.();

    // By the time the file arrives, another member may be signed in. The member may also have chosen a newer profile
    // photo or removed it.
    const isWanted = () => isMounted() && (!deleteImage || lastChoice.current === choice);
    const fetchFile = async () => {
      const read = await source();
      const file = await read?.();
      if (!file) return;
      // `deleteImage` is only set for the profile photo, which is sent as Base64, so its copy isn't needed.
      if (deleteImage || !isWanted()) removeCopy(file.fileCopyUri);
      if (isWanted()) getData(file);
    };

    // iOS doesn't report when the gallery closes, so show the loading cover before it opens.
    setAwaitedChoice(choice);
    await fetchFile()
      .catch(() => isWanted() && getError(source === documents ? 'errorNameSpace' : undefined))
      .finally(() => setAwaitedChoice((current) => (current === choice ? undefined : current)));
  };

  const format = deleteImage ? portrait : paper;
  const entries = [
    !deleteImage && { label: 'Importar desde mis documentos', icon: icons.document, source: documents },
    { label: 'Importar desde mi galería', icon: icons.picture, source: gallery(format) },
    { label: 'Tomar Foto', icon: icons.camera, source: camera(format) },
    deleteImage && { label: 'Eliminar foto de perfil', icon: icons.bin },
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
        {entries.map(({ label, icon, source }) => (
          <Pressable
            key={label}
            role="button"
            onPress={() => {
              dismiss();
              void choose(source);
            }}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
          >
            <SvgImage fileSvg={icon} />
            <Text style={styles.label}>{label}</Text>
          </Pressable>
        ))}
      </DialogWindow>
      {awaitedChoice && <FetchingCover onDismiss={() => setAwaitedChoice(undefined)} />}
    </>
  );
}

/** Not a modal, because that would take the focus from the field that opened the picker. */
function FetchingCover({ onDismiss }: { onDismiss: () => void }) {
  useBackButton(onDismiss);
  return (
    <PressArea onPress={onDismiss} style={styles.cover}>
      <Loading isInline />
    </PressArea>
  );
}

const GREY = colores.gris.grisOscuro2;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 10 },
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
