export { Modal, type ModalProps } from './Modal';
export { ModalActions, type ModalActionsProps } from './ModalActions';
export { ModalContent } from './ModalContent';
export { ModalHeader, type ModalHeaderProps } from './ModalHeader';
