/** Parameters without a built-in value: the insurer's list has them, or nobody. */
export type RemoteName =
  | 'MOSTRAR_OPCION_MIS_DATOS_EDITAR'
  | 'MSG_BUTTON_DEFAULT_ACTIVATION_CANCELED'
  | 'MSG_BUTTON_DEFAULT_ACTIVATION_SUCCESSFULL'
  | 'MSG_BUTTON_DEFAULT_DEVICE_REGISTERED';
