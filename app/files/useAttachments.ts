/*
 * Keeps the files attached to a form and decides whether a newly picked one may join them. A file
 * enters through `picker.getData`, is checked against the parameters and the files already held,
 * and then either joins the list or is dropped with a message. The hook is responsible for the
 * local copies of its files, so rejecting, removing, clearing and unmounting all delete the copies
 * concerned.
 */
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

/** `initialFiles` are from an earlier visit to the screen. Their copies are gone, but `image` still has the content. */
export function useAttachments(
  showMessage: (code: ModalMessageCode) => void,
  initialFiles: readonly PickedFile[] = [],
) {
  const parameter = useParameters();
  const [files, setFiles] = useState(initialFiles);
  const [errorFile, setErrorFile] = useState('');
  const [isPicking, setPicking] = useState(false);

  // A photo can arrive after other files have been added or removed.
  const latestFiles = useRef(files);
  useEffect(() => {
    latestFiles.current = files;
  }, [files]);

  // The effect event reads the files of the latest render, so the cleanup on unmount removes the
  // copies of the final list. If the effect depended on `files` instead, every change to the list
  // would delete copies that are still in use.
  const leave = useEffectEvent(() => removeCopies(files));
  useEffect(() => () => leave(), []);

  // Returns the message for the first rule that the file breaks, or an empty string if it may be
  // added.
  const problemWith = ({ fileName, size, image }: PickedFile): string => {
    const others = latestFiles.current;
    // "Scan.PDF" gives "pdf". A name without a dot is looked up whole.
    const extension = fileName.split('.').at(-1)!.toLowerCase();
    if (!listParameter('MSG_ARRAY_FORMAT_TYPES_FILE').includes(extension)) return parameter('MSG_NOT_ALLOWED_FORMAT');
    if (others.length === MAX_FILES) return parameter('MSG_FILE_NUMBER_EXCEEDED_AUTHORIZATION');
    // Empty files never get here, so an empty `image` means that there is a size but no content.
    // It is reported like a file that is too large.
    if (size > numberParameter('MAX_SIZE_FILE') || image === '') {
      return `${parameter('MSG_FILE_SIZE_ERROR_AUTHORIZATION')} ${parameter('MAX_SIZE_FILE_MB_AUTHORIZATION')}`;
    }
    // The sum starts at the new file's size: files of 2 MB and 3 MB plus a new one of 1 MB give 6
    // MB.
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
      // The updater form keeps both files if two arrive before the next render.
      setFiles((others) => [...others, file]);
      // On Android and in browsers, the list is a live region, which announces new files itself.
      if (Platform.OS === 'ios') announce(file.fileName);
    }
  };

  return {
    files,
    errorFile,
    selectFile: () => setPicking(true),
    // Compares objects, not names, so of two files with the same name only the given one goes.
    removeFile(file: PickedFile) {
      removeCopies([file]);
      setFiles((others) => others.filter((other) => other !== file));
    },
    clearFiles() {
      removeCopies(files);
      // Keeps photos that arrived while the other files were being sent.
      setFiles((current) => current.filter((file) => !files.includes(file)));
    },
    // Also sets or clears the inline message, so call it from an event handler and not while
    // rendering.
    validarFiles(): boolean {
      setErrorFile(files.length > 0 ? '' : parsedParameter('MSG_VALIDATE_REQUIRED_FIELD').required);
      return files.length > 0;
    },
    /** The props of `CargarArchivo`. */
    picker: {
      visibleCargarArchivo: isPicking,
      dismiss: () => setPicking(false),
      getData: add,
      getError: (code?: 'errorNameSpace') => showMessage(code ? 'nombre_muy_largo' : 'error_cargar_archivo'),
    },
  };
}
