/*
 * Lists the attached files above the field that opens the file picker. The component keeps no list
 * of its own: it shows `files` and `errorFile` from `attachments`, and passes presses on to
 * `selectFile` and `removeFile`. The caller renders the picker separately.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';

import { ButtonSelectForm, fieldColorsOnWhite } from '../forms';
import { blockTouches, colores, moveFocusTo, SvgImage } from '../ui';
import { icons } from './icons';
import type { PickedFile } from './PickedFile';
import type { Attachments } from './useAttachments';

interface AttachedFilesProps {
  ref?: Ref<View>;
  /**
   * Its `picker` holds the props for `CargarArchivo`, which the screen must render as well, or
   * there is nothing to choose a source from.
   */
  attachments: Attachments;
  hint: string;
}

export function AttachedFiles({
  ref,
  attachments: { files, errorFile, selectFile, removeFile, picker },
  hint,
}: AttachedFilesProps) {
  const field = useRef<View>(null);
  // The component needs the field's view itself to move the focus, so the caller's `ref` is given
  // the same view this way. The field sets its ref before this runs, hence the `!`.
  useImperativeHandle(ref, () => field.current!, []);

  const remove = (file: PickedFile) => {
    // The next file moves up to where this one was. A double tap must not remove it as well.
    blockTouches();
    removeFile(file);
    // The pressed button disappears with its file, so the focus needs a new place that still
    // exists.
    moveFocusTo(field.current);
  };
  return (
    <View>
      {/* Without `collapsable={false}`, Android would flatten this view and not announce new files. */}
      <View aria-live="polite" collapsable={false}>
        {files.map((file) => (
          <View key={file.fileCopyUri} style={styles.file}>
            <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
              {file.fileName}
            </Text>
            <Text style={styles.size}>{file.fileSizeFormat}</Text>
            <Pressable
              role="button"
              aria-label={`Eliminar ${file.fileName}`}
              onPress={() => remove(file)}
              style={({ pressed }) => [styles.bin, pressed && styles.pressed]}
            >
              <SvgImage fileSvg={icons.bin} width={22} height={22} />
            </Pressable>
          </View>
        ))}
      </View>
      <ButtonSelectForm
        ref={field}
        textInput="Adjuntar archivo"
        icon={icons.upload}
        iconWidth={24}
        iconHeight={24}
        secondIcon={icons.clip}
        callbak={selectFile}
        isChoosing={picker.visibleCargarArchivo}
        messageError={errorFile}
        {...fieldColorsOnWhite}
      />
      <Text style={styles.hint}>{hint}</Text>
    </View>
  );
}

/**
 * `name` can shrink and `size` can't, so a long file name is shortened while the size stays
 * readable. The bin can be pressed in an area of 44 by 44, although its icon is only 22 wide.
 */
const styles = StyleSheet.create({
  file: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12 },
  name: { flexShrink: 1, flexGrow: 1, fontSize: 15, lineHeight: 21, color: colores.gris.grisOscuro1 },
  size: { flexShrink: 0, fontSize: 13, lineHeight: 18, color: colores.gris.grisOscuro2 },
  bin: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  hint: { marginTop: 6, fontSize: 13, lineHeight: 18, color: colores.gris.grisOscuro2 },
});
