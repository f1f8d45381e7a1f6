export { Checkbox, CheckboxVariants } from './Checkbox';
export { CheckboxGroup } from './CheckboxGroup';
