import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { listParameter, numberParameter, parsedParameter } from '@/core/store';
import { announce } from '@/platform/announce';
import { removeCopy } from '@/platform/localFileCopy';

import type { ModalMessageCode } from '../message';
import { useParameters } from '../screen';
import type { PickedFile } from './PickedFile';

const MAX_FILES = 3;

const removeCopies = (files: readonly PickedFile[]) => files.forEach(({ fileCopyUri }) => removeCopy(fileCopyUri));

export type Attachments = ReturnType<typeof useAttachments>;

/**
 * The files that go with a request. `showMessage` is the screen's own, for a file that cannot be fetched.
 * Their copies are deleted with them, and all of them when the screen is left; `handedBack` has what they held then.
 */
export function useAttachments(showMessage: (code: ModalMessageCode) => void, handedBack: readonly PickedFile[] = []) {
  const parameter = useParameters();
  const [files, setFiles] = useState(handedBack);
  const [errorFile, setErrorFile] = useState('');
  const [isPicking, setPicking] = useState(false);

  // A photo can arrive after other files have been added or removed.
  const latestFiles = useRef(files);
  useEffect(() => {
    latestFiles.current = files;
  }, [files]);

  const leave = useEffectEvent(() => removeCopies(files));
  useEffect(() => () => leave(), []);

  const problemWith = ({ fileName, size, image }: PickedFile): string => {
    const others = latestFiles.current;
    const ending = fileName.split('.').at(-1)!.toLowerCase();
    if (!listParameter('MSG_ARRAY_FORMAT_TYPES_FILE').includes(ending)) return parameter('MSG_NOT_ALLOWED_FORMAT');
    if (others.length === MAX_FILES) return parameter('MSG_FILE_NUMBER_EXCEEDED_AUTHORIZATION');
    if (size > numberParameter('MAX_SIZE_FILE') || image === '') {
      return `${parameter('MSG_FILE_SIZE_ERROR_AUTHORIZATION')} ${parameter('MAX_SIZE_FILE_MB_AUTHORIZATION')}`;
    }
    const total = others.reduce((sum, file) => sum + file.size, size);
    if (total > numberParameter('MAX_SIZE_FILE_AUTHORIZATION')) {
      return `${parameter('MSG_FILES_SIZE_ERROR_AUTHORIZATION')} ${parameter('MAX_SIZE_FILES_MB_AUTHORIZATION')}`;
    }
    return '';
  };

  const add = (file: PickedFile) => {
    const isEmpty = file.size === 0;
    const problem = isEmpty ? '' : problemWith(file);
    setErrorFile(problem);
    if (isEmpty) showMessage('error_cargar_archivo');
    if (isEmpty || problem) removeCopies([file]);
    else {
      // One that was removed while the member chose this one stays away.
      setFiles((others) => [...others, file]);
      // The other platforms follow the live region of the list.
      if (Platform.OS === 'ios') announce(file.fileName);
    }
  };

  return {
    files,
    errorFile,
    selectFile: () => setPicking(true),
    removeFile(file: PickedFile) {
      removeCopies([file]);
      setFiles((others) => others.filter((other) => other !== file));
    },
    /** To be called once they have been sent. */
    clearFiles() {
      removeCopies(files);
      // A photo that has arrived meanwhile was not sent.
      setFiles((current) => current.filter((file) => !files.includes(file)));
    },
    /** Whether there is a file. The field says so when there is none. */
    validarFiles(): boolean {
      setErrorFile(files.length > 0 ? '' : parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required);
      return files.length > 0;
    },
    /** For the screen's `CargarArchivo`. */
    picker: {
      visibleCargarArchivo: isPicking,
      dismiss: () => setPicking(false),
      getData: add,
      getError: (code?: 'errorNameSpace') => showMessage(code ? 'nombre_muy_largo' : 'error_cargar_archivo'),
    },
  };
}
