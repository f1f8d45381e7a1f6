import { createContext } from 'react';

export interface DialogState {
  open: boolean;
  fullScreen: boolean;
}

/** The state of the dialog around, and a setter that replaces it. */
export const ModalContext = createContext<[dialog: DialogState, setDialog: (dialog: DialogState) => void]>([
  { open: false, fullScreen: false },
  () => {},
]);

/** The id of the text that names the dialog. */
export const ModalTitleContext = createContext<string | undefined>(undefined);
