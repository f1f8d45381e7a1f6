export { AttachedFiles } from './AttachedFiles';
export { CargarArchivo } from './CargarArchivo';
export type { PickedFile } from './PickedFile';
export { useAttachments } from './useAttachments';
