import { useState } from 'react';

import type { CargarArchivoProps, PickedFile } from '@/app/files';
import { useMemberPhoto } from '@/app/layout';
import { failedChangeMessage, type ModalMessageCode } from '@/app/message';
import { ObserverPhoto } from '@/app/observers';
import { useBusy, useIsMounted, type useMessage } from '@/app/screen';
import { constantesLocales } from '@/core/constants';
import { listParameter, numberParameter, obtenerVariableSesion } from '@/core/store';
import { toPromise } from '@/services/answer';
import { documentNumberValue } from '@/services/labels';
import { cambiarFoto } from '@/services/portraits';

const differences = {
  MisDatos: { maxNameLength: 257, pickerFailure: 'envio_incidencia' },
  EditarBasicos: { maxNameLength: Infinity, pickerFailure: 'error_interno' },
  EditarPassword: { maxNameLength: Infinity, pickerFailure: 'error_interno' },
} as const;

const { KEY_USER_ID, URL_PHOTO_DEFAULT } = constantesLocales;

const [PREFIX = '', DEFAULT_PORTRAIT = ''] = URL_PHOTO_DEFAULT.split(/(?<=,)/);

async function send(portrait: string): Promise<{ outcome: ModalMessageCode; stored?: string }> {
  const userId = await obtenerVariableSesion(KEY_USER_ID);
  if (!userId) return { outcome: 'envio_incidencia' };
  const body = { portrait, userId: documentNumberValue(userId) };
  const [answer, isError] = await toPromise((callback) => cambiarFoto(body, callback));
  const stored = isError ? undefined : answer.data?.[0]?.urlImg;
  return { outcome: stored ? 'cambio_exitoso_foto' : failedChangeMessage(answer, 'envio_incidencia'), stored };
}

export function usePhotoChange(
  screen: keyof typeof differences,
  { showMessage, requireNetwork }: Pick<ReturnType<typeof useMessage>, 'showMessage' | 'requireNetwork'>,
) {
  const { maxNameLength, pickerFailure } = differences[screen];
  const photo = useMemberPhoto() ?? URL_PHOTO_DEFAULT;
  const { isBusy: isSending, run } = useBusy();
  const isMounted = useIsMounted();
  const [isPicking, setPicking] = useState(false);

  const problemWith = ({ fileName, size }: PickedFile): ModalMessageCode | undefined => {
    const formats = listParameter('ARRAY_FORMAT_TYPES_PHOTO');
    if (!formats.includes(fileName.split('.').at(-1)!.toLowerCase())) return 'formato_no_permitido';
    if (fileName.length > maxNameLength) return 'nombre_muy_largo';
    if (size > numberParameter('MAX_SIZE_FILE')) return 'achivo_muy_grande';
    return undefined;
  };

  const change = (portrait: string, problem?: ModalMessageCode) =>
    run(async () => {
      if (!(await requireNetwork())) return;
      if (problem) return showMessage(problem);
      const { outcome, stored } = await send(portrait);
      // If the screen was left, another member may have signed in.
      if (!isMounted()) return;
      if (stored) await ObserverPhoto.notify(PREFIX + stored);
      showMessage(outcome);
    });

  const picker: CargarArchivoProps = {
    title: 'Establecer mi foto de perfil',
    visibleCargarArchivo: isPicking,
    dismiss: () => setPicking(false),
    getData: (file) => change(file.image, problemWith(file)),
    getError: () => showMessage(pickerFailure),
    deleteImage: () => change(DEFAULT_PORTRAIT),
  };

  return { photo, isSending, choose: () => setPicking(true), picker };
}
