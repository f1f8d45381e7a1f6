export { clearAllAsyncStorage, clearSomeAsyncStorage, isPhoneKey, sessionKeys } from './cleanUp';
export { GlobalData, parameter, type ParameterName, type StringConstants } from './GlobalStorage';
export { flushPendingWrites } from './keyValueStore';
export { deleteFileInfoJson, getStringConstants, saveStringConstants } from './parameterFile';
export {
  deleteTokenAndExitApp,
  eliminarVariableSesion,
  guardarVariableSesion,
  obtenerVariableSesion,
  onSessionEnd,
} from './sessionVariables';
export {
  getAllAsyncStorage,
  getAllKeys,
  getMultipleValuesInAsyncStorage,
  getObjectFromAsyncStorage,
  getStringFromAsyncStorage,
  getValueFromAsyncStorage,
  removeValue,
  removeValueFromAsyncStorage,
  setMultiValuesFromAsyncStorage,
  setObjectFromAsyncStorage,
  setStringFromAsyncStorage,
  setValueFromAsyncStorage,
  setValueToAsyncStorage,
} from './storeOperations';
export { dateParameter, listParameter, numberParameter, parsedParameter } from './typedParameters';
export { decode_utf8, encode_utf8 } from './utf8';
export { getJsonParseOrValue, transformDataParams, transformformatJson, type ParameterEntry } from './values';
export { randomId as uuidv4 } from '@/platform/randomId';
