export { Radio, RadioVariants, type RadioProps } from './Radio';
export { RadioGroup, type RadioGroupProps } from './RadioGroup';
