export { ButtonSelectForm, type ButtonSelectFormProps } from './ButtonSelectForm';
export { CheckBox } from './CheckBox';
export { CheckBoxRow } from './CheckBoxRow';
export { CircularCheckInput } from './CircularCheckInput';
export { DatePickerComponent } from './DatePickerComponent';
export { DayPicker } from './DayPicker';
export { DocumentTypeField } from './DocumentTypeField';
export { DropdownSelector } from './DropdownSelector';
export { eyeIcons } from './eyeIcons';
export {
  digitsError,
  errorUnlessKept,
  isProvenMail,
  isProvenPhone,
  lengthError,
  mailError,
  phoneError,
  requiredError,
} from './fieldErrors';
export { FieldMessage } from './FieldMessage';
export { fieldName } from './fieldName';
export { InputForm, type InputFormProps } from './InputForm';
export { ModalFilter } from './ModalFilter';
export { greyBand, onWhite } from './onWhite';
export { type Period, periodText } from './period';
export { PeriodFilter } from './PeriodFilter';
export { cityList, departmentList } from './places';
export { DEVICE_LOCAL, MESSAGES, RULES } from './rules';
export { SelectTiposDocumentos } from './SelectTiposDocumentos';
export { Selector } from './Selector';
export { SelectorField } from './SelectorField';
export { toggled } from './toggled';
export { useCleanedText } from './useCleanedText';
export { type DocumentTypes, useDocumentTypes } from './useDocumentTypes';
export { useFields } from './useFields';
export { type FieldRules, type RuleSet, type ValidationResult, Validator } from './Validator';
