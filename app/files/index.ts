export { AttachedFiles } from './AttachedFiles';
export { CargarArchivo, type CargarArchivoProps } from './CargarArchivo';
export type { PickedFile } from './PickedFile';
export { useAttachments } from './useAttachments';
