import { createContext } from 'react';

export interface DialogState {
  open: boolean;
  fullScreen: boolean;
}

export const ModalContext = createContext<[dialog: DialogState, setDialog: (dialog: DialogState) => void]>([
  { open: false, fullScreen: false },
  () => {},
]);

/** The ID of the dialog's title, for `aria-labelledby`. */
export const ModalTitleContext = createContext<string | undefined>(undefined);
