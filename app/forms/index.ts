export { ButtonSelectForm, type ButtonSelectFormProps } from './ButtonSelectForm';
export { CheckBox } from './CheckBox';
export { CheckBoxRow } from './CheckBoxRow';
export { CircularCheckInput } from './CircularCheckInput';
export { DatePickerComponent } from './DatePickerComponent';
export { DayPicker } from './DayPicker';
export { DocumentTypeField } from './DocumentTypeField';
export { DropdownSelector } from './DropdownSelector';
export { eyeIcons } from './eyeIcons';
export { fieldColorsOnWhite, greyFieldColors } from './fieldColorSets';
export {
  digitsError,
  errorIfChanged,
  isUnchangedValidEmail,
  isUnchangedValidPhone,
  lengthError,
  mailError,
  phoneError,
  requiredError,
} from './fieldErrors';
export { fieldLabelProps } from './fieldLabelProps';
export { FieldMessage } from './FieldMessage';
export { InputForm, type InputFormProps } from './InputForm';
export { ModalFilter } from './ModalFilter';
export { type Period, periodText } from './period';
export { PeriodFilter } from './PeriodFilter';
export { cityPickerHeading, departmentPickerHeading } from './pickerHeadings';
export { DEVICE_LOCAL, MESSAGES, RULES } from './rules';
export { Selector } from './Selector';
export { SelectorField } from './SelectorField';
export { SelectTiposDocumentos } from './SelectTiposDocumentos';
export { toggleItem } from './toggleItem';
export { useCleanedText } from './useCleanedText';
export { type DocumentTypes, useDocumentTypes } from './useDocumentTypes';
export { useFields } from './useFields';
export { type FieldRules, type RuleSet, type ValidationResult, Validator } from './Validator';
